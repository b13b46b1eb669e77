namespace ME;

/// <summary>What passes and long kicks have in common: how they begin, where they go and who gets them.</summary>
public sealed class KickPlanner(cPlayer player) : PlayerPart(player)
{
    public const float ShortPass = 15f;

    /// <summary>From this far up the pitch on, a pass that could be cut out is still worth a try.</summary>
    public const float RiskyPassesFrom = 21.5f;
    public const float RiskyPassShare = 0.3f;

    /// <summary>A touch before a long kick is followed in coarser steps.</summary>
    private const float LongKickTimeStep = 0.0666666f;

    private readonly List<cPlayer> passTakers = [];

    private static ReadOnlySpan<bool> BothMayHead => [true, true];

    /// <summary>Gets ready to play the ball along the ground; null when an opponent is at it before he can.</summary>
    /// <param name="touchTarget">what a first touch sets the ball up for</param>
    /// <param name="halfArc">how far from the target he may face as he strikes</param>
    public KickStart? StartGroundKick(
        v3d from,
        v3d target,
        v3d touchTarget,
        cPlayer? targetPlayer,
        float halfArc,
        PlayerAnimation animation,
        cControlInfo? controlInfo,
        float interceptTime,
        float interval
    )
    {
        if (cPlayer.NeedsTouch(controlInfo))
        {
            var control = man.handleKickControl(touchTarget, controlInfo, interval, PlayerAnimation.PASS_LONG, Foot.BOTH, targetPlayer);
            return Touched(control, man.getControlInterceptTime(control, meConst.gTimeStep, interval));
        }
        var turn = man.chooseFootAndTurnPass(from, target, new cArc(halfArc, halfArc), interval, animation);
        float time = turn.turn.time;
        if (!turn.turn.success || !(time < interceptTime))
            return null;
        v3d kickPos = time < cActionTurn.Shortest ? match.ball.getPosition(interval) : turn.playerPos + turn.offsetFromBall;
        return new(null, null, turn, time, kickPos);
    }

    /// <summary>Gets ready to hit the ball long: a touch that takes it under control, or one that lays it ready.</summary>
    public KickStart? StartLongKick(v3d target, cControlInfo? controlInfo, Foot controlFoot, Foot foot, float interval)
    {
        if (cPlayer.NeedsTouch(controlInfo))
        {
            var control = man.handleKickControl(target, controlInfo, interval, PlayerAnimation.PASS_LONG, controlFoot, null);
            return Touched(control, man.getControlInterceptTime(control, LongKickTimeStep, interval));
        }
        var position = man.getLongKickOffsetInfo(foot, target, interval, PlayerAnimation.PASS_LONG, null);
        float time = man.checkPositionBallIntercept(position, interval);
        return time < 0f ? null : new(null, position, null, time, position.position);
    }

    private KickStart? Touched(cActionControl control, float time) =>
        time < 0f ? null : new(control, null, null, time, match.ball.getPosition(MathF.Max(time * 0.5f, time - 0.1f)));

    /// <summary>The speeds of a longer pass: harder to someone further up.</summary>
    public cRange LongPassSpeed(cPlayer receiver, bool fast, float at) =>
        fast && IsAhead(receiver.getPosition(at), man.getPosition(at)) ? setup.kick.fastPass : setup.kick.pass;

    /// <summary>A short pass is played to feet, a little ahead of where the receiver goes.</summary>
    public v3d ShortPassTarget(cPlayer receiver, v3d ballPos, float at)
    {
        v3d receiverPos = receiver.getPosition(at);
        float lead = Math.Clamp(v3d.dist(man.getPosition(at), receiverPos) / 25f, 0.3f, 0.8f);
        return v3d.Lerp(receiverPos, MeetingPoint(receiver, ballPos, setup.kick.shortPass, at), lead);
    }

    public static v3d MeetingPoint(cPlayer receiver, v3d ballPos, cRange speed, float at) =>
        receiver.receiveBallPos(ballPos, speed.min, speed.max, at);

    public bool IsAhead(v3d pos, v3d other) => pos.vx * team.goalDirection > other.vx * team.goalDirection;

    /// <summary>Follows a pass to the man who takes it: the receiver, or an opponent within a distance of the target.</summary>
    public cInterceptPointGenResult FollowPass(ref v3d target, cRange speed, v3d kickPos, cPlayer receiver, float distance, float at)
    {
        var takers = TakersOf(receiver, target, distance, at);
        var flight = man.calcKick(ref target, speed, 0f, default, cPlayer.PASS_GROUND_FRICTION, cPlayer.PassAirFriction, true, at, kickPos);
        return FollowKick(flight, takers, at);
    }

    public cInterceptPointGenResult FollowKick(in p3d flight, List<cPlayer> takers, float at) =>
        man.interceptPointGen(flight, takers, meConst.gTimeStep, 0f, BothMayHead, TeamID.UNDEFINED, false, at, 0f);

    /// <summary>Lists a receiver and the opponents round a place. The next call writes over the list.</summary>
    public List<cPlayer> TakersOf(cPlayer receiver, v3d place, float distance, float at)
    {
        passTakers.Clear();
        passTakers.Add(receiver);
        if (distance < float.PositiveInfinity)
            return team.otherTeam.GetPlayersInCircle(place, distance, at, passTakers);
        passTakers.AddRange(team.otherTeam.teamPos.Values.AsSpan());
        return passTakers;
    }

    /// <summary>Tells the turn before a kick whom the kick is for, and where and when that man gets the ball.</summary>
    public void TellTurn(KickStart start, cPlayer receiver, cInterceptPointGenResult path, v3d? receiverPos = null)
    {
        if (!start.Turns)
            return;
        var turn = start.Turn!;
        v3d meeting = cPlayer.getBestInterceptPoint(path.ballPoints, path.index0, path.index1, meConst.gTimeStep, out float time);
        turn.receiver = receiver;
        turn.receiverPos = receiverPos ?? meeting;
        turn.interceptTime = time + turn.turn.time;
    }

    /// <summary>What the room round a man adds to a pass to him.</summary>
    public float RoomRound(cPlayer mate) =>
        1.5f * MathF.Min(MathF.Sqrt(team.otherTeam.GetNearestPlayerQuick(mate.startPosition, -1, true).dist), 15f);
}
