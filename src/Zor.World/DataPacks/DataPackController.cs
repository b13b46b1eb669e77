using System.Text.Json;

namespace Zor.World;

/// <summary>Applies, changes and remembers the data pack that names the world.</summary>
public sealed class DataPackController
{
    private static DataPackController? instance;

    private readonly DataPackState dataPackState = new();
    private readonly DataPackDownloader dataPackDownloader = new();

    /// <summary>Raised when the world has got new names.</summary>
    public event Action? OnNamesChanged;

    /// <summary>The pack whose names the world carries.</summary>
    public int LoadedDataPackId { get; set; } = DataPackConstants.DefaultPackID;

    public static DataPackController GetInstance() => instance ??= new DataPackController();

    /// <summary>Gives the world the names that come with the game.</summary>
    public void ApplyDefaultDataPack()
    {
        ApplyPackaged(DataPackConstants.DefaultPackName, DataPackType.Normal);
        DataPackParser.ApplyHardCodedDefaultPackData();
        LoadedDataPackId = DataPackConstants.DefaultPackID;
    }

    /// <summary>Adds the names of leagues, cups and grounds that go with every other pack.</summary>
    public void ApplyDFLPack()
    {
        string name = AppState.IsGermanUser ? DataPackConstants.DflNationalPackName : DataPackConstants.DflGlobalPackName;
        if (Assets.Find(name) != null)
            ApplyPackaged(name, DataPackType.Dfl);
    }

    public async Task ChangeNamePack(int packID, string packName, string packURL)
    {
        if (packID == DataPackConstants.DefaultPackID)
        {
            ApplyDefaultDataPack();
            OnChangeNamePackSuccess(packID, packName, "");
            return;
        }
        Shell.Current.ShowLoading(Translation.GetText("loading-data-pack"));
        string? fault = dataPackDownloader.AttemptToLoadFromCache(packID)
            ? null
            : await dataPackDownloader.DownloadAndLoadDataPack(packID, packURL);
        Shell.Current.HideLoading();
        if (fault == null)
            OnChangeNamePackSuccess(packID, packName, packURL);
        else
            Shell.Current.ShowToast(Translation.GetText(fault));
    }

    /// <summary>Makes the world carry the names of the pack that the user once chose.</summary>
    public async Task ReloadNamePack()
    {
        if (!IsCorrectDataPackLoaded())
            await ChangeNamePack(dataPackState.GetCurrentPackID(), dataPackState.GetCurrentPackName(), dataPackState.GetCurrentPackURL());
    }

    public bool IsCorrectDataPackLoaded() => IsDataPackIdValid(LoadedDataPackId) && LoadedDataPackId == dataPackState.GetCurrentPackID();

    public static bool IsDataPackIdValid(int packId) => packId != DataPackConstants.UnloadedDataPack;

    /// <summary>Whether the shipped world has clubs or players that are younger than the pack.</summary>
    public static bool IsDataPackOutOfDate() =>
        DataPackParser.MaxNamePackClubDataID < StaticDataParser.MaxStaticDataClubDataID
        || DataPackParser.MaxNamePackPlayerDataID < StaticDataParser.MaxStaticDataPlayerDataID;

    public bool ShouldForceDataPackSelection() => dataPackState.GetForceDataPackSelectionStatus() != ForceDataPackSelectionStatus.No;

    public string GetSelectedDataPackName() => dataPackState.GetCurrentPackName();

    public List<DataPackEntry> GetNamePackList() => LocalDataPacks.List();

    /// <summary>Nothing when the text is too short to search for.</summary>
    public List<DataPackEntry>? SearchDataPack(string searchText)
    {
        if (searchText.Length < DataPackConstants.DataPackNameSearchMinLength)
        {
            string least = DataPackConstants.DataPackNameSearchMinLength.ToString(CultureInfo.InvariantCulture);
            Shell.Current.ShowToast(Translation.GetText("enter-valid-name").Replace("{3}", least));
            return null;
        }
        var found = LocalDataPacks.List(searchText);
        if (found.Count == 0)
            Shell.Current.ShowToast(Translation.GetText("no-results"));
        return found;
    }

    private void OnChangeNamePackSuccess(int packId, string packName, string packURL)
    {
        if (packId != dataPackState.GetCurrentPackID())
            AnalyticsController.LogEvent("startDataPack", packName);
        LoadedDataPackId = packId;
        UserManagerProfileController.SetDataPack(packId, packName, packURL);
        dataPackState.SetDataPack(packId, packName, packURL);
        OnNamesChanged?.Invoke();
    }

    private static void ApplyPackaged(string name, DataPackType type)
    {
        string path = Assets.Find(name) ?? throw new WorldDataException(name, "is missing");
        try
        {
            using var file = File.OpenRead(path);
            DataPackParser.ProcessNamePackData(file, type);
        }
        catch (JsonException fault)
        {
            throw new WorldDataException(name, $"is damaged ({fault.Message})", fault);
        }
    }
}
