namespace Zor.Desktop;

/// <summary>The list of competitions in which a trophy's id is found.</summary>
public enum TrophyKind
{
    General,
    League,
    Cup,
    Continental,
    International,
}
