namespace Zor.World;

/// <summary>Why a match stands still until the user lets it go on.</summary>
public enum MatchBreak
{
    None,
    Injury,
    SendingOff,
    HalfTime,
    ExtraTime,
    ExtraHalfTime,
}
