namespace Zor.World;

/// <summary>The reasons why a match is stopped until the user continues.</summary>
public enum MatchBreak
{
    None,
    Injury,
    SendingOff,
    HalfTime,
    ExtraTime,
    ExtraHalfTime,
}
