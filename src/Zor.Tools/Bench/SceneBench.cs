using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>Measures how fast pages with 3D run in a full window. The limit depends on whether there is a graphics card.</summary>
public sealed partial class SceneBench : IBench
{
    private static readonly string[] Pages = ["3D", "Match in 3D"];

    public IEnumerable<BenchLine> Run()
    {
        if (StartedGame.HasDisplay)
            return Pages.Select(Measure);
        Console.WriteLine("frames in 3D: no display");
        return [];
    }

    private static BenchLine Measure(string page)
    {
        string name = $"one frame of the page \"{page}\"";
        string? log = StartedGame.LogUntil(Speed(), "--dev", "--page", page);
        double frames = log == null ? 0 : double.Parse(Speed().Match(log).Groups[1].Value, CultureInfo.InvariantCulture);
        return log?.Contains("drawn by the processor") == true
            ? new($"{name}, at LOW without a graphics card", 1000 / frames, 24, "ms")
            // Half a frame per second is allowed for, since screens never run at exactly 60.
            : new($"{name}, with a graphics card", 1000 / frames, 1000 / 59.5, "ms");
    }

    [GeneratedRegex(@"3D runs at ([\d.]+) frames")]
    private static partial Regex Speed();
}
