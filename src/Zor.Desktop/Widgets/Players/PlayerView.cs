namespace Zor.Desktop;

/// <summary>What widgets show of a player. It is filled by code that can read his record.</summary>
public sealed record PlayerView
{
    public required int Id { get; init; }

    public required string FullName { get; init; }

    /// <summary>His short name, for the pitch and for small tiles.</summary>
    public string Surname { get; init; } = "";

    public string ShortName { get; init; } = "";

    /// <summary>Null for a player without a club.</summary>
    public ClubLook? Club { get; init; }

    public required FaceRecipe Face { get; init; }

    /// <summary>The country's three letters.</summary>
    public string Country { get; init; } = "";

    public int Age { get; init; }

    public DateTime DateOfBirth { get; init; }

    /// <summary>Below 1 while it is not known.</summary>
    public float Rating { get; init; }

    public RatingTrend Trend { get; init; }

    /// <summary>The least and the most that a young player is expected to reach.</summary>
    public (float Lower, float Higher)? Potential { get; init; }

    /// <summary>All positions that he can play, as a set of <see cref="PlayerPosition"/>.</summary>
    public int Position { get; init; }

    public int PreferredPosition { get; init; }

    public int FavouredPosition => PreferredPosition != 0 ? PreferredPosition : Position;

    /// <summary>The code of his style of play.</summary>
    public int Description { get; init; }

    /// <summary>0 right, 1 left, 2 either.</summary>
    public int Foot { get; init; }

    public int Height { get; init; }

    public int Weight { get; init; }

    public double Value { get; init; }

    /// <summary>In the form in which players' wages are usually named, see <see cref="Wages"/>.</summary>
    public double Wage { get; init; }

    public int ContractMonths { get; init; }

    /// <summary>Null for a player without a club.</summary>
    public DateTime? ContractEnd { get; init; }

    /// <summary>0 for none.</summary>
    public int SquadNo { get; init; }

    /// <summary>From 0 to 100.</summary>
    public float Fitness { get; init; } = 100;

    /// <summary>His rating in the running match, from 0 to 10; null outside a match and while he has not played.</summary>
    public float? MatchRating { get; init; }

    /// <summary>From 0 to 10.</summary>
    public int Morale { get; init; } = 5;

    /// <summary>Null for a player about whom the club keeps no data.</summary>
    public int? Chemistry { get; init; }

    /// <summary>Null before his first match of the season.</summary>
    public double? Average { get; init; }

    /// <summary>His statistics for his club in this season. Only filled for pages that need them.</summary>
    public StatContainer? Season { get; init; }

    /// <summary>Null if no scout has seen him, or for pages that don't need them.</summary>
    public PlayerAttributes? Attributes { get; init; }

    /// <summary>His progress in training. Only filled for pages that need it.</summary>
    public TrainingProgress? Training { get; init; }

    /// <summary>How a player without a club would answer an offer from the user's. Only filled for pages that need it.</summary>
    public TextKey? Answer { get; init; }

    public ePlayerSquadStatus SquadStatus { get; init; }

    public IReadOnlyList<PlayerTag> Tags { get; init; } = [];

    public bool IsKeeper => (Position & (int)PlayerPosition.GK) != 0;

    public bool IsRetired { get; init; }

    public string ClubName => Club?.Name ?? Translation.GetText(IsRetired ? "retired" : "free-agent");

    public string SquadNoText => SquadNo == 0 ? "" : SquadNo.ToString(AppState.Culture);

    public string MoraleText => Written.List([World.Player.MoraleValueToString(Morale), $"{Morale} / {PlayerData.MoraleMax}"]);

    public string ChemistryText => Chemistry?.ToString(AppState.Culture) ?? "-";
}
