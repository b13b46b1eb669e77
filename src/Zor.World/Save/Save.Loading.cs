namespace Zor.World;

/// <remarks>Opening a career. The world belongs to the caller's thread meanwhile.</remarks>
public static partial class Save
{
    private const string ProgressTag = "progress";

    private const int FirstWithNationalCareer = 8;

    /// <summary>In older careers every manager had his job for life.</summary>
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

    /// <summary>Whether the names of the open career came from a data pack that has gone.</summary>
    public static bool HasLostDataPack { get; private set; }

    /// <summary>Whether the open career has had to begin a new history.</summary>
    public static bool HasLostHistory { get; private set; }

    /// <summary>Whether the last load has failed; the one who tells the user clears it.</summary>
    public static bool LoadGameFailure { get; set; }

    /// <summary>Puts the career of a slot in place of the open one, which stays as it is when the save cannot be read.</summary>
    /// <returns>False for an empty slot too, which is no failure.</returns>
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
            // Only the metadata say whether the club is the user's own, on which the layout of the rest depends.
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
            if (fault is SaveFileException)
                Debug.LogWarning($"The save {name} cannot be opened. {fault.Message}");
            else
                LogSaveError(fault);
            return false;
        }
    }

    /// <summary>Works out on workers how careers are read. The first one would have to wait for it.</summary>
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
        // Workers read the history and the largest parts while this thread builds the world below them and reads the rest.
        var reading = Background.Ahead(() => SaveFile.Read(path, GameTag));
        FinishHistory(slotNumber);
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
            for (int i = 0; i < LoadingSteps.Length; i++)
            {
                SaveLayouts.GameStages[i].ReadInto(records, game);
                Shell.Current.SetLoadingScreenStatus(Translation.GetText(LoadingSteps[i].Text), LoadingSteps[i].Progress);
            }
            parts.Join(game, records.Version);
            progress.Version = records.Version;
            var rest = progress.Read<CareerProgress>();
            if (!records.IsAtEnd || !progress.IsAtEnd)
                throw new SaveFileException("There is more in the file than a career.");
            hasHistory = RestoreHistory(game, slotNumber, history);
            SavedLinks.Restore(game);
            CustomFormationController.LoadSavedFormations(game.ManagedClubProfile);
            BringUpToDate(game, records.Version);
            rest.ApplyTo(game);
        });
        (saveUID, DataPackID) = (metadata.SaveUID, metadata.DataPackID);
        CurrentSlot = slotNumber;
        known = (slotNumber, metadata.SaveDate);
        CustomerDataController.SettleOrders();
        (HasLostDataPack, HasLostHistory) = (!hasPack, !hasHistory);
        AnalyticsController.LogEvent(
            "loadGame",
            EventParam.ClubName,
            EventParam.LeagueName,
            ("dataPackName", DataPackController.GetInstance().GetSelectedDataPackName()),
            ("saveSlot", slotNumber),
            EventParam.SaveID
        );
    }

    /// <summary>Gives a career what the game did not have when it was saved.</summary>
    private static void BringUpToDate(Game game, int version)
    {
        if (version < FirstWithNationalCareer)
            game.ManagedInternationalTeamProfile.FixOldSave();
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
        // A manager without a face.
        if (game.managerCreationSaveData.SkinColour == "")
            game.managerCreationSaveData = new();
    }

    /// <summary>Brings into the history what a save has left beside it.</summary>
    private static void FinishHistory(int slot)
    {
        // Without a game file that says from which save it is, nobody knows what belongs to it.
        if (ReadMetadata(DataFolder.PathOf(SaveFileName(slot))) is { } metadata)
            StoredHistory.Finish(DataFolder.PathOf(SaveDatabaseFileName(slot)), metadata.SaveDate);
    }

    /// <summary>A career whose history is lost goes on with a new one.</summary>
    /// <returns>False in that case.</returns>
    private static bool RestoreHistory(Game game, int slotNumber, Task<(SQLite.SQLiteConnection, StoredHistory)?> history)
    {
        try
        {
            game.sqLiteService.LoadGame(game.App.LastSaveServerTimeTicks, history);
            return true;
        }
        catch (Exception fault) when (!GameFiles.IsInUse(fault))
        {
            Debug.LogError($"The history of slot {slotNumber} cannot be used, and a new one begins. {fault}");
            DamagedFiles.PutAside(GetDatabaseFilePath(slotNumber));
            game.sqLiteService.NewGameStarted();
            game.g_season.Schedule.ForgetStoredAfter(0);
            return false;
        }
    }
}
