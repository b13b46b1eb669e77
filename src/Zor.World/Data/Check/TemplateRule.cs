/*
 * Takes the season templates from a calendar book and tests them league by league: how often each
 * slot plays, on which days, and for one league how its conferences meet. A slot is a number from
 * 0 up to the number of clubs less one. Afterwards it compares the last days of leagues in one
 * association and tests the variant for a short season, which is loaded by its file name. The
 * first and last fixtures of a template are read as its first and last days, so the order of dates
 * that TestDates demands matters to the other tests as well.
 */
namespace Zor.World;

/// <summary>Every played league has a model season in which all clubs play equally often, and no club plays away for weeks.</summary>
public sealed class TemplateRule() : Rule(GenericFixtureTemplate.BaseFolder)
{
    public const int ConferenceMatches = 2 * ChosenLeague.ConferenceHomeMatches;

    /// <summary>
    /// Both days belong to the season. The years count too, since templates are written for one
    /// model season: in Europe it runs over the turn of the year, elsewhere it stays within 2022.
    /// </summary>
    private static readonly Dictionary<CalendarRegion, (DateTime First, DateTime Last)> Bounds = new()
    {
        [CalendarRegion.Europe] = (new(2022, 8, 6), new(2023, 5, 20)),
        [CalendarRegion.Americas] = (new(2022, 2, 1), new(2022, 11, 15)),
        [CalendarRegion.Asia] = (new(2022, 4, 1), new(2022, 10, 31)),
    };

    /// <summary>
    /// The first day replaces the end of the season for the conference league alone. The other two
    /// enclose the days on which only the late league may end in Europe.
    /// </summary>
    private static readonly DateTime ConferencesEnd = new(2022, 11, 5),
        EarlyFrom = new(2023, 4, 20),
        EarlyTo = new(2023, 5, 5);

    protected override void Test(Game game)
    {
        var book = new CalendarBook(game);
        foreach (var league in game.g_LeagueData.Values)
        {
            Expect(book.Templates.TryGetValue(league, out var template), Of(league), $"has no template, and so no matches");
            // The tests below all read the template, so a league without one gets the finding
            // above and nothing more.
            if (template == null)
                continue;
            Expect(
                template.LeagueID == league.Id && template.AssociationID == league.AssociationID,
                Of(league),
                $"has the template of league {template.LeagueID} in association {template.AssociationID}"
            );
            // A league that is not in the table falls back to its own association and so passes;
            // only an entry that says something else is reported.
            Expect(
                LeagueScheduleTools.leagueAssociations.GetValueOrDefault(league.Id, league.AssociationID) == league.AssociationID,
                Of(league),
                $"belongs to another association"
            );
            // Usually each club meets all others once per round: 20 clubs and 2 rounds make 2 * 19
            // = 38 matches. The conference league does not follow this sum and has a fixed number.
            TestMatches(
                Of(league),
                template,
                league.NumTeams,
                league.Id == ChosenLeague.ConferenceLeague ? ConferenceMatches : league.NumRounds * (league.NumTeams - 1)
            );
            TestDates(league, template);
            if (league.Id == ChosenLeague.ConferenceLeague)
                TestConferences(league, template);
        }
        // The late league is left out because TestDates makes it end on other days than the rest
        // of Europe. An association with a single league left passes by itself.
        foreach (
            var association in book.Templates.Where(pair => pair.Key.Id != ChosenLeague.LateLeague).GroupBy(pair => pair.Key.AssociationID)
        )
            Expect(
                association.Select(pair => pair.Value.Fixtures[^1].Date).Distinct().Count() == 1,
                $"association {association.Key}",
                $"has leagues that end on different days, and play-offs would start without clubs"
            );
        string name = $"{LeagueScheduleTools.GetBaseFilename(ChosenLeague.TurkishSecondLeague, false)}{ChosenLeague.ShortSeasonSuffix}";
        var variant = GenericFixtureTemplate.Load(name);
        Expect(variant != null, name, $"is missing");
        // Here each club meets each other one twice. Dates are not tested for the variant, only
        // its matches.
        if (variant != null)
            TestMatches(name, variant, ChosenLeague.ShortTurkishSeason, 2 * (ChosenLeague.ShortTurkishSeason - 1));
    }

    private void TestMatches(string record, GenericFixtureTemplate template, int clubs, int matches)
    {
        // Each fixture counts for both of its slots. A slot that never plays is missing from the
        // counts, so the loop goes over the expected slots and reads a missing one as 0.
        var counts = template.Fixtures.SelectMany(f => new[] { f.TeamOneOrdinal, f.TeamTwoOrdinal }).CountBy(slot => slot).ToDictionary();
        for (int slot = 0; slot < clubs; slot++)
            Expect(
                counts.GetValueOrDefault(slot) == matches,
                record,
                $"has {counts.GetValueOrDefault(slot)} matches for slot {slot} and not {matches}"
            );
        // The loop above cannot see slots beyond the number of clubs, so they are looked for here.
        foreach (int slot in counts.Keys.Where(slot => slot < 0 || slot >= clubs))
            Expect(false, record, $"has a slot {slot} and only {clubs} clubs");
        foreach (var day in template.Fixtures.GroupBy(f => f.Date))
        foreach (
            var twice in day.SelectMany(f => new[] { f.TeamOneOrdinal, f.TeamTwoOrdinal })
                .CountBy(slot => slot)
                .Where(slot => slot.Value > 1)
        )
            Expect(false, record, $"lets slot {twice.Key} play {twice.Value} times on {day.Key}");
        // The pair is ordered, home slot first, so the return match counts apart. One home match
        // per pair is allowed, or two in a long season: 12 clubs with 33 matches exceed 24 and may
        // have two, while 20 clubs with 38 stay below 40 and may have one.
        foreach (
            var meeting in template
                .Fixtures.CountBy(f => (f.TeamOneOrdinal, f.TeamTwoOrdinal))
                .Where(pair => pair.Value > (matches > 2 * clubs ? 2 : 1) && template.LeagueID != ChosenLeague.ConferenceLeague)
        )
            Expect(
                false,
                record,
                $"has slot {meeting.Key.TeamOneOrdinal} at home to slot {meeting.Key.TeamTwoOrdinal} {meeting.Value} times"
            );
        // Each fixture is handed over as a round of its own, so the test for three in a row
        // follows the order of the fixtures in the template.
        var rounds = template.Fixtures.ConvertAll(f => (IReadOnlyList<SlotMatch>)[new(f.TeamOneOrdinal, f.TeamTwoOrdinal)]);
        Expect(RoundRobin.IsVaried(rounds), record, $"has a slot with three matches in a row at home or away");
    }

    private void TestDates(LeagueData league, GenericFixtureTemplate template)
    {
        var (from, to) = Bounds[CalendarBook.RegionOf(league)];
        DateTime first = template.Fixtures[0].Day,
            last = template.Fixtures[^1].Day;
        // The dates are compared as text, which gives the order of time only while they are
        // written with the year first and with leading zeros. Matches on the same day may follow
        // each other.
        Expect(
            template.Fixtures.Zip(template.Fixtures.Skip(1)).All(pair => string.CompareOrdinal(pair.First.Date, pair.Second.Date) <= 0),
            Of(league),
            $"has matches that are not in the order of their dates"
        );
        Expect(
            first >= from && last <= (league.Id == ChosenLeague.ConferenceLeague ? ConferencesEnd : to),
            Of(league),
            $"plays from {first:yyyy-MM-dd} to {last:yyyy-MM-dd}, outside the season of its continent"
        );
        Expect(
            template.OriginalStartFixtureDate == template.Fixtures[0].Date,
            Of(league),
            $"says that it starts on {template.OriginalStartFixtureDate}, and its first match is on {first:yyyy-MM-dd}"
        );
        bool early = last >= EarlyFrom && last <= EarlyTo;
        // Works both ways in Europe: the late league has to end within these days, and no other
        // league may. Leagues of other regions pass whatever their last day is.
        Expect(
            early == (league.Id == ChosenLeague.LateLeague) || CalendarBook.RegionOf(league) != CalendarRegion.Europe,
            Of(league),
            $"ends on {last:yyyy-MM-dd}; only league {ChosenLeague.LateLeague} ends that early, since its play-offs come five weeks later"
        );
    }

    private void TestConferences(LeagueData league, GenericFixtureTemplate template)
    {
        Expect(
            template.HasCrossConferences
                && template.Fixtures.TrueForAll(f =>
                    f.TeamOneConference == LeagueScheduleTools.GetMLSConferenceName(f.TeamOneOrdinal)
                    && f.TeamTwoConference == LeagueScheduleTools.GetMLSConferenceName(f.TeamTwoOrdinal)
                ),
            Of(league),
            $"names the wrong conference for a slot"
        );
        // The lower slot comes first in the key, so it does not matter who is at home: 3 against
        // 17 and 17 against 3 both count for (3, 17).
        var meetings = template
            .Fixtures.CountBy(f => (Math.Min(f.TeamOneOrdinal, f.TeamTwoOrdinal), Math.Max(f.TeamOneOrdinal, f.TeamTwoOrdinal)))
            .ToDictionary();
        foreach (int east in ChosenLeague.EasternSlots)
        foreach (int west in ChosenLeague.WesternSlots)
            Expect(
                meetings.GetValueOrDefault((Math.Min(east, west), Math.Max(east, west))) == 1,
                Of(league),
                $"has not exactly one match between the slots {east} and {west} of its conferences"
            );
        // Conference 0 is measured against the eastern slots and any other number against the
        // western ones.
        foreach (var conference in LeagueData.GetLeagueData(league.Id).Clubs.CountBy(club => club.Conference))
            Expect(
                conference.Value == (conference.Key == 0 ? ChosenLeague.EasternSlots : ChosenLeague.WesternSlots).Count,
                Of(league),
                $"has {conference.Value} clubs in conference {conference.Key}, which is more or less than slots"
            );
    }
}
