namespace Zor.World;

/// <summary>What the coaches think of a player.</summary>
public sealed class CoachReport
{
    public DateTime datestart { get; set; }

    public DateTime dateend { get; set; }

    public float CoachingFacilityRating { get; set; }

    /// <summary>In words.</summary>
    public string currentAbility { get; set; } = "";

    public int currentRating { get; set; }

    public string potentialAbility { get; set; } = "";

    public int potentialRating { get; set; }

    public string keyPosition { get; set; } = "";

    public string secondPosition { get; set; } = "";

    /// <summary>Players with whom he can be compared.</summary>
    public int[] similarPlayerIDs { get; set; } = [];

    public bool reportBooastActivated { get; set; }

    public bool inProgress { get; set; }

    public List<ScoutSearchPlayer> results { get; set; } = [];
}
