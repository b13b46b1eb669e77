namespace Zor.World;

public partial class Season
{
    /// <summary>
    /// Makes sure that every continental competition has a winner on record, because next season's entrants depend on the winners.
    /// </summary>
    public static void ProcessContinentalSeasonLog()
    {
        var game = Game.GetInstance();
        string season = game.g_season.SeasonID;
        foreach (var (id, competition) in game.g_competitions)
        {
            if (!competition.IsClubMode)
                continue;
            if (!game.g_continental_seasonlog.TryGetValue(id, out var log))
                game.g_continental_seasonlog[id] = log = new ContinentalSeasonLogDictionary();
            if (log.ContainsKey(season) && log[season] != 0)
                continue;
            Debug.LogError($"{competition.Name} has no winner of {season}.");
            log.Add(season, BestWithoutTitle(season));
        }
    }

    private static short BestWithoutTitle(string season)
    {
        var game = Game.GetInstance();
        var winners = game.g_continental_seasonlog.Values.Where(log => log.ContainsKey(season)).Select(log => log[season]).ToList();
        var league = Association.GetAllLeagues(Game.CurrentUserClubAssociationID).FirstOrDefault();
        return Enumerable
            .Range(0, league?.NumClubs ?? 0)
            .Select(place => league!.GetClubAtPos(place))
            .FirstOrDefault(club => !winners.Contains(club));
    }
}
