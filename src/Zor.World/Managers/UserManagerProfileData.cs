namespace Zor.World;

/// <summary>The user's profile on this machine, and the catalogues that it draws on.</summary>
public static class UserManagerProfileData
{
    public const string SaveFileUserProfile = "zor21_User_Profile";

    private const string FormerPackSetting = "local-profile-data-pack";

    /// <summary>Runs without a window have one of their own, or careers would depend on what the user has learned.</summary>
    private static bool isKept;

    /// <summary>The catalogue of traits, those given with a badge first.</summary>
    public static List<ManagerTrait> StaticTraits => [.. UserManagerProfileController.StaticTraits.OrderBy(trait => !trait.BaseTrait)];

    public static UserManagerProfile UserManagerProfile
    {
        get => CustomerDataController.CustomerDataHolder.Userdata.UserManagerProfile;
        set => CustomerDataController.CustomerDataHolder.Userdata.UserManagerProfile = value;
    }

    /// <summary>Set when this machine holds no profile that can be used.</summary>
    public static bool NeedNewProfile { get; private set; }

    private static string ProfilePath => DataFolder.PathOf(SaveFileUserProfile);

    public static void LoadUserManagerProfile()
    {
        var account = AccountFile.Read(ProfilePath);
        NeedNewProfile = account == null;
        Begin(account ?? new UserDataContainer { RegistrationDate = CustomerDataController.ServerTime.ToTimestamp() });
        // Skills of a game with others are learned anew.
        if (UserManagerProfile.UserAttributes.Count != UserManagerProfileController.StaticAttributes.Count)
            UserManagerProfile.UserAttributes = [];
        UserManagerProfile.DataPackHolder ??= StoredSettingSerializer.Load<DataPackContainer>(FormerPackSetting);
        isKept = true;
        AnalyticsController.LogEvent("sessionStartingCredits", ("creditsAmount", CustomerDataController.Credits));
    }

    /// <summary>Begins with a new profile that is never written.</summary>
    public static void Forget()
    {
        Begin(new UserDataContainer());
        isKept = false;
    }

    /// <summary>It is written after each match, which must go on when there is no room for it.</summary>
    /// <returns>False when it could not be written, which the user is told.</returns>
    public static bool SaveUserManagerProfile()
    {
        if (!isKept)
            return true;
        try
        {
            AccountFile.Write(ProfilePath, CustomerDataController.CustomerDataHolder.Userdata);
            return true;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogException(fault);
            Shell.Current.ShowToast(Translation.GetText("msg-save-failed"), ToastKind.Bad);
            return false;
        }
    }

    private static void Begin(UserDataContainer account) =>
        CustomerDataController.CustomerDataHolder = new CustomerData { Userdata = account };
}
