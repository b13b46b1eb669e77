using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>The game in a process and a folder of its own, for what can only be measured in its real window.</summary>
public static class StartedGame
{
    private const int MostSeconds = 20;

    public static bool HasDisplay => !OperatingSystem.IsLinux() || !string.IsNullOrEmpty(Environment.GetEnvironmentVariable("DISPLAY"));

    /// <summary>Runs the game until its log has such a line, and returns the log so far, or null if the line never comes.</summary>
    public static string? LogUntil(Regex line, params string[] options)
    {
        string folder = Directory.CreateTempSubdirectory("zor24-start-").FullName,
            log = Path.Combine(folder, "log.txt");
        using var game = Process.Start("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Desktop.dll"), "--data", folder, .. options]);
        try
        {
            for (var watch = Stopwatch.StartNew(); watch.Elapsed.TotalSeconds < MostSeconds && !game.HasExited; )
            {
                Thread.Sleep(50);
                if (File.Exists(log) && Read(log) is { } text && line.IsMatch(text))
                    return text;
            }
            return null;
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
}
