namespace ME;

/// <summary>Manages the computer's sides during a match: it is told how a side stands, and its decisions are carried out at the next break in play.</summary>
public interface ISideManager
{
    /// <summary>How the side stands that is asked about.</summary>
    TacticInfo info { get; }

    /// <summary>What was decided for it.</summary>
    TacticAction action { get; }

    /// <summary>Answers the score, the clock, injuries and sendings-off with tactics in <see cref="action"/>; false leaves everything as it is.</summary>
    bool ChangeTactics(TeamID side, int minute, int homeScore, int awayScore);

    /// <summary>The place on the bench of whoever should come on for the man in a place, or -1.</summary>
    int GetBestSub(TeamID side, int place);

    byte GetFormationToCounter(byte formationid);

    /// <summary>By place the positions of which a man needs one to play there.</summary>
    IReadOnlyList<int> GetFormationPositions(byte formationid);

    /// <summary>What a player is worth, and where.</summary>
    ManagedPlayer Rate(SePlayerInfo player);
}
