namespace Zor.World;

/// <summary>Keeps the user's choice on this machine.</summary>
[Pending("The account: the profile's data pack is kept in the stored settings, and a new profile starts without one of its own.")]
public static class UserManagerProfileController
{
    private const string Key = "local-profile-data-pack";

    public static long GetDataPackID() => Chosen().DataPackId;

    public static string GetDataPackName() => Chosen().DataPackName;

    public static string GetDataPackUrl() => Chosen().DataPackUrl;

    public static ForceDataPackSelectionStatus GetDataPackStatus() => Chosen().ForceDataPackChange;

    public static void SetDataPack(long packId, string packName, string packURL) => StoredSettingSerializer.Save(Key, new DataPackContainer
    {
        DataPackId = packId,
        DataPackName = packName,
        DataPackUrl = packURL,
        ForceDataPackChange = ForceDataPackSelectionStatus.No,
    });

    private static DataPackContainer Chosen() => StoredSettingSerializer.Load<DataPackContainer>(Key) ?? new DataPackContainer
    {
        DataPackId = DataPackConstants.DefaultPackID,
        DataPackName = Translation.GetText("no-data-pack"),
        ForceDataPackChange = ForceDataPackSelectionStatus.No,
    };
}
