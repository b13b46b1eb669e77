namespace ME;

/// <summary>The medics, who see to a man whose match is over. Whoever shows them finds them at the physio's side.</summary>
public sealed class cMedic(cMatch match) : cOfficial(match, personTypes.MEDIC)
{
    public override v3d getPosition(float interval) => match.physio.getPosition(interval);

    /// <summary>Looks whether they are needed in the state that was made.</summary>
    public void medicRunState()
    {
        bool attend =
            match.engineState == engineStates.INJURY_MEDICS_ASSESS
            || (match.engineState == engineStates.INJURY_WITHDRAWAL && match.prevEngineState == engineStates.INJURY_MEDICS_ASSESS);
        signal = attend ? medicsStates.ASSESS : medicsStates.NONE;
    }
}
