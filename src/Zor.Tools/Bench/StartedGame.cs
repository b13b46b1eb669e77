using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>Runs the real game in its own process and folder, for measurements that need its window.</summary>
public static class StartedGame
{
    private const string LogName = "log.txt";
    private const int MostSeconds = 20;

    /// <summary>How many seconds the game may take to play a sample career and come to rest, and how long it is measured then.</summary>
    private const int SecondsToRest = 180,
        SecondsOfRest = 10;

    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(1);

    public static bool HasDisplay => !OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    /// <summary>Runs the game until its log has such a line. Returns the log so far, or null if the line never comes.</summary>
    public static string? LogUntil(Regex line, params string[] options) => InFolder(folder => Run(folder, line, options));

    /// <summary>The same for the second start. At the first one the game finds out which code to compile ahead, so it is slower.</summary>
    public static string? LogOfNextStart(Regex line) =>
        InFolder(folder =>
        {
            Run(folder, line);
            File.Delete(Path.Combine(folder, LogName));
            return Run(folder, line);
        });

    /// <summary>How much of one core, in percent, the game uses while nobody does anything.</summary>
    public static double LoadAtRest(params string[] options) =>
        InFolder(folder =>
        {
            using var game = Start(folder, options);
            try
            {
                for (int left = SecondsToRest; left > 0; left--)
                    if (LoadOf(game, 1) < 3 && LoadOf(game, SecondsOfRest) < 3)
                        return LoadOf(game, SecondsOfRest);
                return double.PositiveInfinity;
            }
            finally
            {
                Stop(game);
            }
        });

    private static double LoadOf(Process game, int seconds)
    {
        var before = Time();
        Thread.Sleep(TimeSpan.FromSeconds(seconds));
        return (Time() - before).TotalSeconds / seconds * 100;

        TimeSpan Time()
        {
            game.Refresh();
            return game.TotalProcessorTime;
        }
    }

    private static Process Start(string folder, string[] options) =>
        Process.Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Desktop.dll"), "--data", folder, .. options]);

    private static void Stop(Process game)
    {
        game.Kill();
        game.WaitForExit();
    }

    private static T InFolder<T>(Func<string, T> run)
    {
        string folder = Directory.CreateTempSubdirectory("zor24-start-").FullName;
        try
        {
            return run(folder);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    private static string? Run(string folder, Regex line, params string[] options)
    {
        string log = Path.Combine(folder, LogName);
        using var game = Start(folder, options);
        try
        {
            for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < MostSeconds && !game.HasExited; )
            {
                Thread.Sleep(50);
                if (!File.Exists(log) || Read(log) is not { } text || !line.IsMatch(text))
                    continue;
                // After the first frame the game stores what makes its next start faster.
                Thread.Sleep(Settling);
                return text;
            }
            return null;
        }
        finally
        {
            Stop(game);
        }
    }

    private static string Read(string file)
    {
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }
}
