namespace ME;

/// <summary>The medics, who look after a man who cannot play on. They are always shown at the physio's side.</summary>
public sealed class cMedic(cMatch match) : cOfficial(match, personTypes.MEDIC)
{
    public override v3d getPosition(float interval) => match.physio.getPosition(interval);

    /// <summary>Checks whether they are needed in the state that was made.</summary>
    public void medicRunState()
    {
        bool attend =
            match.engineState == engineStates.INJURY_MEDICS_ASSESS
            || (match.engineState == engineStates.INJURY_WITHDRAWAL && match.prevEngineState == engineStates.INJURY_MEDICS_ASSESS);
        signal = attend ? medicsStates.ASSESS : medicsStates.NONE;
    }
}
