namespace ME;

/// <summary>A linesman: he has one half of a touchline, stays level with the last defender but one there, and flags.</summary>
public sealed class cLinesman : cOfficial
{
    private const float Touchline = cSoccerEngine.pitchHalfWidth + cSoccerEngine.linesmenOffset;
    private const float RunningPace = 9f;
    private const float WalkingPace = 4f;
    private const float Slowest = 2f;

    /// <summary>He decides anew after this many seconds, however long a state lasts.</summary>
    private const float LongestLook = 1f;

    /// <summary>This near the corner flag he comes to a stop; at full speed he would run on beyond the line.</summary>
    private const float BrakingWay = 5f;

    /// <summary>Where he stands for a substitution.</summary>
    private const float BesideHalfway = 10f;

    private readonly bool isOnLeftOfPitch;

    /// <param name="isOnLeftOfPitch">his half is the one at x = -52</param>
    public cLinesman(cMatch match, bool isOnLeftOfPitch)
        : base(match, personTypes.LINESMAN)
    {
        this.isOnLeftOfPitch = isOnLeftOfPitch;
        Begin(KickOffPosition);
        Wake(Pause);
    }

    /// <summary>What he signals, of <see cref="linesmanStates"/>.</summary>
    public int lineState
    {
        get => signal;
        private set => signal = value;
    }

    /// <summary>
    /// Whether he runs along the touchline at negative y. The linesmen change touchlines when the teams change ends, so that each defence
    /// is always watched from the same one. In the shoot-out the sides take turns at one goal, and the linesmen stay where they are.
    /// </summary>
    private bool isTopPatrol => IsShootout ? !isOnLeftOfPitch : isOnLeftOfPitch != match.teams[(int)TeamID.HOME].goalDirection > 0;

    private bool IsShootout => match.engineState >= engineStates.SHOOTOUT_PREPARE;

    private float PatrolY => isTopPatrol ? -Touchline : Touchline;

    private v3d KickOffPosition => new(0f, PatrolY);

    /// <summary>The side that defends his half.</summary>
    public cTeam GetTeamToFollow() => match.teams[(int)(isTopPatrol ? TeamID.AWAY : TeamID.HOME)];

    public override void alert(alerts type, float liveTime)
    {
        if (type != alerts.KICK_OFF)
            return;
        PlaceForKickOff(KickOffPosition, liveTime);
        Wake(liveTime);
    }

    /// <summary>Whether a throw-in is taken on his stretch of the touchline.</summary>
    public bool CheckIfNeededForThrow() =>
        engineStateInfo?.pPos is { } pos && (isTopPatrol ? pos.vy < 0f : pos.vy > 0f) && IsInHisHalf(pos);

    /// <summary>A place level with the last defender but one.</summary>
    public v3d getLastManPos(cTeam followingTeam, float interval)
    {
        float last = 0f,
            second = 0f;
        foreach (var player in followingTeam.players.Values)
        {
            float back = -player.getPosition(interval).vx * followingTeam.goalDirection;
            second = MathF.Max(second, MathF.Min(last, back));
            last = MathF.Max(last, back);
        }
        return new v3d(second, PatrolY);
    }

    protected override float Decide() => MathF.Max(Patrol(), Pause);

    private float Patrol()
    {
        playerMoved(false, false);
        var offside =
            engineStateInfo?.type == "offside" ? engineStateInfo
            : match.prevEngineStateInfo?.type == "offside" ? match.prevEngineStateInfo
            : null;
        if (offside?.foulPos is { } foulPos && IsInHisHalf(foulPos))
        {
            lineState = linesmanStates.OFFSIDE;
            return RunAlongLine(foulPos.vx);
        }
        switch (engineState)
        {
            case engineStates.OUT_OF_PLAY when match.nextEngineState == engineStates.THROW_IN_PREPARE && CheckIfNeededForThrow():
            case engineStates.THROW_IN or engineStates.THROW_IN_PREPARE when CheckIfNeededForThrow():
                lineState = linesmanStates.THROW_IN;
                return RunAlongLine(engineStateInfo!.pPos!.Value.vx);
            case >= engineStates.MATCH_END_DEPART and <= engineStates.PENALTIES_DEPART:
                return WalkOff();
            case engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE:
                return runToPos(KickOffPosition, 0f, 0f);
            case >= engineStates.SUB_START and <= engineStates.SWAP_END:
                return headFor(new v3d(BesideHalfway, PatrolY), Pause, WalkingPace);
            case >= engineStates.SHOOTOUT_PREPARE:
                lineState = linesmanStates.NONE;
                v3d goal = new(cSoccerEngine.pitchHalfLength * (engineStateInfo?.goalDir ?? 1), PatrolY);
                return runToPos(IsInHisHalf(goal) ? goal : KickOffPosition, 0f, 0f);
            default:
                lineState = linesmanStates.NONE;
                return followPlay();
        }
    }

    private bool IsInHisHalf(v3d pos) => isOnLeftOfPitch ? pos.vx < 0f : pos.vx > 0f;

    private float RunAlongLine(float x) => newRun.moveToX(new v3d(x, PatrolY), 0f, RunningPace, RunningPace);

    private float followPlay()
    {
        float interval = match.nextStateTime - match.time;
        v3d place = getLastManPos(GetTeamToFollow(), interval);
        place.vx = MathF.Min(place.vx, cSoccerEngine.pitchHalfLength) * (isOnLeftOfPitch ? -1f : 1f);
        float speed = MathF.Max(MathF.Min(maxiSpeed, v3d.dist(place, getPosition(0f)) / interval), Slowest);
        bool isAtTheEnd = MathF.Abs(place.vx) > cSoccerEngine.pitchHalfLength - BrakingWay;
        return MathF.Min(isAtTheEnd ? runToPos(place, speed, 0f) : Follow(place, interval, speed), LongestLook);
    }
}
