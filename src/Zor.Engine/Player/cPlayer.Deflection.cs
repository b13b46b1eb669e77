namespace ME;

/// <content>Balls that he plays on at the first touch.</content>
public sealed partial class cPlayer
{
    /// <summary>How close to his own goal he clears a low ball that the opponents would get.</summary>
    private const float DangerRange = 25f;

    /// <summary>Lets the ball bounce off him or heads it on.</summary>
    public cPlayResult deflection(cActionDeflection action)
    {
        cBall ball = match.ball;
        var result = SetBallLoose(action.velocity, meConst.gTimeStepDouble, controlling: true);
        result.action = actions.CONTROL;
        bool keeps = result.playerOnBall == playerNum && result.teamInPlay == team.homeAway;
        if (!keeps)
            match.fiftyFiftyState = true;
        float end = MathF.Max(0.5f * result.t, result.t - 0.1f);
        v3d ballPos = ball.getPosition(end);
        if (keeps)
        {
            v3d pos = getPosition(end);
            rot.moveToTime(rot.angle(0f), cRot.vectorToAngle(pos, ballPos), rot.angvel(0f), end, 0, 30f, 60f);
        }
        NoteTouch(end);

        if (result.engineStateInfo?.boundaryInfo is [2, var goal] && goal == 1 == team.goalDirection > 0)
            return shoot(new cActionShoot(null));
        if (result.teamInPlay != team.homeAway && startPosition.vx * team.goalDirection < 0f)
        {
            v3d now = ball.getPosition(0f);
            if (now.vz < 1f && v3d.dist(now, soccerEngine.places.goal[team.dirIndex]) <= DangerRange)
            {
                if (controlClearance() is { } clearance)
                {
                    result = longBall(clearance);
                    if (!moved)
                        pause(0.7f, indyTypes.PASSING);
                    return result;
                }
            }
            else if (FindWayOut() is { } way)
            {
                return OffsideOr(pass(way));
            }
        }
        if (!keeps && action.height == controlHeight.HEAD && IsInOwnArea)
            match.RecordClearance();
        return OffsideOr(result);
    }

    /// <summary>Finds a team-mate to pass to when he would otherwise lose the ball; null if there is none.</summary>
    private cActionPass? FindWayOut()
    {
        if (playerDecisions is null)
        {
            playerDecisions = onBallPlayerDecisions;
            playerDecisions.Reset();
        }
        var plan = getBestPassScore(playerDecisions.results[0], new cPlanData(), null, false, specialShotTypes.OPEN_PLAY, 100f, 0f);
        return plan is { actions: [.., cActionPass way] } ? way : null;
    }
}
