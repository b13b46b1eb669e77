namespace Zor.Desktop;

/// <summary>A player as widgets show him. Whoever has the records fills it.</summary>
public sealed record PlayerView
{
    public required int Id { get; init; }

    public required string FullName { get; init; }

    /// <summary>For tokens and small tiles.</summary>
    public string Surname { get; init; } = "";

    public string ShortName { get; init; } = "";

    /// <summary>None for a free agent.</summary>
    public ClubLook? Club { get; init; }

    public required FaceRecipe Face { get; init; }

    /// <summary>The country's three letters.</summary>
    public string Country { get; init; } = "";

    public int Age { get; init; }

    public DateTime DateOfBirth { get; init; }

    /// <summary>Below 1 while nobody knows it.</summary>
    public float Rating { get; init; }

    public RatingTrend Trend { get; init; }

    /// <summary>What a rising player is expected to reach, at least and at most.</summary>
    public (float Lower, float Higher)? Potential { get; init; }

    /// <summary>All places that he can play, a set of <see cref="PlayerPosition"/>.</summary>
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

    /// <summary>As people name it, see <see cref="Wages"/>.</summary>
    public double Wage { get; init; }

    public int ContractMonths { get; init; }

    /// <summary>None for a free agent.</summary>
    public DateTime? ContractEnd { get; init; }

    /// <summary>0 for none.</summary>
    public int SquadNo { get; init; }

    /// <summary>From 0 to 100.</summary>
    public float Fitness { get; init; } = 100;

    /// <summary>How well he plays in the running match, from 0 to 10; none outside one and while he has not played.</summary>
    public float? MatchRating { get; init; }

    /// <summary>From 0 to 10.</summary>
    public int Morale { get; init; } = 5;

    /// <summary>None for a man of whom the club keeps no status.</summary>
    public int? Chemistry { get; init; }

    /// <summary>None before his first match of the season.</summary>
    public double? Average { get; init; }

    /// <summary>What he has done for his club this season, where somebody asked for it.</summary>
    public StatContainer? Season { get; init; }

    /// <summary>None while nobody has scouted him, or where nobody asked for them.</summary>
    public PlayerAttributes? Attributes { get; init; }

    /// <summary>What he learns in training, where somebody asked for it.</summary>
    public TrainingProgress? Training { get; init; }

    /// <summary>What a man without a club would say to the user's, where somebody asked for it.</summary>
    public TextKey? Answer { get; init; }

    public ePlayerSquadStatus SquadStatus { get; init; }

    public IReadOnlyList<PlayerTag> Tags { get; init; } = [];

    public bool IsKeeper => (Position & (int)PlayerPosition.GK) != 0;

    public bool IsRetired { get; init; }

    public string ClubName => Club?.Name ?? Translation.GetText(IsRetired ? "retired" : "free-agent");

    public string SquadNoText => SquadNo == 0 ? "" : SquadNo.ToString(AppState.Culture);

    public string ChemistryText => Chemistry?.ToString(AppState.Culture) ?? "-";
}
