namespace ME;

/// <summary>
/// Anyone who moves on the pitch. <see cref="run"/> and <see cref="rot"/> are his plans for the state being made;
/// <see cref="newRun"/> is where he is over the whole match.
/// </summary>
public abstract partial class cPerson
{
    /// <summary>The current run, the one before it, and one to plan the next on.</summary>
    private readonly cRun[] runs = [NewRun(), NewRun(), NewRun()];

    protected cPerson(cMatch match)
    {
        this.match = match;
        newRun = new(match.sim);
        indyList = new(match.sim);
        indyList.Add(new(0f, indyTypes.NONE));
        run = runs[0];
        collisionInfo = new(match.persons.Count);
        match.persons.Add(this);
    }

    public cMatch match { get; }

    public personTypes personType { get; protected set; }

    public runStates runState { get; set; }

    public cMatchList<cIndySection> indyList { get; }

    public cPersonCollisionInfo collisionInfo { get; }

    public cNewRun newRun { get; }

    public cRun run { get; private set; }

    /// <summary>The run that the last one took the place of.</summary>
    public cRun? oldRun { get; private set; }

    public cRot rot { get; } = new();

    /// <summary>At the start of the state being made. Planning a run can lay the position flat and give a standing man his first step.</summary>
    public v3d startPosition;
    public v3d startVelocity;

    /// <summary>Whether a run was already given for the state being made; the first one wins.</summary>
    public bool moved { get; private set; }

    public bool overrideFormations { get; private set; }

    /// <summary>Whether the run came from the team's shape.</summary>
    public bool runFromFormation { get; set; }

    /// <summary>Where he is at the moment that is shown; below the pitch until that is known.</summary>
    public v3d livePosition { get; set; } = new(0f, 0f, -100f);

    public float maxiAccel { get; set; } = 9f;

    public float maxiSpeed { get; set; } = 9.1f;

    public float maxInterceptSpeed { get; set; } = 9.1f;

    /// <summary>How much of his speed he has asked of himself since this was last read.</summary>
    public float effort { get; protected set; }

    public RotationData currRotationData;
    public RotationData prevRotationData;

    /// <summary>Tells everyone of something, in the order in which they came to the match.</summary>
    public static void sendAlert(cMatch match, alerts type, float liveTime)
    {
        foreach (var person in match.persons)
            person.alert(type, liveTime);
    }

    /// <summary>Forgets what everyone had planned after a time.</summary>
    public static void syncPersonsToTime(cMatch match, float liveTime)
    {
        foreach (var person in match.persons)
        {
            person.syncToLiveTime(liveTime);
            person.indyList.chopEnd(0f);
            if (person is cPlayer player)
            {
                player.animationList.RemoveAll(animation => animation.time >= liveTime);
                player.form.formList.chopEnd(0f);
                player.confidence.matchList.chopEnd(0f);
            }
            if (match.updater.removeType(cEvent.Type.PERSON, person))
                match.updater.add(liveTime, cEvent.Type.PERSON, person, eventStates.NONE);
        }
    }

    /// <summary>Acts on one of his own events and plans the next.</summary>
    public virtual void update(float time, cEvent ev) { }

    public virtual v3d getVelocity(float interval) => newRun.velocity(interval);

    public virtual v3d getPosition(float interval) => newRun.position(interval);

    /// <summary>Whether he has the ball.</summary>
    public virtual bool isPOB() => false;

    public virtual bool isNextPOB() => false;

    public virtual void alert(alerts type, float liveTime) { }

    /// <summary>Where a ball is that he carries.</summary>
    public v3d getBallPos(float time)
    {
        v3d pos = getPosition(time);
        pos.vz = 1f;
        return pos;
    }

    public v3d getBallVel(float time) => getVelocity(time);

    public void saveState(cPersonState state)
    {
        state.run.copyFrom(run);
        state.run.used = run.used;
        state.rot.copyFrom(rot);
        state.effort = effort;
    }

    public void loadState(cPersonState state)
    {
        run = SpareRun();
        run.copyFrom(state.run);
        run.used = state.run.used;
        rot.copyFrom(state.rot);
        effort = state.effort;
    }

    /// <summary>Keeps his lines over the match from a state's start on, for going back to it.</summary>
    public virtual void KeepLines(cStateLines lines, float time)
    {
        lines.runs.Add(newRun.sections, time);
        lines.runEnds.Add(newRun.stop);
    }

    /// <param name="line">his place in the order in which they were kept</param>
    public virtual void RestoreLines(cStateLines lines, int line, float time)
    {
        newRun.sections.Restore(lines.runs[line], time);
        newRun.stop = lines.runEnds[line];
    }

    /// <summary>Drops what was planned from the state's start on, so that the state can plan anew.</summary>
    public void syncToState()
    {
        newRun.chopEnd(match.simTime);
        newRun.stop = MathF.Max(newRun.stop, match.simTime);
        run.used = false;
    }

    public void syncToLiveTime(float liveTime)
    {
        match.simTime = liveTime;
        newRun.syncToLiveTime(liveTime);
    }

    /// <summary>How long his plan for the state lasts.</summary>
    public float getRunStateInterval() => run.used ? run.stop : newRun.stop - match.simTime;

    public void playerMoved(bool val, bool noFormations)
    {
        moved = val;
        overrideFormations = noFormations;
    }

    /// <summary>A run to plan on, which <see cref="setRun"/> then puts in force.</summary>
    public cRun SpareRun()
    {
        int i = 0;
        while (runs[i] == run || runs[i] == oldRun)
            i++;
        return runs[i];
    }

    public void setRun(cRun next)
    {
        if (moved)
            return;
        Install(next);
    }

    /// <summary>Marks the continuous run as this state's.</summary>
    public void setNewRun()
    {
        playerMoved(true, false);
        runFromFormation = false;
    }

    /// <summary>Puts the run before the last one back in force.</summary>
    public void removeRun()
    {
        if (oldRun is null)
            return;
        run = oldRun;
        playerMoved(false, false);
        runFromFormation = false;
    }

    /// <summary>Acts on his own account between two times from now; an end of 0 is the end of his run.</summary>
    public void setIndependent(indyTypes type, float start, float end)
    {
        indyList.chopEnd(start);
        if (indyList.Last.type != type)
            indyList.Add(new(match.simTime + start, type));
        indyList.Add(new(match.simTime + (end == 0f ? run.stop : end), indyTypes.NONE));
    }

    /// <summary>Ends the run where his own account ends.</summary>
    public void purifyIndependent(float time) => run.chopEnd(indyList.Last.t - time);

    public indyTypes getIndyType(float time) => indyList.getSection(time).type;

    public bool isIndependent(float time) => getIndyType(time) != indyTypes.NONE;

    public float getRotationToFaceBall(float time, bool updateRotType)
    {
        if (updateRotType)
            currRotationData.method = RotationMethod.BALL;
        return getRotationToFaceBall(getPosition(time), time);
    }

    /// <summary>The same from a position that the caller has at hand.</summary>
    protected float getRotationToFaceBall(v3d pos, float time)
    {
        v3d way = match.ball.getPosition(time) - pos;
        return v3d.length(way) > 0.001f ? Trig.Atan2(way.vx, -way.vy) : rot.angle(time);
    }

    public float getRotationFromVel(float time) => getRotationFromVel(getVelocity(time), time);

    /// <summary>The same from a velocity that the caller has at hand.</summary>
    protected float getRotationFromVel(v3d vel, float time)
    {
        currRotationData.method = RotationMethod.VELOCITY;
        return MathF.Abs(vel.vx) < 0.00001f && MathF.Abs(vel.vy) < 0.00001f ? rot.angle(time) : Trig.Atan2(vel.vx, -vel.vy);
    }

    public float getRotationToFacePlayer(cPerson player, float time)
    {
        currRotationData.facingPlayer = player;
        currRotationData.method = RotationMethod.PLAYER;
        return cRot.vectorToAngle(getPosition(time), player.getPosition(time));
    }

    /// <summary>Begins a state with nothing planned: he goes on as he starts until somebody plans for him.</summary>
    protected void StartRun(float stopTime)
    {
        run.Set(startPosition, startVelocity, stopTime);
        run.used = false;
        oldRun = run;
    }

    private static cRun NewRun() => new(default, default, 0f);

    private void Install(cRun next)
    {
        oldRun = run;
        run = next;
        playerMoved(true, false);
        runFromFormation = false;
    }
}
