using ME;

namespace Zor.World;

/// <content>Reads from the path of the ball which details of an action the commentary can mention.</content>
public sealed partial class cCommentary
{
    private const float LongShot = 18f;

    /// <summary>From here a shot is not only a long one, but comes from a long way out.</summary>
    private const float FarShot = 22f;
    private const float ShortShot = 5f;
    private const float HighSave = 1.5f;
    private const float FastShot = 20f;
    private const float Rolling = .3f;

    /// <summary>A goal further from the middle than this went into a corner of the net.</summary>
    private const float CornerStart = 2.16f;

    /// <summary>How close to the post or the bar a shot must pass for a near miss.</summary>
    private const float NearPostReach = 2.5f;
    private const float NearBarReach = 2f;

    /// <summary>How far around the penalty area a place still counts as its edge.</summary>
    private const float EdgeReach = 8f;

    // Distances from the middle of the pitch: the wing begins at the first, the centre ends at the second. A pass that changes sides goes
    // from beyond the third on one side to beyond it on the other.
    private const float Wing = 28f;
    private const float Inside = 18f;
    private const float Centre = 15f;

    private static float HalfGoal => cSoccerEngine.goalY / 2f;

    private v3d BallNow => match.ball.getPosition(0f);

    public static missFlags getMissFlags(v3d ball, float speed, bool dived)
    {
        float aside = MathF.Abs(ball.vy);
        var flags = dived ? missFlags.Dived : 0;
        if (aside > HalfGoal)
            flags |= missFlags.Wide | (aside < HalfGoal + NearPostReach ? missFlags.NearPost : 0);
        else if (ball.vz > cSoccerEngine.goalZ)
            flags |= missFlags.OverBar | (ball.vz < cSoccerEngine.goalZ + NearBarReach ? missFlags.NearBar : 0);
        return flags | (speed > FastShot ? missFlags.Fast : 0);
    }

    /// <param name="goalDirection">where the passer's side attacks</param>
    public static passFlags getPassFlags(v3d from, v3d to, int goalDirection, bool intoPenArea)
    {
        float start = MathF.Abs(from.vy),
            end = MathF.Abs(to.vy);
        float gain = (to.vx - from.vx) * goalDirection,
            sideways = MathF.Abs(start - end);
        var flags =
            gain > sideways ? passFlags.forward
            : -gain > sideways ? passFlags.backward
            : passFlags.square;
        Add(passFlags.intoPenArea, intoPenArea);
        Add(passFlags.header, from.vz > HighSave);
        Add(passFlags.longPass, v3d.dist(from, to) > Centre);
        Add(passFlags.infield, end < Centre && start > Wing);
        Add(passFlags.toWing, end > Wing && start < Inside);
        Add(passFlags.onWing, start > Wing);
        Add(passFlags.crossfield, start > Centre && end < Centre && from.vy * to.vy < 0f);
        return flags;

        void Add(passFlags flag, bool holds) => flags |= holds ? flag : 0;
    }

    /// <param name="goal">The middle of the goal. The length of a shot is measured up to it, even if a player blocks the shot.</param>
    public static shotFlags getShotFlags(v3d from, v3d to, v3d goal)
    {
        v3d way = goal - from;
        float length = v3d.length(way),
            aside = MathF.Abs(to.vy);
        var flags =
            length > FarShot ? shotFlags.LongRange | shotFlags.FarOut
            : length > LongShot ? shotFlags.LongRange
            : length < ShortShot ? shotFlags.ShortRange
            : 0;
        if (way.vy != 0f && MathF.Abs(way.vx / way.vy) < .25f)
            flags |= shotFlags.NarrowAngle;
        if (aside > CornerStart && aside < HalfGoal)
            flags |= shotFlags.GoalCorner;
        return flags | (MathF.Abs(to.vz) > HighSave ? shotFlags.GoalTop : 0);
    }

    private int getSaveFlags(cState state)
    {
        var flags = state.infoThen?.saveMethod == saveMethods.DIVE ? saveFlags.Dive : 0;
        if (match.ball.getPlayer(0f) is not null)
            flags |= saveFlags.Catch;
        if (BallNow.vz > HighSave)
            flags |= saveFlags.High;
        if (state.nextEngineState != engineStates.OUT_OF_PLAY)
            return (int)flags;
        v3d next = BallNext(state);
        flags |=
            MathF.Abs(next.vy) > HalfGoal ? saveFlags.Post
            : next.vz > cSoccerEngine.goalZ ? saveFlags.Bar
            : 0;
        return (int)(flags | (state.nextInfoThen?.setPieceState == engineStates.CORNER_PREPARE ? saveFlags.Corner : 0));
    }

    private int getMissFlags(cState state) =>
        (int)getMissFlags(BallNow, v3d.length(match.ball.getVelocity(0f)), state.infoThen?.saveMethod == saveMethods.DIVE);

    private int getShotFlags(cState state)
    {
        int direction = state.teams[(int)state.teamInPlay].goalDirection;
        var flags = getShotFlags(BallNow, BallNext(state), new v3d(cSoccerEngine.pitchHalfLength * direction, 0f, 0f));
        if (
            match.findStateAt(state.prevStateTime) is not { } before
            || (before.playerOnBall, before.teamInPlay) != (state.playerOnBall, state.teamInPlay)
        )
            flags |= shotFlags.FirstTouch;
        if (state.infoThen?.shotType == shotTypes.HEADER)
            flags |= shotFlags.Header;
        bool isFreeKick = state.engineState is engineStates.FREE_KICK or engineStates.FREE_KICK_PREPARE;
        // The user was told of a free kick from the edge of the penalty area, so it is not called a long shot.
        if (isFreeKick && getFoulFlags(state, match.teams[(int)state.teamInPlay], BallNow) == (int)foulFlags.BoxEdge)
            flags &= ~shotFlags.LongRange;
        // At free kicks, too, there is no marker whom the shooter could shake off.
        bool isDeadBall = isFreeKick || state.engineState is engineStates.PENALTY or engineStates.PENALTY_PREPARE;
        return (int)(flags | (isDeadBall ? shotFlags.Penalty : 0));
    }

    private int getPassFlags(cState state)
    {
        int direction = state.teams[(int)state.teamInPlay].goalDirection;
        v3d to = BallNext(state);
        var flags = getPassFlags(BallNow, to, direction, match.soccerEngine.inPenaltyArea(to, direction));
        return (int)(flags | (match.ball.findSection(state.time).maxHeight() > 2f ? passFlags.high : 0));
    }

    private int getFoulFlags(cState state, cTeam fouled, v3d place)
    {
        v3d attacked = v3d.pitchPos(state.teams[fouled.index].goalDirection, place);
        var area = match.soccerEngine.places.penaltyArea[1];
        bool edge =
            attacked.vx < area.bottomRight.vx
            && attacked.vx > area.topLeft.vx - EdgeReach
            && attacked.vy > area.topLeft.vy - EdgeReach
            && attacked.vy < area.bottomRight.vy + EdgeReach;
        return edge ? (int)foulFlags.BoxEdge : 0;
    }

    private v3d BallNext(cState state) => match.ball.getPosition(state.nextStateTime - state.time);
}
