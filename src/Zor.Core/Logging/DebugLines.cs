namespace Zor.Core;

/// <summary>What <see cref="Debug.DrawLine"/> has drawn on the pitch, for the picture of the match that is watched.</summary>
public static class DebugLines
{
    private const int Most = 5000;

    private static readonly List<(DebugLine Line, double Seconds)> lines = [];

    /// <summary>Where nobody looks, nothing is kept.</summary>
    public static bool AreSeen { get; set; }

    internal static void Add(DebugLine line, double seconds)
    {
        if (AreSeen && lines.Count < Most)
            lines.Add((line, seconds));
    }

    /// <summary>The lines of the next picture.</summary>
    /// <param name="seconds">Since the last one.</param>
    public static IReadOnlyList<DebugLine> Next(double seconds)
    {
        if (lines.Count == 0)
            return [];
        DebugLine[] shown = [.. lines.Select(entry => entry.Line)];
        for (int i = lines.Count - 1; i >= 0; i--)
        {
            if (lines[i].Seconds <= seconds)
                lines.RemoveAt(i);
            else
                lines[i] = (lines[i].Line, lines[i].Seconds - seconds);
        }
        return shown;
    }
}
