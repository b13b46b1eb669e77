namespace Zor.Core;

/// <summary>What every program of the game opens first: data folder, log, error handler, settings and language.</summary>
public sealed class Bootstrap : IDisposable
{
    public const string SettingsFile = "settings.json";

    private readonly IDisposable? claim;
    private readonly LogFile log;
    private readonly RuntimeErrorHandler errors;

    /// <param name="ahead">What begins as soon as nobody else works in the folder, beside all the rest.</param>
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
        // Loading settles the language: a stored one may have no texts any more.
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

    /// <summary>The last net under work that was started past <see cref="Background"/>.</summary>
    private static void OnLostTask(object? sender, UnobservedTaskExceptionEventArgs lost)
    {
        foreach (var fault in lost.Exception.Flatten().InnerExceptions)
            Debug.LogLostException(fault);
        lost.SetObserved();
    }

    /// <summary>Nothing can keep the program after this, but the log shall know why it ended.</summary>
    private static void OnEnd(object sender, UnhandledExceptionEventArgs end)
    {
        if (end.ExceptionObject is Exception fault)
            Debug.LogException(fault);
    }
}
