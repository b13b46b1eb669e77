namespace Zor.World.Tests;

/// <summary>The built calendars with faults added, all at once.</summary>
[Collection(ProcessWide.Name)]
public sealed class CalendarTests(CalendarTests.DamagedCalendars damaged) : IClassFixture<CalendarTests.DamagedCalendars>
{
    private static readonly (string Finding, Action<WorldSource> Damage)[] Damages =
    [
        ("league 15 (Liga Ipê) has no template", w => w.Templates.Remove("leagueid-15")),
        ("lets slot 4 play 2 times on 2022-08-13", w => Matches(w, 39, 4)[1].Date = Matches(w, 39, 4)[0].Date = "2022-08-13"),
        ("lets slot 4 play on 2031-08-16 and again on 2031-08-16", _ => { }), // the same match in a later year
        (
            "has a slot with three matches in a row at home or away",
            w =>
                Matches(w, 6, 7)
                    .GetRange(10, 3)
                    .ForEach(m => (m.TeamOneOrdinal, m.TeamTwoOrdinal) = (7, m.TeamOneOrdinal + m.TeamTwoOrdinal - 7))
        ),
        (
            "association 182 has leagues that end on different days",
            w => w.Templates["leagueid-75"].Fixtures.RemoveAll(m => m.Date == "2023-05-13")
        ),
        ("cup 201 (Sakura Cup) has a final in another year", w => Round(w, 201, 5).weeknum = "2022-12-28"),
        ("has 8 clubs, but 4 are through and 3 enter", w => Round(w, 58, 2).newTeams--),
        ("cup 42 (Adlerpokal) has dates less than 10 days apart", w => Round(w, 42, 2).weeknum = "2022-08-30"),
        ("plays on 2025-03-01, a day of cup 5 (Coppa d'Oro)", w => Round(w, 5, 4).weeknum = "2023-02-25"),
        ("Europe pauses 5 times", w => w.Templates["leagueid-28"].Fixtures[160].Date = "2022-11-19"),
        (
            "competition 9 ends its qualifiers less than two days after competition 1",
            w => Round(w, CompetitionID.UefaConferenceLeague, 12).Dates[1] = new(2022, 8, 12)
        ),
        (
            "competition 0 ends its play-offs on 2029-08-28",
            w => Round(w, CompetitionID.UefaChampionsLeague, 12).Dates[1] = new(2022, 8, 23)
        ),
        (
            "days right before or after a continental match",
            w =>
                Matches(w, 55, 3)
                    .GetRange(0, 3)
                    .Index()
                    .ToList()
                    .ForEach(m => m.Item.Date = new[] { "2022-04-13", "2022-04-27", "2022-05-04" }[m.Index])
        ),
        ("worldcup is first held in 2027 and not in 2026", w => w.Tournaments[0].FirstYear++),
        ("association 111 has not the two transfer windows", w => w.Calendars["asia"].TransferWindows.RemoveAt(1)),
    ];

    public static TheoryData<string> Findings => [.. Damages.Select(d => d.Finding)];

    [Theory]
    [MemberData(nameof(Findings))]
    public void EveryFaultIsFoundInOneRun(string finding) =>
        Assert.Contains(damaged.Findings, found => found.ToString().Contains(finding, StringComparison.Ordinal));

    [Fact]
    public void SourcesThatNobodyCanDrawFromAreNamed()
    {
        var world = WorldSourceReader.Read(WorldFolders.Sources!);
        world.Calendars["asia"].Windows[0] = new(2022, 4, 22);
        world.Calendars["americas"].Continents.Remove(3);
        world.CupPlans[0].Dates[1] = "2022-02-30";
        world.CupPlans[1].Cups.Add(999);
        world.Tournaments[0].Hosts[2038] = "ATL";
        Assert.Equal(
            [
                "calendars/asia.json: the window of 2022-04-22 does not open on a Thursday",
                "calendars: continent 3 has leagues and not exactly one calendar",
                "cup-rounds.json: cup 2: '2022-02-30' is no date",
                "cup-rounds.json: cup 3, 999: there is no cup 999",
                "tournaments.json: worldcup names the unknown country 'ATL'",
            ],
            CalendarSources.FaultsIn(world)
        );
    }

    private static List<GenericFixture> Matches(WorldSource world, int league, int slot) =>
        world.Templates[$"leagueid-{league}"].Fixtures.FindAll(m => m.TeamOneOrdinal == slot || m.TeamTwoOrdinal == slot);

    private static CupScheduleRec Round(WorldSource world, int cup, int number) =>
        world.CupRounds.Find(r => r.cupdataid == cup && r.roundnumber == number)!;

    private static SourceCompetitionRound Round(WorldSource world, CompetitionID id, int teams) =>
        world.CompetitionRounds.Find(r => r.Competition == (int)id && r.Teams == teams)!;

    /// <summary>Built once for all findings.</summary>
    public sealed class DamagedCalendars : IDisposable
    {
        private readonly TrialWorld world = new(source =>
        {
            foreach (var (_, damage) in Damages)
                damage(source);
        });

        public IReadOnlyList<WorldFinding> Findings => world.Findings;

        public void Dispose() => world.Dispose();
    }
}
