namespace Zor.World;

/// <summary>Looks through the prizes of a player or a league.</summary>
public static class PlayerAwardContainerListHelper
{
    public static PlayerAwardContainer? FindType(this List<PlayerAwardContainer> awards, AwardType type) =>
        awards.Find(award => award.awardType == type);

    /// <summary>Nobody knows of a prize of the world before it is announced, and nobody ever remembers a second place.</summary>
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
            // Who came second is forgotten once the winners are told.
            if (
                award.awardType is AwardType.WorldPlayerYear or AwardType.WorldGKYear
                && SQLiteService.Current.playerAwardTbl.GetSeasonAward(AwardType.WorldPlayerYearRunnerUp, award.seasonID).Count > 0
            )
                awards.RemoveAt(i);
        }
    }
}
