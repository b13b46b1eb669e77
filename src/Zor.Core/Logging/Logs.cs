namespace Zor.Core;

/// <summary>Passes every log entry on to the file and other listeners.</summary>
public static class Logs
{
    /// <summary>Raised for each entry with its kind, text and stack, on the thread that wrote it.</summary>
    public static event Action<LogType, string, string>? Written;

    public static bool IsHeard => Written != null;

    public static void Write(LogType type, string text, string stack = "") =>
        Written?.Invoke(type, PrivateDetails.Hide(text), PrivateDetails.Hide(stack));
}
