namespace Zor.World;

/// <summary>Finds players whose wages the club should think about.</summary>
public static class WageAdvice
{
    private const int Most = 6;

    /// <summary>Players who have played less than the average, the cheapest first.</summary>
    public static List<PlayerData> GetAdvicePlayers(Club club)
    {
        var played = club.squad.playerData.FindAll(player => Minutes(player) > 0);
        if (played.Count == 0)
            return [];
        int average = played.Sum(Minutes) / played.Count;
        return [.. played.Where(player => Minutes(player) < average).OrderBy(player => player.Contract.Wage).Take(Most)];
    }

    public static int Minutes(PlayerData player) => player.CareerStats.CurrentSeasonStats.GetStat(StatType.MinutesPlayed);
}
