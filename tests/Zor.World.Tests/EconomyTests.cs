namespace Zor.World.Tests;

/// <summary>How strength, attendance and league positions turn into money.</summary>
[Collection(ProcessWide.Name)]
public sealed class EconomyTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void StrongerClubsThanTheirLeagueAskForMore()
    {
        var club = world.ClubWithSquad(1, 11, rating: 80);
        world.ClubWithSquad(2, 11, rating: 60);
        Assert.Equal(17.12f, Economy.CalcClubTicketPricePrecise(club, false), 2);
        world.ManageClub(1);
        Game.CurrentUserClub!.Attendance = 30_000;
        (world.Game.g_LeagueData[1].NumTeams, world.Game.g_LeagueData[1].NumRounds) = (20, 2);
        Assert.Equal(1_453_500, Economy.CalcSeasonTicketSales(club));
    }

    [Fact]
    public void FewerPeopleComeToWeakFootballAndNobodyPlaysForNextToNothing()
    {
        var (strong, weak) = (world.ClubWithSquad(1, 11, rating: 80), world.ClubWithSquad(2, 11, rating: 60));
        world.Game.g_StadiumData[7] = new StadiumData { Size = 4_000 };
        weak.StadiumDataID = strong.StadiumDataID = 7;
        weak.CurrentFanbase = strong.CurrentFanbase = 2_000;
        Assert.Equal(8, Economy.CalcClubTicketPrice(weak, false));
        Assert.InRange(Economy.CalcClubAttendance(weak, false), 1, Economy.CalcClubAttendance(strong, false) / 2);
    }

    [Theory]
    [InlineData(1, 961_538)]
    [InlineData(2, 480_769)]
    public void TelevisionPaysByDivision(byte division, int week)
    {
        var club = world.ClubWithSquad(1, 11, rating: 80);
        world.Game.g_LeagueData[1].Division = division;
        Assert.Equal(week, Economy.CalcWeeklyTvMoney(club, false));
    }

    [Theory]
    [InlineData(1, 1, 160_000_000)]
    [InlineData(20, 1, 8_000_000)]
    [InlineData(1, 4, 40_000_000)]
    [InlineData(1, 5, 32_000_000)]
    [InlineData(0, 1, 0)]
    public void PlacesAreWorthTheLessTheLowerTheyAre(int place, byte division, int prize)
    {
        world.ClubWithSquad(1, 11, rating: 99);
        world.ManageClub(1);
        (world.Game.g_LeagueData[1].NumTeams, world.Game.g_LeagueData[1].Division) = (20, division);
        Assert.Equal(prize, Economy.AwardPrizeMoney4League(place, false));
    }

    [Fact]
    public void APrizeStaysWhoeverIsSigned()
    {
        var club = world.ClubWithSquad(1, 11, rating: 70);
        club.OrigAverageRating = 70;
        double prize = Economy.GetPrizeMoney4League(club, 1);
        foreach (var player in club.squad.playerData)
            player.StartRating = player.CacheRating = 90;
        Assert.Equal(prize, Economy.GetPrizeMoney4League(club, 1));
    }

    [Fact]
    public void EachCupRoundIsWorthHalfOfTheNext()
    {
        world.ClubWithSquad(1, 11, rating: 99);
        var cup = new Cup
        {
            AssocID = 1,
            NumRounds = 6,
            CurrentRound = 4,
            CupOrderIndex = 38,
        };
        Assert.Equal(
            [31_250, 62_500, 125_000, 250_000, 500_000, 1_000_000],
            Enumerable.Range(0, 6).Select(round => Economy.GetPrizeMoney4Cup(cup, round))
        );
        Assert.Equal((500_000, 1_968_750), (Economy.GetPrizeMoney4Cup(cup, -1), Economy.GetTotalWinningsForCup(cup)));

        // A small club has few spectators.
        var small = world.Club(2);
        small.OrigAverageRating = 66;
        world.AddLeague(2);
        (world.Game.g_LeagueData[2].Division, world.Game.g_LeagueData[2].NumTeams) = (4, 1);
        world.Game.g_LeagueData[2].ClubIDs.Add(small.ID);
        small.LeagueID = 2;
        world.ManageClub(small.ID);
        Assert.Equal(51_353, Economy.GetTotalWinningsForCup(cup), 0);
    }

    [Fact]
    public void ASponsorsYearHasFortyEightWeeks()
    {
        world.Club(1);
        world.ManageClub(1);
        Game.CurrentUserClub!.DateSponsorTaken = PlainWorld.Start.AddDays(-45);
        var data = new SponsorData(new Sponsor { ID = 1, PerSeasonAmount = 480_000 });
        Assert.Equal(
            (40_000, 10_000, 2.0, 80_000.0),
            (data.MonthlyAmount, data.WeeklyAmount, data.MonthsPassed, data.CurrentSeasonEarnings)
        );
        Assert.Equal(
            ("2024", "2023/24"),
            (FinanceReport.AssignReportSeasonDate("2024"), FinanceReport.AssignReportSeasonDate("2023/2024"))
        );
    }

    [Fact]
    public void WhatMatchDaysAreSaidToBringIsWhatTheyBring()
    {
        ManageClubOf(fans: 2_000);
        var user = Game.CurrentUserClub!;
        user.BalanceSheet.Add(new BalanceSheet { Date = PlainWorld.Start });
        world.Game.g_season.SeasonID = "2023/2024";
        var told = new FinanceReport(null).ClubZoneDetail;

        for (int match = 0; match < 19; match++)
            Economy.ApplyPostMatchFinanaces(isHomeMatch: true, told.Attendance, CompetitionType.League);

        Assert.InRange(told.Attendance, 1, int.MaxValue);
        Assert.Equal(user.currentBalanceSheet().GateReceipts, told.Matchday, 0);
    }

    [Fact]
    public void TheNextLevelOfTheClubZoneBringsWhatItPromises()
    {
        var club = ManageClubOf(fans: 20_000);
        Facilities.Open(1);
        double before = new ClubZoneDetail(club).Total,
            promised =
                Economy.CalcNextLevelTicketIncome()
                + Economy.CalcNextLevelTVIncome()
                + Economy.GetNextLevelMerchIncome()
                + Economy.GetNextLevelHospitalityIncome();
        world.Game.CurrentFacilities.FacilityLevels[Facility.ClubZone]++;
        Assert.InRange((new ClubZoneDetail(club).Total - before) / promised, 0.98, 1.02);
    }

    [Fact]
    public void TheMonthsOfAForecastAddUpToItsSeason()
    {
        world.ClubWithSquad(1, 11, rating: 80);
        world.ManageClub(1);
        (world.Game.g_LeagueData[1].NumTeams, world.Game.g_LeagueData[1].NumRounds) = (20, 2);
        world.PlayLeague(1);
        var user = Game.CurrentUserClub!;
        user.Attendance = 20_000;
        world.Game.g_season.SeasonID = "2023/2024";
        user.BalanceSheet.Add(new BalanceSheet { Date = PlainWorld.Start, TransfersOut = 3_000_000 });
        user.CurrentSponsor = new Sponsor
        {
            ID = 1,
            PerSeasonAmount = 1_200_000,
            PaymentMethod = Sponsor.PaymentType.Annual,
        };
        user.DateSponsorTaken = PlainWorld.Start.AddMonths(1);
        // The club came over from the group stage of another competition.
        var cup = new Competition { ID = (int)CompetitionID.UefaEuropaLeague, Status = ContinentalCompStatus.CupStage };
        world.Game.g_competitions[cup.ID] = cup;
        user.ContinentalCupPrizeMoney[cup.ID] = 5_000_000;

        var report = new FinanceReport(null);

        var months = report.Forecast.Months;
        Assert.Equal(12, months.Count);
        Assert.Equal(report.Forecast.ToCome - report.Forecast.RestOfMonth, months.Skip(1).Sum(month => month.Result), 0);
        Assert.Equal(report.Forecast.ToCome - 3_000_000, report.Forecast.Result, 0);
        Assert.Equal(1_200_000, months[1].Income - months[2].Income, 0);
        Assert.Contains(cup, report.PrizeMoneyDetail.ContinentalCompetitions);
        Assert.True(months[^1].Income - months[0].Income >= 5_000_000, "prizes are paid when the season ends");

        // The income from a tour does not reduce the prize money still to come, and the forecast shows it in the current month.
        var lastMatch = new Fixture { competitiontype = (int)CompetitionType.League };
        lastMatch.SetTeams(1, 2);
        world.Game.g_season.Schedule.AddFixture(lastMatch, PlainWorld.Start.AddMonths(9));
        var before = new FinanceReport(null).Forecast;
        Economy.AwardSpecificMoneyReward(700_000);
        var after = new FinanceReport(null).Forecast;
        Assert.Equal(before.Result + 700_000, after.Result, 0);
        Assert.Equal(before.Months[0].Income + 700_000, after.Months[0].Income, 0);

        // A manager who joins after the prizes were paid has none to expect, although his books know of no prize.
        world.Game.g_season.CountriesBetweenSeasons.Add(Game.CurrentUserClubAssociationID);
        Assert.True(new FinanceReport(null).Forecast.Result < after.Result, "the prize of the league is foretold twice");
    }

    [Fact]
    public void WagesAreDueBeforeThePrizesOfTheSeason()
    {
        BeginWithHighWages();
        var forecast = new FinanceReport(null).Forecast;
        Assert.InRange(forecast.GetDeepestFall(), double.MinValue, Math.Min(0, forecast.ToCome) - 1_000_000);
    }

    /// <summary>Otherwise the user would sign a player whom his club cannot pay until the season ends.</summary>
    [Fact]
    public void TheLowestBalanceOfATransferKnowsTheWage()
    {
        BeginWithHighWages();
        double foretold = new FinanceReport(null).Forecast.GetDeepestFall(60_000, world.Game.CurrentDate);
        Game.CurrentUserClubData!.squad.playerData[0].Contract.Wage += 60_000;
        double seen = new FinanceReport(null).Forecast.GetDeepestFall();
        Assert.Equal(seen, foretold, Math.Abs(seen) / 100);
    }

    /// <summary>A club in a continental cup need not wait for its prizes until the season ends.</summary>
    [Fact]
    public void ContinentalCupsPayFromRoundToRound()
    {
        BeginWithHighWages();
        foreach (int month in new[] { 2, 9 })
        {
            var match = new Fixture { competitiontype = (int)CompetitionType.League };
            match.SetTeams(1, 2);
            world.Game.g_season.Schedule.AddFixture(match, PlainWorld.Start.AddMonths(month));
        }
        var without = new FinanceReport(null).Forecast;
        var cup = new Competition
        {
            ID = (int)CompetitionID.UefaEuropaLeague,
            Status = ContinentalCompStatus.GroupStage,
            ClubIDs = [1],
        };
        world.Game.g_competitions[cup.ID] = cup;
        var forecast = new FinanceReport(null).Forecast;
        double prizes = forecast.ToCome - without.ToCome;
        Assert.Equal(prizes / 2, forecast.GetDeepestFall() - without.GetDeepestFall(), 0);
        Assert.True(prizes > 1_000_000);
    }

    /// <summary>Otherwise the user would spend prizes that hardly ever come. Only the plan for the season hopes for half of them.</summary>
    [Fact]
    public void AForecastCountsOnContinentalPrizesAsFarAsTheClubIsStrong()
    {
        BeginWithHighWages();
        for (short rival = 2; rival <= 7; rival++)
            world.ClubWithSquad(rival, 11, rating: (byte)(rival <= 4 ? 90 : 60));
        double without = new FinanceReport(null).Forecast.ToCome;
        var cup = new Competition { ID = (int)CompetitionID.UefaChampionsLeague, Status = ContinentalCompStatus.GroupStage };
        world.Game.g_competitions[cup.ID] = cup;

        Assert.InRange(ExpectedAmong(2, 3, 4), 1, ExpectedAmong(5, 6, 7) / 3);

        (cup.Status, cup.Cup.InCup) = (ContinentalCompStatus.CupStage, [1, 5]);
        Assert.Equal(0, ExpectedAmong(5, 6, 7), 0);
        var report = new FinanceReport(null);
        Assert.Equal(Economy.GetTotalContCompWinnings(cup.ID) / 2, report.Plan.PrizeMoney - report.Forecast.Season.PrizeMoney, 0);

        var domestic = new Competition { ID = (int)CompetitionID.ScottishLeagueCup, Status = ContinentalCompStatus.GroupStage };
        (domestic.ClubIDs, world.Game.g_competitions[domestic.ID]) = ([1, 5], domestic);
        Assert.Equal(0, ExpectedAmong(5, 6, 7), 0);

        double ExpectedAmong(params short[] rivals)
        {
            cup.ClubIDs = [1, .. rivals];
            return new FinanceReport(null).Forecast.ToCome - without;
        }
    }

    /// <summary>Otherwise the user would spend the tenth that the state takes a few days after the sale.</summary>
    [Fact]
    public void TheTaxOnASaleIsForetold()
    {
        BeginWithHighWages();
        var match = new Fixture { competitiontype = (int)CompetitionType.League };
        match.SetTeams(1, 2);
        world.Game.g_season.Schedule.AddFixture(match, PlainWorld.Start.AddMonths(9));
        var before = new FinanceReport(null).Forecast;
        Game.CurrentUserClub!.currentBalanceSheet().TransfersIn += 30_000_000;
        var after = new FinanceReport(null).Forecast;
        Assert.Equal(
            (-3_000_000, -3_000_000, 27_000_000),
            (
                Math.Round(after.ToCome - before.ToCome),
                Math.Round(after.GetDeepestFall() - before.GetDeepestFall()),
                Math.Round(after.Result - before.Result)
            )
        );
    }

    /// <summary>Other clubs may still play for weeks before the league pays its prizes.</summary>
    [Fact]
    public void MoneyFromATourDoesNotReduceThePrizeAfterTheLastMatch()
    {
        BeginWithHighWages();
        var lastMatch = new Fixture { competitiontype = (int)CompetitionType.League, isPlayed = true };
        lastMatch.SetTeams(1, 2);
        world.Game.g_season.Schedule.AddFixture(lastMatch, PlainWorld.Start.AddDays(7));
        double before = new FinanceReport(null).Forecast.Result;
        Economy.AwardSpecificMoneyReward(700_000);
        Assert.Equal(before + 700_000, new FinanceReport(null).Forecast.Result, 0);
    }

    /// <summary>Otherwise a club looks poorer than it is whenever the calendar stands at its kick-off.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void AMatchIsForetoldUntilItIsPlayed(bool isAtHome)
    {
        BeginWithHighWages();
        var (club, user) = (Game.CurrentUserClubData!, Game.CurrentUserClub!);
        user.Attendance = 20_000;
        user.UpdateRevenueAmounts();
        for (int round = 1; round <= 2 * club.League.NumHomeMatches; round++)
        {
            var match = new Fixture { competitiontype = (int)CompetitionType.League };
            match.SetTeams(1, 2);
            if (round % 2 == 1 != isAtHome)
                match.SetTeams(2, 1);
            world.Game.g_season.Schedule.AddFixture(match, PlainWorld.Start.AddDays(7 * round));
        }
        var today = club.Schedule[0];
        world.Game.CurrentDate = today.Date;
        double before = ExpectedBalance();
        Economy.ApplyPostMatchFinanaces(isAtHome, Economy.GetCrowdWith(club, 0), CompetitionType.League);
        today.Fixture!.isPlayed = true;
        // The tax on the match is due a few days later.
        Assert.InRange((ExpectedBalance() - before) / user.Balance, 0, 0.11);

        double ExpectedBalance() => user.Balance + new FinanceReport(null).Forecast.ToCome;
    }

    private void BeginWithHighWages()
    {
        ManageClubOf(fans: 20_000).squad.playerData.ForEach(player => player.Contract.Wage = 100_000);
        world.Game.g_season.SeasonID = "2023/2024";
        Game.CurrentUserClub!.BalanceSheet.Add(new BalanceSheet { Date = PlainWorld.Start });
    }

    /// <summary>A club whose stadium has room for twice as many fans, in a league of twenty.</summary>
    private Club ManageClubOf(int fans)
    {
        var club = world.ClubWithSquad(1, 11, rating: 80);
        world.Game.g_StadiumData[7] = new StadiumData { Size = 2 * fans };
        (club.StadiumDataID, club.OrigFanbase, club.OrigAverageRating) = (7, fans, 80);
        world.Game.g_LeagueData[1].OrigAverageRating = 80;
        world.ManageClub(1);
        (world.Game.g_LeagueData[1].NumTeams, world.Game.g_LeagueData[1].NumRounds) = (20, 2);
        world.PlayLeague(1);
        return club;
    }
}
