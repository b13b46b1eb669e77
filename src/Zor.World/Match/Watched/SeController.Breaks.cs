using ME;

namespace Zor.World;

/// <remarks>The match stops where the user may want to change something.</remarks>
public sealed partial class SeController
{
    public MatchBreak Break { get; private set; }

    /// <summary>The match goes on after a break.</summary>
    public void EndBreak()
    {
        if (Break == MatchBreak.None)
            return;
        Break = MatchBreak.None;
        match.halfTimeRun = true;
        UnPauseGame();
    }

    private void BeginBreak(cState state)
    {
        if (isHurrying)
        {
            match.halfTimeRun = true;
            return;
        }
        Break = state.currentPeriod switch { 1 => MatchBreak.HalfTime, 2 => MatchBreak.ExtraTime, _ => MatchBreak.ExtraHalfTime };
        PauseGame();
    }

    private void CheckForcedTactics()
    {
    }
}
