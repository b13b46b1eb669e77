namespace Zor.World;

/// <remarks>Writing a career. Whoever owns the world at the moment does it.</remarks>
public static partial class Save
{
    private const int MostAttempts = 3;

    /// <summary>A save that takes longer has got stuck and keeps nobody waiting any more.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(5);

    private static long saveStartTime;

    public static bool saveInProgress { get; private set; }

    public static void SaveData() => SaveData(CurrentSlot, showAnimation: true, firstSave: false);

    /// <summary>Tries three times. A career that cannot be saved stays open, so that its user can make room and save again.</summary>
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
        // Somebody has pulled out the disk, say. The report of that error makes the folder anew.
        bool isFolderGone = slotNumber == CurrentSlot && slotNumber == known.Slot && !File.Exists(GetSlotTrackingFilePath());
        for (int attempt = 1; attempt <= MostAttempts; attempt++)
        {
            if (!TrySaveGame(slotNumber, showAnimation, firstSave))
                continue;
            CustomerDataController.CloseOrders();
            Settings.SetInt(PlayedLastKey, slotNumber);
            // What the user has set or been shown would else be lost with a game that does not end as it should.
            Settings.Save();
            if (isFolderGone)
                Shell.Current.ShowToast(Translation.GetText("data-folder-anew", ("Folder", DataFolder.Root)), ToastKind.Bad);
            OnSaveSuccess?.Invoke();
            return;
        }
        Shell.Current.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
    }

    /// <summary>One try: the history waits until the game file is in its place.</summary>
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
            EndTransactionAndClearDown();
            if (IsNewcomer(slotNumber))
                CreateNewSlotSaveFileUid(slotNumber);
            known = (slotNumber, now.DateTime);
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
        if (done)
            MakeSaveSnapshotIfRequired(slotNumber);
        return done;
    }

    /// <summary>The slot keeps its last file until the new one is complete and on the disk.</summary>
    private static void PerformGameFileSave(int slotNumber, bool showToast, bool firstSave, DateTimeOffset now)
    {
        if (showToast)
            Shell.Current.ShowSaveToast();
        string path = GetGameFilePath(slotNumber);
        var game = Game.GetInstance();
        var metadata = BuildMetadata(game, slotNumber, firstSave, now.DateTime);
        game.App.LastSaveServerTimeTicks = now.UtcTicks.ToString(CultureInfo.InvariantCulture);
        SaveFile.Write(
            path,
            // The slot must never hold a career without the history that belongs to it.
            ready: game.sqLiteService.WaitForHistory,
            [
                (MetadataTag, writer => writer.Write(metadata)),
                (GameTag, writer => SaveLayouts.WriteGame(writer, game)),
                .. SavedParts.Records(game),
                // Once more, for a file whose head is damaged.
                (MetadataTag, writer => writer.Write(metadata)),
                (ProgressTag, writer => writer.Write(CareerProgress.Of(game))),
            ]
        );
        // If the power failed, the history could else be new already, and this file still the old one.
        using (var file = GameFiles.OpenWrite(path))
            file.Flush(flushToDisk: true);
        (DataPackID, saveUID) = (metadata.DataPackID, metadata.SaveUID);
        if (showToast)
            Shell.Current.ShowSaveToastDone();
    }

    /// <summary>A career keeps the name and the data pack with which it began.</summary>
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
            LeaguePosition = club == 0 ? (short)0 : LeagueList.GetPlayedPosition(club),
            ClubID = club,
            ClubDataID = Game.clubData(club)?.ClubDataID ?? 0,
            DataPackID = stored?.DataPackID ?? DataPackController.GetInstance().LoadedDataPackId,
            CreateAClubSave = game.IsCreateClubSave,
        };
    }

    private static string GetClubBadge(short managedClubId) => Game.clubData(managedClubId)?.photoFile.FileName ?? "";

    private static void EndTransactionAndClearDown()
    {
        SQLiteService.Current.EndTransaction();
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
