namespace Zor.Desktop;

/// <summary>Which list the id of a trophy's competition belongs to.</summary>
public enum TrophyKind
{
    General,
    League,
    Cup,
    Continental,
    International,
}
