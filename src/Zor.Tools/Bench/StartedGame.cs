using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>The game in a process and a folder of its own, for what can only be measured in its real window.</summary>
public static class StartedGame
{
    private const string LogName = "log.txt";
    private const int MostSeconds = 20;

    /// <summary>Seconds for a sample career to be played and its page to come to rest, and for measuring that.</summary>
    private const int SecondsToRest = 180,
        SecondsOfRest = 10;

    private static readonly TimeSpan Settling = TimeSpan.FromSeconds(1);

    public static bool HasDisplay => !OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    /// <summary>Runs the game until its log has such a line, and returns the log so far, or null if the line never comes.</summary>
    public static string? LogUntil(Regex line, params string[] options) => InFolder(folder => Run(folder, line, options));

    /// <summary>The same for a game that has been started before, as it mostly has: the first time it finds out what to compile early.</summary>
    public static string? LogOfNextStart(Regex line) =>
        InFolder(folder =>
        {
            Run(folder, line);
            File.Delete(Path.Combine(folder, LogName));
            return Run(folder, line);
        });

    /// <summary>The part of one core, in percent, that the game takes while nobody does anything.</summary>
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
                // It stores behind the first frame what the next start gains by.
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
