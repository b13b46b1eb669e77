namespace Zor.World;

/// <summary>What the coaches think of a player. They watch him for a month before it can be read.</summary>
public sealed partial class CoachReport
{
    public const byte CoachReportDurationDays = 30;

    public DateTime datestart { get; set; } = DateTime.MinValue;

    public DateTime dateend { get; set; } = DateTime.MaxValue;

    public float CoachingFacilityRating { get; set; }

    /// <summary>In words.</summary>
    public string currentAbility { get; set; } = "";

    public int currentRating { get; set; }

    public string potentialAbility { get; set; } = "";

    /// <summary>At least and at most; no save keeps it.</summary>
    public int[] potentialRatingRange { get; set; } = [];

    public int potentialRating { get; set; }

    public string keyPosition { get; set; } = "";

    public string secondPosition { get; set; } = "";

    /// <summary>Players with whom he can be compared.</summary>
    public int[] similarPlayerIDs { get; set; } = [];

    public bool reportBooastActivated { get; set; }

    public bool inProgress { get; set; }

    /// <summary>In days.</summary>
    public double duration { get; set; } = CoachReportDurationDays;

    public List<ScoutSearchPlayer> results { get; set; } = [];
}
