/*
 * Plays seeded matches through the engine in one of several modes: a single match, many matches, a
 * sweep over settings, or one of the trials for board, rivals, season and ways. Execute reads the
 * options, gathers their faults in one list and picks the mode. Every mode gets its matches from
 * Batch, which builds a fresh AnalysedMatch for each seed. The reports that come back carry
 * findings, and these or the faults of a table decide the exit code.
 */
using System.Diagnostics;
using System.Globalization;
using ME;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>
/// Plays whole matches with the engine and checks every state. The averages of many matches are compared with real football.
/// </summary>
public sealed class MatchVerb : Command<MatchOptions>
{
    /// <summary>The largest difference in rating at which a match is compared with the averages of real football.</summary>
    private const int MostEven = 3;

    /// <summary>With more matches only the averages are printed.</summary>
    private const int MostListed = 30;

    /// <summary>
    /// Only one mode runs. If the options ask for several, the order of the checks below decides:
    /// board, rivals, season, ways, sweeps, and plain matches last.
    /// </summary>
    public override int Execute(CommandContext context, MatchOptions options, CancellationToken cancellation)
    {
        // Each reader below adds to this list instead of stopping, so the user sees all faults of
        // the options at once.
        var faults = new List<string>();
        // The engine's code is compiled on another core while the career is being created.
        if (options is { HasClubs: true, Number: > 1 })
            _ = Task.Run(() => new AnalysedMatch().Analyse(TestMatch.Create(options.Seed, ClipTable.BuiltIn)), cancellation);
        // A null source must come with a fault in the list, since the modes below use source!
        // without another check.
        var source = MatchSource.Create(options, faults);
        // This match is not played. Creating it brings out faults of the first seed early and
        // supplies the formations that Read looks in.
        var first = source?.Create(options.Seed, faults);
        // Called for its faults alone; Batch reads the orders again for each match.
        MatchSettings.ReadOrders(options, faults);
        // ToList makes the sweeps be read here. Left lazy, their faults would be missing when the
        // list is counted below.
        var sweeps = options
            .Sweep.Select(sweep => Read(sweep, TeamID.HOME, options.HomeFormation))
            .Concat(options.AwaySweep.Select(sweep => Read(sweep, TeamID.AWAY, options.AwayFormation)))
            .ToList();
        if (faults.Count > 0)
        {
            faults.ForEach(Console.Error.WriteLine);
            return ExitCodes.WrongUse;
        }
        if (options.Board is { } names)
            return TryBoard(options, source!, names);
        if (options.Rivals > 0)
            return TryRivals(options, source!);
        if (options.Season is not null)
            return TrySeason(options, source!);
        if (options.Ways)
            return TryWays(options, source!);
        // The elements can be treated as not null because Read must add a fault whenever it
        // returns null, and faults have ended the command above.
        if (sweeps.Count > 0)
            return Sweep(options, source!, sweeps!);
        var reports = options.Number == 1 ? [PlayOne(options, source!)] : PlayMany(options, source!);
        // Written before the reports are judged, so the file exists even when the exit code tells
        // of findings.
        if (options.Json is not null)
            MatchFigures.Write(reports, options.Json);
        bool isSound = reports.All(report => report.findings.Count == 0);
        // The operator &= calls Compare even if there were findings already, so the table of
        // averages is printed in any case.
        if (options is { HasClubs: true, Number: > 1 })
            isSound &= Compare(options, source!, reports);
        return isSound ? ExitCodes.Success : ExitCodes.Findings;

        MatchSweep? Read(string sweep, TeamID side, byte? formation) =>
            MatchSweep.Read(sweep, side, first?.formations ?? TestFormations.All, formation, faults);
    }

    private static MatchReport PlayOne(MatchOptions options, MatchSource source)
    {
        using var trace = options.TraceFile is null ? null : new MatchTrace(options.TraceFile);
        // The bytes are those of this thread alone. Setting up the batch and creating the match
        // count towards both figures; printing does not, as it comes after both have been taken.
        long bytes = GC.GetAllocatedBytesForCurrentThread(),
            start = Stopwatch.GetTimestamp();
        var report = Batch(options, source, trace).Play(options.Seed);
        double ms = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        double kilobytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / 1024.0;
        MatchFigures.Print(report, ms, kilobytes);
        return report;
    }

    private static MatchReport[] PlayMany(MatchOptions options, MatchSource source)
    {
        long start = Stopwatch.GetTimestamp();
        var reports = Batch(options, source, null).Play(options.Seed, options.Number);
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        foreach (var report in reports)
        {
            // With 30 reports each seed gets its line, with 31 none does. Findings are printed
            // however many matches there are.
            if (reports.Length <= MostListed)
                Console.WriteLine($"seed {report.seed}: {report.score[0]}:{report.score[1]}, {report.states} states, {report.fingerprint}");
            report.findings.ForEach(Console.WriteLine);
        }
        // The clubs' names head the means only if two clubs were chosen without a band; otherwise
        // the sides are called HOME and AWAY.
        MatchFigures.PrintMeans(reports, options is { HasClubs: true, Band: null } ? [options.Home, options.Away] : ["HOME", "AWAY"]);
        int findings = reports.Sum(report => report.findings.Count);
        Console.WriteLine(
            string.Create(
                CultureInfo.InvariantCulture,
                $"{reports.Length} matches in {seconds:0.0} s, {(findings == 0 ? "no findings" : $"{findings} findings")}"
            )
        );
        return reports;
    }

    /// <summary>
    /// Returns whether the averages are acceptable. False turns the exit code into Findings even if
    /// no single match had a finding.
    /// </summary>
    private static bool Compare(MatchOptions options, MatchSource source, MatchReport[] reports)
    {
        // Matches without a single state would distort the averages. If nothing is left, there is
        // nothing to compare and the result is false.
        reports = [.. reports.Where(report => report.states > 0)];
        if (reports.Length == 0)
            return false;
        var table = new FootballTable("on average", options.Tolerance, options.ForcePenalties ? [MatchFigure.PenaltiesScored] : null);
        table.Add(options.Band ?? "these clubs", reports);
        if (options.Gap > 0)
            table.AddBetterSide(options.Gap, reports, report => source.BetterSide(report.seed));
        table.Print();
        if (options.Band is not null)
            Console.WriteLine(source.Field(reports.Select(report => report.seed)));
        // A gap of 3 is still judged by the table, a gap of 4 is only explained and passes. A gap
        // of null does not match the pattern, so such matches are judged too.
        if (options.Band is null && source.Gap(options.Seed) is > MostEven and var gap)
        {
            Console.WriteLine($"One club is better by {gap}, so what lies outside (!) is no fault: --band compares clubs that are even.");
            return true;
        }
        table.Faults.ForEach(Console.WriteLine);
        return table.Faults.Count == 0;
    }

    /// <summary>
    /// Plays the same number of matches from the same seed for each combination of values, so that
    /// the rows differ by the change and not by the choice of seeds.
    /// </summary>
    private static int Sweep(MatchOptions options, MatchSource source, List<MatchSweep> sweeps)
    {
        int findings = 0;
        // Sweeps of instructions are shown in the table of the home side, others in the table of
        // both sides. A mixture prints both tables.
        bool hasSetup = sweeps.Exists(sweep => !sweep.IsInstruction);
        string names = string.Join(", ", sweeps.Select(sweep => sweep.Name));
        var (both, home) = (
            new FootballTable(names, options.Tolerance),
            new SideTable(names, [.. sweeps.SelectMany(sweep => sweep.Places)])
        );
        foreach (var (value, change) in MatchSweep.Combine(sweeps))
        {
            var reports = Batch(options, source.With(change), null).Play(options.Seed, options.Number);
            // Findings are counted before the matches without states are dropped, so theirs reach
            // the exit code as well.
            foreach (string finding in reports.SelectMany(report => report.findings))
            {
                findings++;
                Console.WriteLine($"{names} {value}: {finding}");
            }
            reports = [.. reports.Where(report => report.states > 0)];
            // A combination with no usable match gets no row, but the sweep goes on with the next
            // one.
            if (reports.Length == 0)
                continue;
            if (hasSetup)
                both.Add(value, reports);
            home.Add(value, reports);
        }
        if (sweeps.Exists(sweep => sweep.IsInstruction))
            home.Print();
        if (hasSetup)
            both.Print();
        return findings == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static int TryBoard(MatchOptions options, MatchSource source, string names)
    {
        var choices = BoardChoice.Find(names).ToList();
        if (choices.Count == 0)
        {
            Console.Error.WriteLine($"The board offers {string.Join(", ", BoardChoice.All.Select(choice => choice.Name))}.");
            return ExitCodes.WrongUse;
        }
        var table = new BoardTable();
        // Played once and used again for the usual value of each choice, which saves a whole run
        // of matches per choice.
        var usual = Play(null);
        foreach (var choice in choices)
            table.Add(choice, [.. choice.Values.Select(value => value.IsUsual ? usual : Play(value))]);
        table.Print();
        table.Faults.ForEach(Console.WriteLine);
        return table.Faults.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;

        // Changes the board of the home club alone. The seeds are the same for all values, which
        // makes their reports comparable.
        MatchReport[] Play(BoardValue? value) =>
            Batch(options, source.With(input => BoardChoice.Lead(input.fixture.home, value)), null).Play(options.Seed, options.Number);
    }

    private static int TryWays(MatchOptions options, MatchSource source)
    {
        // Half the number of matches, rounded up: 5 gives 3, and 1 still gives 1. The table asks
        // for matches by an offset, which is added to the chosen seed.
        var table = new WaysTable(
            (options.Number + 1) / 2,
            (change, from, count) => Batch(options, source.With(change), null).Play(options.Seed + from, count)
        );
        table.Print();
        var faults = table.FindFaults().ToList();
        faults.ForEach(Console.WriteLine);
        return faults.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static int TryRivals(MatchOptions options, MatchSource source)
    {
        // Meetings must be there in this mode. The table gets the Play method of one batch and
        // decides itself which seeds to play.
        var table = new RivalsTable(source.Meetings!, options.Number, Batch(options, source, null).Play);
        table.Print();
        return Tell([.. table.Broken, .. table.FindFaults()]);
    }

    private static int TrySeason(MatchOptions options, MatchSource source)
    {
        var table = new SeasonTable(source.Meetings!, Batch(options, source, null).Play);
        table.Print();
        return Tell([.. table.Broken, .. table.FindFaults()]);
    }

    private static int Tell(List<string> faults)
    {
        faults.ForEach(Console.WriteLine);
        return faults.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    /// <summary>
    /// The function runs once per seed, so no runner, orders or input are shared between matches.
    /// Faults go into throwaway lists here, because Execute has already reported those of the
    /// options.
    /// </summary>
    private static MatchBatch Batch(MatchOptions options, MatchSource source, MatchTrace? trace) =>
        new(
            seed =>
            {
                var runner = new AnalysedMatch
                {
                    Step = options.Step,
                    Trace = trace is null ? null : trace.Write,
                    Orders = MatchSettings.ReadOrders(options, []),
                };
                // These switches have to be set before Analyse, which plays the match.
                runner.debug.debugReloadStates = options.Reload;
                runner.debug.debugRollBacks = options.RollBack;
                runner.debug.debugForcePenalty = options.ForcePenalties;
                return runner.Analyse(source.Create(seed, []));
            },
            options.CommandFor
        );
}
