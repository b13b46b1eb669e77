namespace ME;

/// <content>The tactics of both sides, as screens and rules ask for them.</content>
public sealed partial class cMatch
{
    /// <summary>
    /// A copy of a side's tactics: those that it has asked for but that still wait, or those in force if <paramref name="ignorePending"/>.
    /// </summary>
    public cTactics getTeamTactics(TeamID homeAway, bool ignorePending) =>
        TacticsWith(squads[(int)homeAway].currentLineUp, homeAway, ignorePending);

    /// <summary>Asks for a change, which waits for the next break in play. Without a side it is the user's.</summary>
    public cChanges setTeamTactics(cTactics tactics, TeamID homeAway) =>
        squads[(int)(homeAway == TeamID.UNDEFINED ? managedTeam : homeAway)].requestChanges(tactics, liveMatchTime, false);

    public void clearPendingTactics(TeamID homeAway) => squads[(int)homeAway].clearPendingChanges();

    /// <summary>Whether a state closes the tactics, despite the method's name: penalties, cards and the shoot-out do.</summary>
    public static bool isTacticsAllowed(int engineState) =>
        engineState
            is engineStates.PENALTY
                or engineStates.PENALTIES_END
                or engineStates.PENALTY_PREPARE
                or engineStates.PENALTIES_DEPART
                or engineStates.YELLOW_CARD
                or engineStates.RED_CARD
                or engineStates.SENDING_OFF
                or engineStates.CARD_DECISION
                or engineStates.NO_CARD
                or engineStates.SECOND_YELLOW_CARD
                or (>= engineStates.SHOOTOUT_PREPARE and <= engineStates.SHOOTOUT_CELEBRATE);

    private cTactics TacticsWith(int[] lineUp, TeamID homeAway, bool ignorePending)
    {
        var squad = squads[(int)homeAway];
        var pending = ignorePending ? null : squad.getPendingChangesStringKeys();
        var inst = pending?.inst ?? squad.getCurrentInstStringKeys();
        return new cTactics(0f, inst, [.. pending?.lineUp ?? lineUp], pending is not null);
    }
}
