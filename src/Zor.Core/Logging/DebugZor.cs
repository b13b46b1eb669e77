using System.Diagnostics;

namespace Zor.Core;

/// <summary>The developers' own log lines: written in debug builds, without effect in release builds.</summary>
public static class DebugZor
{
    [Conditional("DEBUG")]
    public static void Log(string message) => Logs.Write(LogType.Log, message);

    [Conditional("DEBUG")]
    public static void LogWarning(string message) => Logs.Write(LogType.Warning, message);

    [Conditional("DEBUG")]
    public static void LogError(string message) => Logs.Write(LogType.Warning, message);

    [Conditional("DEBUG")]
    public static void Fail(string message) => Logs.Write(LogType.Warning, message);
}
