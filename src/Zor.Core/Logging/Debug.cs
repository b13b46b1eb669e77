using System.Numerics;
using System.Runtime.CompilerServices;

namespace Zor.Core;

/// <summary>Writes to the game's log. A failed check is logged too, and the program continues.</summary>
public static class Debug
{
    private static readonly ConditionalWeakTable<Exception, Exception> logged = new();

    /// <summary>The present call stack. It takes milliseconds to get, so it is only read if somebody uses the log.</summary>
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

    /// <summary>
    /// Draws a line on the pitch, for a developer who watches the match. The coordinates are those of <see cref="DebugLine"/>.
    /// </summary>
    /// <param name="duration">How many seconds the line is shown; without this it is only in one picture.</param>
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

    /// <summary>Logs a failure that was only noticed later, unless it has been logged already.</summary>
    public static void LogLostException(Exception exception)
    {
        if (!logged.TryGetValue(exception, out _))
            LogException(exception);
    }
}
