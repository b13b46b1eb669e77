namespace Zor.World;

/// <summary>How a match ended, or is foretold to end.</summary>
public enum MatchResultType
{
    Draw,
    Home,
    Away,
    None,
}
