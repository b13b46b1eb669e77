namespace Zor.World;

/// <remarks>What can be known of a season before it is played.</remarks>
public sealed partial class ValidateGameState
{
    /// <summary>Kick-offs at midnight, and seasons that would begin before the last has ended.</summary>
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

    /// <summary>Draws the groups of each competition again and again, with the clubs in another order each time. The career does not notice.</summary>
    /// <returns>How often the clubs of each country could be kept apart, which the draw tries but does not promise.</returns>
    public static List<string> RunContinentalGroupDuplicateAssociationsTest(int runTimes)
    {
        List<string> summary = [];
        Game.Random.Undisturbed(() =>
        {
            foreach (var competition in Game.g_competitions.Values.Where(IsDrawnInGroups))
            {
                int passed = Enumerable.Range(0, runTimes).Count(_ => CheckNoAssociationsClashInCompetitionGroups(competition));
                summary.Add($"{competition.Name}: trial draws passed: {passed}, fails: {runTimes - passed}");
            }
        });
        return summary;
    }

    /// <summary>One draw, with the clubs shuffled within their pots.</summary>
    public static bool CheckNoAssociationsClashInCompetitionGroups(Competition competition) =>
        competition
            .DrawGroups([.. Competition.CreatePots(competition.ClubIDs).SelectMany(pot => pot)])
            .TrueForAll(group => group.Select(Club.GetAssociationID).Distinct().Count() == group.Count);

    private static bool IsDrawnInGroups(Competition competition) =>
        competition is { IsClubMode: true, IsOfOneCountry: false, NumGroups: > 0 } && competition.ClubIDs.Count == competition.NumClubs;

    private static DateTime NextSeasonStart(int country) =>
        Association.GetSeasonStartDate(country, Season.GetNextSeasonID(Association.GetCurrentSeasonID(country)));
}
