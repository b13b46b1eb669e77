using System.Globalization;

namespace Zor.World.Tests;

/// <summary>Careers in their slots: saved, loaded, damaged, replaced and deleted.</summary>
[Collection(ProcessWide.Name)]
public sealed class SaveTests : IClassFixture<FewCountries>, IDisposable
{
    private const int Seed = 7;
    private const int Slot = 2;

    private readonly List<string> toasts = [];
    private readonly Clock clock = new();
    private Game game;

    public SaveTests(FewCountries world)
    {
        Assert.NotNull(world);
        var shell = new HeadlessShell();
        shell.ToastShown += toasts.Add;
        Shell.Current = shell;
        AppState.Clock = clock;
        foreach (var entry in new DirectoryInfo(DataFolder.Root).GetFileSystemInfos())
            if (entry is DirectoryInfo folder)
                folder.Delete(recursive: true);
            else if (entry.Name != "StaticData.db")
                entry.Delete();
        game = FewCountries.Load();
        Game.Rand.SetSeed(Seed);
        game.ChosenCountries = [Association.EnglandID, Association.NetherlandsID];
        game.InitialiseAll(CareerRun.FirstClubOf(Association.EnglandID), Seed, gameLoading: false);
        // A new level of the club zone opens in September, and raises all income.
        Assert.True(Facilities.SetUpgradeInProgress(Facilities.GetNextLevel(Facility.ClubZone)!, Facility.ClubZone, 0));
    }

    private Fixture FirstMatch => game.g_season.Schedule.Index.OfTeam(game.CurrentManagedClubId, GameMode.Club)[0];

    private static string GameFile => Save.GetGameFilePath(Slot);

    public void Dispose()
    {
        Save.CurrentSlot = Save.LastSelectedSaveSlot = -1;
        Save.LoadGameFailure = Save.EnableSaveSnapshots = false;
        UserManagerProfileData.Forget();
        Shell.Current = new HeadlessShell();
        Settings.Close();
        AppState.Clock = new Clock();
    }

    /// <summary>
    /// The dates lie in the middle of a tournament, within a week of matches, between two seasons, and long after the first one.
    /// </summary>
    [Theory]
    [InlineData("2023-07-14", "2023-08-10")]
    [InlineData("2023-08-20", "2023-10-01")]
    [InlineData("2024-06-15", "2024-09-01")]
    [InlineData("2025-01-10", "2025-08-20")]
    public void ALoadedCareerGoesOnAsIfItHadNeverBeenClosed(string saved, string end)
    {
        PreSeason.Join(PreSeason.preSeasonCompetitionList[0]);
        new ContinueRun(game).To(Date(saved));
        Assert.True(Scouting.GetAvailableScout()!.CreateCountryScoutReport(new ScoutingOptions { age = [18, 24] }));
        game.CurrentManagedClub.Balance += 100_000_000;
        Assert.True(StadiumBuilder.UpgradePiece(Stadium.yourStadium.First(piece => piece.pieceLevel < 3).pieceLocation, 3));
        SaveFirst(Slot);
        string? tournament = PreSeason.preSeasonSelectedEvent?.competitionName;
        new ContinueRun(game).To(Date(end));
        string unbroken = CareerFingerprint.Of(game);

        Assert.True(Save.LoadData(Slot));
        Assert.NotSame(game, Game.GetInstance());
        game = Game.GetInstance();
        Assert.Equal(tournament, PreSeason.preSeasonSelectedEvent?.competitionName);
        Assert.Equal((Date(saved), Slot), (game.CurrentDate, Save.CurrentSlot));
        Save.CurrentSlot = -1;
        new ContinueRun(game).To(Date(end));
        AssertSame(unbroken, game);
    }

    [Theory]
    [InlineData(Slot)]
    [InlineData(-1)]
    public void WhatIsTriedOnACopyDoesNotLast(int slot)
    {
        new ContinueRun(game).To(Date("2023-10-20"));
        Save.CurrentSlot = slot;
        string before = CareerFingerprint.Of(game);

        Assert.True(
            Save.OnACopy(() =>
            {
                Game.CurrentUserClub!.Balance = 0;
                TrainingSheet.TrainAWeek();
            })
        );

        AssertSame(before, Game.GetInstance());
        Assert.Equal(slot, Save.CurrentSlot);
        Assert.Equal(slot >= 0, File.Exists(GameFile));
        Assert.Empty(Directory.EnumerateFiles(DataFolder.Root, $"Zor24_save_{Save.NumSlots}*"));
    }

    /// <summary>The error may come after the clubs have changed leagues, which must not happen twice.</summary>
    [Fact]
    public void AHalfFinishedChangeOfSeasonsIsFinishedAfterLoading()
    {
        new ContinueRun(game).To(Date("2024-07-01"));
        var association = game.g_association[Association.NetherlandsID];
        game.g_association.Remove(Association.NetherlandsID);
        game.Continue();
        game.g_association[Association.NetherlandsID] = association;
        int steps = Assert.Single(game.UnfinishedRollOvers).StepsDone.Count;
        SaveFirst(Slot);

        Assert.True(Save.LoadData(Slot));
        game = Game.GetInstance();
        Assert.Equal(steps, Assert.Single(game.UnfinishedRollOvers).StepsDone.Count);
        Save.CurrentSlot = -1;
        game.Continue();
        Assert.Empty(game.UnfinishedRollOvers);
        Assert.True(game.g_season.Schedule.Index.HasOpenLeagueMatches(Association.NetherlandsID));
        Assert.Equal(
            game.g_season.Leagues.Sum(league => league.NumClubs),
            game.g_season.Leagues.SelectMany(league => league.ClubID).Distinct().Count()
        );
    }

    /// <summary>Older careers were saved with outdated tables of other countries, and before some cups existed.</summary>
    [Fact]
    public void EveryTableAndCupIsThereAfterLoading()
    {
        new ContinueRun(game).To(Date("2023-09-01"));
        game.g_season.Leagues[^1].GamesPld[0]--;
        int cup = game.g_CupData.Keys.Last();
        game.g_CupData.Remove(cup);
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        List<FormattableString> wrong = [];
        new TablesWatch(Game.GetInstance(), wrong.Add).Check();
        Assert.Empty(wrong);
        Assert.Contains(cup, Game.GetInstance().g_CupData.Keys);
    }

    /// <summary>Older careers have the capitals of the game's own lists of names.</summary>
    [Fact]
    public void TheDutchOfAnOlderCareerAreWrittenTheirWayAfterLoading()
    {
        var player = game.g_PlayerData.Values.First(player => player.CountryDataID == Association.NetherlandsID);
        player.Surname = "Van Dijk";
        var (id, coach) = game.g_staffdata.First();
        (coach.Name, coach.CountryDataID) = ("Joey De Leeuw", Association.NetherlandsID);
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        Assert.EndsWith(" van Dijk", Game.playerData(player.Id).Name, StringComparison.Ordinal);
        Assert.Equal("Joey de Leeuw", Game.GetInstance().g_staffdata[id].Name);
    }

    [Fact]
    public void OffersOfCountriesAndTheUsersOwnWayToPlayAreThereAfterLoading()
    {
        int[] countries = [.. game.g_InternationalTeam.Keys.Take(2)];
        game.InternationalController.ManagerController.OfferedCountries = [.. countries];
        game.CurrentManagedClub.OwnWay = new ME.cInstructions { formationid = 3 };
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        game = Game.GetInstance();
        Assert.Equal(countries, game.InternationalController.ManagerController.OfferedCountries);
        Assert.Equal(3, game.CurrentManagedClub.OwnWay!.formationid);
    }

    [Fact]
    public void ANewsStoryInTheInboxIsStillReadInBothPlacesAtOnceAfterLoading()
    {
        int id = Messages.AddMessage(new Message { Id = 1000, Type = Constants.CONST_MESSAGE_TYPE_BOTH }).Id;
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        var user = Game.GetInstance().CurrentManagedClub;
        Assert.Same(user.messages.Single(message => message.Id == id), user.newsMessages.Single(message => message.Id == id));
    }

    [Fact]
    public void AQuestionCanBeAnsweredAfterLoading()
    {
        var player = Game.CurrentUserClubData!.squad.playerData[0];
        var asked = (ConcernClubStatusEvent)EventSystemFactory.Start(EventTypes.ConcernClubStatus, player.Id)!;
        // An event of a kind that this version does not know must not stop the others from loading.
        var unknown = EventSystemFactory.Create(EventTypes.NeedRest);
        (unknown.EventID, unknown.StoredOptionTexts) = (18, ["Yes", "No"]);
        game.eventSystemController.PooledEvents.Insert(0, unknown);
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));

        var loaded = Assert.IsType<ConcernClubStatusEvent>(Assert.Single(Game.GetInstance().eventSystemController.PooledEvents));
        Assert.Equal((asked.PlayerID, asked.TimeOutDate), (loaded.PlayerID, loaded.TimeOutDate));
        Assert.Equal(asked.StoredOptionTexts, loaded.StoredOptionTexts);
        EventSystemController.Answer(loaded, loaded.StoredOptionIDs[0]);
        Assert.Contains(asked.StoredOptionTexts[0], loaded.EventMessage!.Text, StringComparison.Ordinal);
        Assert.True(loaded.PromisedRating > 0);
    }

    /// <summary>On the user's match day the prepared match must be the same object as the one in the calendar.</summary>
    [Fact]
    public void AMatchDayGoesOnAfterLoading()
    {
        var match = FirstMatch;
        new ContinueRun(game).To(match.Time.Date.AddHours(10));
        for (int i = 0; i < 3; i++)
            game.Continue();
        Assert.NotNull(game.g_matchday_nextfix);
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        var loaded = Game.GetInstance();
        Assert.Equal(game.Matchday.FlowPosition, loaded.Matchday.FlowPosition);
        Assert.Contains(
            loaded.g_season.Schedule.schedule.SelectMany(set => set.Fixtures),
            fixture => ReferenceEquals(fixture, loaded.g_matchday_nextfix)
        );
    }

    /// <summary>The game saves by itself once the matches of the day are over, while the calendar still runs.</summary>
    [Fact]
    public void TheSaveAfterAMatchMissesNothingOfItsDay()
    {
        var match = GoToFirstMatch();
        Save.CurrentSlot = Slot;
        for (int i = 0; i < 10 && (Save.LoadMetaData(Slot)?.GameDate ?? match.Time) == match.Time; i++)
            game.Continue();
        Assert.True(match.IsPlayed);
        Save.CurrentSlot = -1;
        new ContinueRun(game).To(match.Time.Date.AddDays(30));
        string unbroken = CareerFingerprint.Of(game);

        Assert.True(Save.LoadData(Slot));
        Save.CurrentSlot = -1;
        new ContinueRun(Game.GetInstance()).To(match.Time.Date.AddDays(30));
        AssertSame(unbroken, Game.GetInstance());
    }

    [Fact]
    public void AGameThatEndsInAMatchCostsTheMatchAlone()
    {
        var match = GoToFirstMatch();
        Save.CurrentSlot = Slot;
        var boost = game.App.matchdayBoost = new MatchdayBoost();
        Assert.True(boost.FillPlayerOptions());
        boost.AwardPreMatchBoost(1);
        int boosted = boost.GetBoostPlayerOptions()[1];
        string before = "";
        for (int i = 0; i < 10 && !match.IsPlayed; i++)
        {
            before = CareerFingerprint.Of(game);
            game.Continue();
        }
        Assert.True(match.IsPlayed);
        Assert.Null(game.App.matchdayBoost);

        Assert.True(Save.LoadData(Slot));
        game = Game.GetInstance();
        AssertSame(before, game);
        Assert.InRange(game.App.matchdayBoost!.GetSelectedPreMatchBoostAmount(boosted), 1, 100);
        match = FirstMatch;
        Assert.Equal((false, match.Time), (match.IsPlayed, game.CurrentDate));
        for (int i = 0; i < 3; i++)
            game.Continue();
        Assert.True(match.IsPlayed);
    }

    /// <summary>A user who leaves the game while the match report is open still gets the experience of that match.</summary>
    [Fact]
    public void AManagerLearnsFromHisMatchAfterLoading()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        var match = FirstMatch;
        new ContinueRun(game).To(match.Time.Date.AddDays(1));
        int scorer = Game.CurrentUserClubData!.squad.playerData[0].Id;
        for (int goals = 0; goals < 3; goals++)
            match.addGoal(scorer, 10, 0);
        match.score = [3, 3];
        LevelUpScreen.PlayedFix = match;
        var learned = Learned();
        Assert.Equal(MatchXPReward.HatrickAmount, learned.Hatrick);
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        Assert.NotSame(match, LevelUpScreen.PlayedFix);
        Assert.Equal(match.Time, LevelUpScreen.PlayedFix!.Time);
        Assert.Equal(learned, Learned());
        LevelUpScreen.AwardedXP = true;
        UserManagerProfileController.AddManagerXPAfterMatch(learned.Total);

        // Left without saving: the account has kept the experience, so the same match brings none, but the next one does.
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.True(Save.LoadData(Slot));
        Assert.Equal((match.Time, true), (LevelUpScreen.PlayedFix!.Time, LevelUpScreen.AwardedXP));
        LevelUpScreen.PlayedFix = FixtureListHelpers.GetNextFixtureForTeam(Game.GetCurrentUserClubID(), GameMode.Club)!.fixture;
        Assert.False(LevelUpScreen.AwardedXP);
        LevelUpScreen.AwardedXP = true;
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        Assert.True(LevelUpScreen.AwardedXP);

        static (int Total, int Hatrick) Learned()
        {
            var reward = new MatchXPReward(LevelUpScreen.PlayedFix);
            reward.CalculateXP();
            return (reward.Total, reward.Hatrick);
        }
    }

    /// <summary>Otherwise the final could be won again and again, or lost at the second attempt.</summary>
    [Fact]
    public void TheAccountGetsATrophyWhenTheCareerIsSaved()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        for (int attempt = 0; attempt < 2; attempt++)
        {
            Game.GetInstance().ManagedClubProfile.AddLeagueTrophy(1);
            Assert.True(Save.LoadData(Slot));
            Save.SaveData();
            Assert.Empty(Trophies());
        }

        Game.GetInstance().ManagedClubProfile.AddLeagueTrophy(1);
        Save.SaveData();
        Save.SaveData();
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(1, Assert.Single(Trophies()).TimesWon);

        static List<Trophy> Trophies() =>
            [.. UserManagerProfileController.GetUserManagerProfileCurrent().TrophiesEarned.Values.SelectMany(cabinet => cabinet.Trophies)];
    }

    [Fact]
    public void TheListOfSlotsTellsWhatIsInThem()
    {
        Assert.Equal(-1, Save.LastSelectedSaveSlot);
        SaveFirst(5);
        SaveFirst(Slot);
        game.CurrentManagedClub.Balance = 3_456_789_012.9;
        clock.Now += TimeSpan.FromHours(1);
        Save.SaveData(7, showAnimation: true, firstSave: true);
        Assert.Equal([2, 5, 7], Save.GetSaveGameSlotMetadata().Keys);
        Assert.Equal(7, Save.GetRecentSave());
        var (slot, metadata) = Save.GetMostRecentSaveFromAllModes();
        Assert.Equal(
            (7, Game.CurrentUserClubData!.Name, 3_456_789_012, game.CurrentDate),
            (slot, metadata!.Name, metadata.Balance, metadata.GameDate)
        );

        Save.DeleteSaveGame(7);
        Assert.Equal(2, Save.GetRecentSave()); // of the same moment as slot 5
        // The number of slots is lost with the settings, but the careers in them are still found.
        Settings.SetString("prefserversaveslots", "3");
        Assert.Equal([2, 5], Save.GetSaveGameSlotMetadata().Keys);
        Settings.SetString("prefserversaveslots", "1000000");
        Assert.InRange(Save.NumSlots, 10, 1000);

        Game.CurrentUserClubData!.Name = new string('W', 1 << 20);
        SaveFirst(5);
        Assert.InRange(Save.LoadMetaData(5)!.Name.Length, 1, 200);
    }

    /// <summary>
    /// The state of the file, and the fault that the slot shows. A new career in the slot keeps a faulty file, but replaces a sound one.
    /// </summary>
    [Theory]
    [InlineData("damaged", SaveFault.Damaged)]
    [InlineData("a folder", SaveFault.OutOfReach)]
    [InlineData("whole", null)]
    public void OnlyACareerThatCanBeOpenedEverGoesForGood(string state, SaveFault? fault)
    {
        SaveFirst(Slot);
        string file = GameFile,
            history = Save.GetDatabaseFilePath(Slot);
        if (state == "damaged")
            FlipBit(file, (int)new FileInfo(file).Length / 2);
        if (state == "a folder")
        {
            File.Delete(file);
            Directory.CreateDirectory(file);
        }
        Assert.Equal(fault, Save.FaultOf(Slot));
        Assert.Equal([Slot], Save.GetSaveGameSlotMetadata().Keys);

        Save.ResetSlot(Slot);
        SaveFirst(Slot);
        Assert.Equal((null, false), (Save.FaultOf(Slot), Path.Exists(file)));
        Assert.Equal((fault != null, fault != null), (Path.Exists(file + ".bad"), File.Exists(history + ".bad")));
        Save.CheckForNewlyDroppedSaveFiles();
        Assert.Equal([Slot], Save.GetSaveGameSlotMetadata().Keys);

        FlipBit(GameFile, (int)new FileInfo(GameFile).Length / 2);
        file = GameFile;
        Save.DeleteSaveGame(Slot);
        Assert.Equal((false, true), (File.Exists(file), File.Exists(file + ".bad")));
        Assert.Empty(Save.GetSaveGameSlotMetadata());
    }

    /// <summary>The name of a career is stored twice in its file; without both it can still be played.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ACareerOutlivesTheHeadOfItsFile(bool isOwnClub)
    {
        game.IsCreateClubSave = isOwnClub;
        SaveFirst(Slot);
        string name = Save.LoadMetaData(Slot)!.Name;
        FlipBit(GameFile, 80);
        Assert.Equal((name, null), (Save.LoadMetaData(Slot)!.Name, Save.FaultOf(Slot)));

        byte[] content = File.ReadAllBytes(GameFile);
        int second = content.AsSpan().LastIndexOf("\bmetadata"u8);
        FlipBit(GameFile, second + 80);
        Assert.Equal(("", null), (Save.LoadMetaData(Slot)!.Name, Save.FaultOf(Slot)));
        Assert.True(Save.LoadData(Slot));
        Assert.Equal((game.CurrentDate, isOwnClub), (Game.GetInstance().CurrentDate, Game.GetInstance().IsCreateClubSave));
        Save.SaveData();
        Assert.Equal(name, Save.LoadMetaData(Slot)!.Name);
    }

    [Fact]
    public void ADamagedCareerGoesBackToItsLatestWholeCopy()
    {
        Save.CurrentSlot = Slot;
        Save.EnableSaveSnapshots = true;
        var first = game.CurrentDate;
        for (int day = 0; day < 3; day++)
        {
            (game.CurrentDate, clock.Now) = (first.AddDays(day), clock.Now.AddMinutes(1));
            SaveFirst(Slot);
        }
        Assert.Equal(first.AddDays(2), Save.GoodCopyOf(Slot)!.GameDate);
        string file = GameFile;
        foreach (string damaged in new[] { file, Path.Combine(Save.SnapshotFolderPath, Path.GetFileName(file) + "_2023_07_09") })
            FlipBit(damaged, (int)new FileInfo(damaged).Length / 2);
        Save.CurrentSlot = -1;
        Assert.Equal(first.AddDays(1), Save.GoodCopyOf(Slot)!.GameDate);

        Assert.True(Save.GoBackToGoodCopy(Slot));
        Assert.True(Save.LoadData(Slot));
        Assert.Equal(first.AddDays(1), Game.GetInstance().CurrentDate);
        Assert.True(File.Exists(file + ".bad"));

        // The remaining copies belong to the career, and are deleted with it.
        Assert.Equal(first, Save.GoodCopyOf(Slot)!.GameDate);
        Save.DeleteSaveGame(Slot);
        Assert.Empty(Directory.GetDirectories(DataFolder.Root, "Zor24_save_*"));
    }

    [Fact]
    public void ACareerKeepsItsNameAndANewOneInItsSlotGetsAnother()
    {
        SaveFirst(Slot);
        string name = Save.LoadMetaData(Slot)!.SaveUID,
            file = GameFile;
        Save.SaveData(Slot, showAnimation: false, firstSave: false);
        Assert.Equal((name, file), (Save.LoadMetaData(Slot)!.SaveUID, GameFile));
        Save.ResetSlot(Slot);
        Assert.NotEqual(file, GameFile);
        Assert.Equal(name, Save.LoadMetaData(Slot)!.SaveUID);
        SaveFirst(Slot);
        Assert.False(File.Exists(file));
        Assert.NotEqual(name, Save.LoadMetaData(Slot)!.SaveUID);
        Assert.True(Save.LoadData(Slot));
    }

    [Fact]
    public void ACareerThatCameAsAFileTakesASlotWithItsHistory()
    {
        const int other = Slot + 1;
        SaveFirst(Slot);
        string name = Save.LoadMetaData(Slot)!.SaveUID,
            sent = Directory.CreateTempSubdirectory().FullName,
            file = Path.Combine(sent, Path.GetFileName(GameFile)),
            history = Path.GetFileName(Save.GetDatabaseFilePath(Slot));
        File.Copy(GameFile, file);
        File.Copy(DataFolder.PathOf(history), Path.Combine(sent, history));
        SaveFirst(other);
        string gone = Save.GetGameFilePath(other);

        Assert.Equal(name, Save.Examine(file).Career!.SaveUID);
        Assert.Equal(SaveFault.Damaged, Save.Examine(Path.Combine(sent, history)).Fault);
        Assert.True(Save.PutIntoSlot(file, other));
        Assert.False(File.Exists(gone));
        Assert.True(Save.LoadData(other));
        Assert.Equal((name, false), (Save.saveUID, Save.HasLostHistory));
        Directory.Delete(sent, recursive: true);
    }

    /// <summary>Either the new career fails while it is made, or the game is closed before its first save.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheOldCareerStaysUntilTheNewOneHasBeenSaved(bool isGivenUp)
    {
        SaveFirst(Slot);
        string name = Save.LoadMetaData(Slot)!.SaveUID;
        Save.ResetSlot(Slot);
        File.WriteAllText(GameFile, "half a save");
        string half = GameFile;
        if (isGivenUp)
            Save.KeepOldCareer();
        Assert.True(Save.LoadData(Slot));
        Assert.Equal((name, false), (Save.saveUID, File.Exists(half)));
    }

    [Fact]
    public void WhoDoesNotWantToGoOnAfterAFaultGoesBackToTheSaveBeforeIt()
    {
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        game = Game.GetInstance();
        var good = game.CurrentDate;
        Assert.Null(Save.GoodSave);
        game.Health.GroupStages.Clear(); // a world of two countries cannot fill a tournament
        game.Health.LeaguePlayoffs[Association.EnglandID] = false;
        List<string> told = [];
        game.StepFailed += fault => told.Add(fault.Message);
        GameHealthCheck.DailyHealthCheck();
        GameHealthCheck.DailyHealthCheck();
        Assert.Single(told);
        game.CurrentDate = good.AddDays(30);
        Buy();
        Save.SaveData();
        Assert.Equal(good, Save.GoodSave!.GameDate);
        // The career was saved with what he bought, so leaving it pays nothing back.
        CustomerDataController.PayBackUnsaved(Save.saveUID);
        Assert.True(Save.LoadData(Slot));
        Assert.Equal(75, CustomerDataController.Credits);

        Assert.True(Save.GoBackToGoodSave());
        Assert.True(Save.LoadData(Slot));
        Assert.Equal((good, false), (Game.GetInstance().CurrentDate, Save.HasLostHistory));
        Assert.Equal(100, CustomerDataController.Credits);
        Assert.NotNull(Save.GoodSave);
        Save.ForgetGoodSave();
        Assert.Null(Save.GoodSave);
    }

    [Fact]
    public void AWorldThatIsStillBeingReadIsNotSaved()
    {
        SaveFirst(Slot);
        byte[] last = File.ReadAllBytes(GameFile);
        WorldLoader.LoadBelow(_ => Assert.False(Save.TrySaveGame(Slot, showAnimation: false, firstSave: false)));
        Assert.Equal(last, File.ReadAllBytes(GameFile));
    }

    /// <summary>Whatever is wrong with a file, the open career stays as it is.</summary>
    [Theory]
    [InlineData("empty")]
    [InlineData("cut in the head")]
    [InlineData("cut in the middle")]
    [InlineData("without its end")]
    [InlineData("one byte changed")]
    [InlineData("no save")]
    public void ADamagedCareerIsRefusedWhole(string damage)
    {
        SaveFirst(Slot);
        byte[] content = File.ReadAllBytes(GameFile);
        byte[] damaged = damage switch
        {
            "empty" => [],
            "cut in the head" => content[..30],
            "cut in the middle" => content[..(content.Length / 2)],
            "without its end" => content[..^1],
            "one byte changed" => [.. content[..^1000], (byte)~content[^1000], .. content[^999..]],
            _ => [.. "Dear diary, today"u8],
        };
        File.WriteAllBytes(GameFile, damaged);
        string before = CareerFingerprint.Of(game);
        Assert.False(Save.LoadData(Slot));
        Assert.True(Save.LoadGameFailure);
        Assert.Same(game, Game.GetInstance());
        AssertSame(before, game);
        Assert.NotEmpty(game.StaticTables.transferTierTbl.GetItems());
        Assert.Equal(damaged, File.ReadAllBytes(GameFile));
    }

    [Fact]
    public void ASaveThatFailsLeavesTheLastOneAndTheCareerOpen()
    {
        SaveFirst(Slot);
        byte[] last = File.ReadAllBytes(GameFile);
        int saved = 0;
        void Count() => saved++;
        Save.OnSaveSuccess += Count;
        var orders = CustomerDataController.CustomerDataHolder.Userdata.Orders;
        orders.Add(
            new AccountOrder
            {
                SaveUid = Save.saveUID,
                Id = "1",
                Credits = 5,
            }
        );
        game.PaidOrders.Add("1");
        string name = game.g_season.SeasonID;
        game.g_season.SeasonID = null!;
        Save.SaveData(Slot, showAnimation: true, firstSave: false);
        Assert.Equal(0, saved);
        Assert.Single(orders);
        Assert.Equal(Translation.GetText("msg-save-failed"), Assert.Single(toasts));
        Assert.Equal(last, File.ReadAllBytes(GameFile));
        Assert.Empty(Directory.GetFiles(DataFolder.Root, "*.part"));
        game.g_season.SeasonID = name;
        Save.SaveData(Slot, showAnimation: true, firstSave: false);
        Save.OnSaveSuccess -= Count;
        Assert.Equal(1, saved);
        Assert.Empty(orders);
    }

    /// <summary>The account is not written with every save, and a full disk can refuse it at any time, such as after a match.</summary>
    [Fact]
    public void WhatTheDiskHasRefusedOfTheAccountIsWrittenWithTheNextSave()
    {
        UserManagerProfileData.LoadUserManagerProfile();
        SaveFirst(Slot);
        string account = DataFolder.PathOf(UserManagerProfileData.SaveFileUserProfile);
        File.Delete(account);
        Directory.CreateDirectory(account);
        CustomerDataController.SetCreditAmount(777, "");
        Assert.False(UserManagerProfileData.SaveUserManagerProfile());
        Directory.Delete(account);
        Save.SaveData(Slot, showAnimation: true, firstSave: false);
        UserManagerProfileData.LoadUserManagerProfile();
        Assert.Equal(777, CustomerDataController.Credits);
    }

    /// <summary>So that careers open on a full disk too.</summary>
    [Fact]
    public void OpeningACareerWritesNoFile()
    {
        SaveFirst(Slot);
        // This date changes with every file that comes or goes.
        var before = new DateTime(2023, 7, 1, 0, 0, 0, DateTimeKind.Utc);
        Directory.SetLastWriteTimeUtc(DataFolder.Root, before);
        Assert.True(Save.LoadData(Slot));
        Assert.Equal(before, Directory.GetLastWriteTimeUtc(DataFolder.Root));
    }

    [Fact]
    public void CopiedCareersGetASlotAndLostListsAreFoundAgain()
    {
        SaveFirst(Slot);
        SaveFirst(3);
        byte[] career = File.ReadAllBytes(GameFile);
        File.WriteAllText(Save.GetSlotTrackingFilePath(), "not a list");
        Assert.Equal([2, 3], Save.GetSaveGameSlotMetadata().Keys);
        Assert.True(File.Exists(Save.GetSlotTrackingFilePath() + ".bad"));

        string taken = GameFile;
        File.WriteAllBytes(DataFolder.PathOf("Zor24_save_2_0badcafe"), [1]);
        File.WriteAllBytes(DataFolder.PathOf("Zor24_save_4_0badcafe"), career);
        File.WriteAllBytes(DataFolder.PathOf("Zor24_data_4_0badcafe.db"), [1, 2, 3]);
        File.WriteAllBytes(DataFolder.PathOf("Zor24_save_6"), career);
        File.WriteAllBytes(DataFolder.PathOf("Zor24_6.db"), [4]);
        Save.CheckForNewlyDroppedSaveFiles();
        // A career whose slot is taken stays where it is.
        Assert.Equal([2, 3, 4, 6], Save.GetSaveGameSlotMetadata().Keys);
        Assert.Equal([1], File.ReadAllBytes(DataFolder.PathOf("Zor24_save_2_0badcafe")));
        Assert.Equal(taken, GameFile);
        Assert.Equal([1, 2, 3], File.ReadAllBytes(Save.GetDatabaseFilePath(4)));
        Assert.Equal([4], File.ReadAllBytes(Save.GetDatabaseFilePath(6)));
        Assert.False(File.Exists(DataFolder.PathOf("Zor24_save_4_0badcafe")));
    }

    /// <summary>The list of files to delete may have been changed by anybody.</summary>
    [Fact]
    public void OnlyFilesOfSlotsAreEverCleanedUp()
    {
        string outside = Path.Combine(Path.GetDirectoryName(DataFolder.Root)!, "Zor24_save_letters");
        string settings = DataFolder.PathOf("settings.json"),
            old = DataFolder.PathOf("Zor24_save_1_0badcafe"),
            history = DataFolder.PathOf("Zor24_data_1_0badcafe.db");
        foreach (string file in new[] { outside, settings, old, history })
            File.WriteAllText(file, "mine");
        Save.UpdateDeleteList(outside, settings);
        Save.UpdateDeleteList(old, history);
        Save.CleanUpOldSaveFiles();
        Assert.Equal(
            [true, true, false, false, false],
            new[] { outside, settings, old, history, Save.GetDeleteListFilePath() }.Select(File.Exists)
        );
    }

    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 75)]
    public void CreditsForWhatACareerWasNeverSavedWithComeBackWithoutIt(bool isSaved, int credits)
    {
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        Buy();
        if (isSaved)
            Save.SaveData();
        Save.CurrentSlot = -1;
        Save.DeleteSaveGame(Slot);
        Assert.Equal(credits, CustomerDataController.Credits);
        Assert.DoesNotContain(CustomerDataController.CustomerDataHolder.Userdata.Orders, order => order.SaveUid == Save.saveUID);
    }

    /// <summary>No career remembers an auction. Whoever logs out in the middle of one has not paid its agent for nothing.</summary>
    [Theory]
    [InlineData(false, 100)]
    [InlineData(true, 75)]
    public void WhatIsPaidAheadComesBackUnlessTheCareerWasSavedAfterItsEnd(bool hasEnded, int left)
    {
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        CustomerDataController.SetCreditAmount(100, "");
        Action end = () => { };
        CustomerDataController.PayAhead(25, "", done => end = done);
        Save.SaveData();
        Assert.Equal(75, CustomerDataController.Credits);
        if (hasEnded)
        {
            end();
            Save.SaveData();
        }
        Assert.True(Save.LoadData(Slot));
        Assert.Equal(left, CustomerDataController.Credits);
    }

    /// <summary>The next career to be opened must not take it, unless the one for which it was bought has been deleted.</summary>
    [Fact]
    public void ClubMoneyWaitsForTheCareerThatWasNotSavedWithIt()
    {
        const int other = Slot + 1,
            cash = 1000;
        SaveFirst(other);
        SaveFirst(Slot);
        CustomerDataController.AddCash(cash);
        Assert.Equal(cash, TakeAndLeave(Slot));
        Assert.Equal(0, TakeAndLeave(other));
        Assert.Equal(cash, TakeAndLeave(Slot));
        Save.DeleteSaveGame(Slot);
        Assert.Equal(cash, TakeAndLeave(other));

        static long TakeAndLeave(int slot)
        {
            Assert.True(Save.LoadData(slot));
            long waiting = CustomerDataController.CustomerDataHolder.Userdata.CashToAdd;
            CustomerDataController.ConsumeCashToAdd();
            CustomerDataController.PayBackUnsaved(Save.saveUID);
            Save.CurrentSlot = -1;
            return waiting;
        }
    }

    [Fact]
    public void SlotsThatWereBoughtStayWhenTheGameIsEndedByForce()
    {
        string file = DataFolder.PathOf("settings.json");
        Settings.Open(file);
        int slots = Save.NumSlots;
        Assert.NotNull(CustomerDataController.BookPurchase("zor24_ultimate_edition", "1"));
        Settings.Open(file);
        Assert.Equal(slots + 5, Save.NumSlots);
    }

    /// <summary>On a disk without file locks, the other game may run on another machine.</summary>
    [Fact]
    public void WhatAnotherGameHasSavedMeanwhileStays()
    {
        SaveFirst(Slot);
        byte[] others = File.ReadAllBytes(GameFile);
        Assert.True(Save.LoadData(Slot));
        clock.Now += TimeSpan.FromMinutes(1);
        Save.SaveData();
        Assert.Equal(Slot, Save.CurrentSlot);
        File.WriteAllBytes(GameFile, others);

        game = Game.GetInstance();
        game.CurrentDate = game.CurrentDate.AddDays(30);
        string name = Save.saveUID;
        Save.SaveData();
        Assert.NotEqual(Slot, Save.CurrentSlot);
        Assert.Equal(Translation.GetText("saved-by-other-game"), toasts[^1]);
        Assert.Equal(others, File.ReadAllBytes(GameFile));
        Assert.True(Save.LoadData(Save.CurrentSlot));
        Assert.Equal((game.CurrentDate, name, false), (Game.GetInstance().CurrentDate, Save.saveUID, Save.HasLostHistory));
    }

    /// <summary>The folder is gone when a disk has been pulled out. The message tells the user where his last save went.</summary>
    [Fact]
    public void ACareerIsSavedIntoAFolderThatHadToBeMadeAnew()
    {
        SaveFirst(Slot);
        Assert.True(Save.LoadData(Slot));
        foreach (string file in Directory.GetFiles(DataFolder.Root, "*_*").Append(Save.GetSlotTrackingFilePath()))
            File.Delete(file);
        Save.SaveData();
        Assert.Equal(Translation.GetText("data-folder-anew", ("Folder", DataFolder.Root)), toasts[^1]);
        Assert.True(Save.LoadData(Save.CurrentSlot));
        Assert.False(Save.HasLostHistory);
    }

    [Fact]
    public void WhatKilledGamesHaveLeftGoesAtTheNextStartAndSave()
    {
        SaveFirst(Slot);
        string ofNoSave = Save.GetDatabaseFileName(Slot) + ".12.new";
        string[] leftovers = ["Zor24_data_1_0badcafe.db.12.new", ofNoSave, ".probe-77", "StaticData.db.77.new", "Zor24_save_TEMP"];
        var kept = Directory.GetFiles(DataFolder.Root).Order(StringComparer.Ordinal).ToList();
        foreach (string file in leftovers.Select(DataFolder.PathOf))
            File.WriteAllText(file, "half");
        Save.DeleteLeftovers();
        Save.SaveData(Slot, showAnimation: true, firstSave: false);
        Assert.Equal(kept, Directory.GetFiles(DataFolder.Root).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void TheLastFourDaysAreKeptAsCopies()
    {
        Save.CurrentSlot = Slot;
        Save.EnableSaveSnapshots = true;
        File.WriteAllText(Save.GetDatabaseFilePath(Slot), "history");
        var first = game.CurrentDate;
        for (int day = 0; day < 5; day++)
        {
            game.CurrentDate = first.AddDays(day);
            SaveFirst(Slot);
            SaveFirst(Slot);
        }
        var copies = Directory.GetFiles(Save.SnapshotFolderPath).Select(file => Path.GetFileName(file)).ToList();
        Assert.Equal(8, copies.Count);
        Assert.DoesNotContain(copies, name => name.Contains("_2023_07_07", StringComparison.Ordinal));
        Assert.Contains(Save.SaveFileName(Slot) + "_2023_07_11", copies);
    }

    /// <summary>The morning of the user's first match, for which his team is ready.</summary>
    private Fixture GoToFirstMatch()
    {
        var match = FirstMatch;
        new ContinueRun(game).To(match.Time.Date.AddHours(10));
        var side = new Team { teamID = game.CurrentManagedClubId };
        side.PickClubTeam(game.CurrentManagedClub.currentTactics.inst!.formationid, Team.PickStrongest);
        side.lineup.CopyTo(game.CurrentManagedClub.currentTactics.lineUp, 0);
        return match;
    }

    /// <summary>Fails with the names of the parts of the career that differ.</summary>
    private static void AssertSame(string fingerprint, Game game) =>
        Assert.Empty(CareerFingerprint.Of(game).Split(' ').Except(fingerprint.Split(' ')));

    /// <summary>Spends 25 of 100 credits.</summary>
    private static void Buy()
    {
        CustomerDataController.SetCreditAmount(100, "");
        CustomerDataController.ConsumeItem(0, 25, "", () => { });
    }

    private static void SaveFirst(int slot) => Save.SaveData(slot, showAnimation: true, firstSave: true);

    private static void FlipBit(string file, int place)
    {
        byte[] content = File.ReadAllBytes(file);
        content[place] ^= 1;
        File.WriteAllBytes(file, content);
    }

    private static DateTime Date(string text) => DateTime.Parse(text, CultureInfo.InvariantCulture);

    private sealed class Clock : TimeProvider
    {
        public DateTimeOffset Now { get; set; } = new(2026, 1, 2, 3, 4, 5, TimeSpan.Zero);

        public override DateTimeOffset GetUtcNow() => Now;
    }
}
