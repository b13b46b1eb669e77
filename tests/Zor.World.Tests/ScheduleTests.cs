namespace Zor.World.Tests;

[Collection(ProcessWide.Name)]
public sealed class ScheduleTests : IDisposable
{
    /// <summary>A Wednesday evening.</summary>
    private static readonly DateTime Evening = new(2023, 9, 13, 20, 0, 0);

    private readonly PlainWorld world = new();

    public ScheduleTests()
    {
        world.AddLeague(1);
        for (short id = 1; id <= 6; id++)
            world.Club(id);
        world.Game.g_CountryData[2] = new CountryData { Code = "ITA", Name = "Bebecia" };
    }

    private Schedule Schedule => world.Game.g_season.Schedule;

    public void Dispose() => world.Dispose();

    /// <summary>Club 1 already plays at these hours of that Wednesday. By how many days is its next match moved?</summary>
    [Theory]
    // If the other match is a league match of the same country at the same hour, one day earlier; at another hour or abroad, one day later.
    [InlineData(CompetitionType.Cup, CompetitionType.League, 1, 0, -1)]
    [InlineData(CompetitionType.Cup, CompetitionType.League, 1, 2, 1)]
    [InlineData(CompetitionType.Cup, CompetitionType.League, 2, 0, 1)]
    // A continental match can't be moved later, so the cup match moves further away.
    [InlineData(CompetitionType.Cup, CompetitionType.Continental, 2, 0, -3)]
    [InlineData(CompetitionType.Cup, CompetitionType.Cup, 1, 0, 1)]
    [InlineData(CompetitionType.League, CompetitionType.Cup, 1, 0, 1)]
    [InlineData(CompetitionType.League, CompetitionType.Friendly, 1, 2, 0)]
    [InlineData(CompetitionType.Friendly, CompetitionType.League, 1, 0, 0)]
    public void AClubPlaysOnceADay(CompetitionType added, CompetitionType standing, int country, int hours, int days)
    {
        Add(1, 2, Evening.AddHours(-hours), standing, country);
        Assert.Equal(Evening.AddDays(days).Date, Add(3, 1, Evening, added).Time.Date);
    }

    [Fact]
    public void AMoveLooksForADayOnWhichBothAreFree()
    {
        Add(1, 2, Evening);
        Add(3, 4, Evening.AddDays(1));
        Assert.Equal(Evening.AddDays(2), Add(3, 1, Evening).Time);
        // The cup match moves to Tuesday first, when its opponent already plays, and then goes on to Thursday.
        Add(5, 6, Evening.AddDays(-1));
        Assert.Equal(Evening.AddDays(1), Add(5, 1, Evening, CompetitionType.Cup).Time);
        Assert.Equal(Schedule.schedule.Select(set => set.Date).Order().Distinct(), Schedule.schedule.Select(set => set.Date));
    }

    [Theory]
    // The continental match, the club's league match, and the new date of the latter.
    [InlineData("2023-09-12 20", "2023-09-11 20", "2023-09-09 15")]
    [InlineData("2023-09-12 20", "2023-09-10 16", "2023-09-09 15")]
    [InlineData("2023-09-14 20", "2023-09-16 15", "2023-09-17 16")]
    [InlineData("2023-09-13 20", "2023-09-14 20", "2023-09-14 20")]
    [InlineData("2023-09-12 20", "2023-09-09 17", "2023-09-09 17")]
    public void LeaguesMakeWayForTheContinent(string continental, string league, string moved)
    {
        var match = Add(1, 2, Date(league));
        Schedule.RescheduleLeagueFixtureIfRequired(1, Date(continental));
        Assert.Equal(Date(moved), match.Time);
        Assert.Equal([match], Schedule.getFixtureSetForDate(Date(moved), false)!.Fixtures);
        Assert.Single(Schedule.Index.OfTeam(2, GameMode.Club));
    }

    /// <summary>Club 1 gets a continental match on that Wednesday. To which day does another match, some days away, move?</summary>
    [Theory]
    [InlineData(CompetitionType.League, 1, 3)]
    [InlineData(CompetitionType.League, 2, 3)]
    [InlineData(CompetitionType.League, -2, -3)]
    [InlineData(CompetitionType.League, 3, 3)]
    [InlineData(CompetitionType.Cup, 1, 3)]
    // A match of the same rank is not moved, and a friendly is cancelled.
    [InlineData(CompetitionType.Continental, 1, 1)]
    [InlineData(CompetitionType.Friendly, 1, null)]
    [InlineData(CompetitionType.Friendly, 2, 2)]
    public void WhoeverPlaysHasTwoFreeDays(CompetitionType near, int days, int? moved)
    {
        Add(5, 6, Evening.AddDays(40));
        var match = Add(1, 2, Evening.AddDays(days), near);
        Add(3, 1, Evening, CompetitionType.Continental);
        Assert.Equal(moved != null, Schedule.Index.OfTeam(2, GameMode.Club).Contains(match));
        if (moved is { } day)
            Assert.Equal(Evening.AddDays(day).Date, match.Time.Date);
    }

    [Fact]
    public void AFinalOfThePlayoffsLeavesRoomForThatOfTheCup()
    {
        Add(1, 2, Evening.AddDays(1), CompetitionType.Cup);
        var final = Add(0, 0, Evening, CompetitionType.PromotionPlayoff);
        final.finalCompetitionFixture = true;
        final.SetTeams(3, 0);
        final.SetTeams(3, 1);
        Schedule.KeepRest(final);
        Assert.Equal(Evening.AddDays(-2).Date, final.Time.Date);
    }

    [Fact]
    public void WhatHasBeenPlayedStaysWhereItWas()
    {
        var played = Add(1, 2, Evening);
        played.isPlayed = true;
        Add(5, 6, Evening.AddDays(40));
        Add(3, 1, Evening.AddDays(2), CompetitionType.Continental);
        Assert.Equal(Evening, played.Time);
    }

    [Fact]
    public void WhereTheWeekIsFullOneFreeDayMustDo()
    {
        Add(5, 6, Evening.AddDays(40));
        Add(2, 4, Evening.AddDays(4));
        Add(2, 4, Evening.AddDays(-4));
        var match = Add(1, 2, Evening.AddDays(1));
        Add(3, 1, Evening, CompetitionType.Continental);
        Assert.Equal(Evening.AddDays(2).Date, match.Time.Date);
    }

    [Fact]
    public void TheNextDatesFollowEveryChange()
    {
        world.ManageClub(1);
        world.Game.ManagedClubCountryID = 1;
        Add(3, 4, Evening.AddDays(-9), country: 2);
        Add(3, 4, Evening.AddDays(-2));
        Add(1, 2, Evening.AddDays(7));
        Add(3, 2, Evening);
        AssertNext(-9, -2, 7);
        // The match was moved by a day, and its new date counts.
        var first = Add(1, 2, Evening);
        AssertNext(-9, -2, 1);
        Schedule.RemoveFixture(first, DateTime.UnixEpoch);
        AssertNext(-9, -2, 7);
        var open = Add(0, 0, Evening.AddDays(3));
        AssertNext(-9, -2, 7);
        open.SetTeamsAndStadium(1, 5);
        AssertNext(-9, -2, 3);
        Schedule.RemoveFixturesForClubs([1]);
        AssertNext(-9, null, null);
        Assert.Equal(1, Schedule.schedule.Count());
    }

    [Fact]
    public void TheIndexKnowsWhatIsLeftToPlay()
    {
        var match = Add(1, 2, Evening);
        var playoff = Add(0, 0, Evening.AddDays(5), CompetitionType.PromotionPlayoff);
        Assert.True(Schedule.Index.HasOpenLeagueMatches(1));
        match.isPlayed = true;
        Assert.False(Schedule.Index.HasOpenMatches(1));
        playoff.SetTeams(3, 4);
        Assert.True(Schedule.Index.HasOpenMatches(1) && !Schedule.Index.HasOpenLeagueMatches(1));
        // After loading, the same schedule is built from its sets.
        Schedule.schedule = Schedule.schedule;
        Assert.True(Schedule.Index.HasOpenMatches(1) && !Schedule.Index.HasOpenLeagueMatches(1));
        Assert.Same(match, Schedule.GetFixtureForClubOnDate(Evening, 2));
        Assert.Equal(Evening.AddDays(5), Schedule.GetLastMatchDateForCountry(1));
    }

    [Theory]
    [InlineData("2022-12-18", "2023-08-01", "2023-12-23")]
    [InlineData("2022-12-19", "2023-08-01", "2023-12-26")]
    [InlineData("2022-08-13", "2023-07-07", "2023-08-19")]
    [InlineData("2022-08-13", "2022-07-07", "2022-08-13")]
    public void ModelDaysKeepTheirWeekdayAndSpareChristmas(string model, string today, string day) =>
        Assert.Equal(
            DateTime.Parse(day, null),
            Schedule.GetFutureYearDateWithSameDayOfWeek(DateTime.Parse(model, null), DateTime.Parse(today, null))
        );

    private static DateTime Date(string text) => DateTime.ParseExact(text, "yyyy-MM-dd HH", null);

    private void AssertNext(int any, int? shown, int? own)
    {
        Assert.Equal(Evening.AddDays(any), Schedule.UnplayedScheduleDate);
        Assert.Equal(shown is { } day ? Evening.AddDays(day) : default, Schedule.UnplayedScheduleDateForDisplay);
        Assert.Equal(own is { } match ? Evening.AddDays(match) : default, Schedule.UnplayedScheduleDateForCustomer);
    }

    private Fixture Add(short home, short away, DateTime time, CompetitionType type = CompetitionType.League, int country = 1)
    {
        var fixture = new Fixture
        {
            countryid = country,
            competitiontype = (int)type,
            CompetitionID = 1,
            Time = time,
        };
        fixture.SetTeams(home, away);
        Schedule.AddFixture(fixture, time);
        return fixture;
    }
}
