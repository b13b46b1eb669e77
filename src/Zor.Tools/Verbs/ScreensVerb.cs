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
        Directory.CreateDirectory(options.Out);
        var findings = new Findings();
        using var photographer = new Photographer(findings);
        if (options.Page == null)
            photographer.TryLayouts();
        foreach (var (page, scene, size) in Pictures(pages))
        {
            string name = scene == null ? page.Name : $"{page.Name} {scene.Name}";
            int before = findings.Count;
            photographer.Take(page, scene, size, Path.Combine(options.Out, $"{name.Replace(' ', '-').ToLowerInvariant()}-{size.Width:0}x{size.Height:0}.png"));
            Console.WriteLine($"{name,-36} {size.Width:0}x{size.Height:0}  {(findings.Count == before ? "ok" : $"{findings.Count - before} findings")}");
        }
        foreach (string finding in findings.All)
            Console.WriteLine(finding);
        Console.WriteLine(findings.Count == 0 ? "No findings" : $"{findings.Count} findings");
        return findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static IEnumerable<(IGalleryPage Page, GalleryScene? Scene, Avalonia.Size Size)> Pictures(IEnumerable<IGalleryPage> pages) =>
        from page in pages
        from scene in page.Scenes.Prepend(null)
        from size in Photographer.Sizes
        select (page, scene, size);
}
