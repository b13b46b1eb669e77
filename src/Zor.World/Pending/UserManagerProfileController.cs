namespace Zor.World;

/// <summary>Keeps the user's choice on this machine.</summary>
[Pending("The account and the manager's talents: the profile's data pack is kept in the stored settings, and nobody has a talent that changes a value.")]
public static partial class UserManagerProfileController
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

    public static bool UserHasTrait(ManagerTraitArea area) => false;

    public static int GetCurrentTraitLevel(ManagerTraitArea area) => 0;

    /// <summary>Whether a player is as good as those whom the talent is for.</summary>
    public static bool IsPlayerAffectedByTrait(ManagerTraitArea area, int playerID) => false;

    /// <summary>A value as the user's talent changes it; asked only when he has the talent.</summary>
    public static double ApplyTrait(ManagerTraitArea area, double orginalValue) => orginalValue;

    /// <summary>A value as the user's skill changes it.</summary>
    public static double ApplyAttributeModifier(ManagerAttributes attribute, double value) => value;

    /// <summary>The talents that come with the first badge.</summary>
    public static void AddBaseManagerTraits()
    {
    }

    /// <summary>A better badge improves them.</summary>
    public static void IncreaseBaseManagerTraits()
    {
    }

    private static DataPackContainer Chosen() => StoredSettingSerializer.Load<DataPackContainer>(Key) ?? new DataPackContainer
    {
        DataPackId = DataPackConstants.DefaultPackID,
        DataPackName = Translation.GetText("no-data-pack"),
        ForceDataPackChange = ForceDataPackSelectionStatus.No,
    };
}
