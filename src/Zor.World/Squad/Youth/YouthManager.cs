namespace Zor.World;

/// <summary>The data of the user's academy.</summary>
public sealed class YouthManager
{
    public int NewPromotedYouthPlayers { get; set; }

    /// <summary>The players on trial, who do not belong to the world yet.</summary>
    public List<PlayerData> CurrentIntakePlayers { get; set; } = [];

    /// <summary>The ids of players who were signed from the academy.</summary>
    public List<int> YouthPlayers { get; set; } = [];

    /// <summary>How many players of the present intake have been signed.</summary>
    public int YouthThisIntake { get; set; }

    /// <summary>The last temporary id that was given. These ids count down from -1.</summary>
    public int NextTemporaryPlayerId { get; set; }

    public DateTime NextYouthIntakeDate { get; set; }

    public OrderedDictionary<int, YouthPredictedRatings> YouthPlayerPredictions { get; set; } = [];

    public static bool IsTemporaryPlayerId(int playerID) => playerID < 1;

    public int GetNextTemporaryPlayerId() => --NextTemporaryPlayerId;

    public YouthPredictedRatings? GetYouthPredictions(int playerID) => YouthPlayerPredictions.GetValueOrDefault(playerID);

    /// <summary>Removes players on trial whom the user has not signed.</summary>
    public void ClearPreviousYouthIntake()
    {
        CurrentIntakePlayers.Clear();
        foreach (int id in YouthPlayerPredictions.Keys.Where(IsTemporaryPlayerId).ToList())
            YouthPlayerPredictions.Remove(id);
    }

    /// <summary>Takes a signed player off the list of those on trial. His prediction is moved to his new id.</summary>
    public void AddYouthPlayer(PlayerData player, int oldTemporaryId)
    {
        YouthPlayers.Add(player.Id);
        YouthThisIntake++;
        CurrentIntakePlayers.Remove(player);
        if (YouthPlayerPredictions.Remove(oldTemporaryId, out var prediction))
            YouthPlayerPredictions[player.Id] = prediction;
    }
}
