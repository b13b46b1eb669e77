using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Reflection;
using ME;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>Plays whole matches of the engine between its test players and checks every state of them.</summary>
public sealed class MatchVerb : Command<MatchVerb.Options>
{
    public sealed class Options : VerbOptions
    {
        [CommandOption("--seed <SEED>")]
        [Description("The match's seed; the first of them with -n")]
        [DefaultValue(1)]
        public int Seed { get; init; }

        [CommandOption("-n|--number <N>")]
        [Description("How many matches to play, on all cores")]
        [DefaultValue(1)]
        public int Number { get; init; }

        [CommandOption("--home <SKILL>")]
        [Description("excellent, good or terrible")]
        [DefaultValue("excellent")]
        public string Home { get; init; } = "";

        [CommandOption("--away <SKILL>")]
        [Description("excellent, good or terrible")]
        [DefaultValue("excellent")]
        public string Away { get; init; } = "";

        [CommandOption("--home-set <NAME=VALUE>")]
        [Description("An instruction such as backline=3 or width=1; can be repeated")]
        public string[] HomeSet { get; init; } = [];

        [CommandOption("--away-set <NAME=VALUE>")]
        [Description("The same for the away side")]
        public string[] AwaySet { get; init; } = [];

        [CommandOption("--home-formation <ID>")]
        [Description("0 is 4-4-2, 1 is 4-3-3, 4 is 3-5-2, 12 is 4-2-3-1")]
        public byte HomeFormation { get; init; }

        [CommandOption("--away-formation <ID>")]
        [Description("The same for the away side")]
        public byte AwayFormation { get; init; }

        [CommandOption("--home-change <MINUTE:CHANGE>")]
        [Description(
            "A change during the match, such as 30:mentality=5, 46:formationid=1 or 60:9=15 for a substitution; in the order of time"
        )]
        public string[] HomeChange { get; init; } = [];

        [CommandOption("--away-change <MINUTE:CHANGE>")]
        [Description("The same for the away side")]
        public string[] AwayChange { get; init; } = [];

        [CommandOption("--managers")]
        [Description("Both sides have a manager, who substitutes and answers the score")]
        public bool Managers { get; init; }

        [CommandOption("--extra-time")]
        [Description("A level match goes to extra time")]
        public bool ExtraTime { get; init; }

        [CommandOption("--penalties")]
        [Description("A match that is still level goes to a shoot-out")]
        public bool Penalties { get; init; }

        [CommandOption("--step <SECONDS>")]
        [Description("By how much the moment shown moves in one update; the match must not depend on it")]
        [DefaultValue(1f)]
        public float Step { get; init; }

        [CommandOption("--reload")]
        [Description("Load every saved state again before the next is made; the match must not depend on it")]
        public bool Reload { get; init; }

        [CommandOption("--roll-back <STATES>")]
        [Description("After every so many states throw away what was made ahead and make it anew; the match must not depend on it")]
        public int RollBack { get; init; }

        [CommandOption("--clips <FILE>")]
        [Description("Another clip table than the engine's own")]
        public string? Clips { get; init; }

        [CommandOption("--trace <FILE>")]
        [Description("Write a line for every state")]
        public string? TraceFile { get; init; }

        [CommandOption("--json <FILE>")]
        [Description("Write the figures as JSON")]
        public string? Json { get; init; }

        public override ValidationResult Validate() =>
            Number < 1 ? ValidationResult.Error("-n must be at least 1")
            : Skill(Home) is null || Skill(Away) is null ? ValidationResult.Error("--home and --away are excellent, good or terrible")
            : !(Step is >= 0.001f and <= 3600f) ? ValidationResult.Error("--step must lie between 0.001 and 3600 seconds")
            : TraceFile is not null && Number > 1 ? ValidationResult.Error("--trace goes with one match")
            : ValidationResult.Success();

        public static mmTeamSkill? Skill(string name) =>
            Enum.TryParse(name, ignoreCase: true, out mmTeamSkill skill) && Enum.IsDefined(skill) ? skill : null;
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var faults = new List<string>();
        var clips = ReadClips(options, faults);
        Func<int, MatchInput>? create = null;
        if (clips is not null)
        {
            create = seed => CreateInput(options, clips, seed, faults);
            faults.AddRange(create(options.Seed).FindFaults());
            ReadOrders(options, faults);
        }
        if (faults.Count > 0)
        {
            faults.ForEach(Console.Error.WriteLine);
            return ExitCodes.WrongUse;
        }
        var reports = options.Number == 1 ? [PlayOne(options, create!)] : PlayMany(options, create!);
        if (options.Json is not null)
            MatchFigures.Write(reports, options.Json);
        return reports.Any(report => report.findings.Count > 0) ? ExitCodes.Findings : ExitCodes.Success;
    }

    private static MatchReport PlayOne(Options options, Func<int, MatchInput> create)
    {
        using var trace = options.TraceFile is null ? null : new MatchTrace(options.TraceFile);
        long bytes = GC.GetAllocatedBytesForCurrentThread(),
            start = Stopwatch.GetTimestamp();
        var report = Batch(options, create, trace).Play(options.Seed);
        double ms = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        double kilobytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1024.0;
        MatchFigures.Print(report, ms, kilobytes);
        return report;
    }

    private static MatchReport[] PlayMany(Options options, Func<int, MatchInput> create)
    {
        long start = Stopwatch.GetTimestamp();
        var reports = Batch(options, create, null).Play(options.Seed, options.Number);
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        foreach (var report in reports)
        {
            Console.WriteLine($"seed {report.seed}: {report.score[0]}:{report.score[1]}, {report.states} states, {report.fingerprint}");
            report.findings.ForEach(Console.WriteLine);
        }
        MatchFigures.PrintMeans(reports);
        int findings = reports.Sum(report => report.findings.Count);
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{reports.Length} matches in {seconds:0.0} s, {(findings == 0 ? "no findings" : $"{findings} findings")}"
            )
        );
        return reports;
    }

    private static MatchBatch Batch(Options options, Func<int, MatchInput> create, MatchTrace? trace) =>
        new(
            seed =>
            {
                var runner = new MatchRunner
                {
                    Step = options.Step,
                    Trace = trace is null ? null : trace.Write,
                    Orders = ReadOrders(options, []),
                };
                runner.debug.debugReloadStates = options.Reload;
                runner.debug.debugRollBacks = options.RollBack;
                return runner.Play(create(seed));
            },
            seed => CommandFor(options, seed)
        );

    private static string CommandFor(Options options, int seed)
    {
        var command = new List<string> { $"match --seed {seed} --home {options.Home} --away {options.Away}" };
        command.AddRange(options.HomeSet.Select(set => $"--home-set {set}"));
        command.AddRange(options.AwaySet.Select(set => $"--away-set {set}"));
        command.Add($"--home-formation {options.HomeFormation} --away-formation {options.AwayFormation}");
        command.Add(string.Create(CultureInfo.InvariantCulture, $"--step {options.Step}"));
        command.AddRange(options.HomeChange.Select(change => $"--home-change {change}"));
        command.AddRange(options.AwayChange.Select(change => $"--away-change {change}"));
        if (options.Managers)
            command.Add("--managers");
        if (options.ExtraTime)
            command.Add("--extra-time");
        if (options.Penalties)
            command.Add("--penalties");
        if (options.Reload)
            command.Add("--reload");
        if (options.RollBack > 0)
            command.Add($"--roll-back {options.RollBack}");
        if (options.Clips is not null)
            command.Add($"--clips \"{options.Clips}\"");
        return string.Join(' ', command);
    }

    private static IClipTable? ReadClips(Options options, List<string> faults)
    {
        if (options.Clips is null)
            return ClipTable.BuiltIn;
        if (File.Exists(options.Clips))
            return ClipTable.Read(File.ReadAllBytes(options.Clips), faults);
        faults.Add($"There is no clip table {options.Clips}.");
        return null;
    }

    private static MatchInput CreateInput(Options options, IClipTable clips, int seed, List<string> faults)
    {
        var input = TestMatch.Create(seed, clips, Options.Skill(options.Home)!.Value, Options.Skill(options.Away)!.Value);
        input.fixture.extraTime = options.ExtraTime;
        input.fixture.penalties = options.Penalties;
        Instruct(input.fixture.home.inst, options.HomeFormation, options.HomeSet, faults);
        Instruct(input.fixture.away.inst, options.AwayFormation, options.AwaySet, faults);
        if (options.Managers)
            input.manager = new PlainManager(input);
        return input;
    }

    private static void Instruct(cInstructions inst, byte formation, string[] settings, List<string> faults)
    {
        inst.formationid = formation;
        foreach (string setting in settings)
        {
            if (ReadInstruction(setting) is { } instruct)
                instruct(inst);
            else
                faults.Add($"{setting} is no instruction: backline=3, width=1 or counterattack=true would be.");
        }
    }

    private static Action<cInstructions>? ReadInstruction(string setting)
    {
        string[] parts = setting.Split('=');
        if (parts.Length != 2 || typeof(cInstructions).GetField(parts[0], BindingFlags.Public | BindingFlags.Instance) is not { } field)
            return null;
        if (field.FieldType == typeof(bool))
            return bool.TryParse(parts[1], out bool on) ? inst => field.SetValue(inst, on) : null;
        if (!byte.TryParse(parts[1], CultureInfo.InvariantCulture, out byte code))
            return null;
        if (field.FieldType == typeof(TacticsOption))
            return inst => ((TacticsOption)field.GetValue(inst)!).value = code;
        return field.Name == nameof(cInstructions.formationid) && TestFormations.All.ContainsKey(code)
            ? inst => inst.formationid = code
            : null;
    }

    private static List<TacticsOrder> ReadOrders(Options options, List<string> faults)
    {
        var orders = new List<TacticsOrder>();
        foreach (var (side, changes) in new[] { (TeamID.HOME, options.HomeChange), (TeamID.AWAY, options.AwayChange) })
        {
            foreach (string change in changes)
            {
                string[] parts = change.Split(':');
                if (
                    parts.Length == 2
                    && int.TryParse(parts[0], CultureInfo.InvariantCulture, out int minute)
                    && ReadChange(parts[1]) is { } order
                )
                    orders.Add(new(minute, side, order));
                else
                    faults.Add($"{change} is no change: 30:mentality=5 or 60:9=15 would be.");
            }
        }
        return [.. orders.OrderBy(order => order.minute)];
    }

    /// <summary>An instruction, or two numbers of men who change places.</summary>
    private static Action<cTactics>? ReadChange(string change)
    {
        if (ReadInstruction(change) is { } instruct)
            return tactics => instruct(tactics.inst!);
        int[] men =
        [
            .. change.Split('=').Select(number => int.TryParse(number, CultureInfo.InvariantCulture, out int value) ? value - 1 : -1),
        ];
        if (men.Length != 2 || men.Any(man => man is < 0 or >= cTactics.SQUAD_SIZE))
            return null;
        return tactics => (tactics.lineUp[men[0]], tactics.lineUp[men[1]]) = (tactics.lineUp[men[1]], tactics.lineUp[men[0]]);
    }
}
