namespace Zor.World;

/// <summary>The parts of a day of trade; only the last day of a window has all of them.</summary>
public enum eLastDayPhase
{
    None = 0,
    Morning = 1,
    Afternoon = 2,
    Late = 3,
}
