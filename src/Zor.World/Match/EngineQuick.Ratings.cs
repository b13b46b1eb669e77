namespace Zor.World;

/// <remarks>Rates how well each player has played.</remarks>
public static partial class EngineQuick
{
    private const int LeastMinutesOfTheBest = 45;
    private const int WorstPerformance = 3;
    private const int BestPerformance = 10;

    /// <param name="average">The mean rating of the twenty-two starters.</param>
    public static void CalculateTeamPlayerPerformance(int side, FixturePlayer[] playerLines, int average, PlayerSquad squad)
    {
        var game = Game.GetInstance();
        var (lineup, stats) = (game.g_tm[side].lineup, game.g_eq_tmstats[side]);
        for (int place = 0; place < lineup.Length; place++)
        {
            int performance = stats.HasPlayed(place) ? Perform(stats, place, RatingIn(squad, lineup[place]) - average) : 0;
            stats.performance[place] = performance;
            playerLines[place].Update(lineup[place], stats.timestart[place], stats.timefinish[place], (byte)performance);
        }
    }

    /// <summary>
    /// Finds the player of the match: the one with the best rating, or the one with more goals if two are equal. He must have played at
    /// least half of the match.
    /// </summary>
    /// <returns>The player's id.</returns>
    public static int FindDuV()
    {
        var game = Game.GetInstance();
        (int Side, int Place) best = (0, 0);
        (int Performance, int Goals) most = (0, 0);
        for (int side = 0; side < 2; side++)
        {
            var stats = game.g_eq_tmstats[side];
            for (int place = 0; place < FixtureClub.NumPlayers; place++)
            {
                var his = (stats.performance[place], stats.goal[place]);
                if (stats.timefinish[place] - stats.timestart[place] >= LeastMinutesOfTheBest && his.CompareTo(most) > 0)
                    (best, most) = ((side, place), his);
            }
        }
        game.g_eq_tmstats[best.Side].ismon[best.Place] = 1;
        return game.g_tm[best.Side].lineup[best.Place];
    }

    private static int Perform(EngineQuick_TmStats stats, int place, int above)
    {
        var (least, most) = above switch
        {
            >= 2 => (7, 8),
            1 => (6, 8),
            0 => (6, 7),
            >= -2 => (5, 7),
            >= -5 => (5, 6),
            _ => (4, 6),
        };
        int performance = Game.GetInstance().Random.GetRand(least, most);
        if (stats.owngoal[place] > 0)
            performance--;
        if (stats.red[place] > 0)
            performance -= 2;
        else if (stats.yellow[place] > 0)
            performance--;
        performance = Math.Max(performance, WorstPerformance);
        int scored = stats.goal[place] + stats.assist[place];
        return scored >= 3 ? BestPerformance : Math.Min(performance + scored, BestPerformance);
    }
}
