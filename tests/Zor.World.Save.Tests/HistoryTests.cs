namespace Zor.World.Tests;

/// <summary>What a career stores beside its game file: played matches, past seasons, injuries and the wishes of clubs.</summary>
[Collection(ProcessWide.Name)]
public sealed class HistoryTests : IClassFixture<FewCountries>, IDisposable
{
    private const int Slot = 4;

    private readonly TimeProvider clock = AppState.Clock;
    private Game game;

    public HistoryTests(FewCountries world)
    {
        Assert.NotNull(world);
        Shell.Current = new HeadlessShell();
        // Saves are told apart by their time.
        AppState.Clock = TimeProvider.System;
        game = FewCountries.NewCareer();
    }

    private static string HistoryFile => Save.GetDatabaseFilePath(Slot);

    private List<Fixture> Played =>
        game.g_season.Schedule.schedule.SelectMany(set => set.Fixtures).Where(fixture => fixture.IsPlayed).ToList();

    public void Dispose()
    {
        Save.CurrentSlot = Save.LastSelectedSaveSlot = -1;
        Save.LoadGameFailure = false;
        foreach (string file in Kept().Append(HistoryFile))
            File.Delete(file);
        Shell.Current = new HeadlessShell();
        AppState.Clock = clock;
    }

    /// <summary>Saving moves the matches of other clubs out of memory, without losing any part of them.</summary>
    [Fact]
    public void StoredMatchesComeBackWithAllThatHappened()
    {
        new ContinueRun(game).To(new DateTime(2023, 9, 20));
        var before = Played.ConvertAll(Told);
        Assert.Contains(before, match => match.Contains("red", StringComparison.Ordinal));
        Store();
        Assert.Equal([true, false], Played.Select(match => match.IsForClub(game.CurrentManagedClubId)).Distinct().OrderDescending());
        Assert.All(Played, match => Assert.Equal(match.IsForClub(game.CurrentManagedClubId), !match.IsOnlyStored));
        Load();
        Assert.All(Played, match => Assert.True(match.IsOnlyStored));
        foreach (var match in Played)
            match.RestoreFromSQL();
        Assert.Equal(before, Played.ConvertAll(Told));
        // They need not be stored a second time.
        Assert.All(Played, match => Assert.True(match.fixtureId >= 0));
    }

    [Fact]
    public void WhoHasComeAndGoneIsCountedAndKept()
    {
        new ContinueRun(game).To(new DateTime(2023, 9, 2));
        var clubs = game.g_ClubData.Values;
        Assert.Contains(clubs, club => club.squadActivityController.CurrentWindowIncome > 0);
        Assert.All(clubs, club => Assert.Equal(club.squad.SquadActivity.Income, club.squadActivityController.CurrentWindowIncome));
        Assert.All(clubs, club => Assert.Equal(club.squad.SquadActivity.Expend, club.squadActivityController.CurrentWindowExpenditure));
        Store();
        var rows = Rows();
        Assert.Equal(5 * clubs.Count, rows.Count);
        Assert.Equal([(0, 0), (0, 1), (0, 2), (0, 3), (1, 99)], rows.Take(5).Select(row => (row.Period, row.Role)));
        // Of everybody who was sold, the season's row knows as much as those of his position.
        Assert.Equal(
            rows.Where(row => row.Period == 0).Sum(row => row.SoldCount),
            rows.Where(row => row.Period == 1).Sum(row => row.SoldCount)
        );
        Load();
        game.sqLiteService.squadActivityRoleDataTbl.Persist();
        Assert.Equal(rows.ConvertAll(Told), Rows().ConvertAll(Told));
        // A later save has what has changed since.
        var club = game.g_ClubData.Values.First();
        club.squadActivityController.Activity(club.squad.playerData.First(), 5, eSquadAction.Sold);
        Store();
        Assert.Equal(rows[4].Income + 5, Rows()[4].Income);

        List<SquadActivityRoleDataRec> Rows() => [.. game.sqLiteService.squadActivityRoleDataTbl.GetItems()];

        static string Told(SquadActivityRoleDataRec row) => System.Text.Json.JsonSerializer.Serialize(row);
    }

    /// <summary>
    /// Also when the user leaves after the change of seasons without saving, or puts an older game file beside a later history, and plays
    /// through it again.
    /// </summary>
    [Fact]
    public void ASeasonBecomesOneSetOfLines()
    {
        new ContinueRun(game).To(new DateTime(2024, 6, 20));
        int season = game.g_season.FindCurrentSeasonID();
        var player = game.g_PlayerData.Values.MaxBy(player => player.HasCareerStats ? player.CareerStats.SeasonStats.AllStats.Count : 0)!;
        var lines = player.CareerStats.SeasonStats.AllStats.ConvertAll(Told);
        Assert.True(lines.Count > 1);
        Store();
        string file = Save.GetGameFilePath(Slot);
        byte[] older = File.ReadAllBytes(file),
            later = [];
        for (int time = 0; time < 3; time++)
        {
            if (time == 2)
            {
                Store();
                later = File.ReadAllBytes(HistoryFile);
                File.WriteAllBytes(file, older);
            }
            Load();
            Assert.Equal((false, time == 2), (Save.HasLostHistory, game.sqLiteService.HasGoneBack));
            // In July these matches leave the history, and their ids must not lead to others.
            Assert.All(Played, match => Assert.Equal(time < 2, match.IsOnlyStored));
            Assert.Empty(Lines());
            new ContinueRun(game).To(new DateTime(2024, 7, 3));
            Assert.Equal(lines, Lines());
            Assert.Empty(game.g_PlayerData[player.Id].CareerStats.SeasonStats.AllStats);
        }
        Store();
        Assert.Equal(later, File.ReadAllBytes(Assert.Single(Kept())));
        Load();
        Assert.Equal(lines, Lines());
        var seasons = PlayerSeason.AllOf(game.g_PlayerData[player.Id]);
        Assert.Equal(
            [("2024/2025", true, 0), ("2023/2024", false, lines.Count)],
            seasons.Select(year => (year.Id, year.IsRunning, year.Club.Count))
        );

        List<string> Lines() => game.sqLiteService.careerTbl.SeasonCareerStatsForPlayerId(player.Id, season).ConvertAll(Told);
    }

    /// <summary>A past season has the same table as when it ended, and the scorers of its matches.</summary>
    [Fact]
    public void ThePastCanBeLookedUp()
    {
        var club = game.CurrentManagedClub.Club;
        new ContinueRun(game).To(new DateTime(2024, 6, 20));
        Assert.Empty(PastSeason.Of(club.AssociationID));
        var league = game.g_season.Leagues.Find(league => league.ClubID.Contains(club.ID))!;
        short id = league.LeagueDataID;
        var table = Enumerable.Range(0, league.NumClubs).Select(place => (league.GetClubAtPos(place), PointsAt(place))).ToList();
        var (scorer, goals) = game
            .g_PlayerData.Select(player => (player.Key, player.Value.CareerStats.CurrentLeagueStats(id)?.GetStat(StatType.Goal) ?? 0))
            .MaxBy(player => player.Item2);
        new ContinueRun(game).To(new DateTime(2024, 7, 3));
        Store();
        Load();
        var past = Assert.Single(PastSeason.Of(club.AssociationID));
        var places = past.TableOf(id);
        Assert.Equal(table, places.ConvertAll(place => (place.Club, place.Figures!.Value.Points)));
        Assert.Equal(places.Sum(place => place.Figures!.Value.For), places.Sum(place => place.Figures!.Value.Against));
        Assert.Equal((SeasonEnding.Champions, SeasonEnding.Relegated), (places[0].Ending, places[^1].Ending));
        Assert.Equal(places.Find(place => place.Club == club.ID), Assert.Single(PastSeason.OfClub(game.g_ClubData[club.ID])));
        Assert.Equal(goals, PastSeason.PlayersOf(past.Id, CompetitionType.League, id)[scorer].GetStat(StatType.Goal));

        int PointsAt(int place)
        {
            int at = league.ClubIX[place];
            return 3 * league.GamesWon[at] + league.GamesDrawn[at];
        }
    }

    /// <summary>Super cups are decided in August. A year later, the old result must not name the new winner.</summary>
    [Fact]
    public void FinalsOfTheSummerBelongToTheSeasonThatFollows()
    {
        new ContinueRun(game).To(new DateTime(2024, 6, 20));
        var won = game
            .g_season.Cups.Where(cup => cup.InCup.Count == 1)
            .ToDictionary(cup => cup.CupDataID, cup => (cup.AssocID, Winner: cup.InCup[0], Final: cup.Turn[^1].Date));
        Assert.Contains(won.Values, cup => cup.Final.Year == 2023);
        Assert.Contains(won.Values, cup => cup.Final.Year == 2024);
        new ContinueRun(game).To(new DateTime(2024, 8, 20));
        foreach (var (id, (country, winner, final)) in won)
        {
            string season = PastSeason.Of(country)[0].Id;
            short year = PastSeason.YearOf(season, CompetitionType.Cup, id);
            Assert.Equal((final.Year, winner), (year, game.g_CupData[id].Honours[year]));
            int player = PastSeason
                .PlayersOf(season, CompetitionType.Cup, id)
                .First(one => one.Value.ClubId == winner && one.Value.TotalAppearances > 0)
                .Key;
            var past = PlayerSeason.AllOf(game.g_PlayerData[player]).Find(one => one.Id == season)!;
            Assert.Contains(past.Club, entry => entry.CompetitionStatsInfo.Id == id && past.HasWon(entry));
        }
    }

    [Fact]
    public void InjuriesAndWishesComeBackAndWhoHasRecoveredStaysFit()
    {
        int[] players = [.. game.g_PlayerData.Keys.Take(3)];
        var today = game.CurrentDate;
        foreach (int id in players)
            game.g_injuredPlayers.AddPlayerInjury(id, today.AddDays(-2), today.AddDays(20), id % 7);
        game.g_injuredPlayers.Recovered(players[1]);
        var club = game.g_ClubData.Values.First(club =>
            club.TransferDecisions.RequiredPositions.Exists(target => target.PlayerToReplace != null)
        );
        var wishes = club.TransferDecisions.RequiredPositions.ConvertAll(Told);
        Store();
        using (var file = new SQLite.SQLiteConnection(HistoryFile))
            Assert.Equal(1, file.Insert(new ClubTransferRequirementsRec { ClubId = short.MaxValue }));
        Load();
        Assert.False(Save.HasLostHistory);
        var register = game.g_injuredPlayers;
        Assert.Equal([players[0], players[2]], register.Injuries.Keys);
        Assert.Equal((today.AddDays(20), players[2] % 7), (register.Injuries[players[2]].End, register.Injuries[players[2]].Type));
        Assert.Single(register.InjuriesThisSeason[players[1]]);
        Assert.Equal(wishes, game.g_ClubData[club.ID].TransferDecisions.RequiredPositions.ConvertAll(Told));

        static string Told(TransferTarget target) =>
            $"{target.PlayerToReplace?.Id} {target.AdjustedRating} {target.Age} {target.PositionInFormation} {target.Reason}";
    }

    /// <summary>A transfer of June belongs to the season that ends then, even if it is stored in July.</summary>
    [Fact]
    public void MovesKeepTheirSeasonAndTheirSecrets()
    {
        var market = game.transfersControllerInstance.HistoryManager;
        int[] players = [.. game.g_PlayerData.Keys.Take(3)];
        short[] clubs = [.. game.g_ClubData.Keys.Take(2)];
        new ContinueRun(game).To(new DateTime(2024, 6, 29));
        string season = Season.GetCurrentSeasonID();
        market.AddTransfer(
            new TransferBase
            {
                PlayerId = players[0],
                ClubBidFromId = clubs[0],
                ClubBidToId = clubs[1],
                Amount = 5000,
                IsUndisclosed = true,
            }
        );
        market.AddTransfer(
            new TransferBase
            {
                PlayerId = players[1],
                ClubBidFromId = clubs[1],
                ClubBidToId = clubs[0],
                Type = eType.Loan,
            }
        );
        market.AddTransfer(
            new TransferBase
            {
                PlayerId = players[2],
                ClubBidToId = clubs[0],
                Type = eType.FreeAgent,
            }
        );
        new ContinueRun(game).To(new DateTime(2024, 7, 3));
        Assert.NotEqual(season, Season.GetCurrentSeasonID());
        int all = market.TransferHistory.Count;
        Store();
        Assert.Empty(market.TransferHistory);
        Load();
        market = game.transfersControllerInstance.HistoryManager;
        Assert.Equal(all, market.History.Count);
        var move = market.HistoryForPlayer(players[0])[^1];
        Assert.Equal(
            (clubs[0], clubs[1], 5000, true, season),
            (move.ClubBidFromId, move.ClubBidToId, move.Amount, move.IsUndisclosed, move.SeasonId)
        );
        var transfers = game.sqLiteService.transferHistoryTbl.GetHistoryForSeason(season);
        Assert.Contains(transfers, transfer => transfer.PlayerId == players[0]);
        Assert.All(transfers, transfer => Assert.Equal(eType.Transfer, transfer.Type));
        Assert.All(market.SeasonHistory(), transfer => Assert.NotEqual(season, transfer.SeasonId));
    }

    [Fact]
    public void TheTeamOfTheYearIsNotThatOfAMonth()
    {
        var league = game.g_season.Leagues[0];
        int[] keys = [.. game.g_PlayerData.Keys.Take(22)];
        league.AddTeamOfTheMonth(9, Eleven(keys[..11]));
        league.AddTeamOfTheYear(Eleven(keys[11..]));
        Store();
        Load();
        league = game.g_season.Leagues[0];
        string season = game.g_season.SeasonID;
        Assert.Equal(keys[..11], league.GetTeamOfTheMonthAwards(season, 9).Select(player => player.playerId));
        Assert.Equal(keys[11..], league.GetTeamOfTheYearAwards(season).Select(player => player.playerId));
        Assert.Empty(league.GetTeamOfTheMonthAwards(season, 10));
        Assert.Equal(11, game.sqLiteService.playerAwardTbl.GetSeasonAward(AwardType.LeagueTeamMonth, season).Count);
    }

    /// <summary>The announcement takes them in their stored order, with the winner first.</summary>
    [Fact]
    public void WorldAwardsKeepTheirOrderUntilTheyAreTold()
    {
        var awards = game.sqLiteService.playerAwardTbl;
        string season = game.g_season.SeasonID;
        game.CurrentDate = new DateTime(2024, 1, 5);
        AwardType[] given =
        [
            AwardType.WorldPlayerYear,
            AwardType.WorldPlayerYearRunnerUp,
            AwardType.Goal50,
            AwardType.WorldGKYear,
            AwardType.WorldGKYearRunnerUp,
        ];
        int[] players = [.. game.g_PlayerData.Keys.Take(given.Length)];
        foreach (var (type, player) in given.Zip(players))
            game.g_PlayerData[player].AddAward(type, 0, 0, 0);
        Assert.Equal(
            [players[0], players[1], players[3], players[4]],
            awards.LastSeasonsAwardWinners(season).Select(winner => winner.playerid)
        );
        Assert.Equal(12, Assert.Single(awards.GetCurrentSeasonAwards(players[0], season)).month);
        awards.RemoveRunnersUp();
        Assert.Equal([players[0], players[3]], awards.LastSeasonsAwardWinners(season).Select(winner => winner.playerid));
    }

    /// <summary>All rows that the failed save had written are taken back, and the next save writes them.</summary>
    [Fact]
    public void AFailedSaveTakesItsRowsBack()
    {
        Store();
        byte[] last = File.ReadAllBytes(HistoryFile);
        new ContinueRun(game).To(new DateTime(2023, 8, 20));
        var before = Played.ConvertAll(Told);
        game.g_injuredPlayers.Injuries[-1] = null!;
        Store(works: false);
        Assert.All(Played, match => Assert.Equal(-1, match.fixtureId));
        Assert.Equal(0, game.sqLiteService.fixtureTableManager.fixtureTbl.LastId);
        Assert.Equal(last, File.ReadAllBytes(HistoryFile));
        game.g_injuredPlayers.Injuries.Remove(-1);
        Store();
        Load();
        game.g_season.Schedule.RestorePlayedFixtures();
        Assert.Equal(before, Played.ConvertAll(Told));
    }

    [Theory]
    [InlineData("text")]
    [InlineData("cut")]
    [InlineData("overwritten")]
    public void ADamagedHistoryIsRefusedAndTheCareerGoesOn(string damage)
    {
        new ContinueRun(game).To(new DateTime(2023, 8, 20));
        Store();
        byte[] content = File.ReadAllBytes(HistoryFile);
        if (damage == "overwritten")
            content.AsSpan(content.Length / 2, 20000).Fill(7);
        byte[] damaged = damage switch
        {
            "text" => [.. "Dear diary, today"u8],
            "cut" => content[..(content.Length / 3)],
            _ => content,
        };
        File.WriteAllBytes(HistoryFile, damaged);
        Load();
        Assert.True(Save.HasLostHistory);
        Assert.Equal(damaged, File.ReadAllBytes(HistoryFile));
        new ContinueRun(game).To(new DateTime(2023, 9, 1));
        Store();
        Assert.Equal(damaged, File.ReadAllBytes(HistoryFile + ".bad"));
        Load();
        Assert.False(Save.HasLostHistory);
        Assert.Contains(Played, match => match.IsOnlyStored);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AHistoryThatIsGoneOrSomebodyElsesIsTold(bool isThere)
    {
        new ContinueRun(game).To(new DateTime(2023, 8, 20));
        Store();
        if (isThere)
            using (var file = new SQLite.SQLiteConnection(HistoryFile))
                file.Execute("update SaveInfoRec set SaveDateServerTimeTicks = 'another'");
        else
            File.Delete(HistoryFile);
        Load();
        Assert.True(Save.HasLostHistory);
        Assert.All(Played, match => Assert.False(match.IsOnlyStored));
        Store();
        Assert.Equal(isThere, File.Exists(HistoryFile + ".bad"));
        Load();
        Assert.False(Save.HasLostHistory);
    }

    /// <summary>As in a folder that is being synchronised, where the game file has come first.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ASaveKeepsAHistoryThatHasComeLate(bool isOlderThere)
    {
        new ContinueRun(game).To(new DateTime(2023, 8, 16));
        Store();
        byte[] older = File.ReadAllBytes(HistoryFile);
        int known = Moves();
        new ContinueRun(game).To(new DateTime(2023, 8, 20));
        game.g_season.Schedule.RestorePlayedFixtures();
        var (matches, moves) = (Played.ConvertAll(Told), Moves());
        Store();
        byte[] right = File.ReadAllBytes(HistoryFile);
        File.Delete(HistoryFile);
        if (isOlderThere)
            File.WriteAllBytes(HistoryFile, older);
        Load();
        Assert.Equal((true, isOlderThere ? known : 0), (Save.HasLostHistory, Moves()));
        Assert.Equal(isOlderThere, Played.Exists(match => match.IsOnlyStored));
        new ContinueRun(game).To(new DateTime(2023, 8, 24));
        Store();
        Assert.Empty(Kept());
        new ContinueRun(game).To(new DateTime(2023, 8, 28));
        File.WriteAllBytes(HistoryFile, right);
        _ = DamagedFiles.TakeNews().Count();
        Store();
        Store();
        string kept = Assert.Single(Kept());
        Assert.Equal(right, File.ReadAllBytes(kept));
        Assert.Contains(Path.GetFileName(kept), Assert.Single(DamagedFiles.TakeNews()), StringComparison.Ordinal);
        Load();
        Assert.False(Save.HasLostHistory);

        // The user puts it back. The other one has given the same ids to other matches.
        File.Move(kept, HistoryFile, overwrite: true);
        Load();
        Assert.Equal((true, moves), (Save.HasLostHistory, Moves()));
        game.g_season.Schedule.RestorePlayedFixtures();
        Assert.Equal(matches, Played.FindAll(match => match.fixtureClubs != null).ConvertAll(Told));

        int Moves() => game.transfersControllerInstance.HistoryManager.History.Count;
    }

    /// <summary>In a synchronised folder, the game file may come from one machine and the history from another.</summary>
    [Fact]
    public void ACareerKeepsTheHistoryThatTwoMachinesHaveInCommon()
    {
        new ContinueRun(game).To(new DateTime(2023, 8, 16));
        game.g_season.Schedule.RestorePlayedFixtures();
        var matches = Played.ConvertAll(Told);
        int moves = game.transfersControllerInstance.HistoryManager.History.Count;
        Store();
        byte[][] common = [File.ReadAllBytes(Save.GetGameFilePath(Slot)), File.ReadAllBytes(HistoryFile)];
        new ContinueRun(game).To(new DateTime(2023, 8, 28));
        Store();
        byte[] other = File.ReadAllBytes(HistoryFile);
        File.WriteAllBytes(Save.GetGameFilePath(Slot), common[0]);
        File.WriteAllBytes(HistoryFile, common[1]);
        Load();
        game.Random.SetSeed(99);
        new ContinueRun(game).To(new DateTime(2023, 8, 24));
        Store();
        File.WriteAllBytes(HistoryFile, other);
        Load();
        Assert.Equal((true, false), (Save.HasLostHistory, game.sqLiteService.HasGoneBack));
        Assert.Equal(moves, game.transfersControllerInstance.HistoryManager.History.Count);
        Assert.Empty(game.g_injuredPlayers.Injuries);
        game.g_season.Schedule.RestorePlayedFixtures();
        Assert.Equal(matches, Played.FindAll(match => match.fixtureId >= 0).ConvertAll(Told));
        Store();
        Assert.Equal(other, File.ReadAllBytes(Assert.Single(Kept())));
        Load();
        Assert.False(Save.HasLostHistory);

        // The game on the other machine is too old to note where the tables ended with each save.
        File.WriteAllBytes(HistoryFile, other);
        using (var file = new SQLite.SQLiteConnection(HistoryFile))
            file.Execute("update SaveInfoRec set LastIds = null");
        Load();
        Assert.Equal((true, 0), (Save.HasLostHistory, game.transfersControllerInstance.HistoryManager.History.Count));
        Assert.All(Played, match => Assert.False(match.IsOnlyStored));
    }

    /// <summary>The game file is new already, but the new part of the history waits in a file beside it, or is only half written.</summary>
    [Fact]
    public void ASaveThatWasKilledBetweenItsFilesIsFinishedByTheNextStart()
    {
        new ContinueRun(game).To(new DateTime(2023, 9, 1));
        Store();
        byte[] last = File.ReadAllBytes(HistoryFile);
        new ContinueRun(game).To(new DateTime(2023, 9, 8));
        using (new FileStream(HistoryFile, FileMode.Open, FileAccess.Read, FileShare.None))
            Store();
        string waiting = Assert.Single(Directory.GetFiles(DataFolder.Root, "*.new"));
        byte[] changes = File.ReadAllBytes(waiting);
        Assert.InRange(changes.Length, 1, new FileInfo(HistoryFile).Length / 2);
        // If something goes wrong now, the copy must have them too.
        Save.CurrentSlot = Slot;
        Save.KeepGoodSave();
        Assert.True(Save.GoBackToGoodSave());
        Save.ForgetGoodSave();
        StartAnew(Slot);
        // The history comes from a disc, and the game was killed again while it was written.
        File.WriteAllBytes(waiting, changes);
        File.SetAttributes(HistoryFile, FileAttributes.ReadOnly);
        StartAnew(Slot);
        Assert.Empty(Directory.GetFiles(DataFolder.Root, "*.new"));
        // Older games left a whole history beside the last one.
        File.Move(HistoryFile, HistoryFile + ".0cs3yv4u.rt1.new");
        File.WriteAllBytes(HistoryFile, last);
        StartAnew(Slot);
        // The files were copied from another data folder, and get a new name here.
        File.WriteAllBytes(waiting, changes);
        foreach (var part in new DirectoryInfo(DataFolder.Root).GetFiles($"Zor24_*_{Slot}_*"))
            part.MoveTo(DataFolder.PathOf(part.Name.Replace($"_{Slot}_", $"_{Slot + 1}_", StringComparison.Ordinal)));
        StartAnew(Slot + 1);
        Save.DeleteSaveGame(Slot + 1);

        void StartAnew(int slot)
        {
            Save.DeleteLeftovers();
            Save.CheckForNewlyDroppedSaveFiles();
            Load(slot);
            Assert.False(Save.HasLostHistory);
            Assert.All(Played, match => Assert.True(match.IsOnlyStored));
            Assert.Contains(Played, match => match.Time > new DateTime(2023, 9, 1));
        }
    }

    /// <summary>Nobody knows then what belongs to the future, and a part that is there twice is better than none.</summary>
    [Fact]
    public void AnOlderGameFileKeepsAHistoryThatDoesNotKnowWhereItEnded()
    {
        new ContinueRun(game).To(new DateTime(2023, 8, 20));
        Store();
        byte[] older = File.ReadAllBytes(Save.GetGameFilePath(Slot));
        game.sqLiteService.saveInfoTbl.dbConnection.Execute("update SaveInfoRec set LastIds = null");
        Store();
        File.WriteAllBytes(Save.GetGameFilePath(Slot), older);
        Load();
        Assert.Equal((false, false), (Save.HasLostHistory, game.sqLiteService.HasGoneBack));
        Assert.All(Played, match => Assert.True(match.IsOnlyStored));
    }

    /// <summary>A cleaner may do that, or another computer on a disk without locks.</summary>
    [Fact]
    public void ASaveIsRepeatedWhenItsHistoryIsDeletedOnTheWay()
    {
        Store();
        new ContinueRun(game).To(new DateTime(2023, 8, 20));
        int deletions = 4;
        Logs.Written += Delete;
        // All attempts of the first save fail. The file that they leave is not from another game.
        Save.SaveData(Slot, showAnimation: true, firstSave: false);
        Save.SaveData(Slot, showAnimation: true, firstSave: false);
        Assert.Equal(0, deletions);
        Load();
        Assert.False(Save.HasLostHistory);

        void Delete(LogType type, string text, string stack)
        {
            if (text != "Saved")
                return;
            if (--deletions == 0)
                Logs.Written -= Delete;
            File.Delete(Assert.Single(Directory.GetFiles(DataFolder.Root, "*.new")));
        }
    }

    /// <summary>Most of a season's history is its matches, which are deleted in July.</summary>
    [Fact]
    public void AHistoryIsSmallAgainAfterTheSeason()
    {
        new ContinueRun(game).To(new DateTime(2024, 6, 20));
        Store();
        long full = new FileInfo(HistoryFile).Length;
        new ContinueRun(game).To(new DateTime(2024, 7, 3));
        Store();
        Assert.InRange(new FileInfo(HistoryFile).Length, 1, full / 2);
        Load();
        Assert.False(Save.HasLostHistory);
    }

    /// <summary>While another program locks the history, the next parts wait in files beside it, and none gets lost.</summary>
    [Fact]
    public void ACareerIsSavedAlthoughItsHistoryHasToWait()
    {
        Store();
        // A folder in its place can't be replaced by a file, on any system.
        File.Delete(HistoryFile);
        Directory.CreateDirectory(HistoryFile);
        for (int day = 20; day < 22; day++)
        {
            new ContinueRun(game).To(new DateTime(2023, 8, day));
            Store();
        }
        string waiting = Assert.Single(Directory.GetFiles(DataFolder.Root, "*.new"));
        game.g_injuredPlayers.Injuries[-1] = null!;
        Store(works: false);
        Assert.Equal([waiting], Directory.GetFiles(DataFolder.Root, "*.new"));
        Directory.Delete(HistoryFile);
        Load();
        Assert.False(Save.HasLostHistory);
        Assert.Equal(new DateTime(2023, 8, 21), game.CurrentDate);
        Assert.All(Played, match => Assert.True(match.IsOnlyStored));
        Assert.Equal((true, false), (File.Exists(HistoryFile), File.Exists(waiting)));
    }

    /// <summary>The players in the order of the eleven, from left to right in each line.</summary>
    private static BestTeamDictionary Eleven(int[] players)
    {
        var team = new BestTeamDictionary();
        int[] positions =
        [
            (int)PlayerPosition.GK,
            Constants.DefenceLeftMask,
            (int)PlayerPosition.DC,
            (int)PlayerPosition.DC,
            Constants.DefenceRightMask,
            Constants.MidfieldLeftMask,
            Constants.MidfieldCentreMask,
            Constants.MidfieldCentreMask,
            Constants.MidfieldRightMask,
            Constants.ForwardCentreMask,
            Constants.ForwardCentreMask,
        ];
        foreach (var line in positions.Zip(players).GroupBy(place => place.First))
            team.Add(line.Key, line.Select(place => new PlayerForBestTeam { playerId = place.Second }).ToList());
        return team;
    }

    private static string[] Kept() => Directory.GetFiles(DataFolder.Root, Path.GetFileName(HistoryFile) + ".bad*");

    private static void Store(bool works = true)
    {
        bool saved = Save.TrySaveGame(Slot, showAnimation: false, firstSave: true);
        Assert.Equal(works, saved);
    }

    private static string Told(StatContainer entry) =>
        $"{entry.ClubId} {entry.CompetitionStatsInfo.Type} {entry.CompetitionStatsInfo.Id}: {string.Join(' ', Enum.GetValues<StatType>().SkipLast(2).Select(type => entry[type]))}";

    private static string Told(Fixture match) =>
        string.Join(
            "; ",
            [
                $"{match.Time} {match.HomeTeamID} {match.AwayTeamID}",
                .. match.goal.Select(goal => $"goal {goal.playerid} {goal.time} {goal.type}"),
                .. match.assist.Select(pass => $"pass {pass.playerid} {pass.time} {pass.type}"),
                .. match.yellow.Select(card => $"yellow {card.playerid} {card.time}"),
                .. match.red.Select(card => $"red {card.playerid} {card.time}"),
                .. match.injury.Select(injury => $"injury {injury.playerid} {injury.time} {injury.type} {injury.length}"),
                .. match.sub.Select(change => $"change {change.playeroffid} {change.playeronid} {change.time}"),
                .. match.fixtureClubs!.Select(side =>
                    $"{side.clubId} {side.managerId} {side.possession} {side.shotsongoal} {side.shotsontarget} {side.corners} {side.formationId}"
                ),
                .. match
                    .fixtureClubs!.SelectMany(side => side.playerFixtureData)
                    .Select(player => $"{player.Id} {player.timeStarted} {player.timeFinished} {player.performance}"),
            ]
        );

    private void Load(int slot = Slot)
    {
        Assert.True(Save.LoadData(slot));
        Save.CurrentSlot = -1;
        game = Game.GetInstance();
    }
}
