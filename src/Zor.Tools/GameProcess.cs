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

    /// <returns>The exit code.</returns>
    public static int Run(IEnumerable<string> arguments)
    {
        using var game = Process.Start(Of(arguments))!;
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
