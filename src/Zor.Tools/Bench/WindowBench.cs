using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>How soon the window is there, and how long all pages of the gallery take.</summary>
public sealed partial class WindowBench : IBench
{
    private const string Start = "start of the process to the first page";

    public IEnumerable<BenchLine> Run()
    {
        if (OperatingSystem.IsLinux() && string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY")))
            Console.WriteLine($"{Start}: no display");
        else
            yield return new(Start, OpenWindow(), 3000, "ms");

        string folder = Directory.CreateTempSubdirectory("zor24-screens-").FullName;
        double seconds = Measure.Milliseconds(() =>
        {
            using var photographer = new Photographer(new Findings());
            photographer.TakeAll(GalleryPages.All, folder);
        }) / 1000;
        Directory.Delete(folder, recursive: true);
        yield return new("all pages of the gallery as pictures", seconds, 60, "s");
    }

    // The game writes into its log how long it took; that counts from the start of its process.
    private static double OpenWindow()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-start-").FullName, log = Path.Combine(folder, "log.txt");
        using var game = Process.Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Desktop.dll"), "--data", folder]);
        try
        {
            for (int tries = 0; tries < 200 && !game.HasExited; tries++)
            {
                Thread.Sleep(50);
                if (File.Exists(log) && Shown().Match(Read(log)) is { Success: true } shown)
                    return double.Parse(shown.Groups[1].Value, CultureInfo.InvariantCulture);
            }
            return double.PositiveInfinity;
        }
        finally
        {
            game.Kill();
            game.WaitForExit();
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string Read(string file)
    {
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }

    [GeneratedRegex(@"shown (\d+) ms after the start")]
    private static partial Regex Shown();
}
