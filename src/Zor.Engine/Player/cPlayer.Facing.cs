namespace ME;

/// <content>Which way he looks when nothing he does turns him.</content>
public sealed partial class cPlayer
{
    /// <summary>How long he turns before he looks again, in seconds.</summary>
    private const float rotationDuration = 0.3f;

    /// <summary>A man who runs faster than this looks where he runs.</summary>
    private const float WalkingSpeed = 5f;

    /// <summary>How long before a pass arrives its receiver looks at the passer.</summary>
    private const float Expecting = 0.8f;

    private float rotation;

    /// <summary>Turns players during a state. Several times a second each of them looks anew where to turn.</summary>
    public static void updateRotation(List<cPlayer> men, float interval)
    {
        foreach (var man in men)
            man.rot.constRot(man.rot.angle(0f), man.rot.angvel(0f), 0f);
        float time = 0f;
        for (; interval - time > rotationDuration + 0.01f; time += rotationDuration)
        {
            foreach (var man in men)
                man.rot.append(man.oldGetRotation(time + rotationDuration), 0f, 60f, 2, rotationDuration, 40f);
        }
        foreach (var man in men)
            man.rot.append(man.oldGetRotation(interval), 0f, 60f, 2, interval - time, 40f);
    }

    /// <summary>The heading that he wants at a time from now.</summary>
    public float oldGetRotation(float time)
    {
        if (!isOnGround(time))
            rotation = CeremonyFacing(time) ?? DutyFacing(time) ?? PlayFacing(time);
        else
            rotation = rot.angle(time);
        return cRot.clamp(rotation);
    }

    public float getRotationToFacePoint(v3d pointToFace, float time)
    {
        currRotationData.method = RotationMethod.POINT;
        currRotationData.point = pointToFace;
        return cRot.vectorToAngle(getPosition(time), pointToFace);
    }

    public float getRotationToFaceReferee(float time)
    {
        currRotationData.method = RotationMethod.REFEREE;
        return cRot.vectorToAngle(getPosition(time), match.referee.getPosition(time));
    }

    /// <summary>A thrower looks straight across the pitch, wherever he is going to throw the ball.</summary>
    public float getRotationToFaceTarget(v3d target, float time, bool updateRotType)
    {
        if (updateRotType)
        {
            currRotationData.method = RotationMethod.TARGET;
            currRotationData.point = target;
        }
        if (isPOB() && match.engineState == engineStates.THROW_IN)
            return Trig.Atan2(startPosition.vy, 0f);
        v3d pos = getPosition(time);
        return v3d.distXY(pos, target) < 0.001f ? rot.angle(time) : cRot.vectorToAngle(pos, target);
    }

    /// <summary>Where he looks before a kick-off, after an injury, and while a goalkeeper or penalty taker waits.</summary>
    private float? CeremonyFacing(float time)
    {
        switch (match.engineState)
        {
            case engineStates.KICK_OFF_PREPARE:
                return getRotationToFaceBall(time, true);
            case engineStates.KICKOFF_LINEUP_SHAKE:
                return getRotationToFacePlayer(NearestOpponent(time), time);
        }
        if (team.squad.isOffInjured(playerNum - 1))
            return getRotationFromVel(time);
        if (IsGoalkeeper && match.engineState >= engineStates.SHOOTOUT_PREPARE && match.nextEngineState != engineStates.SHOOTOUT_CELEBRATE)
            return match.engineState == engineStates.SHOOTOUT_PREPARE ? getRotationFromVel(time) : getRotationToFacePoint(default, time);
        if (IsGoalkeeper && (match.engineStateInfo?.shotTaker ?? match.prevEngineStateInfo?.shotTaker) is { } shooter && shooter != this)
            return getRotationToFacePlayer(shooter, time);
        bool takesPenalty =
            match.engineState is engineStates.SHOOTOUT_RUN_DOWN or engineStates.SHOOTOUT_RUN_UP or engineStates.SHOOTOUT_PENALTY;
        if (takesPenalty && isPOB())
            return getRotationToFacePoint(new v3d(cSoccerEngine.pitchHalfLength * (match.engineStateInfo?.goalDirection ?? 1), 0f), time);
        if (match.ball.getPlayer(time) != this)
            return null;
        return IsGoalkeeper && match.engineState == engineStates.KEEPER_KICK_PREPARE
            ? getRotationToFacePoint(default, time)
            : getRotationFromVel(time);
    }

    /// <summary>Where everyone looks at a goal, a card or the end of a half. A goalkeeper watches only the ball.</summary>
    private float? DutyFacing(float time)
    {
        var info = match.engineStateInfo;
        bool penaltyWalk =
            match.engineState
            is engineStates.SHOOTOUT_PREPARE
                or engineStates.SHOOTOUT_BALL_RETURN
                or engineStates.SHOOTOUT_IN_PLAY
                or engineStates.SHOOTOUT_LOOP;
        if ((IsGoalkeeper && !penaltyWalk) || match.engineState == engineStates.SHOOTOUT_RUN_DOWN)
            return getRotationToFaceBall(time, true);
        switch (match.engineState)
        {
            case engineStates.GOAL:
                return
                    info?.goal?.scorer is { } scorer
                    && scorer.team == team.homeAway
                    && scorer.playerNum != playerNum
                    && team.players.TryGetValue(scorer.playerNum, out var celebrated)
                    ? getRotationToFacePlayer(celebrated, time)
                    : getRotationFromVel(time);
            case engineStates.HALF_END_DEPART or engineStates.SUB_START:
                return getRotationFromVel(time);
            case engineStates.YELLOW_CARD
            or engineStates.RED_CARD
            or engineStates.CARD_DECISION
            or engineStates.NO_CARD
            or engineStates.SECOND_YELLOW_CARD when !isPOB() && info?.fouledNum != playerNum:
                return getRotationToFaceReferee(time);
            default:
                return null;
        }
    }

    private float PlayFacing(float time)
    {
        bool comes = match.nextPlayerOnBall == playerNum && match.nextTeamInPlay == team.homeAway;
        if (isPOB() || comes)
        {
            if (!IsGoalkeeper && GetAnimationAtTime(time) is { } action && action.targetPos != default)
                return getRotationToFaceTarget(action.targetPos, time, true);
            if (
                comes
                && match.nextStateTime - match.time - time < Expecting
                && match.playerWithBall is { } passer
                && match.currentlyPlayerWithBall
                && passer != this
            )
                return getRotationToFacePlayer(passer, time);
        }
        v3d vel = getVelocity(time);
        return IsSlow(vel) && IsSlow(getVelocity(time + rotationDuration)) && match.engineState != engineStates.SHOOTOUT_CELEBRATE
            ? getRotationToFaceBall(time, true)
            : getRotationFromVel(vel, time);
    }

    private static bool IsSlow(v3d vel) => v3d.lengthSquared(vel) <= WalkingSpeed * WalkingSpeed;

    private cPlayer NearestOpponent(float time)
    {
        v3d pos = getPosition(time);
        cPlayer nearest = team.otherTeam.teamPos[1];
        float least = float.PositiveInfinity;
        foreach (var opponent in team.otherTeam.players.Values)
        {
            float distance = v3d.distSquaredXY(pos, opponent.getPosition(time));
            if (distance >= least)
                continue;
            least = distance;
            nearest = opponent;
        }
        return nearest;
    }
}
