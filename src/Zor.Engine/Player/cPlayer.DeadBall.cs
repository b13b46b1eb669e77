namespace ME;

/// <content>What follows when the ball he played leaves the pitch or hits the frame.</content>
public sealed partial class cPlayer
{
    /// <summary>The state that comes next and what it has to know.</summary>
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
        cTeam home = match.teams[(int)TeamID.HOME],
            away = home.otherTeam;
        bool homeAttacks = collInfo.pPos.vx * home.goalDirection > 0f;
        return (
            next,
            new StateInfo
            {
                type = "deadBall",
                pVel = collInfo.pVel,
                pPos = collInfo.pPos,
                boundaryInfo = collInfo.boundaryInfo,
                post = collInfo.postIndex,
                keeper = (homeAttacks ? away : home).teamPos[1].playerNum,
                players = LastPlayers(next == engineStates.GOAL ? (homeAttacks ? home : away) : null),
            }
        );
    }

    private cPlayerID[]? LastPlayers(cTeam? scorers)
    {
        var last = new cPlayerID(match.playerOnBall, match.teamInPlay);
        var before = new cPlayerID(match.prevPlayerOnBall, match.prevTeamInPlay);
        // Whoever shoots at once has not yet taken note of the man who passed to him, and a goalkeeper who helps it in of the man who shot.
        if (before.team == scorers?.homeAway && (last.team == before.team || match.engineState == engineStates.KEEPER_MAKING_SAVE))
            return [last, before];
        if (scorers is not null)
            return [last, scorers.previousTeammate is { } mate ? new(mate.playerNum, scorers.homeAway) : last];
        if (match.engineState is engineStates.KEEPER_MAKING_SAVE or engineStates.HITTING_POST)
            return match.engineStateInfo?.players;
        return [last, before];
    }
}
