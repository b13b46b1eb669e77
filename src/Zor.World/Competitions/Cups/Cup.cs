namespace Zor.World;

/// <summary>A knockout competition in play.</summary>
public partial class Cup
{
    public int AssocID { get; set; }

    public int CupDataID { get; set; }

    public byte NumRounds { get; set; }

    public byte CurrentRound { get; set; }

    /// <summary>The leg that is being played, counted over all rounds.</summary>
    public byte CurrentTurnIx { get; set; }

    public bool DrawIsDue { get; set; }

    /// <summary>Clubs that are still in.</summary>
    public List<short> InCup { get; set; } = [];

    public List<short> GroupWinners { get; set; } = [];

    /// <summary>One for each leg of each round.</summary>
    public List<Turn> Turn { get; set; } = [];

    public DateTime HideCurrentRoundUntil { get; set; }

    public int CupOrderIndex { get; set; }

    public int CupRating { get; set; }

    public string? Name { get; set; }

    /// <summary>The same object as the honours of the cup's <see cref="CupData"/>.</summary>
    public OrderedDictionary<short, short> Honours { get; set; } = [];

    public Dictionary<byte, byte> LeagueTeamsForRound { get; set; } = [];

    public Dictionary<byte, byte> ByesForRound { get; set; } = [];

    public Dictionary<byte, byte> LegsForRound { get; set; } = [];

    public Dictionary<byte, bool> ExtraTimeForRound { get; set; } = [];

    public Dictionary<byte, byte> ContinentalTeamsForRound { get; set; } = [];

    public Dictionary<byte, RoundData> RoundsData { get; set; } = [];

    public Dictionary<byte, string> RoundNames { get; set; } = [];

    public List<byte> NumTeamsPerRound { get; set; } = [];

    /// <summary>Clubs that enter in a later round, in the order in which they enter.</summary>
    public List<CupTeamsInfo> TeamsLeftToJoin { get; set; } = [];

    public string? LogoFilename { get; set; }
}
