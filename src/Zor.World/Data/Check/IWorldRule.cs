namespace Zor.World;

/// <summary>Looks for one kind of fault in a built world that the game has loaded.</summary>
public interface IWorldRule
{
    IEnumerable<WorldFinding> Check(Game game);
}
