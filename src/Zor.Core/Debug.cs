namespace Zor.Core;

/// <summary>Entries to the game's log; a failed check is written down and the caller goes on.</summary>
public static class Debug
{
    public static bool isDebugBuild => false;

    public static void Assert(bool condition)
    {
        if (!condition)
            Logs.Write(LogLevel.Error, "Assertion failed");
    }

    public static void Assert(bool condition, string message)
    {
        if (!condition)
            Logs.Write(LogLevel.Error, message);
    }

    public static void Log(object? message) => Logs.Write(LogLevel.Info, message?.ToString() ?? "");

    public static void LogWarning(object? message) => Logs.Write(LogLevel.Warning, message?.ToString() ?? "");

    public static void LogError(object? message, object? context = null) => Logs.Write(LogLevel.Error, message?.ToString() ?? "");

    public static void LogException(Exception exception) => Logs.Write(LogLevel.Error, exception.Message, exception.ToString());
}
