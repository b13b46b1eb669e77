namespace Zor.World;

/// <summary>What a squad can lack. The wordings of the chairman's letter stand in this order.</summary>
public enum SquadGapKind
{
    /// <summary>There are too few players to name a side.</summary>
    Side,

    Keepers,

    /// <summary>The club's own men; those whom it has borrowed do not count.</summary>
    OwnPlayers,

    /// <summary>Outfield players who can play in the next match.</summary>
    NextMatch,

    /// <summary>Defenders, midfielders or forwards.</summary>
    Line,
}
