namespace Zor.Core;

/// <summary>Where every log entry passes through on its way to the file and to those who listen.</summary>
public static class Logs
{
    /// <summary>Kind, text and stack of each entry, on the thread that wrote it.</summary>
    public static event Action<LogType, string, string>? Written;

    public static bool IsHeard => Written != null;

    public static void Write(LogType type, string text, string stack = "") =>
        Written?.Invoke(type, PrivateDetails.Hide(text), PrivateDetails.Hide(stack));
}
