using System.Globalization;

namespace Zor.Core;

/// <summary>One stopwatch for the whole program, for measuring by hand.</summary>
public static class EasyStopwatch
{
    private static long? started;
    private static TimeSpan elapsed;

    public static void StartStopwatch()
    {
        if (started == null)
            started = AppState.Clock.GetTimestamp();
        else
            Debug.LogError("CAN'T START STOPWATCH AS ITS ALREADY RUNNING");
    }

    /// <summary>
    /// Stops the time, and gives hours, minutes, seconds and hundredths; days are not shown. Another call gives the same time again.
    /// </summary>
    public static string StopStopwatch()
    {
        if (started is long start)
            elapsed = AppState.Clock.GetElapsedTime(start);
        started = null;
        return string.Format(
            CultureInfo.InvariantCulture,
            "{0:00}:{1:00}:{2:00}.{3:00}",
            elapsed.Hours,
            elapsed.Minutes,
            elapsed.Seconds,
            elapsed.Milliseconds / 10
        );
    }
}
