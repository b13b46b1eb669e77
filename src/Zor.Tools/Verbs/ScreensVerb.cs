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
        if (options.Page == null)
        {
            // Without a world most pages would say the same: once is enough.
            SampleCareer.Open();
            photographer.TryLayouts();
        }
        int before = findings.Count;
        photographer.TakeAll(pages, options.Out, (name, size) =>
        {
            Console.WriteLine($"{name,-36} {size.Width:0}x{size.Height:0}  {(findings.Count == before ? "ok" : $"{findings.Count - before} findings")}");
            before = findings.Count;
        });
        foreach (string finding in findings.All)
            Console.WriteLine(finding);
        Console.WriteLine(findings.Count == 0 ? "No findings" : $"{findings.Count} findings");
        return findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }
}
