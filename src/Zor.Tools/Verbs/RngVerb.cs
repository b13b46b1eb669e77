/*
 * Draws numbers from a single generator and prints them one to a line. Validate settles which
 * options go together before Execute runs, so Execute only chooses between a given and a fresh
 * state, and between a range and a plain draw.
 */
using System.ComponentModel;
using System.Globalization;
using System.Text;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Prints numbers from the game's random generator.</summary>
public sealed class RngVerb : Command<RngVerb.Options>
{
    public sealed class Options : VerbOptions
    {
        [CommandOption("--seed <SEED>")]
        [Description("State to start from; a fresh generator when left out")]
        public int? Seed { get; init; }

        [CommandOption("--count <N>")]
        [Description("How many draws to print")]
        [DefaultValue(10)]
        public int Count { get; init; }

        [CommandOption("--min <A>")]
        [Description("Smallest number to draw; goes with --max")]
        public int? Min { get; init; }

        [CommandOption("--max <B>")]
        [Description("Largest number to draw; goes with --min")]
        public int? Max { get; init; }

        /// <summary>
        /// The library calls this before Execute, which can then rely on having both bounds or
        /// neither. A count of 0 is allowed and prints nothing.
        /// </summary>
        public override ValidationResult Validate() =>
            Count < 0 ? ValidationResult.Error("--count must not be negative")
            : Min.HasValue != Max.HasValue ? ValidationResult.Error("--min and --max go together")
            : ValidationResult.Success();
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        // Made once, outside the loop: with a seed, a new generator for each draw would start from
        // the same state every time.
        var random = options.Seed is int seed ? new RNG(seed) : new RNG();
        var output = new StringBuilder();
        for (int i = 0; i < options.Count; i++)
        {
            // The pattern tests for null, not for zero, so --min 0 counts as given.
            int draw = options is { Min: int min, Max: int max } ? random.GetRand(min, max) : random.GetRand();
            // A plain \n and the invariant culture keep the output the same on every system.
            output.Append(CultureInfo.InvariantCulture, $"{draw}\n");
        }
        Console.Write(output);
        return ExitCodes.Success;
    }
}
