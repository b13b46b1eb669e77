using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays whole seasons of a new career without a window, and looks at the world at every turn of a season.</summary>
public sealed class SimVerb : Command<SimVerb.Options>
{
    public sealed class Options : CareerOptions
    {
        [CommandOption("--people-only")]
        [Description("No country is played: only clubs and people live, counted every summer; club 0 for none")]
        public bool PeopleOnly { get; init; }

        [CommandOption("--look")]
        [Description("With --people-only: read once a week all that screens show of some clubs; the career must not depend on it")]
        public bool Look { get; init; }
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        if (options.FindFault() is not { } fault)
            return options.PeopleOnly ? CountPeople(game, options) : PlaySeasons(game, options);
        Console.Error.WriteLine(fault);
        return ExitCodes.WrongUse;
    }

    private static int PlaySeasons(Game game, Options options)
    {
        using var run = new CareerRun(game, options.Plan);
        var from = game.CurrentDate;
        var watch = Stopwatch.StartNew();
        run.To(options.Plan.End);
        double speed = (game.CurrentDate - from).TotalDays / watch.Elapsed.TotalSeconds;
        foreach (var season in run.Seasons)
            SeasonPaper.Print(season);
        int code = SeasonPaper.PrintFindings(run.Findings);
        string fingerprint = CareerFingerprint.Of(game);
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{game.CurrentDate:yyyy-MM-dd HH:mm}, {speed:0} days per second, fingerprint {fingerprint}"));
        if (options.Json != null)
            CareerJson.Write(options.Json, options, run, from, speed, fingerprint);
        return code;
    }

    private static int CountPeople(Game game, Options options)
    {
        var run = new PeopleRun(game, options.Plan.CountryId, options.Club, options.Seed)
        {
            Looks = options.Look,
            Counted = PeopleFigures.Print,
        };
        PeopleFigures.PrintHead();
        PeopleFigures.Print(run.Census.Counts[0]);
        run.To(options.Plan.End);
        PeopleFigures.PrintEnd(run);
        if (options.Json != null)
            PeopleFigures.Write(run, options.Json);
        return run.Census.Findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }
}
