using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>How fast the 3D page runs in a full window; what is due depends on whether there is a graphics card.</summary>
public sealed partial class SceneBench : IBench
{
    private const string Name = "one frame of the 3D page";

    public IEnumerable<BenchLine> Run()
    {
        if (!StartedGame.HasDisplay)
        {
            Console.WriteLine($"{Name}: no display");
            yield break;
        }
        string? log = StartedGame.LogUntil(Speed(), "--dev", "--page", "3D");
        double frames = log == null ? 0 : double.Parse(Speed().Match(log).Groups[1].Value, CultureInfo.InvariantCulture);
        // Half a frame a second of slack, since a screen's own pace is never quite round.
        yield return log?.Contains("drawn by the processor") == true
            ? new($"{Name}, at LOW without a graphics card", 1000 / frames, 1000 / 29.5, "ms")
            : new($"{Name}, with a graphics card", 1000 / frames, 1000 / 59.5, "ms");
    }

    [GeneratedRegex(@"3D runs at ([\d.]+) frames")]
    private static partial Regex Speed();
}
