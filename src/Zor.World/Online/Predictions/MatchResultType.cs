namespace Zor.World;

/// <summary>How a match ended, or is predicted to end.</summary>
public enum MatchResultType
{
    Draw,
    Home,
    Away,
    None,
}
