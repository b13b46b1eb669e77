namespace Zor.World;

/// <summary>Keeps a copy of the chosen pack in the stored settings. If they differ, the user's profile counts.</summary>
public sealed class DataPackState
{
    private DataPackStateSave state = new();

    public DataPackState()
    {
        SetDefaults();
        Restore();
    }

    public void SetDefaults() => state = new DataPackStateSave { CurrentPackName = Translation.GetText("no-data-pack") };

    public void Restore() => state = StoredSettingSerializer.Load<DataPackStateSave>(DataPackConstants.StoredSettingKey) ?? state;

    public void Persist() => StoredSettingSerializer.Save(DataPackConstants.StoredSettingKey, state);

    public void SetDataPack(int id, string name, string? url)
    {
        state.CurrentPackID = id;
        state.CurrentPackName = id == DataPackConstants.DefaultPackID ? Translation.GetText("no-data-pack") : name;
        state.CurrentPackURL = url;
        Persist();
    }

    public int GetCurrentPackID() => unchecked((int)UserManagerProfileController.GetDataPackID());

    public string GetCurrentPackName() => UserManagerProfileController.GetDataPackName();

    public ForceDataPackSelectionStatus GetForceDataPackSelectionStatus() => UserManagerProfileController.GetDataPackStatus();
}
