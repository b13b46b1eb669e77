/*
 * Compares the loaded leagues with the fixed list of league ids and club counts, then looks at how
 * they fit together. The order runs from the outside in: which leagues exist, which league each
 * club belongs to, then strength, derbies and relegation league by league, and last the list of
 * champions. TestStrength does the rating part from the elevens that ClubRule picks, and also
 * looks for clubs that the match engine could not tell apart.
 */
namespace Zor.World;

/// <summary>The played leagues are the ones the game knows, each with its clubs, its strength and its history.</summary>
public sealed class LeagueRule() : Rule(StaticDataParser.DataFileName)
{
    /// <summary>The highest mean rating of a league. Wages are scaled to the best league.</summary>
    private const int HighestMean = 89;

    /// <summary>
    /// Measured in points of mean rating per player, so a spread of 6 means 66 points between the
    /// sums of two elevens.
    /// </summary>
    private const double SmallestSpread = 6,
        LargestSpread = 10;
    private const int FirstHonour = 1990;

    /// <summary>Bounds of the clubs' mean rating.</summary>
    // csharpier-ignore
    private static readonly (double From, double To, int[] Leagues)[] Strengths =
    [
        (86, 89, [28, 89, 51, 39, 36]),
        (81, 84, [66, 74, 78, 95, 14, 2, 29]),
        (77, 80, [80, 6, 10, 21, 24, 25, 45, 68, 153, 77, 84, 93, 91, 97, 90, 52, 40, 62, 19, 98, 79]),
        (73, 76, [37, 30, 41, 67, 75, 96, 15, 17, 99, 5, 18, 55, 58, 76]),
        (65, 71, [31, 32, 38, 81, 82, 83, 144]),
    ];

    protected override void Test(Game game)
    {
        // A league that is absent is reported here with 0 clubs, and the list of ids and NumTeams
        // must both agree with the fixed count.
        foreach (var (id, clubs) in FixedIds.Leagues)
            Expect(
                game.g_LeagueData.TryGetValue(id, out var league) && league.ClubIDs.Count == clubs && league.NumTeams == clubs,
                $"league {id}",
                $"has {game.g_LeagueData.GetValueOrDefault(id)?.ClubIDs.Count ?? 0} clubs and not {clubs}"
            );
        foreach (int id in game.g_LeagueData.Keys.Where(id => !FixedIds.Leagues.ContainsKey(id)))
            Expect(false, $"league {id}", $"is unknown to the game");

        var homes = new Dictionary<short, LeagueData>();
        // TryAdd runs before the message is built, so homes[id] exists by then and names the
        // league that claimed the club first.
        foreach (var league in LeagueData.GetAllPlayableAndUnplayableLeagueData())
        foreach (short id in league.ClubIDs)
            Expect(homes.TryAdd(id, league), $"club {id}", $"plays in league {homes[id].Id} and in league {league.Id}");
        foreach (var club in game.g_ClubData.Values)
            Expect(homes.ContainsKey(club.ID), Of(club), $"plays in no league");

        foreach (var league in game.g_LeagueData.Values)
        {
            TestStrength(league);
            Expect(league.Clubs.Exists(club => club.Rivals.Count > 0), Of(league), $"knows no derby");
            // The league below has the next higher division number. If nobody comes up from there,
            // only division 1 may still send clubs down; a lower division must then relegate 0.
            int promoted = LeagueData.GetLeague(league.Division + 1, league.AssociationID, false)?.NumPromoted ?? 0;
            Expect(
                league.NumRelegated == promoted || promoted == 0 && league.Division == 1,
                Of(league),
                $"sends {league.NumRelegated} clubs down and takes {promoted} up"
            );
        }
        foreach (var league in game.g_LeagueData.Values)
        {
            // A league whose SeasonOneStart lies before its SeasonOneEnd needs champions only up
            // to the year before the game starts, the others up to the starting year itself.
            int last = league.SeasonOneStart >= league.SeasonOneEnd ? Game.GameStartDate.Year : Game.GameStartDate.Year - 1;
            for (int year = FirstHonour; year <= last; year++)
                Expect(league.Honours.ContainsKey((short)year), Of(league), $"has no champion of {year}");
        }
    }

    private void TestStrength(LeagueData league)
    {
        // The cast comes before the division, so the mean keeps its fraction: a sum of 900 gives
        // 81.8 and not 81.
        var ratings = league.Clubs.ConvertAll(club => (double)ClubRule.ElevenOf(club).Sum() / 11);
        double mean = ratings.Average(),
            spread = ratings.Max() - ratings.Min();
        // A league that stands in no band gets the default bounds 0 to 0 and is therefore
        // reported. The band 81 to 84 accepts means from 80.5 to 84.5.
        var (from, to, _) = Strengths.FirstOrDefault(s => s.Leagues.Contains(league.Id));
        Expect(
            mean >= from - 0.5 && mean <= to + 0.5 && mean < HighestMean + 1,
            Of(league),
            $"has clubs rated {mean:0.0} on average and not {from} to {to}"
        );
        Expect(
            spread is >= SmallestSpread and <= LargestSpread,
            Of(league),
            $"has its best and worst club {spread:0.0} apart and not {SmallestSpread} to {LargestSpread}"
        );
        // Skip(place + 1) takes each pair once. With the ids 3, 5, 6 and 8, the pairs 3 + 8 and 5
        // + 6 both give 11 and are reported.
        var sums = league.ClubIDs.SelectMany((one, place) => league.ClubIDs.Skip(place + 1).Select(other => one + other));
        foreach (var pairs in sums.CountBy(sum => sum).Where(sum => sum.Value > 1))
            Expect(
                false,
                Of(league),
                $"has {pairs.Value} pairs of clubs whose ids add up to {pairs.Key}: in one round they would play the same match"
            );
        foreach (var equal in league.Clubs.GroupBy(club => ClubRule.ElevenOf(club).Sum()).Where(g => g.Count() > 1))
            Expect(
                false,
                Of(league),
                $"has clubs that always draw, since their elevens are equal: {string.Join(", ", equal.Select(c => c.Name))}"
            );
    }
}
