namespace Zor.World;

/// <remarks>The data pack with the names that the user plays with.</remarks>
public static partial class UserManagerProfileController
{
    public static long GetDataPackID() => Chosen.DataPackId;

    public static string GetDataPackName() =>
        GetDataPackID() == DataPackConstants.DefaultPackID ? Translation.GetText("no-data-pack") : Chosen.DataPackName;

    public static ForceDataPackSelectionStatus GetDataPackStatus() => Chosen.ForceDataPackChange;

    public static void SetDataPack(long packId, string packName, string packURL)
    {
        Profile.DataPackHolder = new DataPackContainer
        {
            DataPackId = packId,
            DataPackName = packName,
            DataPackUrl = packURL,
            ForceDataPackChange = ForceDataPackSelectionStatus.No,
        };
        Keep();
    }

    /// <summary>The user's data pack; the game's own one until he chooses another.</summary>
    private static DataPackContainer Chosen =>
        Profile.DataPackHolder ?? new DataPackContainer { DataPackId = DataPackConstants.DefaultPackID };
}
