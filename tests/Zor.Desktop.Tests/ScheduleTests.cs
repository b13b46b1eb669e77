using Avalonia.Controls;
using Avalonia.Headless.XUnit;
using Avalonia.Input;
using Avalonia.VisualTree;

namespace Zor.Desktop.Tests;

/// <summary>The calendar over a season of four matches around the turn of a year.</summary>
public sealed class ScheduleTests : IDisposable
{
    private static readonly DateTime Today = new(2024, 1, 13, 18, 0, 0);

    public ScheduleTests()
    {
        var game = new Game { StartDate = Today.AddMonths(-6), CurrentDate = Today };
        Game.instance = game;
        game.g_CountryData[64] = new CountryData { Code = "ENG", Name = "England" };
        game.g_LeagueData[1] = new LeagueData
        {
            Id = 1,
            Name = "Crown League",
            AssociationID = 64,
            Division = 1,
        };
        for (short id = 1; id <= 4; id++)
            game.g_ClubData[id] = new Club
            {
                ID = id,
                Name = $"Club {id}",
                HomeColour1 = "1D4FD8",
                HomeColour2 = "FFFFFF",
            };
        Add(1, 2, Today.Date.AddHours(15), CompetitionType.League);
        Add(3, 4, Today.Date.AddHours(17), CompetitionType.Friendly);
        Add(2, 3, Today.Date.AddDays(7).AddHours(15), CompetitionType.League);
        Add(4, 1, new DateTime(2023, 12, 30, 15, 0, 0), CompetitionType.League);
    }

    public void Dispose() => Game.instance = null;

    [AvaloniaTheory]
    [InlineData(13, "2", "Various")]
    [InlineData(20, "1", "League")]
    public void ADayTellsHowManyMatchesThereAreAndOfWhichKind(int day, string count, string kind)
    {
        var screen = new ScheduleDebugScreen(compact: false);
        Assert.Equal((count, kind), (Text(screen, day, "NumFixtures"), Text(screen, day, "CompType")));
    }

    [AvaloniaFact]
    public void TheArrowsLeadAcrossTheEndOfTheYear()
    {
        var screen = new ScheduleDebugScreen(compact: false);
        screen.Node<Button>("PrevButton").Press();
        Assert.Equal((2023, 12, "1"), (screen.CurrentYear, screen.CurrentMonth, Text(screen, 30, "NumFixtures")));
        screen.Node<Button>("NextButton").Press();
        screen.Node<Button>("NextButton").Press();
        Assert.Equal((2024, 2), (screen.CurrentYear, screen.CurrentMonth));
        Assert.NotNull(screen.TryNode("Calender/Day 29"));
        Assert.Null(screen.TryNode("Calender/Day 30"));
    }

    [AvaloniaFact]
    public void APressOnAMatchOpensItInPlaceOfTheMonthEveryTime()
    {
        var screen = new ScheduleDebugScreen(compact: false);
        using var window = new TestWindow(screen);
        window.Click(screen.Node("Calender/Day 20"));
        for (int time = 0; time < 2; time++)
        {
            window.Click(screen.GetVisualDescendants().OfType<ScoreLine>().First(line => line.IsVisible));
            Assert.False(screen.Node("Calender").IsEffectivelyVisible);
            Assert.Contains(screen.GetVisualDescendants().OfType<MatchUp>(), match => match.IsEffectivelyVisible);
            if (time == 0)
                window.Click(screen.Node("CalenderBtn"));
            else
                window.Press(PhysicalKey.Escape);
            Assert.True(screen.Node("Calender").IsEffectivelyVisible);
        }
    }

    [AvaloniaTheory]
    [InlineData(1, 2)]
    [InlineData(2, 1)]
    public void AFinalOnNeutralGroundIsAtHomeForNeitherClub(short own, short opponent)
    {
        Game.GetInstance().g_StadiumData[9] = new StadiumData { Name = "Crown Field" };
        var final = Game.GetInstance().g_season.Schedule.Index.OfTeam(1, GameMode.Club).Last();
        // It may be the ground of the club that is named second.
        final.stadiumid = Game.GetInstance().g_ClubData[final.AwayTeamID].StadiumDataID = 9;
        var line = ScheduleLine.Of(new FixtureScheduleInfo { Date = final.Time, Fixture = final }, own);
        Assert.StartsWith("Crown Field, ", line.Match!.PlaceText);
        using var window = new TestWindow(new CalendarCell(final.Time, line, isOutside: false, isToday: false, compact: false));
        Assert.Equal(["13", $"Club {opponent}"], TestWindow.TextsOf(window.Window));
    }

    private static string? Text(ScheduleDebugScreen screen, int day, string part) =>
        screen.Node<TextBlock>($"Calender/Day {day}/{part}").Text;

    private static void Add(short home, short away, DateTime time, CompetitionType type) =>
        Game.GetInstance()
            .g_season.Schedule.AddFixture(
                new Fixture
                {
                    TeamIDs = [home, away],
                    competitiontype = (int)type,
                    CompetitionID = 1,
                    countryid = 64,
                },
                time
            );
}
