using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Measures the game's speed, as its player has it, and says where it is over its bounds.</summary>
public sealed class BenchVerb : Command<BenchVerb.Options>
{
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
        if (!GameProcess.IsThis)
        {
            using var game = Process.Start(GameProcess.Of(context.Arguments))!;
            game.WaitForExit();
            return game.ExitCode;
        }
        int over = 0;
        foreach (
            var bench in Kinds.Of<IBench>().Where(bench => bench.GetType().Name.Contains(options.Only, StringComparison.OrdinalIgnoreCase))
        )
        {
            foreach (var line in bench.Run())
            {
                over += line.IsOver ? 1 : 0;
                Console.WriteLine(
                    string.Create(
                        CultureInfo.InvariantCulture,
                        $"{line.Name, -52} {line.Measured, 12:0.###} {line.Unit, -5} of {line.Bound, 8:0.###}{(line.IsOver ? "   OVER" : "")}"
                    )
                );
            }
            // Each subject starts as the game does, without the career of the one before.
            Game.instance = null;
        }
        Console.WriteLine(over == 0 ? "Everything is within its bounds" : $"{over} over their bounds");
        return over == 0 ? ExitCodes.Success : ExitCodes.Findings;
#endif
    }
}
