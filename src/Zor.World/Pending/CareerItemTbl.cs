namespace Zor.World;

/// <summary>The statistics of past seasons.</summary>
[Pending("The history database: what players did in past seasons is forgotten.")]
public static class CareerItemTbl
{
    public static void AddItem(int playerId, StatContainer entry)
    {
    }

    public static List<StatContainer> SeasonCareerStatsForPlayerId(int playerId, int seasonId) => [];
}
