namespace Zor.World.Tests;

/// <summary>The accounts of the user's club.</summary>
[Collection(ProcessWide.Name)]
public sealed class ManagedClubTests : IDisposable
{
    private const short Own = 1;
    private const int Ground = 5;

    private readonly PlainWorld world = new();
    private readonly Club club;
    private readonly ManagedClub user = new();

    public ManagedClubTests()
    {
        Game.g_season.SeasonID = "2023/2024";
        club = world.ClubWithSquad(Own, 30, rating: 80);
        world.ClubWithSquad(2, 30);
        (Game.g_LeagueData[1].NumTeams, Game.g_LeagueData[1].NumRounds) = (20, 2);
        Game.g_StadiumData[Ground] = new StadiumData { Size = 40_000 };
        club.StadiumDataID = Ground;
        (club.OrigFanbase, club.OrigAverageRating, Game.g_LeagueData[1].OrigAverageRating) = (30_000, 80, 75);
        foreach (var player in club.squad.playerData)
            player.Contract = new PlayerContract { Wage = 1000, ExpiryDate = PlainWorld.Start.AddYears(2) };
        Game.managedClub = [user];
        user.Init(Own, null, false);
    }

    private Game Game => world.Game;

    public void Dispose() => world.Dispose();

    /// <summary>Whoever takes over the club in that week is warned the next morning.</summary>
    [Fact]
    public void TheCalendarStopsOnceBeforeContractsEnd()
    {
        Game.g_LeagueData[1].SeasonOneStart = 7;
        var end = new DateTime(2024, 7, 1);
        foreach (var player in club.squad.playerData)
            player.Contract.ExpiryDate = end;
        Assert.Equal([end.AddDays(-7)], Stops(end.AddMonths(-7)));

        Game.CurrentDate = end.AddDays(-5).AddHours(9);
        user.Init(Own, null, takeover: true);
        Assert.Equal([end.AddDays(-4)], Stops(end.AddDays(-4)));

        List<DateTime> Stops(DateTime from) =>
            Enumerable
                .Range(0, (end - from).Days)
                .Select(day => from.AddDays(day))
                .Where(day =>
                {
                    Game.CurrentDate = day.AddHours(7);
                    return user.CreatePlayerContractWarnings();
                })
                .ToList();
    }

    /// <summary>On the day that a transfer window opens, they say so two hours after the letter.</summary>
    [Fact]
    public void NobodyIsAskedToKeepMenWhoRetireTheSameMorning()
    {
        Game.g_LeagueData[1].SeasonOneStart = 7;
        var opens = new DateTime(2024, 1, 1);
        Game.CurrentDate = opens.AddHours(7);
        Game.g_association[1].TransferWindowDates.NextStartDate = opens;
        Game.NextContractExpiryWarningDate = opens;
        foreach (var player in club.squad.playerData)
            player.Contract.ExpiryDate = opens.AddMonths(6);
        var old = club.squad.playerData[^1];
        old.DateOfBirth = opens.AddYears(-old.RetirementAge);
        user.CreatePlayerContractWarnings();
        var letter = Assert.Single(user.messages, message => message.TemplateID == MessageID.Contract_Expiry);
        Assert.Equal(club.squad.players.Except([old.Id]), letter.Players.ConvertAll(player => player.PlayerId));
    }

    [Fact]
    public void ANewManagerFindsASideAndOpenBooks()
    {
        Assert.Equal(25, user.PlayerStatus.Values.Count(status => status.firstTeam));
        Assert.Equal(Enumerable.Range(1, 30), user.PlayerStatus.Values.Select(status => (int)status.shirtNum));
        Assert.Equal(18, user.currentTactics.lineUp.Distinct().Count(id => id > 0));
        Assert.Equal(
            user.currentTactics.lineUp[user.currentTactics.inst!.cornertakerright.value],
            user.currentTactics.inst.cornertakerrightid
        );
        Assert.Equal((30_000, user.StartBalance), (user.StartWages, user.Balance));
        Assert.True(user.Balance > 0);
        Assert.Single(user.BalanceSheet);
    }

    /// <summary>Among the best 25 is either no keeper or one, and he is the weakest of them.</summary>
    [Theory]
    [InlineData(27)]
    [InlineData(24)]
    public void TwoKeepersAreInTheFirstTeamHoweverStrongTheOthersAre(int strong)
    {
        var keepers = club.squad.playerData.FindAll(player => player.IsGoalKeeper);
        List<PlayerData> men = [.. club.squad.playerData.Except(keepers).Take(strong), .. keepers];
        foreach (var player in club.squad.playerData)
            player.CacheRating = player.StartRating = (byte)(men.IndexOf(player) is >= 0 and var place ? 90 - place : 61);
        club.squad.Changed();
        user.Init(Own, null, false);
        Assert.Equal([true, true, false], keepers.ConvertAll(keeper => keeper.IsFirstTeam));
        Assert.Equal(25, club.squad.playerData.Count(player => player.IsFirstTeam));
        Assert.Equal(keepers[0].Id, user.currentTactics.lineUp[0]);
    }

    [Fact]
    public void WhoeverTakesOverAClubCanPayTheContractsThatHeFinds()
    {
        foreach (var player in club.squad.playerData)
            player.Contract.Wage = 1_000_000;
        user.Init(Own, null, takeover: true);
        var year = ClubOutlook.Of(club);
        Assert.True(year.Costs > year.Income);
        Assert.True(user.Balance > year.Costs - year.Income);
        Assert.All(club.squad.playerData, player => Assert.Equal(1_000_000, player.Contract.Wage));
    }

    /// <summary>The club's own ways are cautious and slow.</summary>
    [Theory]
    [InlineData(90, Tactics.MentalityAtt, Tactics.TempoNormal)]
    [InlineData(60, Tactics.MentalityDef, Tactics.TempoSlow)]
    public void OnlyWhoShouldWinTheTitleGoesForwardFromTheFirstDay(byte rating, byte mentality, byte tempo)
    {
        for (short id = 3; id <= 8; id++)
            world.ClubWithSquad(id, 20, rating: 75);
        (club.Mentality, club.TempoID) = (Tactics.MentalityDef - 1, Tactics.TempoSlow - 1);
        foreach (var player in club.squad.playerData)
            player.CacheRating = player.StartRating = rating;
        club.squad.Changed();
        world.PlayLeague(1).GeneratePredictedLeagueStandings();
        user.Init(Own, null, false);
        var inst = user.currentTactics.inst!;
        Assert.Equal((mentality, tempo), (inst.mentality.value, inst.tempoid.value));
    }

    [Fact]
    public void AClubInDebtIsClearedOnlyForSomebodyWhoComesFromOutside()
    {
        int told = 0;
        void Count() => told++;
        ManagedClub.OnManageNewClub += Count;
        user.Init(0, null, true);
        Assert.Equal((0, 2, 0.0, 0), (user.ClubID, user.AssociationID, user.Balance, told));
        user.Init(Own, null, true);
        ManagedClub.OnManageNewClub -= Count;
        Assert.Equal(1, told);
        Assert.Contains(user.messages, message => message.TemplateID == MessageID.New_Appointment);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheBooksAddUp(bool hasMatches)
    {
        if (hasMatches)
            AddMatch(PlainWorld.Start.AddYears(1));
        user.CurrentSponsor = new Sponsor
        {
            ID = 2,
            PerSeasonAmount = 52_000,
            Seasons = 2,
        };
        user.DateSponsorTaken = Game.CurrentDate;
        for (int week = 0; week < 45; week++)
        {
            Game.CurrentDate = PlainWorld.Start.AddDays(7 * week);
            user.WeeklyBalanceSheetUpdate();
            user.PaySponsorMoney();
            if (week % 9 == 0)
                user.PayPlayerTransferFee(250_000, 10_000);
            if (week % 10 == 0)
                user.AddTransferInAmount(400_000);
        }
        Assert.Equal(user.BalanceSheet.Count - 1, user.CurrentBalanceSheet);
        Assert.Equal(45 * 1000, user.BalanceSheet.Sum(week => week.Sponsor));
        AssertBooks();

        double before = user.Balance;
        double profit = user.BalanceSheet.Sum(week => week.TaxedIncome - week.TotalOutgoings);
        Game.CurrentDate = PlainWorld.Start.AddYears(1);
        var results = user.Club.squad.playerData[0].Concerns.ClubResults;
        results.Concern = results.MaxValue;
        user.BalanceLog[1] = 1;
        user.NewSeason();
        Assert.Empty(user.BalanceLog);
        Assert.False(results.IsConcerned);
        Assert.Equal(before, user.StartBalance, 2);
        var first = Assert.Single(user.BalanceSheet);
        Assert.Equal(Math.Max(profit, 0) / ManagedClub.ProfitTaxRate, first.Administration, 2);
        AssertBooks();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    [InlineData(7)]
    public void TheTicketsOfASeasonAreSoldOnce(int weeksOfSummer)
    {
        double season = Economy.CalcSeasonTicketSales(club);
        double already = user.BalanceSheet.Sum(week => week.SeasonTicketReceipts);
        for (int week = 0; week < weeksOfSummer; week++)
            user.WeeklyBalanceSheetUpdate();
        double summer = user.BalanceSheet.Sum(week => week.SeasonTicketReceipts) - already;
        Assert.InRange(summer, season * weeksOfSummer / 7 - 7, season * weeksOfSummer / 7);
        user.NewSeason();
        Assert.Equal(Economy.CalcSeasonTicketSales(club), summer + user.BalanceSheet[0].SeasonTicketReceipts, 0);
    }

    [Fact]
    public void AWeekCostsWagesAndWhatFollowsFromThem()
    {
        AddMatch(PlainWorld.Start.AddDays(3));
        user.WeeklyBalanceSheetUpdate();
        var week = user.currentBalanceSheet();
        double extra = week.TrainingGround / 30_000 - 0.01;
        Assert.Contains(Math.Round(extra, 4), new[] { 0, 0.01, 0.02 });
        // The staff have no names here: the third of the wages that goes to staff elsewhere is booked as administration.
        Assert.Equal((30_000, 0), (week.PlayerWages, week.StaffWages));
        Assert.Equal(10_000 + (extra + 0.005) * 30_000, week.Administration, 3);
        Assert.Equal((extra + 0.003) * 30_000, week.Overheads, 3);
        Assert.Equal((0, 0), (week.SeasonTicketReceipts, week.TVRevenue));
    }

    [Theory]
    // A home match sells tickets, food and shirts. Away, the home club has the gate money, except for half of it in a cup.
    [InlineData(true, CompetitionType.League, true, true, true)]
    [InlineData(false, CompetitionType.League, false, true, false)]
    [InlineData(true, CompetitionType.Continental, false, false, true)]
    [InlineData(false, CompetitionType.Cup, true, false, false)]
    [InlineData(false, CompetitionType.Friendly, false, false, false)]
    [InlineData(true, CompetitionType.PreSeasonComp, false, false, false)]
    public void AMatchIsBookedByItsCompetition(bool isHome, CompetitionType type, bool hasGate, bool hasTelevision, bool hasShop)
    {
        double before = user.Balance;
        Economy.ApplyPostMatchFinanaces(isHome, 12_345, type);
        var sheet = user.currentBalanceSheet();
        Assert.Equal(
            (hasGate, hasTelevision, hasShop),
            (sheet.GateReceipts > 0, sheet.TVRevenue > 0, sheet.Merchandise > 0 && sheet.Hospitality > 0 && sheet.GroundMaintenance > 0)
        );
        Assert.Equal(before + sheet.TotalIncome - sheet.TotalOutgoings, user.Balance, 3);
        if (type == CompetitionType.League && isHome)
            Assert.Equal(9_885 * 1.6 * Economy.CalcClubTicketPricePrecise(club, true), sheet.GateReceipts, 3);
    }

    [Theory]
    [InlineData(CompetitionID.UefaEuropaLeague, 1.25, 1.55)]
    [InlineData(CompetitionID.ScottishLeagueCup, 0.85, 1.15)]
    public void ACupOfOneCountryDrawsNoMoreThanTheLeague(CompetitionID competition, double least, double most)
    {
        Game.g_competitions[(int)competition] = new Competition { ID = (int)competition };
        var match = new Fixture
        {
            TeamIDs = [Own, 2],
            competitiontype = (int)CompetitionType.Continental,
            CompetitionID = (int)competition,
            stadiumid = Ground,
        };
        match.CalculateAttendance(80, 70);
        Assert.InRange(match.attendance / (double)club.Attendance, least, most);
    }

    [Fact]
    public void AFeeThatComesBackIsNoExpense()
    {
        double before = user.Balance;
        user.PayPlayerTransferFee(-100, 50);
        Assert.Equal((50, before + 50), (user.currentBalanceSheet().TransfersOut, user.Balance));
    }

    /// <summary>He signs on a day that February does not have.</summary>
    [Theory]
    [InlineData(Sponsor.PaymentType.Weekly, 1_000, 7, 52)]
    [InlineData(Sponsor.PaymentType.Monthly, 4_333, 30, 12)]
    [InlineData(Sponsor.PaymentType.Annual, 52_000, 366, 1)]
    public void ASponsorPaysAsAgreed(Sponsor.PaymentType method, int amount, int days, int instalments)
    {
        Game.CurrentDate = user.DateSponsorTaken = new DateTime(2023, 8, 31, 0, 0, 0);
        user.CurrentSponsor = new Sponsor
        {
            ID = 1,
            PerSeasonAmount = 52_000,
            Seasons = 1,
            PaymentMethod = method,
        };
        Assert.True(user.ShouldPaySponsorMoney());
        user.PaySponsorMoney();
        Assert.Equal((amount, days), (user.currentBalanceSheet().Sponsor, (user.NextSponsorPayment - Game.CurrentDate).Days));
        for (; Game.CurrentDate < user.DateSponsorTaken.AddYears(1); Game.CurrentDate = Game.CurrentDate.AddDays(1))
            if (user.ShouldPaySponsorMoney())
                user.PaySponsorMoney();
        Assert.Equal(instalments * amount, user.currentBalanceSheet().Sponsor);
    }

    [Fact]
    public void WagesOfThoseWhoPlayLessThanTheOthersAreQuestioned()
    {
        Assert.Empty(WageAdvice.GetAdvicePlayers(club));
        int[] minutes = [0, 90, 30, 60, 20];
        int[] wages = [10, 20, 900, 40, 500];
        var players = club.squad.playerData;
        foreach (var (i, played) in minutes.Index())
        {
            players[i].Contract.Wage = wages[i];
            if (played > 0)
                players[i].CareerStats.AddToStats(7, played, Own, new CompetitionStatsInfo(), false);
        }
        // The average is 50; players without a match are left out.
        Assert.Equal([players[4], players[2]], WageAdvice.GetAdvicePlayers(club));
    }

    [Fact]
    public void AMonthIsLoggedOnce()
    {
        Game.CurrentDate = new DateTime(2024, 1, 31);
        user.Balance = 10;
        user.UpdateBalanceLog();
        user.Balance = 20;
        user.UpdateBalanceLog();
        Assert.Equal(10, user.BalanceLog[1]);
    }

    /// <summary>A week that began in July contains the first matches of August.</summary>
    [Fact]
    public void MonthsOfTheBooksEndWithTheirLastDay()
    {
        Game.CurrentDate = new DateTime(2023, 7, 29);
        user.BalanceSheet =
        [
            new BalanceSheet
            {
                Date = new DateTime(2023, 7, 8),
                GateReceipts = 100,
                PlayerWages = 30,
            },
        ];
        CloseAt(new DateTime(2023, 8, 1), balance: 5);
        user.BalanceSheet[0].GateReceipts += 40;
        user.BalanceSheet.Add(new BalanceSheet { Date = new DateTime(2023, 8, 5), PlayerWages = 7 });
        Game.CurrentDate = new DateTime(2023, 8, 20);
        Assert.Equal([(7, 100, 30, 5), (8, 40, 7, 5)], Months());
        CloseAt(new DateTime(2023, 9, 1), balance: 6);
        Assert.Equal([(7, 100, 30, 5), (8, 40, 7, 6), (9, 0, 0, 6)], Months());

        // The next season has new accounts; those of the last one stay in the history.
        user.BalanceSheet = [new BalanceSheet { Date = new DateTime(2024, 7, 1), GateReceipts = 9 }];
        Game.CurrentDate = new DateTime(2024, 7, 2);
        Assert.Equal([(7, 9, 0, 6)], Months());
        Assert.Equal(["2023/2024", "2023/2024"], SQLiteService.Current.clubMonthTbl.GetItems().Select(month => month.SeasonId));

        void CloseAt(DateTime date, double balance)
        {
            (Game.CurrentDate, user.Balance) = (date, balance);
            user.CloseMonth();
        }
    }

    [Fact]
    public void MonthsBeforeTheyWereRecordedAreMadeOfTheirWeeks()
    {
        user.BalanceSheet =
        [
            .. new[] { 8, 29, 36, 64 }.Select(day => new BalanceSheet { Date = new DateTime(2023, 7, 1).AddDays(day), GateReceipts = day }),
        ];
        user.BalanceLog = new OrderedDictionary<int, double> { [7] = 1, [8] = 2 };
        (Game.CurrentDate, user.Balance) = (new DateTime(2023, 9, 10), 3);
        Assert.Equal([(7, 37, 0, 1), (8, 36, 0, 2), (9, 64, 0, 3)], Months());
    }

    private IEnumerable<(int, double, double, double)> Months() =>
        user.MonthsOfSeason().Select(month => (month.Date.Month, month.GateReceipts, month.PlayerWages, month.Balance));

    [Fact]
    public void WhoLeavesTheLineUpIsReplaced()
    {
        int[] lineUp = user.currentTactics.lineUp;
        AddMatch(PlainWorld.Start.AddDays(3));
        var leaving = Game.playerData(lineUp[4]);
        user.SwapDepartingPlayerFromLineup(leaving, true, 0);
        Assert.DoesNotContain(leaving.Id, lineUp);
        Assert.Equal(18, lineUp.Distinct().Count(id => id > 0));
        Assert.NotEqual(0, Game.playerData(lineUp[4]).Position & leaving.Position);
        Assert.Contains(user.messages, message => message.TemplateID == MessageID.Transfer_Caused_Lineup_Change);
    }

    [Fact]
    public void ANewManInTwoLinesLetsTheScoutsWarnAboutBoth()
    {
        user.ScoutsWarned((int)(PlayerPosition.AnyOutField | PlayerPosition.GK), true);
        user.CheckPositionWarningFlags((int)PlayerPosition.DMC);
        Assert.Equal(
            (true, false, false, true),
            (user.ScoutKeepersWarned, user.ScoutDefendersWarned, user.ScoutMidfieldersWarned, user.ScoutForwardsWarned)
        );
    }

    [Fact]
    public void TheLastFiveMatchesOfAPlayerAreRemembered()
    {
        int id = user.currentTactics.lineUp[3];
        for (int match = 1; match <= 6; match++)
            user.PerformanceManager.AddPlayerPerformance(
                id,
                new PlayerPerformanceItem
                {
                    MinutesPlayed = 90,
                    GoalsScored = match,
                    Performance = match,
                    Date = PlainWorld.Start.AddDays(match),
                    CompetitionType = (int)(match == 6 ? CompetitionType.Friendly : CompetitionType.PreSeasonComp),
                }
            );
        var matches = user.PerformanceManager;
        Assert.Equal(
            (4f, 3.5f),
            (matches.RecentAveragePerformance(id, default, false), matches.RecentAveragePerformance(id, default, true))
        );
        Assert.Equal((11, 5), (matches.GoalsFromLastNAppearances(id, 2, false), matches.GoalsFromLastNAppearances(id, 2, true)));
        Assert.Equal(
            (180, 0f),
            (matches.RecentMinutesPlayed(id, PlainWorld.Start.AddDays(5), false), matches.RecentAveragePerformance(-1, default, false))
        );
    }

    private void AddMatch(DateTime day) =>
        Game.g_season.Schedule.AddFixture(
            new Fixture
            {
                TeamIDs = [Own, 2],
                competitiontype = (int)CompetitionType.League,
                CompetitionID = 1,
            },
            day
        );

    private void AssertBooks() =>
        Assert.Equal(user.StartBalance + user.BalanceSheet.Sum(week => week.TotalIncome - week.TotalOutgoings), user.Balance, 2);
}
