namespace Zor.World;

/// <summary>The steps of the user's match day.</summary>
public enum FlowPosition
{
    Off = 0,
    Fixtures = 1,
    Tactics = 2,
    MatchDay = 3,
    Play = 4,
    TypeSelectA = 5,
    BringUptodate = 6,
    Finish = 7,
    Breakout = 8,
}
