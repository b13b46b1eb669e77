namespace Zor.World;

/// <summary>
/// The matches that players still have to miss, by player. Each country has one list for its leagues and cups, and every other competition
/// has its own.
/// </summary>
static class MatchBans
{
    /// <summary>The bans that apply to a match; null when it has no such list, as for friendlies.</summary>
    public static OrderedDictionary<int, int>? Of(int competitionType, int competitionID, int associationID) =>
        competitionType switch
        {
            (int)CompetitionType.International => Game.GetInstance().g_competitions.GetValueOrDefault(competitionID)?.Suspensions.MatchBan,
            (int)CompetitionType.Continental => Game.GetInstance().g_competitions.GetValueOrDefault(competitionID)?.MatchBan,
            _ when associationID is PlayerData.InternationalAssociation or PlayerData.NoAssociation => null,
            _ => Game.GetInstance().g_association.GetValueOrDefault(associationID)?.MatchBan,
        };

    /// <summary>Shortens a player's ban by some matches, or ends it.</summary>
    public static void Serve(OrderedDictionary<int, int> bans, int playerID, int matches = 1)
    {
        if (!bans.TryGetValue(playerID, out int left))
            return;
        if (left > matches)
            bans[playerID] = left - matches;
        else
            bans.Remove(playerID);
    }
}
