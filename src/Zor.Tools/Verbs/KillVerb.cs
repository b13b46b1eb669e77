using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Tests that nothing is lost when the game is killed: processes that store something are killed again and again, and each next one checks
/// what is there.
/// </summary>
public sealed class KillVerb : Command<KillVerb.Options>
{
    private const string Worker = "--worker",
        Once = "--once";

    /// <summary>
    /// How many further files are normal after several runs: the log of the run before, backups, and perhaps another career with its open
    /// history.
    /// </summary>
    private const int UsualFiles = 9;

    /// <summary>The exit code of a process that was ended by the signal because it did not handle it.</summary>
    private const int Unheard = 128 + 15;

    private static readonly IKilledWork[] works = Kinds.Of<IKilledWork>();

    public sealed class Options : VerbOptions
    {
        [CommandOption("--count <N>")]
        [Description("How many processes are killed in all")]
        [DefaultValue(20)]
        public int Count { get; init; }

        [CommandOption("--while <WORK>")]
        [Description("Kill only during this: playing, saving, loading, founding, buying or packs")]
        public string? While { get; init; }

        [CommandOption(Worker)]
        [Description("Does the work until somebody kills it; needs --data")]
        public bool IsWorker { get; init; }

        [CommandOption(Once)]
        [Description("Does the work once")]
        public bool IsOnce { get; init; }

        public override ValidationResult Validate() =>
            While == null || Array.Exists(works, work => work.Name == While)
                ? ValidationResult.Success()
                : ValidationResult.Error($"--while takes one of these: {string.Join(", ", works.Select(work => work.Name))}");
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var chosen = Array.FindAll(works, work => options.While == null || work.Name == options.While);
        if (options.IsWorker)
            return Work(chosen[0], options.IsOnce);
        int faults = 0;
        for (int place = 0; place < chosen.Length; place++)
        {
            int kills = (options.Count + place) / chosen.Length;
            var clock = Stopwatch.StartNew();
            string? fault = Kill(chosen[place], kills);
            faults += fault == null ? 0 : 1;
            Console.WriteLine($"{chosen[place].Name}, {kills} kills in {clock.Elapsed.TotalSeconds:0} s: {fault ?? "nothing lost"}");
        }
        return faults == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static int Work(IKilledWork work, bool isOnce)
    {
        var journal = new KillJournal();
        // The game does this before it shows its title page.
        Save.DeleteLeftovers();
        Save.CheckForNewlyDroppedSaveFiles();
        work.Open(journal);
        Console.WriteLine(KillJournal.Ready);
        while (work.Work(journal) && !isOnce) { }
        return ExitCodes.Success;
    }

    /// <returns>What went wrong; null if nothing did.</returns>
    private static string? Kill(IKilledWork work, int kills)
    {
        var ledger = new KillLedger();
        string folder = DataFolder.PathOf(work.Name);
        // The first run is not killed. It shows how long the work takes.
        var piece = Run(work, folder, ledger, life: null);
        var before = FilesIn(folder);
        for (int kill = 0; kill <= kills; kill++)
        {
            if (ledger.Fault != null)
                return $"after {kill} of them {ledger.Fault}";
            // The last run mainly checks what is there. Work with an end of its own is done once more.
            var life = kill < kills ? (work.Life ?? piece) * Random.Shared.NextDouble() : work.Life * 0;
            // If the work supports it, every second process is asked to end instead of being killed.
            Run(work, folder, ledger, life, work.CanBeAsked && kill % 2 == 0);
        }
        var left = FilesIn(folder).Except(before).ToList();
        // Leftovers of the last process are deleted by the next start.
        if (left.Count > UsualFiles)
        {
            Run(work, folder, ledger, work.Life * 0, work.CanBeAsked);
            left = [.. FilesIn(folder).Except(before)];
        }
        return ledger.Fault ?? (left.Count > UsualFiles ? $"{left.Count} files are left over: {string.Join(", ", left)}" : null);
    }

    /// <param name="life">How long the process may work after it has opened its files; null to let it finish.</param>
    /// <param name="isAsked">Whether the process is asked to end, as at a log-out, instead of being killed.</param>
    /// <returns>How long it has worked.</returns>
    private static TimeSpan Run(IKilledWork work, string folder, KillLedger ledger, TimeSpan? life, bool isAsked = false)
    {
        string[] once = life == null ? [Once] : [];
        var start = GameProcess.Of(["kill", Worker, "--while", work.Name, "--data", folder, .. once]);
        start.RedirectStandardOutput = true;
        using var process = Process.Start(start)!;
        string? line;
        while ((line = process.StandardOutput.ReadLine()) is not (null or KillJournal.Ready))
            ledger.Read(line);
        if (line == null)
            ledger.Read($"{KillLine.Fault}\tthe process ended before it was ready\t");
        var clock = Stopwatch.StartNew();
        bool hasEnded = false;
        if (life != null)
        {
            Thread.Sleep(life.Value);
            hasEnded = process.HasExited;
            if (isAsked)
                Process.Start("kill", ["-TERM", process.Id.ToString(CultureInfo.InvariantCulture)]).WaitForExit();
            else
                process.Kill();
        }
        // Lines that were written before the end still count.
        while ((line = process.StandardOutput.ReadLine()) != null)
            ledger.Read(line);
        process.WaitForExit();
        // Until the game has a window it does not handle the signal, so this exit code is no fault.
        if (
            hasEnded
            || life == null && process.ExitCode != ExitCodes.Success
            || isAsked && process.ExitCode is not (ExitCodes.Success or Unheard)
        )
            ledger.Read($"{KillLine.Fault}\tthe process ended by itself with {process.ExitCode}\t");
        return clock.Elapsed;
    }

    private static IEnumerable<string> FilesIn(string folder) =>
        [.. Directory.GetFiles(folder, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(folder, file))];
}
