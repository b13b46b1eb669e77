using System.ComponentModel;
using System.Globalization;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Measures the game's speed with the settings that players have, and reports values over their limits.</summary>
public sealed class BenchVerb : Command<BenchVerb.Options>
{
    private const int Attempts = 8;

    /// <summary>How a line ends whose value is over its bound.</summary>
    private const string Over = "   OVER";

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
        // Other programs on the machine can only make a value larger, and some do so for minutes. So what is over its limit is measured
        // again when all else is done, and the smallest value counts.
        var over = subjects.Select(bench => (bench, values: FindValuesOver(bench, context.Arguments))).ToList();
        for (int attempt = 1; attempt < Attempts; attempt++)
        {
            over.RemoveAll(subject => subject.values.Count == 0);
            over.ForEach(subject => subject.values.IntersectWith(FindValuesOver(subject.bench, context.Arguments)));
        }
        string[] names = [.. over.SelectMany(subject => subject.values)];
        Console.WriteLine(names.Length == 0 ? "Everything is within its bounds" : $"Over their bounds: {string.Join(", ", names)}");
        return names.Length == 0 ? ExitCodes.Success : ExitCodes.Findings;
#endif
    }

    /// <summary>Runs each measurement in its own process, so that it does not inherit memory from the one before.</summary>
    private static HashSet<string> FindValuesOver(IBench bench, IEnumerable<string> arguments)
    {
        var over = new HashSet<string>();
        int code = GameProcess.Run(
            [.. arguments, "--only", bench.GetType().Name],
            line =>
            {
                Console.WriteLine(line);
                if (line.EndsWith(Over, StringComparison.Ordinal))
                    over.Add(line[..line.IndexOf("  ", StringComparison.Ordinal)]);
            }
        );
        // What broke off has not shown that it is fast enough.
        if (code is not (ExitCodes.Success or ExitCodes.Findings))
            over.Add(bench.GetType().Name);
        return over;
    }

    /// <returns>Whether it is over its bound.</returns>
    private static bool Tell(BenchLine line)
    {
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{line.Name, -52} {line.Measured, 12:0.###} {line.Unit, -5} of {line.Bound, 8:0.###}{(line.IsOver ? Over : "")}"
            )
        );
        return line.IsOver;
    }
}
