namespace Zor.World;

/// <remarks>Writing a career. The caller must make sure that no other thread changes the world meanwhile.</remarks>
public static partial class Save
{
    private const int MostAttempts = 3;

    /// <summary>After this time a save counts as stuck, and the next one may begin.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private static long saveStartTime;

    public static bool saveInProgress { get; private set; }

    /// <summary>Whether the open career could not be saved the last time, so that more than usual is lost without it.</summary>
    public static bool HasFailed { get; private set; }

    public static void SaveData() => SaveData(CurrentSlot, showAnimation: true, firstSave: false);

    /// <summary>
    /// Saves the career, with up to three attempts. If all fail, it stays open, so that the user can free some space and save again.
    /// </summary>
    /// <param name="firstSave">Whether the career has just begun.</param>
    public static void SaveData(int slotNumber, bool showAnimation, bool firstSave)
    {
        if (slotNumber < 0)
            return;
        if (saveInProgress && AppState.Clock.GetElapsedTime(saveStartTime) <= Patience)
        {
            Shell.Current.ShowToast(Translation.GetText("saving-please-wait"));
            return;
        }
        slotNumber = SlotFor(slotNumber);
        // The data folder has disappeared, for example with a removable disk. Reporting the error creates it again.
        bool isFolderGone = slotNumber == CurrentSlot && slotNumber == known.Slot && !File.Exists(GetSlotTrackingFilePath());
        for (int attempt = 1; attempt <= MostAttempts; attempt++)
        {
            if (!TrySaveGame(slotNumber, showAnimation, firstSave))
                continue;
            HasFailed = false;
            CustomerDataController.CloseOrders();
            UserManagerProfileData.SaveOwed();
            // Settings are saved too, so that they are not lost if the game crashes.
            Settings.Save();
            if (isFolderGone)
                Shell.Current.ShowToast(Translation.GetText("data-folder-anew", ("Folder", DataFolder.Root)), ToastKind.Bad);
            OnSaveSuccess?.Invoke();
            return;
        }
        HasFailed = true;
        Shell.Current.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
    }

    /// <summary>Makes one attempt. The history is only changed when the game file is complete.</summary>
    public static bool TrySaveGame(int slotNumber, bool showAnimation, bool firstSave)
    {
        saveInProgress = true;
        saveStartTime = AppState.Clock.GetTimestamp();
        var history = SQLiteService.Current;
        bool done = false;
        try
        {
            if (Game.GetInstance().IsBeingRead)
                throw new InvalidOperationException("The career is still being read.");
            var now = AppState.Clock.GetLocalNow();
            history.StartTransactionAndPersist(slotNumber, now);
            PerformGameFileSave(slotNumber, showAnimation, firstSave, now);
            EndTransactionAndClearDown(slotNumber);
            if (IsNewcomer(slotNumber))
                CreateNewSlotSaveFileUid(slotNumber);
            done = true;
        }
        catch (Exception fault)
        {
            HandleSaveErrorUserInterface();
            LogSaveError(fault);
        }
        finally
        {
            if (!done)
                history.DropTransaction();
            saveInProgress = false;
        }
        if (!done)
            return false;
        Game.GetInstance().ManagedClubProfile.TellAccountOfTrophies();
        MakeSaveSnapshotIfRequired(slotNumber);
        return true;
    }

    /// <summary>Writes the game file. The old one stays until the new one is complete on the disk.</summary>
    private static void PerformGameFileSave(int slotNumber, bool showToast, bool firstSave, DateTimeOffset now)
    {
        if (showToast)
            Shell.Current.ShowSaveToast();
        string path = GetGameFilePath(slotNumber);
        var game = Game.GetInstance();
        var metadata = BuildMetadata(game, slotNumber, firstSave, now.DateTime);
        game.App.EarlierSaves.Add(game.App.LastSaveServerTimeTicks);
        game.App.LastSaveServerTimeTicks = now.UtcTicks.ToString(CultureInfo.InvariantCulture);
        SaveFile.Write(
            path,
            // The game file must not be replaced before its history is on the disk.
            ready: game.sqLiteService.WaitForHistory,
            [
                (MetadataTag, writer => writer.Write(metadata)),
                (GameTag, writer => SaveLayouts.WriteGame(writer, game)),
                .. SavedParts.Records(game),
                // A second copy, in case the beginning of the file gets damaged.
                (MetadataTag, writer => writer.Write(metadata)),
                (ProgressTag, writer => writer.Write(CareerProgress.Of(game))),
            ]
        );
        // Even if the rest of the save fails, this file is not from another game.
        known = (slotNumber, metadata.SaveDate);
        (DataPackID, saveUID) = (metadata.DataPackID, metadata.SaveUID);
        if (showToast)
            Shell.Current.ShowSaveToastDone();
    }

    /// <summary>Describes the save for the list of slots. Name and data pack stay those with which the career began.</summary>
    private static SaveMetadata BuildMetadata(Game game, int slotNumber, bool firstSave, DateTime now)
    {
        short club = Game.LastUserClub?.ClubID ?? 0;
        var stored = firstSave || IsNewcomer(slotNumber) ? null : LoadMetaData(slotNumber);
        return new SaveMetadata
        {
            Name = Club.GetName(club, false, false),
            ClubBadge = GetClubBadge(club),
            GameDate = game.CurrentDate,
            SaveDate = now,
            BuildVersion = buildVersion,
            SaveUID = stored?.SaveUID ?? (firstSave || IsNewcomer(slotNumber) || saveUID == "" ? saveFileUid : saveUID),
            Balance = (long)(Game.LastUserClub?.Balance ?? 0),
            LeaguePosition = club == 0 ? (short)0 : LeagueList.GetLeaguePosition(club),
            ClubID = club,
            ClubDataID = Game.clubData(club)?.ClubDataID ?? 0,
            DataPackID = stored?.DataPackID ?? DataPackController.GetInstance().LoadedDataPackId,
            CreateAClubSave = game.IsCreateClubSave,
        };
    }

    private static string GetClubBadge(short managedClubId) => Game.clubData(managedClubId)?.photoFile.FileName ?? "";

    private static void EndTransactionAndClearDown(int slotNumber)
    {
        SQLiteService.Current.EndTransaction(GetGameFilePath(slotNumber));
        Game.GetInstance().g_season.Schedule.ClearPlayedFixtures();
        Game.GetInstance().g_injuredPlayers.InjuriesCompleted.Clear();
    }

    private static void HandleSaveErrorUserInterface()
    {
        Shell.Current.CloseAllModals();
        Shell.Current.ShowSaveToast();
        Shell.Current.ShowSaveToastFailed();
    }

    private static void LogSaveError(Exception fault) => Debug.LogError($"Save Game Failed {fault}");
}
