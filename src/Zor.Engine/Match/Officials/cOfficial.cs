namespace ME;

/// <summary>
/// A referee, linesman, physio or medic. Referee and linesmen decide on events of their own, between the states of the match.
/// </summary>
public abstract class cOfficial : cPerson
{
    /// <summary>How long before a kick-off he is put at his place, so that he already stands there when it is prepared.</summary>
    private const float BeforeKickOff = 0.01f;

    /// <summary>Beyond this y he is on his way into the tunnel.</summary>
    private const float TunnelFrom = -36f;
    private const float TunnelHalfWidth = 4f;

    /// <summary>With more time than this, in seconds, he need not arrive at the exact moment.</summary>
    private const float Unhurried = 1f;

    protected const float Pause = 0.1f;

    protected cOfficial(cMatch match, personTypes type)
        : base(match) => personType = type;

    /// <summary>What he is seen doing, as a code of his kind: <see cref="refStates"/>, <see cref="linesmanStates"/> and so on.</summary>
    public int signal { get; set; }

    /// <summary>The state that he acts on. A challenge is over at once, so he already acts on the state after it.</summary>
    protected int engineState => match.engineState == engineStates.TACKLE ? match.nextEngineState : match.engineState;

    protected StateInfo? engineStateInfo => match.engineState == engineStates.TACKLE ? match.nextEngineStateInfo : match.engineStateInfo;

    /// <summary>The direction of the side that has the ball.</summary>
    protected int goalDirection => match.teams[Math.Max((int)match.teamInPlay, 0)].goalDirection;

    public override void update(float time, cEvent ev)
    {
        syncToLiveTime(time);
        int before = signal;
        float taken = Decide();
        if (signal != before)
            match.SaveSignals();
        LookAgain(time + taken);
    }

    /// <summary>
    /// Plans his way and returns the seconds until he decides again. The physio and the medics are sent by others and decide nothing.
    /// </summary>
    protected virtual float Decide() => Pause;

    /// <summary>Stands at a place as the match begins.</summary>
    protected void Begin(v3d place) => newRun.Reset(place, 0f);

    /// <summary>Puts him at a place for a kick-off, wherever he was before.</summary>
    protected void PlaceForKickOff(v3d place, float liveTime)
    {
        newRun.syncToLiveTime(liveTime - BeforeKickOff);
        newRun.teleport(place, default, Pause);
    }

    /// <summary>Lets him decide again at a match time, and not before.</summary>
    protected void Wake(float time)
    {
        match.updater.removeType(cEvent.Type.PERSON, this);
        LookAgain(time);
    }

    /// <summary>Queues his next decision, when no other one is waiting.</summary>
    private void LookAgain(float time) => match.updater.add(time, cEvent.Type.PERSON, this, eventStates.NONE);

    protected float Stand()
    {
        newRun.standStill(Pause);
        return Pause;
    }

    /// <summary>
    /// Goes to a place, to be there in time if he can. With time to spare he runs there and stops: if he took all the time, his speed would
    /// first carry him on, off the pitch and into the boards.
    /// </summary>
    protected float Follow(v3d place, float interval, float speed) =>
        interval > Unhurried
            ? runToPos(place, Math.Clamp(v3d.dist(place, getPosition(0f)) / interval, speed, maxiSpeed), 0f)
            : headFor(place, interval, speed);

    protected float WalkOff()
    {
        v3d pos = getPosition(0f);
        bool atTunnel = pos.vy < TunnelFrom && MathF.Abs(pos.vx) < TunnelHalfWidth;
        return runToPos(atTunnel ? match.soccerEngine.places.tunnelEnd : match.soccerEngine.places.tunnel, 0f, 0f);
    }
}
