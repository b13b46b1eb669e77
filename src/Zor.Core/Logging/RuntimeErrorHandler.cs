using System.Text;

namespace Zor.Core;

/// <summary>
/// Receives every log entry and keeps the latest. It decides which errors are reported, and about which the player is asked.
/// </summary>
public sealed class RuntimeErrorHandler
{
    public const string OutputLogFilename = "outputlog.txt";
    public const int MaxAutomatedErrorsPerSession = 5;
    public const int OutputLogLength = 100;

    private static RuntimeErrorHandler? instance;

    private readonly List<string> errorsToIgnore =
    [
        "Cannot load image: download failed",
        "Screen position out of view frustum",
        "CopyPixels is not supported for this bitmap type",
        "at Zor.Desktop.ScreenGroupInput.Update(",
        "at Avalonia.Visual.InvalidateVisual(",
        "EGL_BAD_NATIVE_WINDOW",
        "Could not allocate memory: System out of memory!",
        "Error: Disk full.",
        "Disk full.",
        "IOException: Disk full.",
        "at Avalonia.Controls.Presenters.TextPresenter.UpdateCaret(",
    ];

    private readonly List<string> errorsForSubmitBugModal = ["CalendarFault", "WorldDataException", "TuningFile.Read"];
    private readonly List<string> errorsForSilentSubmissionOnly = ["MISSING TRANSLATION"];
    private readonly List<string> errorsForSubmitBugModalOnLoad = ["Save Game Failed", "Load Game Failed"];

    private readonly (LogType Type, string Condition)[] outputLog = new (LogType, string)[OutputLogLength];
    private readonly Lock gate = new();
    private readonly string outputLogFilePath;
    private readonly ErrorReports reports;

    private int outputLogIndex;
    private int numAutomatedErrorsThisSession;
    private string lastErrorCondition = "";
    private bool hasSetupErrorConfigFromServer;
    private bool isHandling;
    private (string Condition, string Stack) owedError;

    public RuntimeErrorHandler(string dataFolder, TimeProvider clock)
    {
        outputLogFilePath = Path.Combine(dataFolder, OutputLogFilename);
        reports = new ErrorReports(dataFolder, clock);
    }

    /// <summary>Whether the player is asked about every error that is not on the list of ignored ones.</summary>
    public bool ShoutAboutAllErrors { get; set; }

    /// <summary>Whether any error stops the running calendar, for test runs without a user.</summary>
    public bool DisableContinueOnError { get; private set; }

    /// <summary>Whether the player still has to be asked about an error, as soon as the main screens are open again.</summary>
    public bool LaunchErrorModalOnLoad { get; private set; }

    public IErrorPanel Panel { get; set; } = new SilentErrorPanel();

    public ServerErrorSettings? ServerSettings { get; set; }

    /// <summary>Gives facts about the open career for every report, one on each line.</summary>
    public Func<IEnumerable<string>> Facts { get; set; } = () => [];

    public static RuntimeErrorHandler? GetInstance() => instance;

    public static bool IsError(LogType type) => type is LogType.Error or LogType.Assert or LogType.Exception;

    public void Enable()
    {
        instance ??= this;
        if (instance == this)
            Logs.Written += LogCallback;
    }

    public void Disable()
    {
        Logs.Written -= LogCallback;
        if (instance == this)
            instance = null;
    }

    public void ConfigureForZorBot() => ShoutAboutAllErrors = DisableContinueOnError = true;

    public void LogCallback(LogType type, string condition, string stackTrace)
    {
        if (type == LogType.Warning)
            return;
        // Entries come from several threads at once. Entries written in here, for example about a report that cannot be saved, must not
        // start another report.
        lock (gate)
        {
            if (isHandling)
                return;
            isHandling = true;
            try
            {
                outputLog[outputLogIndex] = (type, condition);
                outputLogIndex = (outputLogIndex + 1) % OutputLogLength;
                if (!IsError(type))
                    return;
                HandleError(condition, stackTrace);
                lastErrorCondition = condition;
                if (DisableContinueOnError)
                    AppState.StopGameContinue = true;
            }
            finally
            {
                isHandling = false;
            }
        }
    }

    /// <summary>Asks about an error that had to wait for the main screens.</summary>
    public void ShowErrorModalOnLoadIfRequired()
    {
        if (!LaunchErrorModalOnLoad)
            return;
        LaunchErrorModalOnLoad = false;
        ShowSubmitBugModal(owedError.Condition, owedError.Stack);
    }

    private void HandleError(string condition, string stackTrace)
    {
        TakeServerSettings();
        if (!ShouldHandleError(condition, stackTrace))
            return;
        Console.Error.WriteLine($"ERROR: {condition},{stackTrace}");
        if (IsErrorForSubmitBugModal(condition, stackTrace))
        {
            Panel.HideLoading();
            if (Matches(errorsForSubmitBugModalOnLoad, condition, stackTrace))
            {
                LaunchErrorModalOnLoad = true;
                owedError = (condition, stackTrace);
            }
            else
            {
                ShowSubmitBugModal(condition, stackTrace);
            }
        }
        else
        {
            Report(condition, stackTrace, "", WriteOutputLog());
        }
        numAutomatedErrorsThisSession++;
    }

    private void TakeServerSettings()
    {
        if (hasSetupErrorConfigFromServer || ServerSettings == null)
            return;
        // An empty text would match every error.
        errorsToIgnore.AddRange(ServerSettings.ErrorIgnoreList.Where(text => text != "").Except(errorsToIgnore));
        errorsForSubmitBugModal.AddRange(
            ServerSettings.ErrorsReportBugModalToggleList.Where(text => text != "").Except(errorsForSubmitBugModal)
        );
        hasSetupErrorConfigFromServer = true;
    }

    private bool IsEveryErrorAsked => ShoutAboutAllErrors || ServerSettings?.ForceErrorModal == true;

    private bool ShouldHandleError(string condition, string stackTrace) =>
        condition != lastErrorCondition
        && !Matches(errorsToIgnore, condition, stackTrace)
        && (IsEveryErrorAsked || numAutomatedErrorsThisSession < MaxAutomatedErrorsPerSession);

    private bool IsErrorForSubmitBugModal(string condition, string stackTrace) =>
        IsEveryErrorAsked
            ? !Matches(errorsForSilentSubmissionOnly, condition, stackTrace)
            : Matches(errorsForSubmitBugModal, condition, stackTrace);

    /// <summary>Whether an error contains one of the texts. The text may begin in the message and end in the stack.</summary>
    private static bool Matches(List<string> fragments, string condition, string stackTrace)
    {
        string whole = $"{condition},{stackTrace}";
        return fragments.Exists(fragment => whole.Contains(fragment, StringComparison.Ordinal));
    }

    /// <summary>
    /// Asks the player about an error. The latest messages are stored before that, since others may replace them while he is writing.
    /// </summary>
    private void ShowSubmitBugModal(string condition, string stackTrace)
    {
        string? extract = WriteOutputLog();
        Panel.Ask(condition, comment => Report(condition, stackTrace, comment, extract), () => Report(condition, stackTrace, "", extract));
    }

    private void Report(string condition, string stackTrace, string comment, string? extract)
    {
        lock (gate)
        {
            bool wasHandling = isHandling;
            isHandling = true;
            try
            {
                reports.Write(condition, stackTrace, comment, extract, ReadFacts());
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                Debug.LogError($"The report could not be written: {fault.Message}");
            }
            finally
            {
                isHandling = wasHandling;
            }
        }
    }

    /// <summary>The facts about the career, if they can be read: the error may have happened in the middle of a change.</summary>
    private string[] ReadFacts()
    {
        try
        {
            return [.. Facts()];
        }
        catch (Exception fault)
        {
            return [$"Career: {fault.Message}"];
        }
    }

    /// <summary>Writes the latest messages to a file, the oldest first. If that fails, the report is sent without them.</summary>
    private string? WriteOutputLog()
    {
        var text = new StringBuilder();
        for (int i = 0; i < OutputLogLength; i++)
        {
            var (type, condition) = outputLog[(outputLogIndex + i) % OutputLogLength];
            if (!string.IsNullOrEmpty(condition))
                text.Append($"{type} - {condition}\n");
        }
        try
        {
            File.WriteAllText(outputLogFilePath, text.ToString());
            return text.ToString();
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            Debug.LogError($"The latest messages could not be written: {fault.Message}");
            return null;
        }
    }
}
