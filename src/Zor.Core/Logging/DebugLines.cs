namespace Zor.Core;

/// <summary>The lines drawn with <see cref="Debug.DrawLine"/>, until they are shown in the picture of the match.</summary>
public static class DebugLines
{
    private const int Most = 5000;

    private static readonly List<(DebugLine Line, double Seconds)> lines = [];

    /// <summary>Whether a match is being watched. Otherwise no lines are kept.</summary>
    public static bool AreSeen { get; set; }

    internal static void Add(DebugLine line, double seconds)
    {
        if (AreSeen && lines.Count < Most)
            lines.Add((line, seconds));
    }

    /// <summary>The lines of the next picture.</summary>
    /// <param name="seconds">The time since the last picture.</param>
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
