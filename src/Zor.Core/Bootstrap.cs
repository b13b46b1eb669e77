namespace Zor.Core;

/// <summary>What every program of the game opens first: data folder, log, error handler, settings and language.</summary>
public sealed class Bootstrap : IDisposable
{
    public const string SettingsFile = "settings.json";

    private readonly IDisposable? claim;
    private readonly LogFile log;
    private readonly RuntimeErrorHandler errors;

    /// <param name="ahead">Work to begin as soon as the folder is locked, such as reading ahead in the background.</param>
    /// <exception cref="DataFolderException">The folder cannot be read or written.</exception>
    /// <exception cref="FolderInUseException">Another program of the game works there.</exception>
    public Bootstrap(string folder, TimeProvider clock, Action? ahead = null)
    {
        AppState.Clock = clock;
        DataFolder.Open(folder);
        claim = DataFolder.Claim();
        try
        {
            ahead?.Invoke();
            log = new LogFile(DataFolder.Root, clock);
            errors = new RuntimeErrorHandler(DataFolder.Root, clock);
            errors.Enable();
            TaskScheduler.UnobservedTaskException += OnLostTask;
            AppDomain.CurrentDomain.UnhandledException += OnEnd;
            Settings.Open(DataFolder.PathOf(SettingsFile));
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            claim?.Dispose();
            throw new DataFolderException(folder, fault.Message, fault);
        }
        // Loading the texts can change the language: the stored one may no longer have any.
        Translation.LoadTranslationFromFile();
        Cultures.Apply(AppState.CustomerLang);
        MonetaryHelpers.UseStoredCurrency();
    }

    public void Dispose()
    {
        AppDomain.CurrentDomain.UnhandledException -= OnEnd;
        TaskScheduler.UnobservedTaskException -= OnLostTask;
        errors.Disable();
        log.Dispose();
        claim?.Dispose();
    }

    /// <summary>Logs failures of background work that was not started with <see cref="Background"/>.</summary>
    private static void OnLostTask(object? sender, UnobservedTaskExceptionEventArgs lost)
    {
        foreach (var fault in lost.Exception.Flatten().InnerExceptions)
            Debug.LogLostException(fault);
        lost.SetObserved();
    }

    /// <summary>Logs the reason when the program crashes. The crash itself cannot be prevented here.</summary>
    private static void OnEnd(object sender, UnhandledExceptionEventArgs end)
    {
        if (end.ExceptionObject is Exception fault)
            Debug.LogException(fault);
    }
}
