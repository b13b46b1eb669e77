namespace Zor.World.Tests;

/// <summary>A career with a user's club, in which a test only presses the Continue button.</summary>
[Collection(ProcessWide.Name)]
public sealed class ContinueTests : IClassFixture<FewCountries>, IDisposable
{
    private readonly Game game;
    private readonly HeadlessShell shell = new();
    private readonly List<int> screens = [];
    private readonly List<string> toasts = [];

    public ContinueTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = shell;
        shell.ScreenChanged += screens.Add;
        shell.ToastShown += toasts.Add;
        game = FewCountries.NewCareer();
    }

    private ManagedClub User => Game.LastUserClub!;

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
    }

    /// <summary>A question that he has read before is not opened anew.</summary>
    [Fact]
    public void WithNothingDueThreeDaysPassAndTheUserIsAtHome()
    {
        var start = new DateTime(2023, 7, 7, 14, 0, 0);
        Assert.Equal(start, game.CurrentDate);
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        StayAtHome();
        User.messages.Add(
            new Message
            {
                Id = int.MaxValue,
                Type = Constants.CONST_MESSAGE_TYPE_EVENT,
                Date = start,
                HasResponses = true,
                Read = true,
            }
        );
        game.Continue();
        Assert.Equal((start.AddHours(71), Constants.CLUB_OVERVIEW_SCREEN), (game.CurrentDate, Assert.Single(screens)));
    }

    /// <summary>By then many are better or worse than at the last renewal. In Asia the first window opens a month before the season.</summary>
    [Theory]
    [InlineData(2023, 7, 8)]
    [InlineData(2024, 1, 1)]
    public void WhoeverIsBoughtWhenAWindowOpensCostsWhatHeIsWorth(int year, int month, int day)
    {
        var opening = new DateTime(year, month, day);
        Game.CurrentUserClubAssociation.TransferWindowDates.NextStartDate = opening;
        new ContinueRun(game).To(opening.AddHours(1));
        Assert.All(game.ActivePlayers.All, player => Assert.Equal(player.GetRating(), player.CacheRating));
    }

    /// <summary>News that have come since the last press do not take the place of the drills.</summary>
    [Fact]
    public void TheCalendarLeadsToTheTrainingOnceAWeekAndNobodyLosesASession()
    {
        StayAtHome();
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        var first = game.CurrentDate.Date.AddDays(7).AddHours(Training.HourOfDay);
        List<DateTime> stops = [];
        while (game.CurrentDate < first.AddDays(15))
        {
            screens.Clear();
            User.messages.Add(
                new Message
                {
                    Id = int.MaxValue,
                    Date = game.CurrentDate.AddHours(1),
                    Read = true,
                }
            );
            game.Continue();
            if (!screens.Contains(Constants.TRAINING_DRILLS_SCREEN))
                continue;
            stops.Add(game.CurrentDate);
            if (stops.Count == 2)
                WeeklyTraining.Run();
        }
        Assert.Equal([first, first.AddDays(7), first.AddDays(14)], stops);
        Assert.Equal(
            [first.AddHours(1), first.AddDays(7), first.AddDays(14).AddHours(1)],
            game.g_trainingManager.PlayerChanges.ConvertAll(session => session.TrainingDate)
        );
        Assert.Equal(Training.TrainingSession.PHYSICAL, game.g_trainingManager.Sessions[0]);
        Assert.False(game.g_trainingManager.CanChooseDrill);
    }

    [Fact]
    public void TheLetterThatStopsTheCalendarLiesOpen()
    {
        new ContinueRun(game).To(new DateTime(2023, 8, 23));
        Message? reason = null;
        for (int presses = 0; reason == null && presses < 10; presses++)
        {
            screens.Clear();
            var before = game.CurrentDate;
            game.Continue();
            reason = User.messages.Find(message => message.TemplateID == MessageID.Transfer_Window_Closing_Soon && message.Date >= before);
        }
        Assert.NotNull(reason);
        Assert.Equal(Constants.INBOX_SCREEN, Assert.Single(screens));
        // The next letters about it wait until he is needed, at the latest on the last day.
        new ContinueRun(game).To(new DateTime(2023, 8, 30));
        game.Continue();
        Assert.Equal(new DateTime(2023, 8, 31), game.CurrentDate.Date);
        Assert.Equal(3, User.messages.Count(message => message.TemplateID == MessageID.Transfer_Window_Closing_Soon));
    }

    [Fact]
    public void CountriesAskForTheUserOnTheMorningAfterTheirSecondMatch()
    {
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        StayAtHome();
        var today = game.CurrentDate.Date;
        foreach (int hour in new[] { 10, 12 })
            game.g_season.Schedule.AddFixture(
                new Fixture
                {
                    MatchType = (int)GameMode.International,
                    competitiontype = (int)CompetitionType.InternationalFriendly,
                    Time = today.AddHours(hour),
                    isPlayed = true,
                },
                today.AddHours(hour)
            );
        game.Continue();
        var letter = Assert.Single(User.messages, message => message.TemplateID == MessageID.IntManagementJobOffers);
        Assert.Equal(today.AddDays(1).AddHours(8), letter.Date);
        // The calendar does not stop for it.
        Assert.True(game.CurrentDate > letter.Date.AddHours(1));
    }

    /// <summary>The forecast never promises more than comes, and at the end of the season it equals the books.</summary>
    [Fact]
    public void TheSeasonBringsWhatWasForetold()
    {
        Foretell(new DateTime(2023, 8, 5), out double inSummer);
        Foretell(new DateTime(2024, 1, 5), out double inWinter);
        Foretell(new DateTime(2024, 6, 29), out double inTheEnd);
        Assert.Equal(User.Balance - User.StartBalance, inTheEnd, User.Balance / 100);
        double spent = User.BalanceSheet.Sum(week => week.TotalOutgoings);
        Assert.InRange((inSummer - inTheEnd) / spent, -.12, .03);
        Assert.InRange((inWinter - inTheEnd) / spent, -.12, .03);

        void Foretell(DateTime day, out double result)
        {
            new ContinueRun(game).To(day);
            result = new FinanceReport(null).Forecast.Result;
        }
    }

    /// <summary>Also on days without a match of the user, and while he reads the report of his match.</summary>
    [Fact]
    public void WhereverTheCalendarStopsEveryTableIsAsItsMatchesMakeIt()
    {
        List<FormattableString> wrong = [];
        var watch = new TablesWatch(game, wrong.Add);
        new ContinueRun(game) { Continued = watch.Check }.To(new DateTime(2023, 10, 1));
        Assert.Empty(wrong);
        game.g_season.Leagues[^1].GoalsFor[0]++;
        watch.Check();
        watch.Check();
        Assert.Single(wrong);
    }

    [Fact]
    public void TheUserIsLedThroughHisMatchDay()
    {
        var match = GoToMatchDay();
        int before = Game.CurrentUserClubData!.NumberOfGamesPlayedThisSeason;
        PressUntilShown(pages: 6);
        Assert.Equal([4, 19, 14, 34, 35, 19], screens);
        Assert.True(match.IsPlayed);
        Assert.NotEqual(0, match.manofmatch);
        Assert.Equal(match.Time.AddHours(2), game.CurrentDate);
        int played = Game.CurrentUserClubData!.NumberOfGamesPlayedThisSeason;
        screens.Clear();
        Press(times: 2);
        Assert.True(game.CurrentDate > match.Time.AddDays(1));
        Assert.Equal((before + 1, before + 1), (played, Game.CurrentUserClubData!.NumberOfGamesPlayedThisSeason));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverAsksToPlayOnTheMorningOfAMatchIsHeardBeforeIt(bool isSecond)
    {
        var match = GoToMatchDay(round: 4);
        User.messages.ForEach(letter => letter.Read = true);
        if (isSecond)
            User.messages.Add(
                new Message
                {
                    Id = int.MaxValue,
                    Date = game.CurrentDate,
                    HasResponses = true,
                }
            );
        // Whoever has stayed at home for some weeks wants to play.
        foreach (var player in User.Club.squad.playerData.Where(player => !User.currentTactics.lineUp.Contains(player.Id)))
            (player.SquadStatus, player.FindStatusInfo()!.Fitness) = (ePlayerSquadStatus.FirstTeam, 100);
        EventSystemController.ForgetEvents();
        var morning = game.CurrentDate;
        Message? wish = null;
        // On most mornings nobody asks.
        for (int seed = 1; wish == null && seed < 100; seed++)
        {
            screens.Clear();
            User.messages.RemoveAll(letter => letter.Date > morning);
            (game.CurrentDate, game.LastHourWorked, game.Matchday.FlowPosition) = (morning, morning, FlowPosition.Off);
            game.Random.SetSeed(seed);
            game.Continue();
            wish = User.messages.Find(letter => letter.TemplateID == MessageID.PlayerEvent_PlayNextMatch_Entry);
        }
        Assert.NotNull(wish);
        Assert.Equal((match.Time.Date.AddHours(11), Constants.INBOX_SCREEN), (game.CurrentDate, Assert.Single(screens)));
        Assert.Equal(isSecond, wish != Messages.ToOpen);
    }

    [Fact]
    public void TheLineUpThatTheUserSubmitsIsTheOneThatPlays()
    {
        var match = GoToMatchDay();
        Press(times: 3);
        int starter = User.currentTactics.lineUp[9],
            substitute = User.currentTactics.lineUp[14];
        Assert.True(TacticsController.SwapPlayer(9, 14));
        TacticsController.SetFormationID(3);
        // Nobody plays without a number, so the user is asked for it first.
        Game.playerData(starter).SquadNo = 0;
        Press(times: 3);
        Assert.Equal([4, 19, 14, 34, 35], screens);
        Assert.NotEqual(0, Game.playerData(starter).SquadNo);
        var side = match.fixtureClubs![match.HomeTeamID == User.ClubID ? 0 : 1];
        Assert.Equal((substitute, starter, 3), (side.playerFixtureData[9].Id, side.playerFixtureData[14].Id, side.formationId));
    }

    [Fact]
    public void InAnAssistantsSideOnlyMenWhoWillBeMissedAreLeftToTheUser()
    {
        GoToMatchDay();
        var best = Outfield().MaxBy(player => player.Rating)!;
        Hurt(best);
        Press(times: 4);
        Assert.Equal([4, 19, 14, 14], screens);
        game.g_injuredPlayers.Recovered(best.Id);
        var weakest = Outfield().MinBy(player => player.Rating)!;
        Hurt(weakest);
        Press(times: 1);
        Assert.Equal(34, screens[^1]);
        Assert.DoesNotContain(weakest, Outfield());
        Assert.Equal(weakest, Assert.Single(game.Matchday.Replaced).Player);
        // The preview comes back after a look at another page and still names him, and that of the next match no longer.
        game.Continue(Constants.CLUB_OVERVIEW_SCREEN);
        Assert.Equal([34, 34], screens[^2..]);
        Assert.Equal(weakest, Assert.Single(game.Matchday.Replaced).Player);
        game.g_injuredPlayers.Recovered(weakest.Id);
        Assert.Empty(game.Matchday.Replaced);
        Hurt(weakest);
        PressUntilShown(screens.Count + 2);
        for (int presses = 0; presses < 30 && screens[^1] != 34; presses++)
        {
            // Others may have been hurt since, whom nobody replaces for him.
            if (screens[^1] == Constants.TACTICS_SCREEN)
                PickWhoCanPlay();
            game.Continue();
        }
        Assert.Equal(34, screens[^1]);
        Assert.DoesNotContain(game.Matchday.Replaced, absence => absence.Player == weakest);

        IEnumerable<PlayerData> Outfield() => User.currentTactics.lineUp[1..Team.Starters].Select(Game.playerData);
        void Hurt(PlayerData player) =>
            game.g_injuredPlayers.AddPlayerInjury(player.Id, game.CurrentDate, game.CurrentDate.AddDays(20), 100);
    }

    [Fact]
    public void AnInjuredPlayerKeepsTheUserAtHisTactics()
    {
        var match = GoToMatchDay();
        Assert.True(TacticsController.SwapPlayer(14, 15));
        Press(times: 3);
        int hurt = User.currentTactics.lineUp[5];
        game.g_injuredPlayers.AddPlayerInjury(hurt, game.CurrentDate, game.CurrentDate.AddDays(20), 100);
        toasts.Clear();
        Press(times: 2);
        Assert.Equal([4, 19, 14, 14, 14], screens);
        Assert.Equal(FlowPosition.Tactics, game.Matchday.FlowPosition);
        Assert.All(toasts, toast => Assert.StartsWith($"You have picked {Game.playerData(hurt).ShortName}, who cannot play today.", toast));
        Assert.Equal((2, false), (toasts.Count, match.IsPlayed));
        PickWhoCanPlay();
        Assert.DoesNotContain(hurt, User.currentTactics.lineUp);
        PressUntilShown(screens.Count + 2);
        Assert.Equal([34, 35], screens[^2..]);
        Assert.True(match.IsPlayed);
    }

    [Fact]
    public void ACountryWhoseSeasonFailsIsReportedAndFinishedWithTheNextPress()
    {
        var panel = new Panel();
        var errors = new RuntimeErrorHandler(DataFolder.Root, AppState.Clock) { Panel = panel };
        List<CalendarFault> faults = [];
        var run = new ContinueRun(game);
        run.To(new DateTime(2024, 7, 1));
        game.StepFailed += faults.Add;
        var clubs = Clubs();
        var log = Season.CreateOrGetSeasonLog(Association.NetherlandsID, "2023/2024");
        // The clubs change leagues before the new season needs its association.
        var association = game.g_association[Association.NetherlandsID];
        game.g_association.Remove(Association.NetherlandsID);
        errors.Enable();
        try
        {
            game.Continue();
        }
        finally
        {
            errors.Disable();
        }
        Assert.Equal(("new seasons", 1), (Assert.Single(faults).Step, panel.Questions));
        Assert.Equal(new DateTime(2024, 7, 1, 1, 0, 0), game.CurrentDate);
        Assert.Equal([Association.NetherlandsID], game.g_season.CountriesBetweenSeasons);
        Assert.True(HasMatches(Association.EnglandID) && !HasMatches(Association.NetherlandsID));

        game.g_association[Association.NetherlandsID] = association;
        game.Continue();
        Assert.Single(faults);
        Assert.True(HasMatches(Association.EnglandID) && HasMatches(Association.NetherlandsID));
        Assert.Empty(game.g_season.CountriesBetweenSeasons);
        Assert.Equal(clubs.Count, Clubs().Count);
        foreach (short relegated in log.Leagues[0].RelegatedClubs.Where(id => id != 0))
            Assert.Equal(2, Game.clubData(relegated)!.Division + 1);
    }

    /// <summary>A match day that ends late at night skips hours of the calendar. The new season must start all the same.</summary>
    [Fact]
    public void HoursThatTheClockHasLeaptOverAreWorkedAfterwards()
    {
        new ContinueRun(game).To(new DateTime(2024, 7, 1));
        Assert.False(HasMatches(Association.EnglandID));
        game.CurrentDate = game.CurrentDate.AddHours(3);
        game.Continue();
        Assert.True(HasMatches(Association.EnglandID));
        Assert.Equal("2024/2025", game.g_season.SeasonID);
        Assert.Equal(game.CurrentDate, game.LastHourWorked);
    }

    /// <summary>In some countries the transfer window opens a month before the season.</summary>
    [Fact]
    public void WhenASeasonBeginsTheBoardNamesItsMoney()
    {
        Game.CurrentUserClubAssociation.TransferWindowDates.TransferWindows.Single(window => window.IsPreSeason).startMonth = 6;
        User.currentBalanceSheet().TransfersIn += 500_000_000;
        new ContinueRun(game).To(new DateTime(2024, 7, 1, 10, 0, 0));
        var letter = Assert.Single(User.messages, letter => letter.TemplateID == MessageID.Budget_Allocated_For_Season);
        double tax = User.BalanceSheet[0].Administration;
        Assert.True(tax > 50_000_000);
        Assert.All(
            [
                "2024/2025",
                MonetaryHelpers.GetValueTextPrecise(User.TvMoney, false),
                $"{MonetaryHelpers.GetValueTextPrecise(tax, false)}, a quarter of last season’s profit",
                "31 August 2024",
            ],
            words => Assert.Contains(words, letter.Text, StringComparison.Ordinal)
        );
    }

    [Fact]
    public void TheUserLooksBackOnHisSeasonWhileTheNextOneBeginsAtNothing()
    {
        new ContinueRun(game).To(new DateTime(2024, 7, 1));
        var profile = game.ManagedClubProfile;
        var season = new EndOfSeasonData(profile, "2023/2024", null, [], 0);
        var league = Helpers.FindCurrentLeague(0)!;
        Assert.Equal((league.LeagueDataID, league.GetLeaguePositionOfClub(User.ClubID)), (season.LeagueID, season.LeaguePosition));
        Assert.InRange(season.GamesPlayed, 2 * (league.NumClubs - 1), 80);
        Assert.InRange(season.GoalsScored, season.GamesWon, 10 * season.GamesPlayed);
        Assert.InRange(season.AverageAttendance, 1000, Club.GetStadiumSize(User.ClubID));
        Assert.Equal(
            season.LeaguePosition == 1,
            profile.WonTrophies.Values.SelectMany(cabinet => cabinet.Trophies).Any(trophy => trophy.Type == Trophy.TrophyType.League)
        );

        profile.InitNewSeason();
        Assert.Equal((0, 0, 0), (profile.GoalsScoredSeason, profile.HomeMatchesSeason, profile.GetCurrentSeasonHistory()!.GamesPlayed));
        Assert.Equal(season.GamesPlayed, profile.GetGamesPlayedSeason("2023/2024"));
    }

    [Fact]
    public void WhoeverLooksForALeagueOutsideHisCareerIsTold()
    {
        Assert.Null(Helpers.FindCurrentLeague(int.MaxValue));
        Assert.Equal(["This league is not played in your career!"], toasts);
    }

    /// <summary>The championship comes first, then continental titles, cups and lower leagues.</summary>
    [Fact]
    public void TitlesStandInTheOrderOfTheirWeight()
    {
        var titles = SeasonTitle.Of(Association.EnglandID);
        int cups = game.g_season.Cups.Count(cup => cup.AssocID == Association.EnglandID);
        int leagues = game.g_season.Leagues.Count(league => league.AssocID == Association.EnglandID);
        Assert.Equal(
            [
                CompetitionType.League,
                .. titles.Where(title => title.Type == CompetitionType.Continental).Select(title => title.Type),
                .. Enumerable.Repeat(CompetitionType.Cup, cups),
                .. Enumerable.Repeat(CompetitionType.League, leagues - 1),
            ],
            titles.Select(title => title.Type)
        );
        Assert.DoesNotContain(
            titles,
            title => title is { Type: CompetitionType.Continental, CompetitionID: (int)CompetitionID.ScottishLeagueCup }
        );
    }

    [Fact]
    public void TheCareerDoesNotDependOnHowOftenItIsStopped()
    {
        var end = new DateTime(2023, 9, 10);
        var run = new ContinueRun(game);
        for (var day = game.CurrentDate.Date.AddDays(1); day <= end; day = day.AddDays(1))
        {
            run.To(day);
            if (day < end)
                run.To(day.AddHours(17));
        }
        string stopped = CareerFingerprint.Of(game);
        var other = FewCountries.NewCareer();
        new ContinueRun(other).To(end);
        Assert.Equal(stopped, CareerFingerprint.Of(other));
    }

    [Fact]
    public void ANewJobBringsTheNewClubsMatchesAndLeavesTheOldSponsorBehind()
    {
        short old = User.ClubID;
        var clubs = Association.GetTopDivision(Association.NetherlandsID)!.ClubIDs;
        var friendly = new Fixture { competitiontype = (int)CompetitionType.Friendly, countryid = Association.EnglandID };
        friendly.SetTeams(clubs[3], clubs[4]);
        game.g_season.Schedule.AddFixture(friendly, game.CurrentDate.Date.AddHours(20));
        User.CurrentSponsor = new Sponsor { ID = 5 };
        User.DomesticCupPrizeMoney[1] = 100;
        game.TakeClubJobOffer(clubs[3], old);
        Assert.Equal(
            (clubs[3], Association.NetherlandsID, friendly.Time),
            (User.ClubID, game.ManagedClubCountryID, game.g_season.Schedule.UnplayedScheduleDateForDisplay)
        );
        Assert.Equal(friendly.Time, game.g_season.Schedule.UnplayedScheduleDateForCustomer);
        Assert.Equal(new Sponsor().ID, User.CurrentSponsor.ID);
        Assert.Empty(User.DomesticCupPrizeMoney);
        var managers = game.g_ManagerController;
        Assert.Equal(
            [ManagerController.UserManagerID],
            managers.g_ManagerData.Values.Where(manager => manager.ClubID == clubs[3]).Select(manager => manager.Id)
        );
        Assert.Equal([old], managers.HiringScheduler.ClubsLookingForManager.Select(search => search.ClubID));
    }

    /// <summary>They may decide the title of the club that he leaves.</summary>
    [Fact]
    public void TheMatchesOfTheEveningArePlayedBeforeTheUserTakesAnotherJob()
    {
        var clubs = Association.GetTopDivision(Association.NetherlandsID)!.ClubIDs;
        var (own, other) = (new Fixture { isPlayed = true }, new Fixture());
        own.SetTeams(User.ClubID, clubs[5]);
        other.SetTeams(clubs[3], clubs[4]);
        foreach (var match in new[] { own, other })
        {
            (match.competitiontype, match.countryid) = ((int)CompetitionType.Friendly, Association.EnglandID);
            game.g_season.Schedule.AddFixture(match, game.CurrentDate);
        }
        game.g_matchday_nextfix = own;
        game.TakeClubJobOffer(clubs[3], User.ClubID);
        Assert.True(other.IsPlayed);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void OnlyAClubThatHasDismissedTheUserGoesOnBuyingWhenHeFindsAnother(bool isDismissed)
    {
        var clubs = User.Club.League.ClubIDs.FindAll(id => id != User.ClubID);
        if (isDismissed)
            game.LeaveManagedClub();
        var bid = new TransferBid
        {
            Date = game.CurrentDate,
            PlayerId = Game.clubData(clubs[0])!.squad.players[0],
            ClubBidFromId = User.ClubID,
            ClubBidToId = clubs[0],
        };
        var bids = game.transfersControllerInstance.TransferBidManager.TransferBids;
        bids.Add(bid);
        game.TakeClubJobOffer(clubs[1], User.ClubID);
        Assert.Equal(isDismissed, bids.Contains(bid));
    }

    [Theory]
    [InlineData(Association.EnglandID, "world")]
    [InlineData(Association.NetherlandsID, "")]
    public void TheNewsOfTheWorldOnlyChangesWithTheCountry(int country, string kept)
    {
        User.newsMessages.Clear();
        Messages.AddMessage(new Message { Type = Constants.CONST_MESSAGE_TYPE_NEWS, title = "world" });
        Messages.AddMessage(new Message { Type = Constants.CONST_MESSAGE_TYPE_BOTH, title = "We have won" });
        var old = User.newsMessages.ToList();
        game.TakeClubJobOffer(Association.GetTopDivision(country)!.ClubIDs.First(id => id != User.ClubID), User.ClubID);
        Assert.Equal(kept, string.Concat(old.Intersect(User.newsMessages).Select(message => message.title)));
    }

    [Fact]
    public void AClubWhoseKeepersAreAllHurtHasOneInGoalUnderItsNewManager()
    {
        var club = Association
            .GetTopDivision(Association.NetherlandsID)!
            .Clubs.First(club => club.squad.Count > Constants.NumFirstTeamPlayers);
        foreach (var keeper in club.squad.playerData.Where(player => player.IsGoalKeeper))
            game.g_injuredPlayers.AddPlayerInjury(keeper.Id, game.CurrentDate, game.CurrentDate.AddDays(30), 100);
        game.TakeClubJobOffer(club.ID, User.ClubID);
        var first = Game.playerData(User.currentTactics.lineUp[0]);
        Assert.Equal((true, false), (first.IsGoalKeeper, first.IsInjured));
        Assert.InRange(club.squad.playerData.Count(player => player.IsFirstTeam), 22, Constants.NumFirstTeamPlayers);
    }

    /// <summary>His old club's matches go on without him, the club finds another manager, and he finds another club.</summary>
    [Fact]
    public void ASackedUserLooksOnUntilHeFindsAnotherClub()
    {
        new ContinueRun(game).To(new DateTime(2024, 2, 29, 23, 0, 0));
        short old = User.ClubID;
        // The board sacks nobody in his first season, so this is made his second.
        game.ManagedClubProfile.GetCurrentCareerEntry()!.seasonHistory["2022/2023"] = new SeasonHistory("2022/2023") { GamesPlayed = 1 };
        // However the club has played, the board does not change its mind on that day.
        var trust = game.ManagedClubProfile.CurrentClubConfidence;
        (trust.BoardConfidence, trust.BoardConfidenceMonth) = (0, DateTime.MaxValue);
        MessageManager.JobApplicationOffer(Game.CurrentUserClubData!.League.ClubIDs.Find(id => id != old));
        for (int i = 0; i < 5 && !User.sacked; i++)
            game.Continue();
        Assert.Equal((true, new DateTime(2024, 3, 1, 1, 0, 0)), (User.sacked, game.CurrentDate));
        // Who wanted him before still does.
        Assert.Contains(User.messages, message => message.TemplateID == MessageID.Job_Offer);
        // Neither the players of his old club count as his, nor those without a club.
        Assert.DoesNotContain(game.g_PlayerData.Values, player => player.IsAtUserClub || player.IsOwnedByManagedClub);
        Assert.DoesNotContain(game.g_ClubData.Values, club => club.IsUserManaged);
        Assert.False(new Fixture().IsUserTeamInvolved);

        var matches = game
            .g_season.Schedule.Index.OfTeam(old, GameMode.Club)
            .Where(match => !match.IsPlayed && match.Time.Month == 3)
            .ToList();
        Assert.NotEmpty(matches);
        Assert.True(Scouting.GetAvailableScout()!.CreateCountryScoutReport(new ScoutingOptions()));
        game.g_youthManager.NextYouthIntakeDate = new DateTime(2024, 3, 10);
        game.App.g_taskListManager.Tasklist.Clear();
        List<DateTime> stops = [];
        for (int i = 0; i < 60 && game.CurrentDate.Month == 3; i++)
        {
            game.Continue();
            stops.Add(game.CurrentDate);
        }
        Assert.Equal((4, FlowPosition.Off), (game.CurrentDate.Month, game.Matchday.FlowPosition));
        // Every Saturday, and on the first of April, when other clubs make their offers.
        Assert.Equal([2, 9, 16, 23, 30, 1], stops.ConvertAll(stop => stop.Day));
        Assert.All(matches, match => Assert.True(match.IsPlayed));
        Assert.False(TasklistManager.ContainsType(TaskType.ScoutReturned) || TasklistManager.ContainsType(TaskType.YouthIntake));
        Assert.InRange(Club.GetManagerID(old), 1, int.MaxValue);
        Assert.DoesNotContain(User.messages, message => message.FilterType is not (MessageFilterType.Manager or MessageFilterType.Job));
        Assert.DoesNotContain(User.PlayerStatus.Values, player => player.LastEventDate.Month == 3);

        // They still wait for him when he has looked around.
        var jobs = game.jobApplicationManager;
        short[] offers = [.. jobs.OpenOffers];
        game.Continue();
        Assert.Equal((3, 4, 6), (offers.Length, game.CurrentDate.Month, game.CurrentDate.Day));
        Assert.Equal(offers, jobs.OpenOffers);
        // The calendar stops as soon as a club answers his application.
        var searches = game.g_ManagerController.HiringScheduler;
        short wants = Association
            .Leagues(Association.NetherlandsID)
            .SelectMany(league => league.ClubIDs)
            .First(club => club != old && new ClubHiring(club).IsPlayerSuitable());
        searches.AddClubLookingForManager(wants);
        jobs.ApplyForJob(wants);
        for (int i = 0; i < 3 && !jobs.jobsOfferedToUser.Contains(wants); i++)
            game.Continue();
        Assert.Equal(game.CurrentDate, User.messages.Find(message => message.Club.ClubId == wants)?.Date);
        short next = offers[0];
        // One man there will not play another season.
        Game.clubData(next)!.squad.playerData[5].DateOfBirth = game.CurrentDate.AddYears(-45);
        jobs.TakeJob(next);
        Assert.Equal(
            (next, false, next, 0),
            (User.ClubID, User.sacked, game.g_ManagerController.UserManager.ClubID, Club.GetManagerID(next))
        );
        Assert.True(game.g_season.Schedule.UnplayedScheduleDateForCustomer > game.CurrentDate);
        Assert.Contains(User.messages, message => message.TemplateID == MessageID.New_Appointment);
        Assert.Contains(User.messages, message => message.TemplateID == MessageID.Player_Retiring_Soon);
    }

    [Fact]
    public void ASignedSponsorPaysFromThatDayUntilHisTimeIsOver()
    {
        // The sponsors have made their offers while no page was open.
        var sponsor = User.AvailableSponsors.First(offer => offer is { Seasons: 1, PaymentMethod: Sponsor.PaymentType.Monthly });
        TasklistManager.CreateTask(TaskType.SignSponsor, false, Constants.CLUBZONE_REPORTS_SCREEN);
        int tasks = game.App.g_taskListManager.Tasklist.Count;
        double before = User.Balance;
        int month = sponsor.GetPerSeasonAmount() / 12;
        User.SignSponsor(sponsor);
        Assert.Equal((before + month, tasks - 1), (User.Balance, game.App.g_taskListManager.Tasklist.Count));
        var letter = Assert.Single(User.messages, message => message.TemplateID == MessageID.Sponsor_Deal_Single_Season_Monthly);
        // The user looks for the same sum in the books.
        Assert.Contains(MonetaryHelpers.GetValueTextPrecise(month, true), letter.Text, StringComparison.Ordinal);
        var run = new ContinueRun(game);
        run.To(game.CurrentDate.AddDays(40));
        Assert.Equal(2 * month, User.BalanceSheet.Sum(week => week.Sponsor));

        (User.DateSponsorTaken, User.NextSponsorPayment) = (game.CurrentDate.AddYears(-1), game.CurrentDate);
        run.To(game.CurrentDate.AddDays(3));
        Assert.Equal((0, 2 * month), (User.CurrentSponsor.ID, User.BalanceSheet.Sum(week => week.Sponsor)));
    }

    [Fact]
    public void TheHintToBuildComesWhileALaterBuildingIsBuilt()
    {
        User.Balance = 1_000_000_000;
        Begin(Facility.YouthAcademy);
        Assert.Contains(ContextualOffer.HighCashLowFacilities, ContextualOfferData.GetEligibleOffers());
        Begin(Facility.ClubZone);
        Assert.DoesNotContain(ContextualOffer.HighCashLowFacilities, ContextualOfferData.GetEligibleOffers());

        static void Begin(Facility facility) =>
            Assert.True(Facilities.SetUpgradeInProgress(Facilities.GetNextLevel(facility)!, facility, 0));
    }

    [Fact]
    public void TheCalendarStopsWhenBoysComeToTheAcademy()
    {
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        StayAtHome();
        var day = game.CurrentDate.Date.AddDays(3);
        game.g_youthManager.NextYouthIntakeDate = day;
        game.Continue();
        Assert.Equal((day.AddHours(Training.HourOfDay), Translation.GetText("task-youth-note")), (game.CurrentDate, toasts[^1]));
    }

    /// <summary>Two hours later other clubs may sign him.</summary>
    [Fact]
    public void TheCalendarStopsWhenSomebodyOnTheShortlistIsReleased()
    {
        var day = new DateTime(2023, 8, 1);
        var run = new ContinueRun(game);
        run.To(day.AddHours(6));
        var player = game.ActivePlayers.All.First(player =>
            player is { HasClub: true, IsAtUserClub: false, IsOnLoan: false, Age: > 23 and < 30 }
            && player.ClubData!.squad.CheckCanSparePlayer(player)
        );
        player.AddToShortList();
        player.Contract.ExpiryDate = day;
        screens.Clear();
        game.Continue();
        Assert.Equal((day.AddHours(7), Constants.INBOX_SCREEN), (game.CurrentDate, Assert.Single(screens)));
        Assert.True(player is { IsFreeAgent: true, IsOnShortList: true });
    }

    [Fact]
    public void ContinueLeadsToEachBidThatLapsesThisMorningBeforeTimePasses()
    {
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        StayAtHome();
        var morning = game.CurrentDate.Date.AddDays(1).AddHours(Training.HourOfDay);
        short rival = game.g_LeagueData[User.Club.LeagueID].ClubIDs.First(club => club != User.ClubID);
        foreach (var player in User.Club.squad.playerData.Take(2))
        {
            var bid = new TransferBid
            {
                Date = game.CurrentDate,
                PlayerId = player.Id,
                ClubBidFromId = rival,
                ClubBidToId = User.ClubID,
                Amount = 1000,
            };
            game.transfersControllerInstance.TransferBidManager.TransferBids.Add(bid);
            TransferTrackingManager.TransferBidReceived(bid);
            bid.Date = User.messages[^1].Date = morning.AddDays(-14);
        }
        User.messages.ForEach(letter => letter.Read = true);
        Assert.Null(Messages.ToOpen);
        game.Continue();
        Assert.Equal((morning, Constants.INBOX_SCREEN), (game.CurrentDate, Assert.Single(screens)));
        List<Message> opened = [];
        while (opened.Count < 3 && Messages.ToOpen is { } letter)
        {
            letter.Read = true;
            opened.Add(letter);
        }
        Assert.Equal(User.messages[^2..], opened);
        game.Continue();
        Assert.True(game.CurrentDate > morning.AddHours(1));
    }

    [Fact]
    public void APlayerWhomTheUserMayBuyStopsTheCalendarBeforeHeGivesUp()
    {
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        StayAtHome();
        game.transfersControllerInstance.IsClosed = false;
        var morning = game.CurrentDate.Date.AddDays(1).AddHours(Training.HourOfDay);
        var seller = Game.clubData(game.g_LeagueData[User.Club.LeagueID].ClubIDs.First(club => club != User.ClubID))!;
        var bid = new AuctionBid(seller.squad.playerData[^1], User.ClubID, 1000);
        bid.WonAuction();
        TransferTrackingManager.TransferContractNegotiations(bid.PlayerId, bid);
        bid.Date = morning.AddDays(-7);
        User.messages.ForEach(letter => letter.Read = true);
        game.Continue();
        Assert.Equal((morning, bid.PlayerId), (game.CurrentDate, Messages.ToOpen?.Player.PlayerId));
        Messages.ToOpen!.Read = true;
        game.Continue();
        Assert.Equal(eBidStatus.PlayerRejectedContract, bid.Processed);
    }

    /// <summary>Other clubs may write to him too, and he compares them while this one waits.</summary>
    [Fact]
    public void AJobOfferStopsTheCalendarOnceMoreBeforeTheClubLooksElsewhere()
    {
        var searches = game.g_ManagerController.HiringScheduler;
        short club = User.Club.League.ClubIDs.First(id => id != User.ClubID);
        game.LeaveManagedClub();
        searches.AddClubLookingForManager(club);
        searches.GetClubHiring(club)!.OfferJobToUser();
        User.messages.ForEach(letter => letter.Read = true);
        var morning = game.CurrentDate.Date.AddDays(7).AddHours(Training.HourOfDay);
        game.Continue();
        Assert.Equal((DayOfWeek.Saturday, null), (game.CurrentDate.DayOfWeek, Messages.ToOpen));
        game.Continue();
        Assert.Equal((morning, club), (game.CurrentDate, Messages.ToOpen?.Club.ClubId));
        Messages.ToOpen!.Read = true;
        game.Continue();
        // The club has to wait until tomorrow, because his last one has found somebody today. He is not asked twice for that.
        Assert.Equal(morning.AddHours(28), game.CurrentDate);
    }

    [Fact]
    public void MoneyThatIsWonOutOfWorkGoesToTheNextClub()
    {
        const long Won = 100_000_000;
        short next = User.Club.League.ClubIDs.First(id => id != User.ClubID);
        game.LeaveManagedClub();
        CustomerDataController.AddCash(Won);
        game.jobApplicationManager.TakeJob(next);
        Assert.Equal(0, CustomerDataController.CustomerDataHolder.Userdata.CashToAdd);
        Assert.Equal(Shop.GetCashAmount(Won), User.BalanceSheet[User.CurrentBalanceSheet].CashInjection);
    }

    /// <summary>Until he finds another one, the club loses money every month.</summary>
    [Fact]
    public void TheCalendarStopsWhenTheUsersSponsorLeaves()
    {
        game.g_trainingManager.AddSession(Training.TrainingSession.PHYSICAL, 0);
        StayAtHome();
        var user = game.CurrentManagedClub;
        user.SignSponsor(user.AvailableSponsors[0]);
        // Who was given a job in the night signed his sponsor at one o'clock, and on Saturdays a new week of the books begins at that hour.
        var day = new DateTime(2023, 7, 9);
        user.DateSponsorTaken = day.AddHours(-23).AddYears(-user.CurrentSponsor.Seasons);
        game.Continue();
        Assert.Equal((day, Translation.GetText("task-sponsor"), 0), (game.CurrentDate, toasts[^1], user.CurrentSponsor.ID));
        game.Continue();
        Assert.True(game.CurrentDate > day.AddDays(1));
        // He hears of it again on the first of each month.
        var month = new DateTime(2023, 8, 1);
        game.CurrentDate = game.LastHourWorked = month.AddHours(-1);
        user.messages.ForEach(letter => letter.Read = true);
        game.Continue();
        Assert.Equal((month, Translation.GetText("task-sponsor")), (game.CurrentDate, toasts[^1]));
    }

    /// <summary>A summer without friendlies and tournaments.</summary>
    private void StayAtHome()
    {
        // No club bids, and no player has to ask for a new contract.
        game.transfersControllerInstance.IsClosed = true;
        game.transfersControllerInstance.TransferBidManager.TransferBids.Clear();
        User.messages.RemoveAll(letter => letter.TemplateID == MessageID.Transfer_Bid_Recieved);
        foreach (var player in User.Club.squad.playerData)
            player.Contract.ExpiryDate = game.CurrentDate.AddYears(4);
        game.g_trainingManager.LastSessionDate = game.CurrentDate;
        PreSeason.Decline();
        PreSeason.CancelFriendliesNearCompetitiveMatches([.. Enumerable.Repeat(User.ClubID, 6)], game.CurrentDate);
    }

    /// <summary>A league match of the user, on its morning.</summary>
    private Fixture GoToMatchDay(int round = 0)
    {
        var match = game
            .g_season.Schedule.Index.OfTeam(User.ClubID, GameMode.Club)
            .Where(match => match.competitiontype == (int)CompetitionType.League)
            .ElementAt(round);
        new ContinueRun(game).To(match.Time.Date.AddHours(10));
        game.g_association[Game.CurrentUserClubAssociationID].MatchBan.Clear();
        PickWhoCanPlay();
        HearNothingFromPlayers();
        // The user has given everybody who has come his number.
        foreach (var player in User.Club.squad.playerData.Where(player => player.SquadNo == 0))
            player.SquadNo = player.SetSquadNo(null);
        screens.Clear();
        return match;
    }

    /// <summary>Keeps players from asking anything: with so many matters under way, no other begins.</summary>
    private void HearNothingFromPlayers() =>
        game.eventSystemController.PooledEvents.AddRange(Enumerable.Range(0, 25).Select(_ => new QuietMatter()));

    private void PickWhoCanPlay()
    {
        var side = new Team { teamID = User.ClubID };
        side.PickClubTeam(User.currentTactics.inst!.formationid, Team.PickStrongest);
        side.lineup.CopyTo(User.currentTactics.lineUp, 0);
    }

    private void Press(int times)
    {
        for (int i = 0; i < times; i++)
            game.Continue();
    }

    /// <summary>Some presses only show the manager's experience or a player's question, and open no page.</summary>
    private void PressUntilShown(int pages)
    {
        for (int presses = 0; presses < pages + 3 && screens.Count < pages; presses++)
            game.Continue();
    }

    private bool HasMatches(int country) => game.g_season.Schedule.Index.HasOpenLeagueMatches(country);

    private HashSet<short> Clubs() => game.g_season.Leagues.SelectMany(league => league.ClubID).ToHashSet();

    private sealed class Panel : IErrorPanel
    {
        public int Questions { get; private set; }

        public void HideLoading() { }

        public void Ask(string fault, Action<string> send, Action cancel)
        {
            Questions++;
            cancel();
        }
    }

    /// <summary>Something that is under way at the club and asks nothing.</summary>
    private sealed class QuietMatter : ClubEvent
    {
        protected override bool EventCriteria() => true;

        protected override void CreateInboxMessage() { }

        protected override IEnumerable<Node> CreateNodes() => [];
    }
}
