namespace Zor.World.Tests;

/// <summary>Seasons that authors derive from a league's model season.</summary>
[Collection(ProcessWide.Name)]
public sealed class DerivedTemplateTests : IDisposable
{
    private readonly string? worldBefore = Assets.World;
    private readonly string folder = Directory.CreateTempSubdirectory("zor24-templates-").FullName;

    public DerivedTemplateTests()
    {
        Assets.World = folder;
        new GenericFixtureTemplate
        {
            LeagueID = 7,
            OriginalStartFixtureDate = "2021-08-14",
            Fixtures = [Match("2021-08-14", 0, 1), Match("2021-12-25", 2, 0), Match("2022-02-26", 1, 2), Match("2022-03-05", 2, 1)],
        }.Save(Path.Combine(folder, GenericFixtureTemplate.BaseFolder, "leagueid-7.json"));
    }

    public void Dispose()
    {
        Assets.World = worldBefore;
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void AbsentConferencesAreNotWritten()
    {
        string text = File.ReadAllText(Path.Combine(folder, GenericFixtureTemplate.BaseFolder, "leagueid-7.json"));
        Assert.Contains(
            "    {\n      \"Date\": \"2021-08-14\",\n      \"TeamOneOrdinal\": 0,\n      \"TeamTwoOrdinal\": 1\n    }",
            text,
            StringComparison.Ordinal
        );
    }

    [Fact]
    public void FewerClubsCloseTheGapsForTheOtherLeague()
    {
        LeagueScheduleTools.CreateCutDownDatasourceWithFewerTeams(folder, 7, 8, [0]);
        var template = GenericFixtureTemplate.Load("leagueid-8FEWER")!;
        Assert.Equal((8, "2022-02-26", "2022-02-26 2022-03-05"), (template.LeagueID, template.OriginalStartFixtureDate, Dates(template)));
        Assert.Equal("0-1 1-0", Pairs(template));
    }

    [Fact]
    public void ASeasonIsReadFromDaysAndClubs()
    {
        var template = new GenericFixtureTemplate { LeagueID = 7, OriginalStartFixtureDate = "2021-08-14" };
        LeagueScheduleTools.ReadMatches(
            template,
            """
            Alpha
            Matchday 1 of 2
            Saturday 14th August
            Alpha
            15:00
              Beta
            Matchday 2 of 2
            Sat, 25 Dec
            Beta, Alpha
            Beta, Gamma
            """.ReplaceLineEndings("\n").Split('\n'),
            new Dictionary<string, int> { ["Alpha"] = 0, ["Beta"] = 1 }
        );
        Assert.Equal(("2021-08-14 2021-12-26", "0-1 1-0"), (Dates(template), Pairs(template)));
        Assert.Empty(LeagueScheduleTools.FaultsOf(template));

        Assert.Single(LeagueScheduleTools.KeepOffCupDays(template, [new(2021, 8, 14)]));
        Assert.Equal("2021-08-16 2021-12-26", Dates(template));

        template.Fixtures.Add(Match("2021-12-26", 1, 2));
        Assert.Contains("Slot 1 has 2 matches on 2021-12-26", LeagueScheduleTools.FaultsOf(template));
    }

    [Fact]
    public void WeeksBackKeepTheDayOfTheWeek()
    {
        LeagueScheduleTools.WindBackTheClock(folder, 2, 7);
        var template = GenericFixtureTemplate.Load("leagueid-7WOUND-BACK")!;
        Assert.Equal(("2021-07-31", "2021-07-31 2021-12-11 2022-02-12 2022-02-19"), (template.OriginalStartFixtureDate, Dates(template)));
    }

    [Theory]
    [InlineData(2021, "2021-08-14 2021-12-26 2022-02-26 2022-03-05")]
    [InlineData(2023, "2023-08-12 2023-12-23 2024-02-24 2024-03-02")]
    public void LaterSeasonsKeepTheDaysOfTheWeek(int year, string dates)
    {
        LeagueScheduleTools.CreateFutureScheduleFiles(folder, 7, 2);
        string[] files =
        [
            .. Directory
                .GetFiles(Path.Combine(folder, GenericFixtureTemplate.FutureFolder))
                .OrderDescending()
                .Order(new SortFilesBySeasonComparer()),
        ];
        Assert.Equal(3, files.Length);
        string file = files[year - 2021];
        Assert.EndsWith($"leagueid-7_season-{year}.json", file, StringComparison.Ordinal);
        Assert.Equal(
            dates,
            Dates(System.Text.Json.JsonSerializer.Deserialize(File.ReadAllText(file), CalendarJson.Readable.GenericFixtureTemplate)!)
        );
    }

    private static GenericFixture Match(string date, int home, int away) =>
        new()
        {
            Date = date,
            TeamOneOrdinal = home,
            TeamTwoOrdinal = away,
        };

    private static string Pairs(GenericFixtureTemplate template) =>
        string.Join(' ', template.Fixtures.Select(fixture => $"{fixture.TeamOneOrdinal}-{fixture.TeamTwoOrdinal}"));

    private static string Dates(GenericFixtureTemplate template) => string.Join(' ', template.Fixtures.Select(fixture => fixture.Date));
}
