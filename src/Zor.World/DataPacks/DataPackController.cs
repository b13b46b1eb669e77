using System.Text.Json;

namespace Zor.World;

/// <summary>Knows where the world's names come from: the game's own, and over them those of the pack that the user has chosen.</summary>
public sealed class DataPackController
{
    private static DataPackController? instance;

    private readonly DataPackState dataPackState = new();

    /// <summary>Raised when the world has got new names.</summary>
    public event Action? OnNamesChanged;

    /// <summary>The pack whose names the world carries.</summary>
    public int LoadedDataPackId { get; set; } = DataPackConstants.DefaultPackID;

    public static DataPackController GetInstance() => instance ??= new DataPackController();

    /// <summary>
    /// Names the whole world: first people and clubs, then competitions and grounds, and last the pack. Later names replace earlier ones.
    /// </summary>
    /// <param name="own">
    /// What <see cref="ReadOwnNames"/> has read; null for a career from a save, which names people and clubs itself.
    /// </param>
    /// <param name="chosen">A pack that has been checked, with its id and file; without one the game's own names stay.</param>
    public void NameWorld(Rootobject? own, (int Id, string File, Rootobject Pack)? chosen = null)
    {
        DataPackParser.Apply(own ?? new(), DataPackType.Normal);
        DataPackParser.ApplyHardCodedDefaultPackData();
        string competitions = AppState.IsGermanUser ? DataPackConstants.DflNationalPackName : DataPackConstants.DflGlobalPackName;
        if (Assets.Find(competitions) != null)
            DataPackParser.Apply(ReadPackaged(competitions), DataPackType.Dfl);
        if (chosen is var (_, file, pack))
            DataPackParser.Apply(pack, DataPackType.Normal, DataPackFolder.AddressOf(file));
        LoadedDataPackId = chosen?.Id ?? DataPackConstants.DefaultPackID;
        OnNamesChanged?.Invoke();
    }

    /// <summary>The names that come with the game.</summary>
    /// <exception cref="WorldDataException">The file of names is missing or damaged.</exception>
    public static Rootobject ReadOwnNames() => ReadPackaged(DataPackConstants.DefaultPackName);

    /// <summary>Chooses the pack for all careers that begin from now on.</summary>
    /// <returns>Null when all went well; otherwise why the pack cannot be used, and then nothing changes.</returns>
    public string? ChangeNamePack(int packID, string packName)
    {
        (int, string, Rootobject)? chosen = null;
        if (packID != DataPackConstants.DefaultPackID)
        {
            if (DataPackFolder.PathOf(packID) is not { } file)
                return Translation.GetText("data-pack-gone", ("Name", packName));
            var (pack, fault) = DataPackReader.Read(file);
            if (pack == null)
                return fault;
            chosen = (packID, file, pack);
        }
        if (packID != dataPackState.GetCurrentPackID())
            AnalyticsController.LogEvent("startDataPack");
        UserManagerProfileController.SetDataPack(packID, packName, "");
        dataPackState.SetDataPack(packID, packName, "");
        if (Game.instance != null)
            NameWorld(ReadOwnNames(), chosen);
        return null;
    }

    /// <summary>Gives the world the names of the pack that the user has chosen, if it has others.</summary>
    /// <returns>Null when all went well; otherwise why the pack cannot be used.</returns>
    public string? ReloadNamePack() =>
        IsCorrectDataPackLoaded() ? null : ChangeNamePack(dataPackState.GetCurrentPackID(), dataPackState.GetCurrentPackName());

    /// <summary>Gives a saved career the names that it began with, before the save puts its own changes over them.</summary>
    /// <returns>False when its pack has gone or cannot be used any more.</returns>
    public bool NameSavedCareer(int packID)
    {
        if (packID == DataPackConstants.DefaultPackID)
            return true;
        if (DataPackFolder.PathOf(packID) is not { } file || DataPackReader.Read(file).Pack is not { } pack)
            return false;
        NameWorld(own: null, (packID, file, pack));
        return true;
    }

    public bool IsCorrectDataPackLoaded() => IsDataPackIdValid(LoadedDataPackId) && LoadedDataPackId == dataPackState.GetCurrentPackID();

    public static bool IsDataPackIdValid(int packId) => packId != DataPackConstants.UnloadedDataPack;

    /// <summary>Whether the shipped world has clubs or players that the pack does not know yet.</summary>
    public static bool IsDataPackOutOfDate() =>
        DataPackParser.MaxNamePackClubDataID < StaticDataParser.MaxStaticDataClubDataID
        || DataPackParser.MaxNamePackPlayerDataID < StaticDataParser.MaxStaticDataPlayerDataID;

    public bool HasOldPack => LoadedDataPackId != DataPackConstants.DefaultPackID && IsDataPackOutOfDate();

    /// <summary>Whether the user has never chosen a pack or the game's own names.</summary>
    public bool ShouldForceDataPackSelection() => dataPackState.GetForceDataPackSelectionStatus() != ForceDataPackSelectionStatus.No;

    /// <summary>The id of the chosen pack in the list of packs, or its old id when it is no longer there.</summary>
    public int GetSelectedDataPackId()
    {
        int id = dataPackState.GetCurrentPackID();
        return DataPackFolder.PathOf(id) is { } file ? DataPackFolder.IdOf(file) : id;
    }

    public string GetSelectedDataPackName() => dataPackState.GetCurrentPackName();

    public List<DataPackEntry> GetNamePackList()
    {
        DataPackFolder.ForgetFaults();
        return DataPackFolder.List();
    }

    private static Rootobject ReadPackaged(string name)
    {
        string path = Assets.Find(name) ?? throw new WorldDataException(name, "is missing");
        try
        {
            using var file = GameFiles.OpenRead(path);
            return DataPackParser.Read(file);
        }
        catch (JsonException fault)
        {
            throw new WorldDataException(name, $"is damaged ({fault.Message})", fault);
        }
    }
}
