/*
 * Draws gallery pages in up to three layers of processes. The first checks the options and, if all
 * pages are wanted, runs the same command again as the game's process. That one starts a
 * GalleryShare for each share of the pages, plays the career and hands its file to the shares. A
 * share, or a run with chosen pages, draws in Take. Findings end up in one list, which is printed
 * or written to a file and decides the exit code.
 */
using System.ComponentModel;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.Desktop;
using Zor.World;
using Size = Avalonia.Size;

namespace Zor.Tools;

/// <summary>Draws all pages of the gallery into picture files and lists their faults.</summary>
public sealed class ScreensVerb : Command<ScreensVerb.Options>
{
    public sealed class Options : VerbOptions
    {
        [CommandOption("--out <DIR>")]
        [Description("Folder for the pictures")]
        [DefaultValue("artifacts/screens")]
        public string Out { get; init; } = "";

        [CommandOption("--sizes <SIZES>")]
        [Description("Sizes of the window")]
        [DefaultValue("1920x1080,1280x720")]
        public string Sizes { get; init; } = "";

        [CommandOption("--page <NAMES>")]
        [Description("Draw these pages alone, with a comma between them")]
        public string? Page { get; init; }

        [CommandOption("--club <NAME>")]
        [Description("Whose career the pages show; without it that of the first club in England's top division")]
        public string Club { get; init; } = "";

        [CommandOption("--kits <COLOURS>")]
        [Description("Dress that club: two colours at home and two away, such as FFFFFF,111111,E4002B,FFFFFF")]
        public string Kits { get; init; } = "";

        [CommandOption("--share <NUMBER>")]
        [Description("Draw one share of the pages alone, and read a line with the saved career's file before those that need it")]
        public int? Share { get; init; }

        [CommandOption("--findings <FILE>")]
        [Description("Write the findings into this file, a line each, instead of listing them")]
        public string? Findings { get; init; }

        /// <summary>
        /// Decides between TakeAll and Take. Naming pages or a share makes it false, so a share
        /// does not start shares of its own.
        /// </summary>
        public bool IsAll => Page == null && Share == null;

        /// <summary>
        /// False only for a run of all pages outside the game's process; Execute then starts that
        /// process instead of drawing.
        /// </summary>
        public override bool OpensData => GameProcess.IsThis || !IsAll;
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        if (SizesOf(options.Sizes) is not { } sizes)
            return Refuse($"{options.Sizes} are no sizes like 1920x1080,1280x720.");
        string[] kits = options.Kits.Split(',', StringSplitOptions.RemoveEmptyEntries);
        // No --kits gives an empty array, since empty entries are removed, and that is allowed.
        // Otherwise there must be exactly four colours of six hexadecimal digits.
        if (kits.Length is not (0 or 4) || !Array.TrueForAll(kits, colour => colour.Length == 6 && colour.All(char.IsAsciiHexDigit)))
            return Refuse($"{options.Kits} are no four colours like FFFFFF,111111,E4002B,FFFFFF.");
        (SampleCareer.Club, SampleCareer.Kits) = (options.Club, kits);
        // Without --share the value is null, which does not match the pattern and so passes.
        if (options.Share is < 1 or > GalleryShare.Count)
            return Refuse($"There are the shares 1 to {GalleryShare.Count}.");
        string[] names = options.Page?.Split(',', StringSplitOptions.TrimEntries) ?? [];
        // The pages come in the order of the gallery, whatever order the names were given in.
        var chosen = GalleryPages.All.Where(page => names.Contains(page.Name, StringComparer.OrdinalIgnoreCase)).ToList();
        // Fewer pages than names means that a name was not found. Without --page both counts are
        // 0.
        if (chosen.Count < names.Length)
            return Refuse(
                $"Not all of these are pages: {options.Page}. There are: {string.Join(", ", GalleryPages.All.Select(page => page.Name))}"
            );
        // This runs again in a process with the game's settings, in which the career that all pages wait for is played faster.
        if (!options.OpensData)
        {
            // These settings make the runtime compile less thoroughly. That is faster here, since the processes end soon.
            Environment.SetEnvironmentVariable("DOTNET_TieredPGO", "0");
            // The runtime reads this value as hexadecimal, so 12C means 300 calls.
            Environment.SetEnvironmentVariable("DOTNET_TC_CallCountThreshold", "12C");
            // The variables must be set before this call, because a process receives its
            // environment when it starts.
            return GameProcess.Run(context.Arguments);
        }
        var findings = new Findings();
        int code = ExitCodes.Success;
        if (options.IsAll)
            code = TakeAll(options, findings);
        else
            Take(options, chosen, sizes, findings);
        // A finding may span several lines. They are joined with spaces to keep the file at one
        // line for each finding.
        if (options.Findings == null)
            List(findings);
        else
            File.WriteAllLines(options.Findings, findings.All.Select(finding => finding.ReplaceLineEndings(" ")));
        // If there are findings, a higher exit code from one of the shares is kept and not lowered
        // to Findings.
        return findings.Count == 0 ? ExitCodes.Success : Math.Max(code, ExitCodes.Findings);
    }

    /// <summary>
    /// Draws all pages, in several processes at the same time. They begin with pages without a career, while it is being played here once
    /// for all of them.
    /// </summary>
    /// <returns>The highest exit code of the processes.</returns>
    private static int TakeAll(Options options, Findings findings)
    {
        // ToList creates all shares now, before the career is played, so they can draw in the
        // meantime.
        var shares = Enumerable.Range(1, GalleryShare.Count).Select(number => new GalleryShare(number, options)).ToList();
        try
        {
            using var photographer = NewPhotographer(options, findings);
            string career = SampleCareer.PlayAll();
            // Each share waits in Take for this line before it draws pages with a career.
            shares.ForEach(share => share.GoOn(career));
            photographer.TryLayouts();
            // ConvertAll finishes every share and collects its findings before the highest code is
            // taken, so a bad code does not end the loop early.
            return shares.ConvertAll(share => share.Finish(findings)).Max();
        }
        finally
        {
            // Reached after an exception too, for instance when the career fails while the shares
            // are still waiting for its file.
            shares.ForEach(share => share.Dispose());
        }
    }

    /// <summary>Draws the chosen pages, or one process's share of all pages.</summary>
    private static void Take(Options options, List<IGalleryPage> chosen, List<Size> sizes, Findings findings)
    {
        using var photographer = NewPhotographer(options, findings);
        if (options.Share is { } share)
        {
            // Pages without a career come first, since the career's file may not be there yet.
            TakeThese(GalleryShare.Pages(share, showCareer: false));
            // This uses the time until the career has been played.
            Save.PrepareLoading();
            WarmUp.CompileNow(typeof(WarmUp).Assembly, typeof(Game).Assembly);
            // ReadLine waits until the starting process sends the file. It returns null if the
            // input is closed first, and the share then stops with an exception.
            SampleCareer.TakeOver(Console.ReadLine() ?? throw new EndOfStreamException("Nobody has played the career."));
            chosen = GalleryShare.Pages(share, showCareer: true);
        }
        // Most pages show a career, so one is opened before them.
        else if (chosen.Find(page => page.ShowsCareer) is { } first)
        {
            // All days that the chosen pages need are set before the first is opened; pages with
            // the same day count once.
            SampleCareer.Days = [.. chosen.Where(page => page.ShowsCareer).Select(page => page.Day).Distinct()];
            SampleCareer.Open(first.Day);
        }
        // For a share this is the second round, with the pages that show a career.
        TakeThese(chosen);

        void TakeThese(List<IGalleryPage> pages)
        {
            // Holds the number of findings up to the last picture. If it was 3 and is now 5, the
            // line reports 2 findings.
            int before = findings.Count;
            photographer.TakeAll(
                pages,
                sizes,
                options.Out,
                (name, size) =>
                {
                    Console.WriteLine(
                        $"{name, -36} {size.Width:0}x{size.Height:0}  {(findings.Count == before ? "ok" : $"{findings.Count - before} findings")}"
                    );
                    // Moved on only after printing, so that the next picture is not charged with
                    // these findings.
                    before = findings.Count;
                }
            );
        }
    }

    private static Photographer NewPhotographer(Options options, Findings findings) =>
        new(findings, MadeUpLanguage.Find(options.Spoken ?? ""));

    /// <summary>
    /// Returns null if any size is wrong. A side that is no number becomes 0 and fails the same
    /// test as a real 0, and the pattern also demands exactly two sides: 1920 alone or 1x2x3 is
    /// refused.
    /// </summary>
    private static List<Size>? SizesOf(string words)
    {
        var sizes = words
            .Split(',')
            .Select(size => size.Split('x').Select(side => int.TryParse(side, out int units) ? units : 0).ToArray());
        return sizes.All(size => size is [> 0, > 0]) ? [.. sizes.Select(size => new Size(size[0], size[1]))] : null;
    }

    /// <summary>
    /// Writes to the error stream and returns the exit code, so that a caller can refuse in one
    /// return statement.
    /// </summary>
    private static int Refuse(string reason)
    {
        Console.Error.WriteLine(reason);
        return ExitCodes.WrongUse;
    }

    private static void List(Findings findings)
    {
        foreach (string finding in findings.All)
            Console.WriteLine(finding);
        Console.WriteLine(findings.Count == 0 ? "No findings" : $"{findings.Count} findings");
    }
}
