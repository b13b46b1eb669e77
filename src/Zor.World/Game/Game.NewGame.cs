namespace Zor.World;

/// <remarks>
/// Builds a new career over the loaded world. The steps draw random numbers, so their order decides how the career begins.
/// </remarks>
public partial class Game
{
    private const int RandomSeeds = 1000;
    private const int FirstHour = 14;
    private const int YoungestAtClub = 14;

    /// <summary>Builds the whole career. The countries that are played must be chosen before.</summary>
    /// <param name="managedClubId">0 for a career without a user's club, in the country of <see cref="ManagedClubCountryID"/>.</param>
    /// <param name="seed">-1 for any.</param>
    /// <param name="gameLoading">Whether a save is about to replace most of it.</param>
    public void InitialiseAll(short managedClubId, int seed, bool gameLoading)
    {
        ShowProgress("loading-fixture-data", 0.2f);
        int leagueCountry = Init(managedClubId, seed);
        FormationData.MakeGridPos();
        int existingManagerId = Init2(managedClubId);
        ShowProgress("loading-fixture-data", 0.4f);
        LoadFixtureData();
        ShowProgress("loading-squad-data", 0.6f);
        sqLiteService.NewGameStarted();
        Init3(managedClubId);
        ShowProgress("loading-league", 0.75f);
        InitCreateClub();
        Init4(managedClubId);
        if (!gameLoading)
        {
            managerCreationSaveData = new();
            Staff.GenerateStaff();
            Scouting.Init();
        }
        ShowProgress("loading-please-wait", 0.9f);
        Init5(leagueCountry, existingManagerId, gameLoading);
        ShowProgress("loading-please-wait", 0.95f);
        Init6(managedClubId);
        Init7();
        GameHealthCheck.FixMultiSquadPlayersBug();
        LastHourWorked = CurrentDate;
        Competition.ProgressCompetitionIfRequired();
        InternationalFriendly.AutoCreateInternationalFriendlies();
        TasklistManager.CreateStartingTasks();
        Save.SaveData(Save.CurrentSlot, showAnimation: false, firstSave: true);
        if (!gameLoading)
            AnalyticsController.TrackNewGameEvent();
    }

    /// <returns>The association of the league in which the club plays; 0 when it plays in none.</returns>
    public int Init(short managedClubId, int seed)
    {
        Seed = seed == -1 ? RandomRange(0, RandomSeeds) : seed;
        Random.SetSeed(Seed);
        g_startClubID = managedClubId;
        if (clubData(managedClubId) is { } club)
        {
            g_startLeagueID = club.LeagueID;
            ManagedClubCountryID = club.AssociationID;
        }
        else
        {
            g_startLeagueID = Association.GetTopDivision(ManagedClubCountryID)!.Id;
        }
        SetStartDate(g_startLeagueID);
        SetMovesBack();
        if (CaCData is { } founded)
            CreateClub.OverrideClubData(clubData(managedClubId)!, founded);
        MLSPlayoffs.Instance.ResetPlayoffsInstance();
        Competition.RemoveInvalidCompetitions();
        int country = 0;
        foreach (var (id, league) in g_LeagueData)
        {
            if (league.ClubIDs.Contains(managedClubId))
                country = league.AssociationID;
            LeagueData.Init(id);
        }
        return country;
    }

    /// <summary>
    /// Sets the clock to the afternoon before the first season of a league's country. The page on which the user chooses a club shows this
    /// date too.
    /// </summary>
    public void SetStartDate(int LeagueDataID)
    {
        StartDate = DateTime.MinValue;
        StartDate = CurrentDate = Association
            .GetFirstSeasonDetails(LeagueData.GetAssocID(LeagueDataID))
            .StartDate.Date.AddDays(-1)
            .AddHours(FirstHour);
    }

    /// <summary>
    /// The shipped players moved last before July. Where a career begins earlier, they have been at their clubs for as long as in any other,
    /// so that nobody joins his club in the future. Nobody has joined as a child.
    /// </summary>
    private void SetMovesBack()
    {
        var early = GameStartDate - StartDate.Date;
        if (early <= TimeSpan.Zero)
            return;
        foreach (var player in g_PlayerData.Values)
            if (player.LastTransferDate > DateTime.MinValue)
                player.LastTransferDate = TimeDateHelpers.Later(
                    player.LastTransferDate - early,
                    player.DateOfBirth.AddYears(YoungestAtClub)
                );
    }

    /// <returns>The id of the manager who has to go; -1 for a vacant post.</returns>
    public int Init2(short managedClubId)
    {
        jobApplicationManager = new JobApplicationManager(StartDate);
        g_youthManager.NextYouthIntakeDate = StartDate.AddMonths(1).AddDays(1 - StartDate.Day);
        g_ManagerController.SpawnManagersForManagerlessClub();
        if (clubData(managedClubId) is not { } club)
            return ManagerList.Vacant;
        int existing = club.ManagerID;
        g_ManagerController.UserManager.StartJob(managedClubId);
        g_ManagerController.InitPlayerManagerRating();
        return existing;
    }

    public void LoadFixtureData()
    {
        ChosenCountriesManager.CreateAssociations();
        if (ChosenCountries.Count == 0)
            g_season.CreateSeasonID(Association.GetFirstSeasonDetails(ManagedClubCountryID).SeasonID);
        PreSeason.GenerateFriendlies();
        foreach (var competition in g_competitions.Values)
            competition.ReadContinentalStructure();
        ReInitialiseCups(ChosenCountries);
    }

    public void Init3(short managedClubId)
    {
        transfersControllerInstance.LoanManager.ReturnManager.SetupPreGameLoans();
        PlayerPotentialManager.GenerateAllPlayersPotential();
        PlayerList.RefreshPlayerCachedRatings();
        g_player_respawnprofile.Init();
        Facilities.ResetFacilities();
        ManagerList.Init();
        InternationalManagerController.InitManagers();
        InternationalExpectations.SetInitialExpectations();
        PlayerList.InitHiddenAttributes();
        PlayerList.InitNationalityCounts();
        managedClub = managedClubId == 0 ? null : [new ManagedClub { CacData = new CreatedClubData(CaCData ?? new CreatedClubData()) }];
        transfersControllerInstance.UnattachedPlayerManager.RebuildLists();
        PlayerSquad.SquadStatusManager.InitNewGame();
        InitRGYBCodes();
        Facilities.Open(managedClubId);
    }

    public void InitCreateClub()
    {
        if (CaCData != null)
            CreateClub.InitialiseNewSquad();
    }

    public void Init4(short managedClubId)
    {
        LeagueList.GeneratePlayerContracts();
        LastUserClub?.Init(managedClubId, null, false);
        foreach (var player in CurrentUserClubData?.squad.playerData ?? [])
            g_trainingManager.AddTrainingPlayer(player);
        ClubList.PrepareForFirstSeason();
        TransfersController.GetInstance().Process();
        ShowProgress("loading-transfer-data", 0.85f);
        StadiumStaticData.Load();
        if (managedClubId != 0)
            Stadium.SetupStadium(Stadium.Yours, forceRegen: true);
        if (CaCData is { } founded)
            CreateClub.CreateNewStadium(managedClubId, founded.StadiumName);
    }

    public void Init5(int leagueCountry, int existingManagerId, bool gameLoading)
    {
        Season.processNewSeasonManagedClub(g_season, leagueCountry);
        TransfersController.SendMessages();
        if (existingManagerId != ManagerList.Vacant && !gameLoading)
            managerData(existingManagerId).LeaveClub();
    }

    public void Init6(short managedClubId)
    {
        Helpers.calculateTableEntries();
        g_playerDataIDLookup = null;
        g_ManagerController.g_ManagerDataIDLookup = null;
        if (managedClubId == 0)
            return;
        ManagedClubProfile = new ManagedClubProfile(managedClubId);
        ManagedClubProfile.Begin();
        MessageManager.NewAppointment(managedClubId, (int)CurrentManagedClub.Balance);
        Season.SendNewSeasonFixtureMessage();
    }

    public void Init7()
    {
        PlayerSquad.SquadStatusManager.InitNewGame();
        PlayerConcernsScheduler.Instance.Process();
        g_clubRating = CurrentUserClubData?.squad.Rating ?? 0;
        Scouting.CreateStartGameScoutReports();
        if (CurrentUserClub is { } club)
            club.HearSponsors();
    }

    private static void ShowProgress(TextKey key, float progress) =>
        Shell.Current.SetLoadingScreenStatus(Translation.GetText(key), progress);
}
