/*
 * Forces restarts, cards, injuries and a shootout through the debug switches of one WatchedMatch.
 * A test sets its switches, then PlayUntil runs the engine on to the state they should lead to.
 * Where a wrong turn is possible, Road is searched afterwards for a state that must not have come
 * up.
 */
namespace ME.Tests;

/// <summary>Switches for developers, which make the engine play a certain situation.</summary>
public class DebugSwitchTests
{
    private readonly WatchedMatch watched = new(seed: 4, halfTime: 900f);

    [Theory]
    [InlineData(DebugSpot.Corner, engineStates.CORNER_PREPARE)]
    [InlineData(DebugSpot.GoalKick, engineStates.GOAL_KICK_PREPARE)]
    [InlineData(DebugSpot.ThrowIn, engineStates.THROW_IN_PREPARE)]
    [InlineData(DebugSpot.FreeKick, engineStates.FREE_KICK_PREPARE)]
    public void ARestartComesForTheSideThatIsToHaveIt(DebugSpot spot, int engineState)
    {
        foreach (var side in new[] { TeamID.AWAY, TeamID.HOME })
        {
            // Both sides take their turn in the same match, so play has to be open again before
            // the switches are set a second time.
            watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
            (watched.debug.debugSpot, watched.debug.debugSpotSide) = (spot, side);
            // The engine itself must set debugSpot back to null, and a restart given to the other
            // side does not end the wait.
            watched.PlayUntil(engineState, match => watched.debug.debugSpot == null && match.teamInPlay == side);
        }
    }

    [Fact]
    public void FoulsBringTheCardThatIsWanted()
    {
        watched.debug.debugForceFouls[(int)TeamID.AWAY] = DebugFouls.Red;
        watched.debug.debugForceFouls[(int)TeamID.HOME] = DebugFouls.NoFouls;
        var match = watched.PlayUntil(engineStates.RED_CARD);
        Assert.Equal(TeamID.AWAY, match.engineStateInfo!.team);
        Assert.DoesNotContain(engineStates.YELLOW_CARD, watched.Road);
    }

    [Fact]
    public void AFoulAnywhereCanBeAPenaltyThatHurts()
    {
        watched.debug.debugForceFouls = [DebugFouls.Foul, DebugFouls.Foul];
        (watched.debug.debugForcePenalty, watched.debug.debugForceInjuries) = (true, DebugInjuries.Lots);
        watched.debug.debugNoOffsides = true;
        // The injury has to come first, because the second call plays on from where this one
        // stops.
        watched.PlayUntil(engineStates.INJURY_ASSESS);
        watched.PlayUntil(engineStates.PENALTY_PREPARE);
        Assert.DoesNotContain(engineStates.FREE_KICK_PREPARE, watched.Road);
    }

    [Fact]
    public void PenaltiesDecideAtOnce()
    {
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        watched.debug.debugTriggerShootout = true;
        watched.PlayUntil(engineStates.SHOOTOUT_CELEBRATE);
        Assert.DoesNotContain(engineStates.HALF_END_DEPART, watched.Road);
    }
}
