namespace Zor.World;

/// <summary>An event that follows the matches of the user's club.</summary>
public interface IMatchSpecific
{
    void UpdateEvent(Fixture fixture);
}
