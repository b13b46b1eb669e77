using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>The game in a process and a folder of its own, for what can only be measured in its real window.</summary>
public static class StartedGame
{
    private const string LogName = "log.txt";
    private const int MostSeconds = 20;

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

    private static string? InFolder(Func<string, string?> run)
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
        using var game = Process.Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Desktop.dll"), "--data", folder, .. options]);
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
            game.Kill();
            game.WaitForExit();
        }
    }

    private static string Read(string file)
    {
        using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.ReadWrite));
        return reader.ReadToEnd();
    }
}
