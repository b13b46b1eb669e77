namespace Zor.World;

/// <summary>Whether clubs or national teams play.</summary>
public enum GameMode
{
    Club = 0,
    International = 1,
}
