namespace Zor.Desktop;

/// <summary>A second account with careers of its own, in which store, adverts and reminders can be tried out. Nothing is charged, and nothing leaves the machine.</summary>
public static class PracticeMode
{
    /// <summary>The setting that is 1 while practice mode is on.</summary>
    public const string Setting = "practicestore";

    private const string Folder = "practice";
    private const string SettingsFile = "settings.json";
    private const string Events = "events.jsonl";
    private const string Remote = "remote.json";
    private const string ClearedImages = "ClearSavedImagesPlayerPref";
    private const int FirstSlots = 3;

    private static string? usualFolder;

    public static bool IsOn => usualFolder != null;

    /// <summary>Counts a start of the game, and enters practice mode if the user was in it when he closed the game.</summary>
    public static void Start()
    {
        Settings.SetInt(Constants.PREFS_SESSIONS, Settings.GetInt(Constants.PREFS_SESSIONS) + 1);
        if (Settings.GetInt(Setting) == 1)
            TryEnter();
    }

    /// <summary>Switches practice mode on or off, and opens the first page of that account.</summary>
    public static void Change(bool isOn)
    {
        Switch(isOn);
        ModalController.Instance.CloseAllModals();
        Stage.Current?.Page.Show(new LandingPage());
    }

    /// <summary>Switches between the usual account and the one for practice. No career may be open.</summary>
    public static void Switch(bool isOn)
    {
        // What the disk still refuses of the usual account would be lost.
        if (!UserManagerProfileData.SaveOwed() && isOn)
            return;
        if (isOn)
        {
            Settings.SetInt(Setting, 1);
            TryEnter();
        }
        else
        {
            LeaveForGood();
        }
        UserManagerProfileData.LoadUserManagerProfile();
    }

    public static void Leave()
    {
        if (usualFolder == null)
            return;
        Settings.Save();
        DataFolder.Open(usualFolder);
        usualFolder = null;
        Settings.Open(DataFolder.PathOf(SettingsFile));
        (OnlineServices.Notifier as WindowNotifier)?.Stop();
        OnlineServices.Store = null;
        OnlineServices.Adverts = null;
        OnlineServices.Notifier = null;
        OnlineServices.Desk = null;
        OnlineServices.Analytics = null;
        OnlineServices.SignIn = null;
        OnlineServices.RemoteConfig = null;
        if (RuntimeErrorHandler.GetInstance() is { } errors)
            errors.ServerSettings = null;
    }

    /// <summary>Carries out what the configuration asks for at the start, such as deleting stored pictures.</summary>
    private static void Obey(RemoteConfig config)
    {
        if (RuntimeErrorHandler.GetInstance() is { } errors)
            errors.ServerSettings = new ServerErrorSettings([], [], config.ForceErrorModal);
        if ((int)config.ClearSavedImagesCount <= Settings.GetInt(ClearedImages))
            return;
        ImageController.Instance.DeleteImageCacheDirectories();
        Settings.SetInt(ClearedImages, (int)config.ClearSavedImagesCount);
    }

    private static void LeaveForGood()
    {
        Leave();
        Settings.SetInt(Setting, 0);
        Settings.Save();
    }

    /// <summary>Enters practice mode. If its files are damaged, the user returns to his own careers.</summary>
    private static void TryEnter()
    {
        try
        {
            Enter();
        }
        catch (Exception fault)
        {
            Debug.LogException(fault);
            LeaveForGood();
            DamagedFiles.Tell("practice-store-shut", Folder);
        }
    }

    private static void Enter()
    {
        if (usualFolder != null)
            return;
        string usual = DataFolder.Root,
            practice = DataFolder.PathOf(Folder);
        if (File.Exists(practice))
            DamagedFiles.PutAside(practice, "practice-file-damaged", "a folder belongs there");
        DataFolder.Open(practice);
        usualFolder = usual;
        // The first time, practice mode starts with a copy of the user's settings.
        Settings.Save();
        bool isNew = !Path.Exists(DataFolder.PathOf(SettingsFile));
        if (isNew && File.Exists(Path.Combine(usual, SettingsFile)))
            GameFiles.Copy(Path.Combine(usual, SettingsFile), DataFolder.PathOf(SettingsFile));
        Settings.Open(DataFolder.PathOf(SettingsFile));
        // The practice account gets its own present for the first match, and no advert in its first run.
        if (isNew)
        {
            Settings.SetInt(Constants.PREFS_GAMES_PLAYED, 0);
            Settings.SetInt(Constants.PREFS_SESSIONS, 0);
        }
        OnlineServices.Store = new PracticeStore();
        OnlineServices.Adverts = new HouseAdverts();
        OnlineServices.Notifier = new WindowNotifier();
        OnlineServices.Desk = new PracticeDesk();
        OnlineServices.Analytics = new AnalyticsFile(DataFolder.PathOf(Events));
        OnlineServices.SignIn = new LocalSignIn();
        Obey(OnlineServices.RemoteConfig = RemoteConfig.Fetch(DataFolder.PathOf(Remote)));
        Settings.SetInt(Constants.PREFS_SESSIONS, Settings.GetInt(Constants.PREFS_SESSIONS) + 1);
        // Only a few slots are free here, because more of them are for sale.
        if (Settings.GetInt(Constants.PREFS_SERVER_SAVE_SLOTS) == 0)
            Settings.SetInt(Constants.PREFS_SERVER_SAVE_SLOTS, FirstSlots);
        if (isNew)
        {
            AnalyticsController.LogEvent("newUserFirstOpen", ("graphicsDeviceName", SceneController.Card));
            AnalyticsController.LogEvent("loginAnon");
        }
        AnalyticsController.LogEvent("shopInitialisationSuccess");
        AnalyticsController.LogEvent("ABTestTracking", ("abTestTracker", RemoteConfig.Now.ABTestTracker));
        AnalyticsController.LogEvent($"language{Constants.AVAILABLE_LANGUAGES[AppState.CustomerLang]}");
        AdsController.SetBaseAdValues();
        NotificationController.ScheduleNotificationsForFirstTime();
    }
}
