namespace ME;

/// <content>What the picture and the commentary ask about the moment shown.</content>
public sealed partial class cMatch
{
    private const int FewestDominationSpells = 6;

    public bool ballOutOfPlay() =>
        Shown.engineState
            is engineStates.GOAL
                or engineStates.OUT_OF_PLAY
                or engineStates.GOAL_CELEBRATION
                or engineStates.END_GOAL_CELEBRATION
                or engineStates.KICKOFF_RETURN;

    /// <summary>Whether the teams are still walking on, up to the first kick-off.</summary>
    public bool IsCutsceneState() =>
        Shown.engineState is engineStates.MATCH_FIRST_STATE or engineStates.KICKOFF_LINEUP_SHAKE or engineStates.KICKOFF_LINEUP_TO_FORMATION
        || (Shown.engineState == engineStates.KICK_OFF_PREPARE && Shown.prevEngineState == engineStates.KICKOFF_LINEUP_TO_FORMATION);

    /// <summary>Whether a state is one in which changes of tactics are carried out.</summary>
    public static bool isSubState(int engineState) => engineState is >= engineStates.TACTICS_PREPARE and <= engineStates.INST_END;

    public bool allPlayersOffPitch() => teams[0].allPlayersOffPitch() && teams[1].allPlayersOffPitch();

    /// <summary>The home side's share of the latest spells on the ball, in percent; 50 until there are enough of them.</summary>
    public int HomeDomination()
    {
        if (matchStats.domination.Count < FewestDominationSpells)
            return 50;
        float home = 0f,
            all = 0f;
        foreach (var spell in matchStats.domination)
        {
            all += spell.time;
            home += spell.homeAway == TeamID.HOME ? spell.time : 0f;
        }
        return (int)MathF.Round(100f * home / all);
    }
}
