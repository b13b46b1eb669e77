using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>Entries to the game's log; a failed check is written down and the caller goes on.</summary>
public static class Debug
{
    private static readonly ConditionalWeakTable<Exception, Exception> logged = new();

    /// <summary>Takes milliseconds to write, so only where somebody reads it.</summary>
    private static string Stack => Logs.IsHeard ? Environment.StackTrace : "";

    public static void Assert(bool condition)
    {
        if (!condition)
            Logs.Write(LogType.Assert, "Assertion failed", Stack);
    }

    public static void Assert(bool condition, string message)
    {
        if (!condition)
            Logs.Write(LogType.Assert, message, Stack);
    }

    /// <summary>Draws on the pitch of the match that a developer watches; see <see cref="DebugLine"/> for the places.</summary>
    /// <param name="duration">In seconds; without it the line stands in one picture.</param>
    public static void DrawLine(Vector3 start, Vector3 end, Colour color, float duration = 0) =>
        DebugLines.Add(new(start, end, color), duration);

    public static void Log(object? message) => Logs.Write(LogType.Log, message?.ToString() ?? "");

    public static void LogWarning(object? message) => Logs.Write(LogType.Warning, message?.ToString() ?? "");

    public static void LogError(object? message, object? context = null) => Logs.Write(LogType.Error, message?.ToString() ?? "", Stack);

    public static void LogException(Exception exception)
    {
        logged.AddOrUpdate(exception, exception);
        Logs.Write(LogType.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.ToString());
    }

    /// <summary>Logs a failure that turned up late, unless it is known already.</summary>
    public static void LogLostException(Exception exception)
    {
        if (!logged.TryGetValue(exception, out _))
            LogException(exception);
    }
}
