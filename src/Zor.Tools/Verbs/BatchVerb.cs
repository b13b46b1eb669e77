using System.ComponentModel;
using System.Diagnostics;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Runs a list of commands, several at a time. Each has its own process, so that a crash does not affect the others.</summary>
public sealed class BatchVerb : Command<BatchVerb.Options>
{
    public sealed class Options : VerbOptions
    {
        [CommandArgument(0, "<FILE>")]
        [Description("A command in each line, written as after the program's name: match --home Arbroath -n 200")]
        public string File { get; init; } = "";

        [CommandOption("--processes <N>")]
        [Description("How many commands run side by side")]
        [DefaultValue(2)]
        public int Processes { get; init; }

        [CommandOption("--formations <COMMAND>")]
        [Description("First write the file: this command with each pair of formations, such as \"match --band 72-82 -n 50\"")]
        public string? Formations { get; init; }

        public override ValidationResult Validate() =>
            Processes < 1 ? ValidationResult.Error("--processes must be at least 1")
            : Formations is not null ? ValidationResult.Success()
            : System.IO.File.Exists(File) ? ValidationResult.Success()
            : ValidationResult.Error($"There is no file {File}.");
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.Formations is { } command)
            File.WriteAllLines(options.File, PairsOf(command));
        string[] lines = [.. File.ReadAllLines(options.File).Where(line => line.Trim() is not ("" or ['#', ..]))];
        int failed = 0;
        Parallel.ForEach(
            lines,
            new ParallelOptions { MaxDegreeOfParallelism = options.Processes, CancellationToken = cancellation },
            line =>
            {
                var (code, output) = Run(line);
                lock (lines)
                {
                    Console.WriteLine($"=== {line}: {(code == ExitCodes.Success ? "no findings" : $"exit code {code}")}");
                    Console.WriteLine(output);
                    failed += code == ExitCodes.Success ? 0 : 1;
                }
            }
        );
        Console.WriteLine($"{lines.Length} commands, {failed} with findings");
        return failed == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    /// <summary>Repeats a command for every pair of formations that a user can choose.</summary>
    private static IEnumerable<string> PairsOf(string command) =>
        from home in FormationData.UserFormations
        from away in FormationData.UserFormations
        select $"{command} --home-formation {home} --away-formation {away}";

    private static (int Code, string Output) Run(string line)
    {
        using var tool = Process.Start(
            new ProcessStartInfo("dotnet", $"\"{Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll")}\" {line}")
            {
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            }
        )!;
        var complaints = tool.StandardError.ReadToEndAsync();
        string output = tool.StandardOutput.ReadToEnd();
        tool.WaitForExit();
        return (tool.ExitCode, output + complaints.Result);
    }
}
