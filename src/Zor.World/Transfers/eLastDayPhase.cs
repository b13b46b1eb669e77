namespace Zor.World;

/// <summary>The rounds of transfers in a day. Only the last day of a window has all of them.</summary>
public enum eLastDayPhase
{
    None = 0,
    Morning = 1,
    Afternoon = 2,
    Late = 3,
}
