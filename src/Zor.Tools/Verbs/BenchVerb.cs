using System.ComponentModel;
using System.Globalization;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Measures the game's speed with the settings that players have, and reports values over their limits.</summary>
public sealed class BenchVerb : Command<BenchVerb.Options>
{
    private const int Attempts = 3;

    public sealed class Options : VerbOptions
    {
        [CommandOption("--only <NAME>")]
        [Description("Measure only subjects whose name contains this")]
        public string Only { get; init; } = "";

        public override bool OpensData => GameProcess.IsThis;
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
#if DEBUG
        Console.Error.WriteLine("A debug build says nothing about speed: run it with -c Release.");
        return ExitCodes.WrongUse;
#else
        var subjects = Kinds.Of<IBench>().Where(bench => bench.GetType().Name.Contains(options.Only, StringComparison.OrdinalIgnoreCase));
        if (GameProcess.IsThis)
            return subjects.SelectMany(bench => bench.Run()).Count(Tell) == 0 ? ExitCodes.Success : ExitCodes.Findings;
        // A value over its limit is measured again, since other programs on the machine can only make it slower.
        int over = subjects.Count(bench => !Enumerable.Range(0, Attempts).Any(_ => IsWithinBounds(bench, context.Arguments)));
        Console.WriteLine(over == 0 ? "Everything is within its bounds" : $"Subjects over their bounds: {over}");
        return over == 0 ? ExitCodes.Success : ExitCodes.Findings;
#endif
    }

    /// <summary>Runs each measurement in its own process, so that it does not inherit memory from the one before.</summary>
    private static bool IsWithinBounds(IBench bench, IEnumerable<string> arguments) =>
        GameProcess.Run([.. arguments, "--only", bench.GetType().Name]) == ExitCodes.Success;

    /// <returns>Whether it is over its bound.</returns>
    private static bool Tell(BenchLine line)
    {
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{line.Name, -52} {line.Measured, 12:0.###} {line.Unit, -5} of {line.Bound, 8:0.###}{(line.IsOver ? "   OVER" : "")}"
            )
        );
        return line.IsOver;
    }
}
