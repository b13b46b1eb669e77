using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays whole seasons of a new career without a window, and checks the world at the end of each season.</summary>
public sealed class SimVerb : Command<SimVerb.Options>
{
    public sealed class Options : CareerOptions
    {
        [CommandOption("--people-only")]
        [Description("No country is played: only clubs and people live, counted every summer; club 0 for none")]
        public bool PeopleOnly { get; init; }

        [CommandOption("--watch")]
        [Description("The user's matches are played by the engine and not drawn quickly")]
        public bool Watch { get; init; }

        [CommandOption("--look")]
        [Description("With --people-only: read once a week all that screens show of some clubs; the career must not depend on it")]
        public bool Look { get; init; }

        [CommandOption("--moves")]
        [Description("Each July the user's club dismisses him, and he takes another one")]
        public bool Moves { get; init; }

        [CommandOption("--save-at <DATE>")]
        [Description("Save the career into the folder of --data when this day begins, in place of the one in its first slot, and play on")]
        public string? SaveAt { get; init; }

        [CommandOption("--save-every <TYPE>")]
        [Description(
            "Save the career into the folder of --data weekly, monthly or seasonally, in place of the one in its first slot; copies of the last four days stay beside it"
        )]
        public CheckpointType? SaveEvery { get; init; }

        [CommandOption("--first-season <COUNTRIES>")]
        [Description(
            "Begin at a great, a middling and a poor club of these countries, such as ENG,JPN or all, sign a sponsor and do nothing else: are captain, takers and calendar right, and does the money last until June? With --found at a club of the user's own, with --nation beside a country"
        )]
        public string FirstSeason { get; init; } = "";

        [CommandOption("--load")]
        [Description("Go on with the career that --save-at left there; country and club do not count then")]
        public bool Load { get; init; }

        [CommandOption("--megabytes <NUMBER>")]
        [Description("The most that the run may allocate, in megabytes: more is a finding, since it slows every season")]
        public int? Megabytes { get; init; }

        /// <summary>The date on which to save; the minimum date when the text is not a date.</summary>
        public DateTime SaveDate => (Plan with { To = SaveAt ?? "" }).End;

        public override string? FindFault() => FirstSeason != "" ? FirstSeasons.FindFault(FirstSeason, this) : FindFaultOfRun();

        private string? FindFaultOfRun() =>
            base.FindFault()
            ?? (Load && Plan.End <= Game.GetInstance().CurrentDate ? "The career has got further already." : null)
            ?? (
                SaveAt != null && (SaveDate == DateTime.MinValue || SaveDate > Plan.End)
                    ? "--save-at asks for a day of the run, such as 2023-12-31."
                    : null
            );
    }

    /// <summary>The slot in which the tool saves its career.</summary>
    private const int Slot = 0;

    private const int Million = 1_000_000;

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (options.Load && !Save.LoadData(Slot))
            return Refuse("--data names no folder with a career that can be opened.");
        var game = options.Load ? Game.GetInstance() : WorldLoader.Load();
        Save.CurrentSlot = -1;
        if (options.FindFault() is { } fault)
            return Refuse(fault);
        if (options.FirstSeason != "")
            return FirstSeasons.Run(options.FirstSeason, options);
        return options.PeopleOnly ? CountPeople(game, options) : PlaySeasons(game, options);
    }

    private static int Refuse(string reason)
    {
        Console.Error.WriteLine(reason);
        return ExitCodes.WrongUse;
    }

    private static int PlaySeasons(Game game, Options options)
    {
        // A new career replaces the one that an earlier run has left in the folder.
        if (!options.Load)
            Save.ResetSlot(Slot);
        SaveCheckpoints? checkpoints = null;
        Action? save = options.SaveEvery == null ? null : () => checkpoints?.DoSaveCheckpoints();
        using var run = new CareerRun(game, options.Load ? null : options.Plan)
        {
            WatchesMatches = options.Watch,
            DayPassed = save,
            ChangesClubs = options.Moves,
            Contradiction = KeyPoints.FindContradiction,
        };
        if (options.SaveEvery is { } often)
            checkpoints = new SaveCheckpoints(game, often, Slot);
        var from = game.CurrentDate;
        var watch = Stopwatch.StartNew();
        if (options.SaveAt != null)
        {
            run.To(options.SaveDate);
            Save.SaveData(Slot, showAnimation: false, firstSave: true);
        }
        run.To(options.Plan.End);
        double speed = (game.CurrentDate - from).TotalDays / watch.Elapsed.TotalSeconds;
        long megabytes = GC.GetTotalAllocatedBytes(precise: true) / Million;
        if (megabytes > options.Megabytes)
            run.Findings.Add(
                new RunFinding(game.CurrentDate, $"the run has allocated {megabytes} MB, and at most {options.Megabytes} are allowed")
            );
        foreach (var season in run.Seasons)
            SeasonPaper.Print(season);
        SeasonPaper.Print(run.Titles);
        SeasonPaper.Print(run.Tournaments);
        PeopleFigures.PrintHead();
        foreach (var count in run.People)
            PeopleFigures.Print(count);
        SeasonPaper.Print(MarketOutcome.Of(game));
        SeasonPaper.Print(AwardOutcome.Of(game));
        SeasonPaper.Print(MoraleOutcome.Of());
        SeasonPaper.Print(run.Managers);
        SeasonPaper.PrintNationalManagers(run.NationalManagersChanged);
        SeasonPaper.Print(game.ManagedInternationalTeamProfile);
        Console.WriteLine($"Written to the user: {string.Join(", ", run.Inbox.Select(entry => $"{entry.Kind} {entry.Count}"))}");
        CareerPaper.PrintRepeats(run.RepeatedLetters);
        WorldTable.Print(run.Figures);
        int code = SeasonPaper.PrintFindings([.. run.Findings, .. run.Figures.FindFaults(game.CurrentDate)]);
        string fingerprint = CareerFingerprint.Of(game);
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{game.CurrentDate:yyyy-MM-dd HH:mm}, {speed:0} days per second, {megabytes} MB allocated, fingerprint {fingerprint}"
            )
        );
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
        run.Census.Findings.AddRange(run.Figures.FindFaults(game.CurrentDate));
        WorldTable.Print(run.Figures);
        PeopleFigures.PrintEnd(run);
        if (options.Json != null)
            PeopleFigures.Write(run, options.Json);
        return run.Census.Findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }
}
