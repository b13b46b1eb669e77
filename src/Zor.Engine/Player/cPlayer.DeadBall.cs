namespace ME;

/// <content>What follows when the ball he played leaves the pitch or hits the frame.</content>
public sealed partial class cPlayer
{
    /// <summary>The state that comes next and the information for it.</summary>
    public (int engineState, StateInfo info) createDeadBallEngineStateInfo(cCollisionInfo collInfo)
    {
        int next = !collInfo.hitBoundary
            ? engineStates.HITTING_POST
            : collInfo.boundaryInfo[0] switch
            {
                0 or 1 => engineStates.OUT_OF_PLAY,
                2 => engineStates.GOAL,
                _ => 0,
            };
        if (next == engineStates.GOAL)
        {
            match.goalTimes.Add(match.time);
            match.goalPositions.Add(collInfo.pPos);
        }
        var home = match.teams[(int)TeamID.HOME];
        var attackers = collInfo.pPos.vx * home.goalDirection > 0f ? home : home.otherTeam;
        return (
            next,
            new StateInfo
            {
                type = "deadBall",
                pVel = collInfo.pVel,
                pPos = collInfo.pPos,
                boundaryInfo = collInfo.boundaryInfo,
                post = collInfo.postIndex,
                keeper = attackers.otherTeam.teamPos[1].playerNum,
                goal = next is engineStates.GOAL or engineStates.HITTING_POST ? match.CreditGoal(attackers) : null,
            }
        );
    }
}
