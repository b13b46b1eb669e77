using System.Text;
using static ME.TacticsInstType;

namespace Zor.World.Tests;

/// <summary>A club that the user has founded: its start, its investors, and its end.</summary>
[Collection(ProcessWide.Name)]
public sealed class CreatedClubTests : IClassFixture<FewCountries>, IDisposable
{
    private const int Seed = 7,
        Slot = 3,
        UnionLeague = 32;

    private Game game = FewCountries.Load();

    public CreatedClubTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = new HeadlessShell();
        UserManagerProfileData.Forget();
    }

    private static ManagedClub User => Game.GetInstance().CurrentManagedClub;

    private static Club Club => Game.CurrentUserClubData!;

    public void Dispose()
    {
        Shell.Current = new HeadlessShell();
        Save.CurrentSlot = -1;
        UserManagerProfileData.Forget();
    }

    [Fact]
    public void ItTakesThePlaceNameAndGroundOfAnotherClubAndNoneOfItsMen()
    {
        var loans = game.transfersControllerInstance.LoanManager.ReturnManager.ReturnDates;
        // A club that has both lent and borrowed players, so that all of them have to return.
        var club = game.g_ClubData.Values.First(club =>
            loans.Exists(loan => loan.ClubBidFromId == club.ID) && loans.Exists(loan => loan.ClubBidToId == club.ID)
        );
        var borrowed = loans.Where(loan => loan.ClubBidFromId == club.ID).Select(loan => (loan.PlayerId, Owner: loan.ClubBidToId)).ToList();
        (club.Mentality, club.TempoID, club.PassingStyleID, club.TacklingStyle, club.AttackingStyle) = (0, 0, 3, 4, 2);
        var own = club.squad.players.Except(borrowed.Select(loan => loan.PlayerId)).ToList();
        own.AddRange(loans.Where(loan => loan.ClubBidToId == club.ID).Select(loan => loan.PlayerId));
        Found(club.ID);

        Assert.Equal(("Fenwold Rovers", "FEN", 2023), (club.Name, Club.GetShortName(club.ID), club.YearFounded));
        // The founder of a club is not greeted as its new manager.
        Assert.Equal(
            "msg-new-appointment-founder-a",
            User.messages.Single(message => message.TemplateID == MessageID.New_Appointment).Words[0]
        );
        var (way, balanced) = (User.currentTactics.inst!, new ME.cInstructions());
        foreach (var choice in (ME.TacticsInstType[])[MENTALITY, TEMPO, PASSING, TACKLING, ATT_STYLE, WIDTH, BACKLINE])
            Assert.Equal((choice, balanced[choice].value), (choice, way[choice].value));
        // Like all other teams of the world.
        Assert.Equal(Tactics.PressingAllOver, way.pressingid.value);
        Assert.Equal("Fenwold Rovers Stadium", StadiumData.GetName(club.StadiumDataID));
        Assert.Equal(ClubKitStyle.Stripes, Club.GetKitStyle(club.KitID));
        Assert.Equal(4 * 310 + 2 * 720 + 2 * 1240, Club.GetStadiumSize(club.ID));
        Assert.Equal(Club.GetStadiumSize(club.ID), SeatsThatStand());
        Assert.Equal(28, club.squad.Count);
        // The income of so small a ground covers the wages.
        Assert.InRange(ClubOutlook.Of(club).Margin, -.1, 1);
        // Its young players can still grow, but the reserves of thirty don't suddenly get as good as the league.
        var room = club.squad.playerData.ToLookup(man => man.Age, man => man.DisplayPotential - man.DisplayRating);
        Assert.InRange(room.Where(age => age.Key >= 27).Max(age => age.Max()), 0, 3);
        Assert.True(room.Where(age => age.Key <= 19).Min(age => age.Min()) > 3);
        Assert.Equal(Enumerable.Range(29, 71), club.AvailableSquadNo.Select(number => (int)number));
        // The old players have gone, some of them to clubs that needed them at once.
        Assert.All(own, id => Assert.True(Game.playerData(id) is { IsOnLoan: false } man && man.ClubId != club.ID));
        // Scouts name those who are still free, because it was not the founder who let them go.
        var search = new ScoutSearch { transferStatus = (int)ScoutTransferStatus.FREE_AGENT };
        Assert.Contains(own, id => Scout.PlayerIsMatchForReport(Game.playerData(id), search));
        Assert.All(
            borrowed,
            loan => Assert.Equal((loan.Owner, false), (Game.playerData(loan.PlayerId).ClubId, Game.playerData(loan.PlayerId).IsOnLoan))
        );
        var check = new ValidateGameState();
        check.ValidatePlayersAndClubs();
        Assert.Empty(check.Findings);
    }

    /// <summary>All that the old club has won would be shown as won by the new one.</summary>
    [Fact]
    public void OneOfTheClubsWithoutTitlesMakesWay()
    {
        var drawn = Enumerable.Range(0, 50).Select(_ => CreateClub.GetRandomClubFromLeague(UnionLeague)).ToHashSet();
        Assert.NotEqual(1, drawn.Count);
        Assert.All(drawn, club => Assert.Empty(WonTitle.OfClub(club)));
    }

    [Fact]
    public void ItBeginsInTheFormationThatSuitsItsMen()
    {
        const byte threeFiveTwo = 4;
        Found();
        int[] places = FormationHelperFactory.GetFormationHelper(threeFiveTwo).formationPositions[1..];
        foreach (var (i, man) in Club.squad.playerData.Where(man => !man.IsGoalKeeper).Index())
            man.Position = man.PreferredPosition = places[i % places.Length];
        User.Init(Club.ID, null, takeover: false);
        Assert.Equal(threeFiveTwo, User.currentTactics.inst!.formationid);
    }

    [Fact]
    public void ALoadedCareerKnowsWhatTheUserDesigned()
    {
        Found();
        User.CacData.BadgeData.TeamName = "Rovers";
        // In older careers the empty corners counted as seats. The user has built one of them since.
        foreach (var piece in Stadium.yourStadium.Where(piece => piece.isCorner))
            piece.pieceLevel = piece.pieceLocation == StadiumPos.NORTH_EAST ? 2 : 0;
        Facilities.AddStadiumSeats(User.ClubID, 930);
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        Assert.True(Save.LoadData(Slot));
        Assert.NotSame(game, Game.GetInstance());
        Assert.True(CreateClub.IsClubCreatedClub(User.ClubID));
        Assert.Equal(("Fenwold Rovers", "Rovers"), (User.CacData.ClubName, User.CacData.BadgeData.TeamName));
        Assert.Equal("Fenwold Rovers Stadium", StadiumData.GetName(Club.StadiumDataID));
        Assert.Equal((5160 + 930 - 310, SeatsThatStand()), (Club.GetStadiumSize(User.ClubID), Club.GetStadiumSize(User.ClubID)));
    }

    /// <summary>Better players cost more, but also bring more spectators.</summary>
    [Fact]
    public void TheForecastCountsOnThePeopleWhomBetterMenDraw()
    {
        Found();
        int best = Club.squad.ByDisplayRating[0].Rating;
        game.g_PlayerData.Values.Where(player =>
                player is { HasClub: true, IsAtUserClub: false, IsOnLoan: false } && player.DisplayRating == best + 3
            )
            .Take(9)
            .ToList()
            .ForEach(TransfersController.GetInstance().BoughtPlayerWithCoins);
        new ContinueRun(game).To(new DateTime(2023, 8, 10));
        double foretold = new FinanceReport(null).Forecast.Result;
        new ContinueRun(game).To(new DateTime(2024, 6, 29));
        Assert.InRange((foretold - User.Balance + User.StartBalance) / User.BalanceSheet.Sum(week => week.TotalOutgoings), -.25, .05);
    }

    [Theory]
    [InlineData("Fenwold Rovers", "FEN", "1F4E9E", null)]
    [InlineData("Fen 04", "F04", "1F4E9E", null)]
    [InlineData("FC大阪", "FC大", "1F4E9E", null)]
    [InlineData("F e n s", "FEN", "1F4E9E", "enter-valid-name")]
    [InlineData("Fenwold-Rovers", "FEN", "1F4E9E", "invalid-value")]
    [InlineData("London Rovers", "LON", "1F4E9E", null)]
    [InlineData("Fenwold Rovers", "F N", "1F4E9E", "enter-valid-name")]
    [InlineData("Fenwold Rovers", "FEN", "F2C830", "kit-colour-similar")]
    public void AClubHasNamesToReadAndTwoKitsToTellApart(string name, string abbreviation, string home, string? fault)
    {
        var club = CreatedClubData.Begin("Fenwold Rovers");
        (club.ClubName, club.ClubAbbrName, club.HomeKit.PrimColour) = (name, abbreviation, home);
        string? expected = fault == null ? null : Translation.GetText(fault).Split('{')[0];
        Assert.StartsWith(expected ?? "ready", CreatedClubCheck.FindFault(club) ?? "ready");
    }

    /// <summary>What the game itself proposes can be taken with one press.</summary>
    [Fact]
    public void ItCanBeNamedInEveryLanguage()
    {
        try
        {
            foreach (string language in Constants.AVAILABLE_LANGUAGES.Keys)
            {
                Translation.ChangeLanguage(language);
                string name = Translation.GetText("Squad-Manager") + " Rovers";
                var club = CreatedClubData.Begin(name);
                Assert.Null(CreatedClubCheck.FindFault(club));
                // As some systems write accents when a name is pasted.
                (club.ClubName, club.StadiumName) = (Apart(club.ClubName), Apart(club.StadiumName));
                Assert.Null(CreatedClubCheck.FindFault(club));
            }
        }
        finally
        {
            Translation.ChangeLanguage(Translation.DefaultLanguage);
        }

        static string Apart(string name) => name.Normalize(NormalizationForm.FormD);
    }

    [Fact]
    public void AReadyMadeLookIsPaidForOnceAndForAllCareers()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        var look = CaCWorldCupBundleData.GetCacWorldCupBundles().WorldCupBundles[0];
        int given = 0;
        CustomerDataController.SetCreditAmount(look.Cost - 1, "");
        CaCWorldCupBundleData.Buy(look, () => given++);
        Assert.Equal((0, false), (given, CaCWorldCupBundleData.IsOwned(look)));

        CustomerDataController.SetCreditAmount(look.Cost + 5, "");
        CaCWorldCupBundleData.Buy(look, () => given++);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal((1, true, 5), (given, CaCWorldCupBundleData.IsOwned(look), CustomerDataController.Credits));
    }

    [Fact]
    public void TheUserRemembersItWhenItsCareerIsGone()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        Found();
        UserManagerProfileController.AddNewCareerEntry(Save.saveUID, game.ManagedClubProfile.GetCurrentCareerEntry()!);
        CreateClub.Redesign(CreatedClubData.Begin("Harrow Vale"));
        game = FewCountries.Load();
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal("Harrow Vale", Assert.Single(UserManagerProfileController.GetAllCareerEntries()).Founded?.ClubName);
    }

    [Fact]
    public void InvestorsComeInTheFirstDaysOfASeasonUntilOneIsTaken()
    {
        Found();
        var season = Association.GetSeasonStartDate(Club.AssociationID, Season.GetCurrentSeasonID());
        Assert.Equal([false, true, true, false], new[] { 24, 25, 144, 145 }.Select(hour => Comes(season.AddHours(hour))));

        var offers = InvestorObjective.GenerateObjectives();
        Assert.Equal(3, offers.Select(offer => offer.Objective!.SubType).Distinct().Count());
        // An investor pays back more than a building costs, but less than the reward for a better side, and the club can pay for it until
        // then.
        int reward = offers[0].CompletionReward;
        Assert.Equal(2, (double)reward / offers[0].InitialInvestment, 0.1);
        Assert.InRange(reward, 100_000, InvestorObjective.InvestmentReward - 1);
        Assert.All(
            offers.Skip(1),
            offer =>
            {
                var wish = (AmountObjective)offer.Objective!;
                double price = wish.Kind.Building is { } building
                    ? Enumerable
                        .Range((int)wish.CurrentAmount + 1, (int)(wish.AmountNeeded - wish.CurrentAmount))
                        .Sum(level => (double)Facilities.GetNextLevelCost(building, level))
                    : StadiumBuilder.GetCostOfSeats(wish.AmountNeeded - wish.CurrentAmount);
                Assert.InRange(price, 1, User.Balance + offer.InitialInvestment);
                Assert.Equal(price, offer.BuildingCost);
                Assert.InRange(offer.BuildingDays, 100, Season.DaysTilSeasonEnd);
                Assert.InRange(offer.CompletionReward - price, 1, Math.Min(price / 2, reward / 3.0) + 1_000);
            }
        );
        // A user who has spent his money on players is still asked for a season's work, but for a cheaper building.
        double before = User.Balance;
        User.Balance = offers[0].InitialInvestment * -0.4;
        for (int i = 0; i < 12; i++)
        {
            var building = (AmountObjective)InvestorObjective.GenerateObjectives()[2].Objective!;
            Assert.True(building.AmountNeeded >= building.CurrentAmount + 2);
            Assert.Equal(Facility.ClubZone, building.Kind.Building);
        }
        User.Balance = before;
        // Nor for one that is complete.
        var levels = game.CurrentFacilities.FacilityLevels;
        int level = levels[Facility.ClubZone];
        levels[Facility.ClubZone] = Facilities.GetNumLevels(Facility.ClubZone);
        for (int i = 0; i < 12; i++)
            Assert.NotEqual(Facility.ClubZone, ((AmountObjective)InvestorObjective.GenerateObjectives()[2].Objective!).Kind.Building);
        foreach (var facility in (Facility[])[Facility.Training, Facility.YouthAcademy])
            levels[facility] = Facilities.GetNumLevels(facility);
        Assert.Equal(2, InvestorObjective.GenerateObjectives().Count);
        levels[Facility.ClubZone] = level;

        offers[0].Accept();
        Assert.Equal(offers[0].InitialInvestment, User.Balance - before);
        Assert.False(Comes(season.AddHours(25)));

        // The club may have built more since the offers were made.
        offers[1].Accept();
        var seats = (AmountObjective)offers[1].Objective!;
        seats.CurrentAmount = 0;
        game.ManagedClubProfile.UpdateCurrentObjectiveProgress();
        Assert.Equal(Club.GetStadiumSize(Club.ID), seats.CurrentAmount);

        // The investor pays only once, and the template stays unchanged for the next career.
        before = User.Balance;
        seats.AmountNeeded = 1;
        game.ManagedClubProfile.CheckInvestorsBuilding();
        game.ManagedClubProfile.CheckInvestorObjective();
        Assert.Equal(offers[1].CompletionReward + ClubObjectivesData.Reward, User.Balance - before);
        Assert.DoesNotContain(ClubObjectives.StaticClubObjectives, template => template.Completed);

        bool Comes(DateTime date)
        {
            game.CurrentDate = date;
            GameLoopController.Instance.Reset();
            CreateClub.ShowInvestors();
            return GameLoopController.Instance.IsPaused;
        }
    }

    /// <summary>The investor looks at the side when the season is over, and pays a club with debts, too.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    public void AnInvestorPaysForABetterSide(int missing, bool isContent)
    {
        Found();
        var offer = InvestorObjective.GenerateObjectives()[0];
        offer.Accept();
        var wish = (GrowthObjective)offer.Objective!;
        Assert.Equal(ClubObjectiveSubType.InvestorIncreaseClubRating, wish.SubType);
        Assert.InRange(wish.AmountNeeded, wish.CurrentAmount + 5, 80);
        wish.AmountNeeded = wish.CurrentAmount + missing;
        game.ManagedClubProfile.CheckInvestorsBuilding();
        Assert.False(wish.Completed);

        double before = User.Balance = -5_000;
        game.ManagedClubProfile.CheckInvestorObjective();
        game.CurrentDate = game.CurrentDate.AddYears(1);
        game.ManagedClubProfile.CheckAllObjectives();
        Assert.Equal((isContent, !isContent), (wish.Completed, wish.Failed));
        Assert.Equal(isContent ? offer.CompletionReward + ClubObjectivesData.Reward : 0, User.Balance - before);

        // Whoever waits for the money reads in the new season's first letter that it will not come.
        MessageManager.BudgetAllocatedForSeason(game.CurrentDate, 5, 6, game.CurrentDate, 0);
        Assert.Equal(!isContent, User.messages[^1].Text.Contains(wish.GetTitle(), StringComparison.Ordinal));

        // The review of that season says so, and that of the next one speaks of him no more.
        string year = Season.GetPreviousSeasonID(Season.GetCurrentSeasonID());
        var season = new EndOfSeasonData(game.ManagedClubProfile, year, null, [], 0);
        Assert.Equal([wish], season.Objectives);
        Assert.Contains(
            isContent ? ConfidenceHighlight.CompletedObjective : ConfidenceHighlight.FailedObjective,
            season.Confidence.BoardHighlights
        );
        Assert.Empty(new EndOfSeasonData(game.ManagedClubProfile, Season.GetCurrentSeasonID(), null, [], 0).Objectives);
    }

    /// <summary>Whether or not the career has counted its last season yet: that goes by the first of its countries.</summary>
    [Theory]
    [InlineData(1, 0, true)]
    [InlineData(1, 1, true)]
    [InlineData(2, 1, false)]
    [InlineData(2, 2, false)]
    public void UntilThereIsABoardMoneyForANewSeasonComesFromTheInvestor(int seasons, int counted, bool isFromInvestor)
    {
        Found();
        (game.CurrentDate, game.NumSeasonsPlayedThisSave) = (new DateTime(2023 + seasons, 7, 1), counted);
        MessageManager.ChairmanInvests(Club.ID, 5000);
        Assert.Equal(isFromInvestor, User.messages[^1].Text.Contains("investor", StringComparison.Ordinal));
    }

    [Fact]
    public void ALetterIntroducesTheBoardInTheSeasonThatBringsIt()
    {
        Found();
        for (int seasons = 1; seasons < 4; seasons++)
        {
            game.NumSeasonsPlayedThisSave = seasons;
            MessageManager.BudgetAllocatedForSeason(game.CurrentDate, 5, 6, game.CurrentDate, 0);
            Assert.Equal(seasons == 2, User.messages[^1].ButtonTypes.Exists(button => button.Type == MessageButtonType.Board_Page));
            game.ManagedClubProfile.ResetObjectives();
        }
    }

    /// <summary>If only a player's value counted, a village club would have a new team on the first evening.</summary>
    [Fact]
    public void CreditsBuyAnybodyForWhatHeAddsToTheSide()
    {
        Found();
        // The shop identifies a career by its save.
        Save.SaveData(Slot, showAnimation: false, firstSave: true);
        int last = Club.squad.ByDisplayRating[14].Rating;
        var others = game
            .g_PlayerData.Values.Where(player => player is { HasClub: true, IsAtUserClub: false, IsRetired: false, IsOnLoan: false })
            .OrderByDescending(player => player.DisplayRating)
            .ToList();
        Assert.All(others, player => Assert.True(Cost(player) >= 15 * (player.DisplayRating - last)));
        Assert.Equal(8, Enum.GetValues<SpotlightRow>().Sum(row => SpotlightController.GetPlayers(row).Count));

        CustomerDataController.SetCreditAmount(Cost(others[0]), "");
        game.CaCGameOverManager.InWarningState = true;
        SpotlightController.SignPlayer(others[0], () => { }, discount: false);
        Assert.Equal((true, 0), (others[0].IsAtUserClub, CustomerDataController.Credits));

        // After fifteen good players have come, the next one still costs as much as he would have improved the team of July.
        others.Skip(1).Take(14).ToList().ForEach(TransfersController.GetInstance().BoughtPlayerWithCoins);
        Assert.True(Club.squad.ByDisplayRating[14].Rating >= others[15].DisplayRating);
        Assert.True(Cost(others[15]) >= 15 * (others[15].DisplayRating - last));

        static int Cost(PlayerData player) => SpotlightController.GetPlayerCost(player, discount: false);
    }

    [Fact]
    public void AfterHalfAYearInDebtTheDaysStandStillUntilItIsRescued()
    {
        Found();
        var written = new HashSet<(int, MessageID Kind)>();
        new ContinueRun(game)
        {
            Continued = () =>
            {
                User.Balance = Math.Min(User.Balance, -1000);
                written.UnionWith(User.messages.Select(message => (message.Id, message.TemplateID)));
            },
        }.To(new DateTime(2024, 6, 1));
        Assert.Equal((true, new DateTime(2024, 2, 1)), (game.IsCareerOver, game.CurrentDate));
        Assert.Equal(1, written.Count(message => message.Kind == MessageID.CAC_Financial_Deadline));
        Assert.Equal(5, written.Count(message => message.Kind == MessageID.CAC_Financial_Warning));
        Assert.Contains("1 February 2024", User.messages.Last(message => message.TemplateID == MessageID.CAC_Financial_Warning).Text);
        game.Continue();
        Assert.Equal(new DateTime(2024, 2, 1), game.CurrentDate);

        CustomerDataController.SetCreditAmount(1000, "");
        ClubRescue.Offer().Buy();
        Assert.True(User.Balance >= 0);
        new ContinueRun(game).To(new DateTime(2024, 2, 3));
        Assert.Equal(new DateTime(2024, 2, 3), game.CurrentDate.Date);

        // Money from the shop saves it, too, and then it has half a year again.
        (game.CaCGameOverManager.InWarningState, game.CaCGameOverManager.Deadline, User.Balance) = (true, game.CurrentDate, -1000);
        Assert.True(game.IsCareerOver);
        Shop.BookCashInjection(2000);
        User.Balance = -1000;
        Assert.False(game.IsCareerOver);

        // However deep the debt is, the help leaves some money to start again.
        User.Balance = -90_000_000;
        Assert.True(ClubRescue.Offer().Amount > 90_001_000);

        // The calendar stops for the bank's deadline, but not for its reminders.
        game.CaCGameOverManager.Reset();
        foreach (bool isNew in (bool[])[true, false])
        {
            GameLoopController.Instance.Reset();
            game.CaCGameOverManager.CheckState();
            Assert.Equal(isNew, GameLoopController.Instance.IsPaused);
        }
    }

    private static int SeatsThatStand() =>
        Stadium.yourStadium.Sum(piece => StadiumStaticData.GetStadiumPieceCapacity(piece.pieceLevel, piece.pieceLocation));

    private void Found(short club = 0)
    {
        Game.Rand.SetSeed(Seed);
        game.ChosenCountries = [Association.EnglandID, Association.NetherlandsID];
        game.FoundClub(CreatedClubData.Begin("Fenwold Rovers"));
        game.InitialiseAll(club == 0 ? CreateClub.GetRandomClubFromLeague(UnionLeague) : club, Seed, gameLoading: false);
    }
}
