using System.Text.Json;

namespace Zor.World;

/// <summary>The user's profile on this machine, and the catalogues that it draws on.</summary>
public static class UserManagerProfileData
{
    public const string SaveFileUserProfile = "zor21_User_Profile";
    public const int MaxManagerLevels = 25;
    public const int PointsAwardWinMatch = 25;
    public const int PointsAwardWinComp = 100;

    /// <summary>The catalogue of traits, those given with a badge first.</summary>
    public static List<ManagerTrait> StaticTraits { get; private set; } = [];

    public static Dictionary<int, UserManagerLevel> StaticManagerLevels { get; private set; } = [];

    public static UserManagerProfile UserManagerProfile { get; private set; } = new();

    /// <summary>Set when this machine holds no profile that can be used.</summary>
    public static bool NeedNewProfile { get; private set; }

    private static string ProfilePath => DataFolder.PathOf(SaveFileUserProfile);

    /// <summary>A profile that cannot be read is put aside, never thrown away.</summary>
    public static void LoadUserManagerProfile()
    {
        var profile = ReadProfile();
        NeedNewProfile = profile == null;
        UserManagerProfile = profile ?? new UserManagerProfile();
    }

    /// <summary>It is written after each match, which must go on when there is no room for it.</summary>
    public static void SaveUserManagerProfile()
    {
        string written = ProfilePath + ".new";
        try
        {
            File.WriteAllText(written, JsonSerializer.Serialize(UserManagerProfile));
            File.Move(written, ProfilePath, overwrite: true);
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogException(fault);
            Shell.Current.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
        }
    }

    public static void PopulateStaticManagerTraits() =>
        StaticTraits = Catalogue<ManagerTraitList>("ManagerTraitsJson").ManagerTraits.OrderBy(trait => !trait.BaseTrait).ToList();

    public static void PopulateUserManagerLevels() =>
        StaticManagerLevels = Catalogue<UserManagerLevels>("UserManagerLevelsJson").Levels;

    private static UserManagerProfile? ReadProfile()
    {
        if (!File.Exists(ProfilePath))
            return null;
        try
        {
            return JsonSerializer.Deserialize<UserManagerProfile>(File.ReadAllText(ProfilePath))
                ?? throw new JsonException("there is nothing in it");
        }
        catch (Exception fault) when (fault is JsonException or IOException or UnauthorizedAccessException or NotSupportedException)
        {
            Debug.LogWarning($"The profile {ProfilePath} cannot be read: {fault.Message}");
            PutAside();
            return null;
        }
    }

    private static void PutAside()
    {
        try
        {
            File.Move(ProfilePath, ProfilePath + ".bad", overwrite: true);
            Shell.Current.ShowToast(Translation.GetText("profile-put-aside"));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogException(fault);
        }
    }

    private static T Catalogue<T>(string asset) =>
        JsonSerializer.Deserialize<T>(Assets.Text(asset) ?? throw new WorldDataException(asset, "is missing"))!;
}
