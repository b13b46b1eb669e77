namespace Zor.World;

/// <summary>What a career keeps about the user's academy.</summary>
public sealed class YouthManager
{
    public int NewPromotedYouthPlayers { get; set; }

    /// <summary>Boys on trial, who are no players of the world yet.</summary>
    public List<PlayerData> CurrentIntakePlayers { get; set; } = [];

    /// <summary>Those who were signed from the academy.</summary>
    public List<int> YouthPlayers { get; set; } = [];

    /// <summary>How many were signed since the last boys came.</summary>
    public int YouthThisIntake { get; set; }

    /// <summary>The temporary id given last; they count down from -1.</summary>
    public int NextTemporaryPlayerId { get; set; }

    public DateTime NextYouthIntakeDate { get; set; }

    public OrderedDictionary<int, YouthPredictedRatings> YouthPlayerPredictions { get; set; } = [];

    public static bool IsTemporaryPlayerId(int playerID) => playerID < 1;

    public int GetNextTemporaryPlayerId() => --NextTemporaryPlayerId;

    public YouthPredictedRatings? GetYouthPredictions(int playerID) => YouthPlayerPredictions.GetValueOrDefault(playerID);

    /// <summary>Sends home whom the user has not signed.</summary>
    public void ClearPreviousYouthIntake()
    {
        CurrentIntakePlayers.Clear();
        foreach (int id in YouthPlayerPredictions.Keys.Where(IsTemporaryPlayerId).ToList())
            YouthPlayerPredictions.Remove(id);
    }

    /// <summary>Takes a boy who has signed out of the trial. What was predicted of him goes with him to his new id.</summary>
    public void AddYouthPlayer(PlayerData player, int oldTemporaryId)
    {
        YouthPlayers.Add(player.Id);
        YouthThisIntake++;
        CurrentIntakePlayers.Remove(player);
        if (YouthPlayerPredictions.Remove(oldTemporaryId, out var prediction))
            YouthPlayerPredictions[player.Id] = prediction;
    }
}
