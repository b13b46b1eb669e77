namespace ME;

/// <summary>
/// Manages the computer's sides during a match: it learns how a side stands, and its decisions are carried out at the next break in play.
/// </summary>
public interface ISideManager
{
    /// <summary>The situation of the side that a decision is needed for.</summary>
    TacticInfo info { get; }

    /// <summary>The tactics that were decided on for that side.</summary>
    TacticAction action { get; }

    /// <summary>
    /// Answers the score, the clock, injuries and sendings-off with tactics in <see cref="action"/>; false leaves everything as it is. In the
    /// second leg of a tie, the score is that over both legs.
    /// </summary>
    bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore);

    /// <summary>The place on the bench of the best substitute for the man in a place, or -1.</summary>
    int GetBestSub(TeamID side, int place);

    byte GetFormationToCounter(byte formationid);

    /// <summary>For each place of a formation, the positions that fit it; a man needs one of them to play there.</summary>
    IReadOnlyList<int> GetFormationPositions(byte formationid);

    /// <summary>How good a player is, and in which positions.</summary>
    ManagedPlayer Rate(SePlayerInfo player);
}
