namespace Zor.World;

/// <summary>The user's profile on this computer, and the catalogues of traits and skills.</summary>
public static class UserManagerProfileData
{
    public const string SaveFileUserProfile = "zor21_User_Profile";

    private const string FormerPackSetting = "local-profile-data-pack";

    /// <summary>
    /// Whether the profile is written to disk. Runs without a window use a fresh one that is not, so that careers don't depend on the
    /// user's experience.
    /// </summary>
    private static bool isKept;

    /// <summary>Whether the profile could not be written the last time, so that the file lacks what has come since.</summary>
    private static bool isOwed;

    /// <summary>All traits, starting with those that come with a badge.</summary>
    public static List<ManagerTrait> StaticTraits => [.. UserManagerProfileController.StaticTraits.OrderBy(trait => !trait.BaseTrait)];

    public static UserManagerProfile UserManagerProfile
    {
        get => CustomerDataController.CustomerDataHolder.Userdata.UserManagerProfile;
        set => CustomerDataController.CustomerDataHolder.Userdata.UserManagerProfile = value;
    }

    /// <summary>Whether this computer has no usable profile.</summary>
    public static bool NeedNewProfile { get; private set; }

    private static string ProfilePath => DataFolder.PathOf(SaveFileUserProfile);

    public static void LoadUserManagerProfile()
    {
        var account = AccountFile.Read(ProfilePath);
        NeedNewProfile = account == null;
        Begin(account ?? new UserDataContainer { RegistrationDate = CustomerDataController.ServerTime.ToTimestamp() });
        // If the game's skills have changed in number, the user learns them anew.
        if (UserManagerProfile.UserAttributes.Count != UserManagerProfileController.StaticAttributes.Count)
            UserManagerProfile.UserAttributes = [];
        UserManagerProfile.DataPackHolder ??= StoredSettingSerializer.Load<DataPackContainer>(FormerPackSetting);
        isKept = true;
        AnalyticsController.LogEvent("sessionStartingCredits", ("creditsAmount", CustomerDataController.Credits));
    }

    /// <summary>Replaces the profile by an empty one that is never written to disk.</summary>
    public static void Forget()
    {
        Begin(new UserDataContainer());
        isKept = false;
    }

    /// <summary>Writes the profile to disk. This happens after each match, so a full disk must not stop the game.</summary>
    /// <returns>False when it could not be written. The user is told then.</returns>
    public static bool SaveUserManagerProfile()
    {
        if (!isKept)
            return true;
        try
        {
            AccountFile.Write(ProfilePath, CustomerDataController.CustomerDataHolder.Userdata);
            isOwed = false;
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            isOwed = true;
            Debug.LogException(fault);
            Shell.Current.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
            return false;
        }
    }

    /// <summary>Writes the profile if that has failed the last time. The user may have made room on the disk since.</summary>
    /// <returns>False when the file still lacks something.</returns>
    public static bool SaveOwed() => !isOwed || SaveUserManagerProfile();

    private static void Begin(UserDataContainer account) =>
        (CustomerDataController.CustomerDataHolder, isOwed) = (new CustomerData { Userdata = account }, false);
}
