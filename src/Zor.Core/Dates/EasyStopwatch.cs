using System.Globalization;

namespace Zor.Core;

/// <summary>One stopwatch for the whole program, for measuring by hand.</summary>
public static class EasyStopwatch
{
    private static long? started;

    public static void StartStopwatch()
    {
        if (started == null)
            started = AppState.Clock.GetTimestamp();
        else
            Debug.LogError("CAN'T START STOPWATCH AS ITS ALREADY RUNNING");
    }

    /// <summary>Hours, minutes, seconds and hundredths; days are not shown.</summary>
    public static string StopStopwatch()
    {
        var elapsed = started is long start ? AppState.Clock.GetElapsedTime(start) : TimeSpan.Zero;
        started = null;
        return string.Format(CultureInfo.InvariantCulture, "{0:00}:{1:00}:{2:00}.{3:00}", elapsed.Hours, elapsed.Minutes, elapsed.Seconds, elapsed.Milliseconds / 10);
    }
}
