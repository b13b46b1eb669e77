namespace ME;

/// <content>What happened in the last state and is only dealt with now: fouls and offsides.</content>
public sealed partial class cPlayer
{
    /// <summary>The whistle that interrupts a state in which nobody has the ball, if there is one.</summary>
    public cPlayResult? checkDelayedEvents()
    {
        var info = match.engineStateInfo;
        if (info?.checkFoul is { } foul)
            return checkFoul(foul);
        return info?.type == "offside" ? GiveOffside() : null;
    }

    public void endPlan()
    {
        match.planPrev = match.plan;
        match.plan = null;
    }

    /// <summary>Gives the other side a free kick for offside.</summary>
    private cPlayResult GiveOffside() =>
        new()
        {
            t = ShortestState,
            engineState = engineStates.FREE_KICK_PREPARE,
            engineStateInfo = match.engineStateInfo,
            teamInPlay = team.otherTeam.homeAway,
            action = actions.OFFSIDE,
            playerOnBall = team.otherTeam.getKeeperNum(),
        };
}
