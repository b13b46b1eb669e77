namespace ME;

/// <content>A free ball that leaves the pitch or hits a post before anybody gets to it.</content>
public sealed partial class cPlayer
{
    /// <summary>How often a ball that a man plays does end in his own goal, of all that would.</summary>
    private const float OwnGoalShare = 0.22f;

    /// <summary>Opponents run after a ball that takes longer than this to leave the pitch, in seconds.</summary>
    private const float WorthChasing = 1.5f;

    private cPlayResult BallRunsOut(InterceptFreeBallConfig config, cCollisionInfo collision)
    {
        bool goal = collision.hitBoundary && collision.boundaryInfo[0] == 2;
        if (goal)
        {
            // What a goalkeeper only touches on its way into the goal is no ball of his own.
            bool plays = !IsGoalkeeper || match.engineState == engineStates.PLAYER_IN_CONTROL;
            if (plays && collision.pPos.vx * team.goalDirection < 0f && rand.Float() >= OwnGoalShare)
                return TurnOwnGoalAway(config);
            if (SaveOnLine(collision) is { } save)
                return save;
        }
        else
        {
            ChaseInVain(config.intendedTarget, collision);
            if (collision.t > WorthChasing)
                ChaseInVain(team.otherTeam.firstToPoint(collision.pPos, [team.otherTeam.teamPos[1].playerNum], 0f).player, collision);
        }
        var (state, info) = createDeadBallEngineStateInfo(collision);
        return new cPlayResult
        {
            t = MathF.Max(collision.t, ShortestState),
            engineState = state,
            engineStateInfo = info,
            teamInPlay = team.homeAway,
            action = actions.NONE,
            playerOnBall = playerNum,
        };
    }

    /// <summary>Sends a man after a ball that he will not reach before it is out.</summary>
    private void ChaseInVain(cPlayer? man, cCollisionInfo collision)
    {
        if (man is not null)
            InterceptMoveTowardsPoint(man, v3d.flattenZ(collision.pPos), man.maxSpeed(true), 0f, collision.t - 0.005f);
    }

    /// <summary>Keeps a man's ball out of his own goal: it rolls off to the side.</summary>
    private cPlayResult TurnOwnGoalAway(InterceptFreeBallConfig config)
    {
        var flight = calcFreeBall(new v3d(0f, 4f, 0f), meConst.BALL_GRAVITY, default, 0f);
        match.ball.kick(flight, false, false);
        return interceptFreeBallNew(config with { projectile = flight, intendedTarget = null, backPass = false, controlling = false });
    }

    /// <summary>A goalkeeper who can be where the ball crosses the line stops it there.</summary>
    private cPlayResult? SaveOnLine(cCollisionInfo collision)
    {
        if (collision.t <= ShortestState)
            return null;
        var home = match.teams[(int)TeamID.HOME];
        var defending = collision.pPos.vx * home.goalDirection > 0f ? home.otherTeam : home;
        var keeper = defending.teamPos[1];
        float t = collision.t - 0.005f;
        if (keeper.isIndependent(0f) || !keeper.interceptPoint(collision.pPos, t, 0.5f, 0f))
            return null;
        v3d point = collision.pPos;
        point.vx -= 0.01f * MathF.Sign(point.vx);
        keeper.appendRun(point, 2, keeper.maxSpeed(true), t);
        keeper.run.stopAtEnd(StopAtBall);
        keeper.interceptRotate(getPosition(0f), point, t);
        return new cPlayResult
        {
            t = t,
            engineState = engineStates.PLAYER_IN_CONTROL,
            teamInPlay = defending.homeAway,
            action = actions.PASS,
            playerOnBall = keeper.playerNum,
        };
    }
}
