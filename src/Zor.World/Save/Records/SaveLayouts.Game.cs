namespace Zor.World;

/// <remarks>The root records.</remarks>
internal static partial class SaveLayouts
{
    private const int FirstWithPastTournament = 36;

    /// <summary>
    /// The records of a career in the order of the file. They are read in stages, so that the loading page can show progress.
    /// </summary>
    public static readonly SaveType<Game>[] GameStages =
    [
        new SaveType<Game>()
            .Rows(g => g.App, g => g.g_currUser, g => g.Matchday.SaveSeed, g => g.g_scheduledMessages, g => g.g_nextScheduledMessageDate)
            .Known(g => g.g_tacticinfo, g => g.g_tacticaction)
            .Rows(g => g.g_tm_aim, g => g.g_bringUpToDate, g => g.Matchday.FlowPosition, g => g.g_association_seasonlog)
            .Known(g => g.g_competitions),
        new SaveType<Game>()
            .Rows(g => g.g_continental_seasonlog, g => g.g_tm)
            .Gone<Season>(SavedParts.FirstWithSeason, season => Open.g_season = season)
            .Rows(g => g.g_association)
            .Known(g => g.g_CountryData, g => g.g_InternationalTeam, g => g.g_CupData)
            .Gone<OrderedDictionary<int, PlayerData>>(SavedParts.FirstWithPlayers, players => Open.g_PlayerData = new(players.Values))
            .Rows(g => g.g_PlayerData_NextPlayerID, g => g.g_ClubData, g => g.g_ClubDataLastClubIndex)
            .Known(g => g.g_LeagueData, g => g.g_UnplayableLeagueData, g => g.g_StadiumData)
            .Rows(g => g.g_StadiumDataIDLookup),
        new SaveType<Game>()
            .Rows(
                g => g.g_ManagerController,
                g => g.g_PlayerData_ManagedRating,
                g => g.g_PlayerData_ManagedAttributes,
                g => g.FacilityManager
            )
            .Rows(g => g.g_scoutManager, g => g.g_trainingManager),
        new SaveType<Game>()
            .Rows(
                g => g.g_youthManager,
                g => g.g_staffdata,
                g => g.g_staffdata_nextstaffid,
                g => g.staffCreationQueue,
                g => g.g_stafftransferbids
            )
            .Rows(g => g.g_staffdata_attributes, g => g.g_player_respawnprofile, g => g.g_eq_tmstats, g => g.g_fixtureTime)
            .Row(WriteManagedClub, ReadManagedClub, g => g.managedClub)
            .Rows(g => g.ManagedClubProfile, g => g.ManagedClubCountryID),
        new SaveType<Game>()
            .Rows(g => g.g_startClubID, g => g.g_clubRating, g => g.CurrentDate, g => g.StartDate, g => g.Seed, g => g.g_ClubFacilities)
            .Rows(
                g => g.g_StadiumPieceConstructionFinish,
                g => g.g_StadiumUpgradeInProgress,
                g => g.g_BuildingSeats,
                g => g.g_PrevStandLevel
            )
            .Rows(g => g.ChosenCountries)
            .Known(g => g.transfersControllerInstance)
            // Reports of coaches, which were never used.
            .Gone<List<int>>(20)
            .Rows(g => g.jobApplicationManager, g => g.g_LeagueFinances, g => g.g_LeagueFinanceSchedule, g => g.BalanceSheetTime)
            .Rows(g => g.CaCGameOverManager)
            .Optional(g => g.g_matchday_nextfix)
            .Rows(
                g => g.playerConcernsScheduler,
                g => g.g_startLeagueID,
                g => g.photoFileManager.PhotoURLDictionary,
                g => g.eventSystemController
            )
            .Rows(g => g.managerCreationSaveData, g => g.InternationalController, g => g.ConferencePlayoffs, g => g.PreSeasonCompetitions)
            .Rows(g => g.IsPreSeasonShown)
            .Row(WritePreSeasonEvent, ReadPreSeasonEvent, g => g.IsPreSeasonActive, g => g.PreSeasonEvent)
            .Since(8, g => g.ManagedInternationalTeamProfile)
            .Since(19, g => g.PlayerRespawnClubManager, g => g.NumGamesPlayedThisSeason, g => g.NextContractExpiryWarningDate)
            .Since(19, g => g.PaidOrders, g => g.IsChangedByDeveloper)
            // The wording used last for each kind of message, by its number.
            .Gone<OrderedDictionary<int, int>>(26, since: 21)
            .Since(26, g => g.LastSaid)
            // These are in other records of the file, or in the history.
            .Forgets(g => g.g_PlayerData, g => g.g_season, g => g.IsCreateClubSave, g => g.LastHourWorked, g => g.UnfinishedRollOvers)
            .Forgets(g => g.Random, g => g.g_injuredPlayers, g => g.sqLiteService, g => g.sqLiteDataService)
            // These are in the shipped data or in the data pack.
            .Forgets(g => g.g_InternationalCupData, g => g.g_LicencedKits, g => g.FirstSeasonGoal50)
            .Forgets(g => g.g_playerDataIDLookup, g => g.g_ClubDataIDLookup)
            // This is stored with the user's club.
            .Forgets(g => g.CaCData)
            // The statistics of a match are added to the season's as soon as it is over.
            .Forgets(g => g.LastMatchStats)
            // These are worked out from the players when they are needed.
            .Forgets(g => g.LeagueRatingCache)
            .ForgetsHidden<Game>("activePlayers", "namesakeIds")
            // Only the preview of the next match names them.
            .ForgetsHidden<Matchday>("replaced")
            // These are about how the game has run since it was started.
            .Forgets(g => g.Health, g => g.LoopController, g => g.IsBeingRead)
            .ForgetsHidden<Game>("StepFailed", "hasFailed")
            // These are empty at the end of each day.
            .Forgets(g => g.Training, g => g.g_futureRespQueue),
    ];

    public static void WriteGame(SaveWriter writer, Game game)
    {
        foreach (var stage in GameStages)
            stage.Write(writer, game);
    }

    private static void AddGame()
    {
        Record<App>()
            .Row((writer, _) => writer.Write(Save.CurrentVersion), (reader, _) => reader.Version = Readable(reader.Read<int>()))
            .Rows(a => Game.GetInstance().Matchday.SaveSeed, a => a.ClubMessagesEnabled, a => a.g_loadingSaveGame, a => a.g_taskListManager)
            .Rows(a => a.ManagerPoints, a => a.ManagerLevel, a => a.ClubPoints, a => a.LastSaveServerTimeTicks)
            // Reports of coaches, which were never used.
            .Gone<List<int>>(20)
            .Rows(a => Game.GetInstance().NumGamesPlayedThisSave, a => Game.GetInstance().NumSeasonsPlayedThisSave)
            .Rows(a => Game.GetInstance().NumTimesPromotedThisSave, a => Game.GetInstance().NumTimesRelegatedThisSave)
            .Rows(a => Game.GetInstance().NumLeaguesWonThisSave, a => Game.GetInstance().NumCupsWonThisSave)
            .Rows(a => a.WageExceedingIncomeDetectionDate)
            .Optional(a => a.matchToReward, 19)
            .Since(20, a => a.MediaQuestionDate)
            // The user has paid for the boost, and may load and play the match again.
            .Optional(a => a.matchdayBoost, 31)
            .Since(33, a => a.EarlierSaves)
            // These are about the time since the game was started.
            .Forgets(a => a.NumGamesPlayedThisSession, a => a.screenStack)
            // This asks for a save, so it is done by now.
            .Forgets(a => a.SaveNextContinue)
            // These are only needed during the user's match, which begins again after loading.
            .Forgets(a => a.ReturningFromMatchday, a => a.g_LiveScores, a => a.g_LiveTable, a => a.g_allGames);
        Record<MatchdayBoost>().Rows(b => b.playerOptions, b => b.playerBoostAmount, b => b.playerNewRating, b => b.selectedPlayer);
        Record<TasklistManager>().Rows(t => t.Tasklist, t => t.ObjectiveReminderDate);
        Record<SaveMetadata>()
            .Rows(s => s.Name, s => s.ClubBadge, s => s.GameDate, s => s.SaveDate, s => s.BuildVersion, s => s.SaveUID)
            .Row(
                (writer, s) => writer.Write((int)Math.Clamp(s.Balance, int.MinValue, int.MaxValue)),
                (reader, s) => s.Balance = reader.Read<int>(),
                s => s.Balance
            )
            .Rows(s => s.LeaguePosition, s => s.ClubID, s => s.ClubDataID, s => s.DataPackID, s => s.CreateAClubSave)
            // Older files end here, and cannot contain a balance of more than two billion.
            .Row((writer, s) => writer.Write(s.Balance), (reader, s) => s.Balance = reader.IsAtEnd ? s.Balance : reader.Read<long>());
        // These records describe a single match. Only their number is saved.
        Record<ME.TacticInfo>().Forgets(t => t.cornertakerright, t => t.deadballtakerright);
        Record<ME.TacticAction>();
        Record<Team>().Forgets(t => t.teamPlayers);
        Record<EngineQuick_TmStats>()
            .Forgets(
                e => e.assist,
                e => e.goal,
                e => e.injury,
                e => e.ismon,
                e => e.owngoal,
                e => e.performance,
                e => e.red,
                e => e.timefinish,
                e => e.timestart,
                e => e.yellow
            );
    }

    public static int Readable(int version) =>
        version is > 0 and <= Save.CurrentVersion
            ? version
            : throw new SaveFileException($"Version {version} of the records is not known.");

    /// <summary>Writes the list with the user's club, which is empty in a career without one.</summary>
    private static void WriteManagedClub(SaveWriter writer, Game game) =>
        writer.Write(game.managedClub?.OfType<ManagedClub>().ToArray() ?? []);

    private static void ReadManagedClub(SaveReader reader, Game game) =>
        game.managedClub = reader.Read<ManagedClub[]>() is { Length: > 0 } clubs ? clubs : null;

    private static void WritePreSeasonEvent(SaveWriter writer, Game game)
    {
        writer.Write(game.IsPreSeasonActive);
        if (game.IsPreSeasonActive)
            writer.Write(game.PreSeasonEvent!);
        else
            writer.WriteOptional(game.PreSeasonEvent);
    }

    /// <summary>
    /// Reads the friendly tournament that the user's club plays. It is always the first of the list, and must be the same object. Once it is
    /// over, it is no longer in the list, but its matches still have its name. Older files forgot it then.
    /// </summary>
    private static void ReadPreSeasonEvent(SaveReader reader, Game game)
    {
        game.IsPreSeasonActive = reader.Read<bool>();
        if (!game.IsPreSeasonActive)
        {
            game.PreSeasonEvent = reader.Version >= FirstWithPastTournament ? reader.ReadOptional<PreSeasonCompetition>() : null;
            return;
        }
        reader.Read<PreSeasonCompetition>();
        game.PreSeasonEvent = game.PreSeasonCompetitions.FirstOrDefault();
    }
}
