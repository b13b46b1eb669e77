namespace ME;

/// <summary>
/// The referee: he keeps up with play on a diagonal, goes to where play restarts, and comes to a player whom he has to speak to.
/// </summary>
public sealed partial class cReferee : cOfficial
{
    private const float WalkingPace = 4f;
    private const float RunningPace = 7f;

    /// <summary>When he is further than this from his place, he runs.</summary>
    private const float LeftBehind = 20f;

    /// <summary>How far from the ball he stays, and how far behind it.</summary>
    private const float Nearest = 15f;
    private const float Furthest = 20f;
    private const float Behind = 5f;

    private const float FoulPace = 9f;
    private const float FoulDistance = 6f;
    private const float TalkingDistance = 2f;

    private static readonly v3d spotKickOff = new(-2f, -6f);
    private static readonly v3d spotGoalKick = new(0f, 9f);
    private static readonly v3d spotCornerKick = new(34f, 0f);
    private static readonly v3d spotPenalty = new(38f, 10f);
    private static readonly v3d spotShootout = new(38f, -13f);

    public cReferee(cMatch match)
        : base(match, personTypes.REFEREE)
    {
        Begin(KickOffSpot);
        Wake(Pause);
    }

    /// <summary>What he is deciding or showing, as a code of <see cref="refStates"/>.</summary>
    public int refState
    {
        get => signal;
        private set => signal = value;
    }

    private v3d KickOffSpot => v3d.pitchPos(goalDirection, spotKickOff);

    public override void alert(alerts type, float liveTime)
    {
        if (type == alerts.NONE)
            return;
        if (type == alerts.KICK_OFF)
            PlaceForKickOff(KickOffSpot, liveTime);
        Wake(liveTime);
    }

    /// <summary>Comes to the place of a foul and returns the seconds that it takes. Nothing calls him away until then.</summary>
    public float RunToFoul(v3d foulPos)
    {
        syncToLiveTime(match.time);
        float taken = runToPos(foulPos, FoulPace, FoulDistance);
        Wake(match.time + taken);
        return taken;
    }

    /// <summary>Where a player stands while the referee speaks to him.</summary>
    public v3d getPlayerApproachPos(v3d vPlayerPos) => v3d.distanceFrom(getPosition(0f), TalkingDistance, vPlayerPos);

    /// <summary>A place to the side of the ball, so that play is between him and a linesman.</summary>
    public v3d getDiagPos(v3d ballPos)
    {
        int home = match.teams[(int)TeamID.HOME].goalDirection;
        float along = Math.Clamp((ballPos.vx + cSoccerEngine.pitchHalfLength) / cSoccerEngine.pitchLength, 0f, 1f);
        v3d diagonal = new v3d(-41f * home, 15f * home) * (1f - 2f * along);
        float distance = Math.Clamp(v3d.dist(diagonal, ballPos), Nearest, Furthest);
        return cMatch.clampToPitch(v3d.distanceFrom(ballPos, distance, diagonal), 0f);
    }

    /// <summary>Where he watches a free kick from; a foul far from goal has him ahead of it, where the ball will come down.</summary>
    public static v3d GetFreeKickPos(v3d foulPos, int goalDirection)
    {
        float x = foulPos.vx - goalDirection;
        if (x * goalDirection < 10f)
            x += 25f * goalDirection;
        return new v3d(x, foulPos.vy + (foulPos.vy >= 0f ? -8f : 8f));
    }

    protected override float Decide()
    {
        var info = engineStateInfo;
        switch (engineState)
        {
            case engineStates.KICK_OFF
            or engineStates.KICK_OFF_PREPARE
            or engineStates.KICK_OFF_DECISION
            or engineStates.MATCH_FIRST_STATE
            or engineStates.KICKOFF_LINEUP_SHAKE
            or engineStates.KICKOFF_LINEUP_TO_FORMATION:
                return runToPos(KickOffSpot, 0f, 0f);
            case engineStates.KEEPER_KICK_PREPARE or engineStates.KEEPER_MAKING_SAVE or engineStates.GOAL_KICK_PREPARE:
                return runToPos(spotGoalKick, 0f, 0f);
            case engineStates.CORNER_PREPARE:
                return runToPos(v3d.pitchPos(goalDirection, spotCornerKick), 0f, 0f);
            case engineStates.PENALTY_PREPARE:
                refState = refStates.NONE;
                return runToPos(v3d.pitchPos(goalDirection, spotPenalty), 0f, 0f);
            case engineStates.FREE_KICK_PREPARE:
                refState = refStates.NONE;
                return info?.foulPos is { } foulPos ? runToPos(GetFreeKickPos(foulPos, goalDirection), 0f, 0f) : Stand();
            case >= engineStates.MATCH_END_DEPART and <= engineStates.PENALTIES_DEPART:
                return WalkOff();
            case >= engineStates.YELLOW_CARD and <= engineStates.SECOND_YELLOW_CARD:
                refState = SignalOf(engineState);
                return Stand();
            case >= engineStates.INJURY_ASSESS and <= engineStates.INJURY_TEMP_WITHDRAWAL:
                if (info?.foulEsi?.type == "card")
                    refState = refStates.ASSESS;
                return Stand();
            case >= engineStates.SUB_START and <= engineStates.SWAP_END:
                return Stand();
            case >= engineStates.SHOOTOUT_PREPARE:
                refState = refStates.NONE;
                return runToPos(v3d.pitchPos(info?.goalDir ?? 1, spotShootout), 0f, 0f);
            default:
                refState = refStates.NONE;
                return followPlay();
        }
    }

    private static int SignalOf(int cardState) =>
        cardState switch
        {
            engineStates.YELLOW_CARD => refStates.YELLOW_CARD,
            engineStates.RED_CARD => refStates.RED_CARD,
            engineStates.SENDING_OFF => refStates.AFTER_CARD,
            engineStates.CARD_DECISION => refStates.ASSESS,
            engineStates.NO_CARD => refStates.WARNING,
            _ => refStates.SECOND_YELLOW_CARD,
        };

    private float followPlay()
    {
        float interval = match.nextStateTime - match.time;
        v3d? restart = match.nextEngineState switch
        {
            engineStates.GOAL_KICK_PREPARE => spotGoalKick,
            engineStates.CORNER_PREPARE => spotCornerKick,
            engineStates.PENALTY_PREPARE => spotPenalty,
            _ => null,
        };
        if (restart is { } spot)
            return Follow(v3d.pitchPos(goalDirection, spot), interval, WalkingPace);
        // When the ball flies into the stands, he stays with the players.
        v3d ballPos = cMatch.clampToPitch(match.ball.getPosition(interval), 0f);
        ballPos.vx -= Behind * goalDirection;
        v3d place = getDiagPos(ballPos);
        return Follow(place, interval, v3d.dist(place, getPosition(0f)) < LeftBehind ? WalkingPace : RunningPace);
    }
}
