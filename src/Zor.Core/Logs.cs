namespace Zor.Core;

/// <summary>Where every log entry passes through on its way to the file and to those who listen.</summary>
public static class Logs
{
    /// <summary>Level, text and stack of each entry, on the thread that wrote it.</summary>
    public static event Action<LogLevel, string, string>? Written;

    public static void Write(LogLevel level, string text, string stack = "") => Written?.Invoke(level, text, stack);
}
