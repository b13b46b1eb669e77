using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>Measures how soon the window opens, and how long all pages of the gallery take.</summary>
public sealed partial class WindowBench : IBench
{
    private const string Start = "start of the process to the first page";

    public IEnumerable<BenchLine> Run()
    {
        if (!StartedGame.HasDisplay)
            Console.WriteLine($"{Start}: no display");
        else
            yield return new(Start, OpenWindow(), 1000, "ms");

        string folder = Directory.CreateTempSubdirectory("zor24-screens-").FullName;
        double seconds = Measure.Tool("screens", "--out", folder);
        Directory.Delete(folder, recursive: true);
        yield return new("all pages of the gallery as pictures", seconds, 45, "s");
    }

    // The game writes the time since the start of its process into its log.
    private static double OpenWindow() =>
        StartedGame.LogOfNextStart(Shown()) is { } log
            ? double.Parse(Shown().Match(log).Groups[1].Value, CultureInfo.InvariantCulture)
            : double.PositiveInfinity;

    [GeneratedRegex(@"shown (\d+) ms after the start")]
    private static partial Regex Shown();
}
