namespace ME;

/// <content>What he does with the ball.</content>
public sealed partial class cPlayer
{
    /// <summary>Decides what to do with a ball that he gets after an interval.</summary>
    public cPlan selectPlan(float interval) => match.play.SelectPlan(this, interval);

    /// <summary>Gets ready for the action that is due when he has the ball.</summary>
    public void runPlan(cPlan plan, float interval)
    {
        if (match.planIndex < plan.actions.Count)
            plan.actions[match.planIndex].startAction(this, interval);
    }

    /// <summary>Carries out the next action of his plan.</summary>
    public cPlayResult orchestrate() => match.play.Orchestrate(this);

    public cPlayResult pass(cActionPass action) => match.play.Pass(this, action);

    /// <summary>Whose a ball will be that he has played or lost.</summary>
    public cPlayResult interceptFreeBallNew(InterceptFreeBallConfig config) => match.play.WhoGetsBall(this, config);

    /// <summary>The state that follows when the ball meets a line or the frame of a goal, and what it needs to know.</summary>
    public (int engineState, StateInfo engineStateInfo) createDeadBallEngineStateInfo(cCollisionInfo collInfo)
    {
        int state = engineStates.HITTING_POST;
        if (collInfo.hitBoundary)
            state = collInfo.boundaryInfo[0] == 2 ? engineStates.GOAL : engineStates.OUT_OF_PLAY;
        var home = match.teams[(int)TeamID.HOME];
        bool homeAttacks = collInfo.pPos.vx * home.goalDirection > 0f;
        var scorers = homeAttacks ? home : home.otherTeam;
        var onBall = new cPlayerID(match.playerOnBall, match.teamInPlay);
        cPlayerID[] players;
        if (state == engineStates.GOAL)
            players = [onBall, scorers.previousTeammate is { } before ? new(before.playerNum, scorers.homeAway) : onBall];
        else if (match.engineState is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST && match.engineStateInfo?.players is { } known)
            players = known;
        else
            players = [onBall, new(match.prevPlayerOnBall, match.prevTeamInPlay)];
        return (state, new StateInfo
        {
            type = "deadBall",
            pPos = collInfo.pPos,
            pVel = collInfo.pVel,
            boundaryInfo = collInfo.boundaryInfo,
            post = collInfo.postIndex,
            keeper = scorers.otherTeam.teamPos.GetValueOrDefault(1),
            players = players,
        });
    }
}
