namespace Zor.World;

/// <summary>Draws the model season of every played league.</summary>
public static class FixtureDraw
{
    private const double Sundays = 0.4;

    /// <summary>Countries in which all divisions below the first play on Saturdays.</summary>
    private static readonly string[] SaturdayCountries = ["ENG", "SCO"];

    public static void Run(WorldSource world)
    {
        foreach (var calendar in world.Calendars.Values)
        {
            var plan = new MatchdayPlan(calendar);
            var leagues = world.PlayedLeagues.Where(league => calendar.Continents.Contains(world.CountryByCode[league.Country].Continent));
            // Leagues with many rounds are the hardest to fit in, so they choose their days first.
            foreach (var league in leagues.OrderByDescending(RoundsOf))
                world.Templates.Add(
                    LeagueScheduleTools.GetBaseFilename(league.Id, false),
                    Draw(world, calendar, plan, league, league.Clubs)
                );
            if (leagues.FirstOrDefault(league => league.Id == ChosenLeague.TurkishSecondLeague) is { } varying)
                world.Templates.Add(
                    $"{LeagueScheduleTools.GetBaseFilename(varying.Id, false)}{ChosenLeague.ShortSeasonSuffix}",
                    Draw(world, calendar, plan, varying, ChosenLeague.ShortTurkishSeason)
                );
        }
    }

    private static int RoundsOf(SourceLeague league) => (league.Clubs - 1 + league.Clubs % 2) * league.Meetings;

    private static GenericFixtureTemplate Draw(
        WorldSource world,
        SourceCalendar calendar,
        MatchdayPlan plan,
        SourceLeague league,
        int clubs
    )
    {
        var chance = world.Chance($"fixtures {league.Id} {clubs}");
        bool conferences = league.Id == ChosenLeague.ConferenceLeague;
        var rounds = conferences ? ConferenceRounds.Draw(chance) : RoundRobin.Draw(clubs, league.Meetings, chance);
        var days = DaysOf(world, calendar, plan, league, rounds.Count);
        double sundays = league.Division > 1 && SaturdayCountries.Contains(league.Country) ? 0 : Sundays;
        var fixtures = rounds
            .SelectMany(
                (round, i) =>
                    round.Select(match => (Match: match, Day: days[i].Length > 1 && chance.Happens(sundays) ? days[i][1] : days[i][0]))
            )
            .OrderBy(fixture => fixture.Day)
            .Select(fixture => new GenericFixture
            {
                Date = TemplateDate.ToText(fixture.Day),
                TeamOneOrdinal = fixture.Match.Home,
                TeamTwoOrdinal = fixture.Match.Away,
                TeamOneConference = conferences ? LeagueScheduleTools.GetMLSConferenceName(fixture.Match.Home) : null,
                TeamTwoConference = conferences ? LeagueScheduleTools.GetMLSConferenceName(fixture.Match.Away) : null,
            })
            .ToList();
        return new()
        {
            About = "Drawn by the world builder from content/world/calendars.",
            Name = league.Name,
            OriginalStartFixtureDate = fixtures[0].Date,
            AssociationID = world.CountryByCode[league.Country].Id,
            LeagueID = league.Id,
            HasCrossConferences = conferences,
            Fixtures = fixtures,
        };
    }

    private static List<DateTime[]> DaysOf(WorldSource world, SourceCalendar calendar, MatchdayPlan plan, SourceLeague league, int rounds)
    {
        var cups = world.Cups.Where(cup => cup.Country == league.Country).Select(cup => cup.Id).ToHashSet();
        var cupDays = world
            .CupRounds.Where(round => cups.Contains(round.cupdataid))
            .SelectMany(round => new[] { round.weeknum, round.weeknum2 })
            .OfType<string>()
            .Select(TemplateDate.Parse)
            .Concat(DaysOfCompetitions(id => CompetitionRules.Of(id).Domestic?.Country == world.CountryByCode[league.Country].Id))
            .ToHashSet();
        var open = world.Competitions.Where(competition => competition.Continents.Exists(calendar.Continents.Contains)).ToList();
        var taken = DaysOfCompetitions(id => open.Exists(competition => competition.Id == id)).Concat(cupDays).ToHashSet();
        var continental =
            league.Division > 1
                ? []
                : DaysOfCompetitions(id => open.Exists(competition => competition.Id == id && HasPlace(competition))).ToHashSet();
        return plan.DaysFor(league.Country, rounds, calendar.Ends.GetValueOrDefault(league.Id, calendar.Last), taken, cupDays, continental);

        IEnumerable<DateTime> DaysOfCompetitions(Func<int, bool> wanted) =>
            world.CompetitionRounds.Where(round => wanted(round.Competition)).SelectMany(round => round.Dates);

        bool HasPlace(SourceCompetition competition) =>
            competition
                .Direct.Values.Concat(competition.Qualifying.Values)
                .Concat(competition.Places.Keys)
                .Any(codes => codes.Contains(league.Country, StringComparison.Ordinal));
    }
}
