using System.Diagnostics;

namespace Zor.Tools;

/// <summary>
/// Runs the tools in another process with the game's runtime settings, so that speed, memory and pauses are those that a player gets.
/// </summary>
internal static class GameProcess
{
    private const string Mark = "ZOR_GAME_PROCESS";

    /// <summary>Whether this process was started like that. The tools that it starts are not.</summary>
    public static bool IsThis { get; } = TakeMark();

    /// <param name="tell">Gets every line that it prints, in place of the console.</param>
    /// <returns>The exit code.</returns>
    public static int Run(IEnumerable<string> arguments, Action<string>? tell = null)
    {
        var start = Of(arguments);
        start.RedirectStandardOutput = tell is not null;
        using var game = Process.Start(start)!;
        while (tell is not null && game.StandardOutput.ReadLine() is { } line)
            tell(line);
        game.WaitForExit();
        return game.ExitCode;
    }

    public static ProcessStartInfo Of(IEnumerable<string> arguments) =>
        new(
            "dotnet",
            [
                "exec",
                "--runtimeconfig",
                Path.Combine(AppContext.BaseDirectory, "Zor.Desktop.runtimeconfig.json"),
                Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll"),
                .. arguments,
            ]
        )
        {
            Environment = { [Mark] = "1" },
        };

    private static bool TakeMark()
    {
        bool isMarked = Environment.GetEnvironmentVariable(Mark) != null;
        Environment.SetEnvironmentVariable(Mark, null);
        return isMarked;
    }
}
