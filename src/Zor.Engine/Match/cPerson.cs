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

    /// <summary>The run before the current one.</summary>
    public cRun? oldRun { get; private set; }

    public cRot rot { get; } = new();

    /// <summary>
    /// Where he starts the state being made. Planning a run can set its height to 0 and give a standing man his first step.
    /// </summary>
    public v3d startPosition;
    public v3d startVelocity;

    /// <summary>Whether he has a run for the state being made; any further one is ignored.</summary>
    public bool moved { get; private set; }

    public bool overrideFormations { get; private set; }

    /// <summary>Whether his run takes him to his place in the team's shape.</summary>
    public bool runFromFormation { get; set; }

    /// <summary>Where he is at the moment that is shown; below the pitch until that is known.</summary>
    public v3d livePosition { get; set; } = new(0f, 0f, -100f);

    public float maxiAccel { get; set; } = 9f;

    public float maxiSpeed { get; set; } = 9.1f;

    public float maxInterceptSpeed { get; set; } = 9.1f;

    /// <summary>How hard he has run since this was last read, from 0 to 1 for full speed.</summary>
    public float effort { get; protected set; }

    public RotationData currRotationData;
    public RotationData prevRotationData;

    /// <summary>Raises an alert for everyone on the pitch, in the order in which they were created.</summary>
    public static void sendAlert(cMatch match, alerts type, float liveTime)
    {
        foreach (var person in match.persons)
            person.alert(type, liveTime);
    }

    /// <summary>Drops what everyone had planned after a time.</summary>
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

    /// <summary>Handles one of his own events and plans the next.</summary>
    public virtual void update(float time, cEvent ev) { }

    public virtual v3d getVelocity(float interval) => newRun.velocity(interval);

    public virtual v3d getPosition(float interval) => newRun.position(interval);

    /// <summary>Whether he has the ball.</summary>
    public virtual bool isPOB() => false;

    public virtual bool isNextPOB() => false;

    public virtual void alert(alerts type, float liveTime) { }

    /// <summary>Where the ball is while he carries it.</summary>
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

    /// <summary>Saves his match-long time lines from the start of a state on, so that the match can go back to it.</summary>
    public virtual void KeepLines(cStateLines lines, float time)
    {
        lines.runs.Add(newRun.sections, time);
        lines.runEnds.Add(newRun.stop);
    }

    /// <param name="line">the index under which his time lines were saved</param>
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

    /// <summary>Makes the match-long run count as his run for this state.</summary>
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

    /// <summary>Keeps him busy with something of his own between two times from now; an end of 0 is the end of his run.</summary>
    public void setIndependent(indyTypes type, float start, float end)
    {
        indyList.chopEnd(start);
        if (indyList.Last.type != type)
            indyList.Add(new(match.simTime + start, type));
        indyList.Add(new(match.simTime + (end == 0f ? run.stop : end), indyTypes.NONE));
    }

    /// <summary>Ends his run when he stops being busy with something of his own.</summary>
    public void purifyIndependent(float time) => run.chopEnd(indyList.Last.t - time);

    public indyTypes getIndyType(float time) => indyList.getSection(time).type;

    public bool isIndependent(float time) => getIndyType(time) != indyTypes.NONE;

    public float getRotationToFaceBall(float time, bool updateRotType)
    {
        if (updateRotType)
            currRotationData.method = RotationMethod.BALL;
        return getRotationToFaceBall(getPosition(time), time);
    }

    /// <summary>The angle at which he faces the ball from a position that the caller already knows.</summary>
    protected float getRotationToFaceBall(v3d pos, float time)
    {
        v3d way = match.ball.getPosition(time) - pos;
        return v3d.length(way) > 0.001f ? Trig.Atan2(way.vx, -way.vy) : rot.angle(time);
    }

    public float getRotationFromVel(float time) => getRotationFromVel(getVelocity(time), time);

    /// <summary>The angle at which he faces along a velocity that the caller already knows.</summary>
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

    /// <summary>Begins a state with nothing planned: he keeps moving as he does at its start until a run is planned for him.</summary>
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
