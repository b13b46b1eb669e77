namespace Zor.World;

/// <summary>What a career keeps about the user's academy.</summary>
[Pending("The youth academy: only the day of the next boys is known.")]
public sealed class YouthManager
{
    public DateTime NextYouthIntakeDate { get; set; }

    public int NewPromotedYouthPlayers { get; set; }

    /// <summary>Boys on trial, who are no players of the world yet.</summary>
    public List<PlayerData> CurrentIntakePlayers { get; set; } = [];

    public int NextTemporaryPlayerId { get; set; }

    public List<int> YouthPlayers { get; set; } = [];

    public int YouthThisIntake { get; set; }

    public OrderedDictionary<int, YouthPredictedRatings> YouthPlayerPredictions { get; set; } = [];
}
