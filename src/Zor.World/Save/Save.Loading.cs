namespace Zor.World;

/// <remarks>Opening a career. No other thread may use the world meanwhile.</remarks>
public static partial class Save
{
    private const string ProgressTag = "progress";

    private const int FirstWithNationalCareer = 8;

    /// <summary>The first version in which managers can lose their jobs.</summary>
    private const int FirstWithManagers = 12;
    private const int FirstWithWagesByCrowd = 22;

    private static readonly (float Progress, TextKey Text)[] LoadingSteps =
    [
        (0.1f, "loading-save-game"),
        (0.2f, "downloading-game-data"),
        (0.4f, "loading-images"),
        (0.6f, "loading-league"),
        (0.8f, "loading-schedule-data"),
    ];

    /// <summary>Whether the data pack that named the open career's players is missing.</summary>
    public static bool HasLostDataPack { get; private set; }

    /// <summary>Whether the open career's history was missing when it was opened, or a part of it.</summary>
    public static bool HasLostHistory { get; private set; }

    /// <summary>Whether the last load has failed. The page that shows the message clears it.</summary>
    public static bool LoadGameFailure { get; set; }

    /// <summary>Whether the last load has failed because the system did not let the game use one of the career's files.</summary>
    public static bool WasOutOfReach { get; private set; }

    /// <summary>Opens the career of a slot. If the save cannot be read, the career that was open stays.</summary>
    /// <returns>False when it fails, and also for an empty slot, which is not a failure.</returns>
    public static bool LoadData(int slotNumber)
    {
        KeepOldCareer();
        CleanUpOldSaveFiles();
        lastSelectedSaveSlot = slotNumber;
        string name = GetGameFileName(slotNumber);
        Debug.Log($"App::Load() - loading game data from filename: {name}");
        if (LoadMetaData(slotNumber) is not { } metadata)
            return false;
        try
        {
            try
            {
                Open(slotNumber, metadata);
            }
            // Without readable metadata nobody knows whether the user founded the club himself, which changes the layout. So the other
            // layout is tried too.
            catch (Exception) when (metadata.Name == "" && FaultOf(slotNumber) == null)
            {
                metadata.CreateAClubSave = true;
                Open(slotNumber, metadata);
            }
            return true;
        }
        catch (Exception fault)
        {
            LoadGameFailure = true;
            WasOutOfReach = fault is IOException or UnauthorizedAccessException;
            if (fault is SaveFileException)
                Debug.LogWarning($"The save {name} cannot be opened. {fault.Message}");
            else
                LogSaveError(fault);
            return false;
        }
    }

    /// <summary>Compiles the code that reads careers, in the background, so that the first load does not have to wait for it.</summary>
    public static void PrepareLoading()
    {
        Background.Run(SaveLayouts.PrepareReading);
        Background.Run(() =>
        {
            new Game().sqLiteService.CloseConnection();
            SavedParts.TryOut();
        });
    }

    private static void Open(int slotNumber, SaveMetadata metadata)
    {
        Background.Run(SaveLayouts.PrepareReading);
        string path = GetGameFilePath(slotNumber);
        // Background threads read the history and the largest parts, while this thread loads the shipped world and reads the rest.
        var reading = Background.Ahead(() => SaveFile.Read(path, GameTag));
        FinishHistory(StemOf(slotNumber));
        var history = SQLiteService.ReadAhead(slotNumber);
        var parts = new SavedParts(path);
        var progress = SaveFile.Read(path, ProgressTag);
        Shell.Current.SetLoadingScreenStatus(Translation.GetText("loading-save-game"), 0);
        bool hasPack = true,
            hasHistory = true;
        WorldLoader.LoadBelow(game =>
        {
            var records = reading.GetAwaiter().GetResult();
            hasPack = DataPackController.GetInstance().NameSavedCareer(metadata.DataPackID);
            game.IsCreateClubSave = metadata.CreateAClubSave;
            var cups = game.g_CupData.ToList();
            for (int i = 0; i < LoadingSteps.Length; i++)
            {
                SaveLayouts.GameStages[i].ReadInto(records, game);
                Shell.Current.SetLoadingScreenStatus(Translation.GetText(LoadingSteps[i].Text), LoadingSteps[i].Progress);
            }
            // Reading has left out the cups that did not exist yet when the career was saved. They are played from its next season on.
            foreach (var (id, cup) in cups)
                game.g_CupData.TryAdd(id, cup);
            parts.Join(game, records.Version);
            progress.Version = records.Version;
            var rest = progress.Read<CareerProgress>();
            if (!records.IsAtEnd || !progress.IsAtEnd)
                throw new SaveFileException("There is more in the file than a career.");
            hasHistory = RestoreHistory(game, slotNumber, history);
            SavedLinks.Restore(game);
            CustomFormationController.LoadSavedFormations(game.ManagedClubProfile);
            BringUpToDate(game, records.Version);
            // Older careers have the capitals of the game's own lists.
            if (metadata.DataPackID == DataPackConstants.DefaultPackID)
                DutchSurnames.Write(game);
            rest.ApplyTo(game);
        });
        (saveUID, DataPackID) = (metadata.SaveUID, metadata.DataPackID);
        CurrentSlot = slotNumber;
        known = (slotNumber, metadata.SaveDate);
        CustomerDataController.SettleOrders();
        (HasLostDataPack, HasLostHistory, HasFailed) = (!hasPack, !hasHistory, false);
        AnalyticsController.LogEvent(
            "loadGame",
            EventParam.ClubName,
            EventParam.LeagueName,
            ("dataPackName", DataPackController.GetInstance().GetSelectedDataPackName()),
            ("saveSlot", slotNumber),
            EventParam.SaveID
        );
    }

    /// <summary>Adds what did not exist in the game yet when the career was saved.</summary>
    private static void BringUpToDate(Game game, int version)
    {
        if (version < FirstWithNationalCareer)
            game.ManagedInternationalTeamProfile.FixOldSave();
        game.ManagedInternationalTeamProfile.PartTrophies();
        if (version < FirstWithManagers)
        {
            ManagerList.Init();
            game.g_ManagerController.InitPlayerManagerRating();
        }
        if (version < FirstWithWagesByCrowd)
        {
            LeagueList.RenewWages();
            if (Game.LastUserClub is { } user)
            {
                user.KeepContracts();
                user.SetExpectedIncome(user.Club);
            }
        }
        // This manager was saved without a face, so he gets a new one.
        if (game.managerCreationSaveData.SkinColour == "")
            game.managerCreationSaveData = new();
    }

    /// <summary>Completes the history with the data that an interrupted save has left beside it.</summary>
    /// <param name="stem">As <see cref="StemOf"/> tells it.</param>
    private static void FinishHistory(string stem)
    {
        // Only the game file says which save is the last one, and so which data belongs to it.
        if (ReadMetadata(DataFolder.PathOf(GamePrefix + stem)) is { } metadata)
            StoredHistory.Finish(DataFolder.PathOf(DatabasePrefix + stem + DatabaseEnding), metadata.SaveDate);
    }

    /// <summary>Opens the history. If it cannot be used, the career goes on with a new one. No file changes before the next save.</summary>
    /// <returns>False when the history is missing, or a part of it.</returns>
    private static bool RestoreHistory(Game game, int slotNumber, Task<(SQLite.SQLiteConnection, StoredHistory)?> history)
    {
        try
        {
            return game.sqLiteService.LoadGame(GetDatabaseFilePath(slotNumber), game.App.LastSaveServerTimeTicks, history);
        }
        catch (Exception fault) when (!GameFiles.IsInUse(fault))
        {
            Debug.LogError($"The history of slot {slotNumber} cannot be used, and a new one begins. {fault}");
            game.sqLiteService.NewGameStarted();
            game.g_season.Schedule.ForgetStoredAfter(0);
            return false;
        }
    }
}
