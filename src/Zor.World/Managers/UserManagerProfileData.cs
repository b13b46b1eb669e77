using System.Text.Json;

namespace Zor.World;

/// <summary>The user's profile on this machine, and the catalogues that it draws on.</summary>
public static class UserManagerProfileData
{
    public const string SaveFileUserProfile = "zor21_User_Profile";
    public const int PointsAwardWinMatch = 25;
    public const int PointsAwardWinComp = 100;

    private const string FormerPackSetting = "local-profile-data-pack";

    private static readonly JsonSerializerOptions Strict = new() { RespectNullableAnnotations = true };

    /// <summary>Runs without a window have one of their own, or careers would depend on what the user has learned.</summary>
    private static bool isKept;

    /// <summary>The catalogue of traits, those given with a badge first.</summary>
    public static List<ManagerTrait> StaticTraits => [.. UserManagerProfileController.StaticTraits.OrderBy(trait => !trait.BaseTrait)];

    public static UserManagerProfile UserManagerProfile { get; set; } = new();

    /// <summary>Set when this machine holds no profile that can be used.</summary>
    public static bool NeedNewProfile { get; private set; }

    private static string ProfilePath => DataFolder.PathOf(SaveFileUserProfile);

    /// <summary>A profile that cannot be read is put aside, never thrown away.</summary>
    public static void LoadUserManagerProfile()
    {
        var profile = ReadProfile();
        NeedNewProfile = profile == null;
        UserManagerProfile = profile ?? new UserManagerProfile();
        UserManagerProfile.DataPackHolder ??= StoredSettingSerializer.Load<DataPackContainer>(FormerPackSetting);
        isKept = true;
    }

    /// <summary>Begins with a new profile that is never written.</summary>
    public static void Forget() => (UserManagerProfile, isKept) = (new UserManagerProfile(), false);

    /// <summary>It is written after each match, which must go on when there is no room for it.</summary>
    public static void SaveUserManagerProfile()
    {
        if (!isKept)
            return;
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

    private static UserManagerProfile? ReadProfile()
    {
        if (!File.Exists(ProfilePath))
            return null;
        try
        {
            var profile =
                JsonSerializer.Deserialize<UserManagerProfile>(File.ReadAllText(ProfilePath), Strict)
                ?? throw new JsonException("there is nothing in it");
            // Skills of a game with others are learned anew.
            if (profile.UserAttributes.Count != UserManagerProfileController.StaticAttributes.Count)
                profile.UserAttributes = [];
            return profile;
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
}
