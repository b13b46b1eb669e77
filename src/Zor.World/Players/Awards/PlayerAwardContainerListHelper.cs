namespace Zor.World;

/// <summary>Looks through the prizes of a player or a league.</summary>
public static class PlayerAwardContainerListHelper
{
    public static PlayerAwardContainer? FindType(this List<PlayerAwardContainer> awards, AwardType type) =>
        awards.Find(award => award.awardType == type);

    /// <summary>Removes prizes that people do not know of: second and third places, and world prizes that have just been chosen.</summary>
    public static void RemoveUnannouncedAwards(this List<PlayerAwardContainer> awards)
    {
        for (int i = awards.Count - 1; i >= 0; i--)
        {
            var award = awards[i];
            if (award.awardType is AwardType.WorldPlayerYearRunnerUp or AwardType.WorldGKYearRunnerUp)
            {
                awards.RemoveAt(i);
                return;
            }
            // The second and third places are deleted a month after the announcement. Until then the prize itself is left out too.
            if (
                award.awardType is AwardType.WorldPlayerYear or AwardType.WorldGKYear
                && SQLiteService.Current.playerAwardTbl.GetSeasonAward(AwardType.WorldPlayerYearRunnerUp, award.seasonID).Count > 0
            )
                awards.RemoveAt(i);
        }
    }
}
