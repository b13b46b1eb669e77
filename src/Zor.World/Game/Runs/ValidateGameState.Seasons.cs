namespace Zor.World;

/// <remarks>Checks a season before it is played.</remarks>
public sealed partial class ValidateGameState
{
    private const int MostClashesTold = 5;

    /// <summary>Reports kick-offs at midnight, and seasons that would begin before the last one has ended.</summary>
    public void ValidateSeasons()
    {
        foreach (
            var match in Game.g_season.Schedule.schedule.SelectMany(set => set.Fixtures).Where(match => match.Time.Hour == 0).Select(Text)
        )
            Fail($"Kick-off at midnight: {match}");
        foreach (int country in Game.ChosenCountries.Order())
        {
            if (Game.g_season.Schedule.GetLastMatchDateForCountry(country) is not { Year: > 1 } last)
                continue;
            var start = NextSeasonStart(country);
            if (last.Year > start.Year || last.Year == start.Year && last.Month >= start.Month)
                Fail($"{CountryData.GetName(country)} - SEASON NOT OK!! - last match {last}, next season {start}");
        }
    }

    /// <summary>
    /// Draws the groups of each competition many times, with the clubs in another order each time. The career is not changed.
    /// </summary>
    /// <returns>For each country, how often its clubs were kept in different groups. The draw tries this but cannot promise it.</returns>
    public static List<string> RunContinentalGroupDuplicateAssociationsTest(int runTimes)
    {
        List<string> summary = [];
        Game.Random.Undisturbed(() =>
        {
            foreach (var competition in Game.g_competitions.Values.Where(IsDrawnInGroups))
            {
                int most = competition.ClubIDs.CountBy(Club.GetAssociationID).Max(country => country.Value);
                if (most > competition.NumGroups)
                {
                    summary.Add(
                        $"{competition.Name}: no trial draws, {most} clubs of one country have only {competition.NumGroups} groups"
                    );
                    continue;
                }
                var fails = Enumerable
                    .Range(0, runTimes)
                    .Select(_ => DrawClashes(competition))
                    .Where(clashes => clashes.Count > 0)
                    .ToList();
                summary.Add($"{competition.Name}: trial draws passed: {runTimes - fails.Count}, fails: {fails.Count}");
                summary.AddRange(fails.SelectMany(clashes => clashes).Distinct().Take(MostClashesTold));
            }
        });
        return summary;
    }

    /// <summary>Draws the groups once, with the clubs shuffled within their pots.</summary>
    /// <returns>The groups that hold two clubs of one country, with all their clubs.</returns>
    private static List<string> DrawClashes(Competition competition) =>
        [
            .. competition
                .DrawGroups([.. Competition.CreatePots(competition.ClubIDs).SelectMany(pot => pot)])
                .Index()
                .Where(group => group.Item.Select(Club.GetAssociationID).Distinct().Count() < group.Item.Count)
                .Select(group =>
                    $"Group {Helpers.GetCupGroupLetter(group.Index)}: {string.Join(", ", group.Item.Select(id => Club.GetName(id, false, false)))}"
                ),
        ];

    /// <summary>Lists the matches still to come, and how long each league takes.</summary>
    public static IEnumerable<string> DescribeSeason()
    {
        const int spareTurns = 3;
        var schedule = Game.g_season.Schedule;
        var matches = schedule.schedule.SelectMany(set => set.Fixtures).ToList();
        var leagues = Game.g_LeagueData.Values.Select(league =>
            (League: league, Turns: (league.NumTeams - 1) * league.NumRounds + spareTurns)
        );
        return
        [
            $"Next match day: {schedule.UnplayedScheduleDate}",
            $"Matches: {matches.Count}, of which {matches.Count(match => !match.IsPlayed)} unplayed",
            .. leagues
                .GroupBy(
                    one =>
                        one.League.NumTeams switch
                        {
                            < 18 => "short",
                            <= 20 => "medium",
                            _ => "long",
                        },
                    one => one.Turns + one.League.SeasonOneBreakLength
                )
                .Select(length => $"{length.Key} season: minNumTurns = {length.Min()} maxNumTurns = {length.Max()}"),
            .. leagues.Select(one =>
                $"{CountryData.GetName(one.League.AssociationID)}, {one.League.Name}: {one.League.NumTeams} teams, {one.League.NumRounds} rounds, "
                + $"{one.Turns} turns, {one.Turns + one.League.SeasonOneBreakLength} with the break"
            ),
        ];
    }

    private static bool IsDrawnInGroups(Competition competition) =>
        competition is { IsClubMode: true, IsOfOneCountry: false, NumGroups: > 0 } && competition.ClubIDs.Count == competition.NumClubs;

    private static DateTime NextSeasonStart(int country) =>
        Association.GetSeasonStartDate(country, Season.GetNextSeasonID(Association.GetCurrentSeasonID(country)));
}
