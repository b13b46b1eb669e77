using System.ComponentModel;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>Draws every page of the gallery to pictures at both window sizes and lists what is wrong with them.</summary>
public sealed class ScreensVerb : Command<ScreensVerb.Options>
{
    public sealed class Options : VerbOptions
    {
        [CommandOption("--out <DIR>")]
        [Description("Folder for the pictures")]
        [DefaultValue("artifacts/screens")]
        public string Out { get; init; } = "";

        [CommandOption("--page <NAME>")]
        [Description("Draw this page alone")]
        public string? Page { get; init; }

        [CommandOption("--no-career")]
        [Description("Draw only the pages that need no career: no career is played for them")]
        public bool NoCareer { get; init; }

        [CommandOption("--findings <FILE>")]
        [Description("Write the findings into this file, a line each, instead of listing them")]
        public string? Findings { get; init; }
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var pages = GalleryPages.All.Where(page => options.Page == null || page.Name.Equals(options.Page, StringComparison.OrdinalIgnoreCase)).ToList();
        if (pages.Count == 0)
        {
            Console.Error.WriteLine($"No page is called {options.Page}. There are: {string.Join(", ", GalleryPages.All.Select(page => page.Name))}");
            return ExitCodes.WrongUse;
        }
        var findings = new Findings();
        using var photographer = new Photographer(findings);
        if (options.Page == null && !options.NoCareer)
        {
            using var other = new OtherHand(options.Out);
            // Without a world most pages would say the same: once is enough.
            SampleCareer.Open();
            photographer.TryLayouts();
            Take(photographer, pages.Where(page => page.ShowsCareer), findings, options.Out);
            Console.Write(other.Finish(findings));
        }
        else
        {
            Take(photographer, pages.Where(page => !options.NoCareer || !page.ShowsCareer), findings, options.Out);
        }
        if (options.Findings != null)
            File.WriteAllLines(options.Findings, findings.All.Select(finding => finding.ReplaceLineEndings(" ")));
        else
            List(findings);
        return findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static void Take(Photographer photographer, IEnumerable<IGalleryPage> pages, Findings findings, string folder)
    {
        int before = findings.Count;
        photographer.TakeAll(pages, folder, (name, size) =>
        {
            Console.WriteLine($"{name,-36} {size.Width:0}x{size.Height:0}  {(findings.Count == before ? "ok" : $"{findings.Count - before} findings")}");
            before = findings.Count;
        });
    }

    private static void List(Findings findings)
    {
        foreach (string finding in findings.All)
            Console.WriteLine(finding);
        Console.WriteLine(findings.Count == 0 ? "No findings" : $"{findings.Count} findings");
    }
}
