namespace ME;

/// <content>States in which neither side has the ball. Both teams go where it can be won.</content>
public sealed partial class cMatch
{
    private const float FastestRebound = 25f;

    /// <summary>A rebound this close to the goal brings the goalkeeper out, in metres.</summary>
    private const float ReboundRange = 15f;

    private cPlayResult processFreeBall()
    {
        ball.player = null;
        ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f), false, false);
        var finder = teams[(int)TeamID.HOME].teamPos[1];
        return ShapeUp(finder.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = ball.currentP3d }));
    }

    /// <summary>The tackler slides and takes the ball with him, unless it was a foul.</summary>
    private cPlayResult processSlidingTackle()
    {
        var tackler = teams[(int)teamInPlay].players[playerOnBall];
        if (tackler.checkDelayedEvents() is { } whistle)
            return whistle;
        ball.player = null;
        ball.kickP3d(ball.getPosition(0f), ball.getVelocity(0f) + tackler.getVelocity(0f) * 1.8f, false, false);
        return ShapeUp(
            tackler.interceptFreeBallNew(new InterceptFreeBallConfig { projectile = ball.currentP3d, timeStep = meConst.gTimeStepDouble })
        );
    }

    private cPlayResult processHittingPost()
    {
        v3d velocity = engineStateInfo!.pVel!.Value,
            from = ball.getPosition(0f);
        if (v3d.length(velocity) > FastestRebound)
            velocity = v3d.normScale(velocity, FastestRebound);
        var shooter = teams[(int)prevTeamInPlay].playerCache[prevPlayerOnBall];
        var result = shooter.SetBallLoose(velocity, meConst.gTimeStep);

        var winners = teams[(int)result.teamInPlay];
        v3d won = ball.getPosition(result.t);
        if (
            from.vx * winners.goalDirection > 0f
            && result.engineState != engineStates.OUT_OF_PLAY
            && v3d.dist(won, soccerEngine.places.goal[winners.otherTeam.dirIndex]) < ReboundRange
        )
            winners.otherTeam.teamPos[1].chargeBall(won, result.t);
        formationParams.Set(shooter.team, result.t, from, teamInPlay, 0f, 0f);
        shooter.endPlan();
        return result;
    }

    private cPlayResult ShapeUp(cPlayResult result)
    {
        var options = new cFormationOptions { maxTime = result.t };
        v3d won = ball.getPosition(result.t);
        foreach (var team in teams)
            team.formationToBallPos(won, result.teamInPlay, options);
        return result;
    }
}
