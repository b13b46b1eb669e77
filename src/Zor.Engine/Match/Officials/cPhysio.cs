namespace ME;

/// <summary>The physio: he waits in the tunnel until a team sends him to a man who is down.</summary>
public sealed class cPhysio : cOfficial
{
    private const float Acceleration = 9f;

    /// <summary>How long he stays with a man at least, in seconds.</summary>
    private const float Treatment = 10f;

    public cPhysio(cMatch match)
        : base(match, personTypes.PHYSIO) => Begin(match.soccerEngine.places.tunnel);

    /// <summary>Whether he is at work, of <see cref="physioStates"/>.</summary>
    public int physioState => signal;

    /// <summary>Checks whether he is needed in the state that was made.</summary>
    public void physioRunState() => signal = physioInPlay() ? physioStates.ASSESS : physioStates.NONE;

    public bool physioInPlay() =>
        match.engineState switch
        {
            engineStates.INJURY_PHYSIO_RUN_ON
            or engineStates.INJURY_PHYSIO_ASSESS
            or engineStates.INJURY_MEDICS_ASSESS
            or engineStates.INJURY_WITHDRAWAL
            or engineStates.INJURY_TEMP_WITHDRAWAL => true,
            engineStates.INJURY_NO_WITHDRAWAL => match.prevEngineState
                is engineStates.INJURY_PHYSIO_ASSESS
                    or engineStates.INJURY_MEDICS_ASSESS,
            _ => false,
        };

    /// <summary>Runs to a man who is down; returns the seconds until he can look at him.</summary>
    public float runToFoulPos(v3d foulPos)
    {
        var movements = match.seSetup.movements;
        float speed = match.soccerEngine.rand.minMax(new cRange(movements.jog, movements.sprint));
        newRun.syncToLiveTime(match.simTime);
        float taken = newRun.moveToX(foulPos, 0f, speed, Acceleration);
        newRun.addSection(Treatment, foulPos, default);
        return taken + Pause;
    }

    /// <summary>Goes back into the tunnel; returns the seconds that it takes.</summary>
    public float withdrawFromPos(float speed)
    {
        newRun.syncToLiveTime(match.simTime);
        return newRun.withdrawFromPos(match.soccerEngine.places.tunnel, speed);
    }
}
