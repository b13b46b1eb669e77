using System.Diagnostics;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>A part of the gallery's pages, drawn in its own process while others draw the rest.</summary>
public sealed class GalleryShare : IDisposable
{
    /// <summary>The number of processes. More would not be faster, since each has to compile the same code first.</summary>
    public const int Count = 6;

    private readonly string faults = Path.GetTempFileName(),
        crash;
    private readonly Process process;
    private readonly Task<string> rows,
        errors;

    public GalleryShare(int number, ScreensVerb.Options options)
    {
        var start = new ProcessStartInfo(
            "dotnet",
            [
                Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll"),
                "screens",
                "--out",
                options.Out,
                "--sizes",
                options.Sizes,
                "--club",
                options.Club,
                "--kits",
                options.Kits,
                "--share",
                $"{number}",
                "--findings",
                faults,
                .. options.Spoken == null ? Array.Empty<string>() : ["--language", options.Spoken],
            ]
        )
        {
            RedirectStandardInput = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            // Each share mostly uses one thread, so that the others get the remaining cores.
            Environment =
            {
                ["DOTNET_gcServer"] = "0",
                ["DOTNET_GCgen0size"] = "8000000",
                ["DOTNET_TieredCompilation"] = "1",
            },
        };
        crash = CrashReport.Keep(start, options.Out, $"crash-{number}");
        process = Process.Start(start)!;
        rows = process.StandardOutput.ReadToEndAsync();
        errors = process.StandardError.ReadToEndAsync();
    }

    /// <summary>
    /// The pages of a share in the gallery's order, either those that show a career or the others. Shares are counted from 1.
    /// </summary>
    public static List<IGalleryPage> Pages(int number, bool showCareer)
    {
        var pages = GalleryPages.All.Where(page => page.ShowsCareer == showCareer).ToList();
        double most = pages.Sum(Pictures) / (double)Count;
        int before = 0;
        return pages.FindAll(page =>
        {
            int share = (int)(before / most) + 1;
            before += Pictures(page);
            return share == number;
        });
    }

    /// <summary>Passes on the saved career, so that the process can draw the pages that show it.</summary>
    public void GoOn(string career)
    {
        try
        {
            process.StandardInput.WriteLine(career);
        }
        catch (IOException)
        {
            // The process has ended too early. Finish reports why.
        }
    }

    /// <summary>Waits until the process has ended, prints its output and adds its findings.</summary>
    /// <returns>The exit code.</returns>
    public int Finish(Findings findings)
    {
        process.WaitForExit();
        Console.Write(rows.Result);
        string[] found = File.ReadAllLines(faults);
        foreach (string finding in found)
            findings.AddFound(finding);
        // A process that ended too early has written no findings, and perhaps no error message either.
        if (process.ExitCode != ExitCodes.Success && found.Length == 0)
            findings.AddFound(
                $"broke off with exit code {process.ExitCode}{(File.Exists(crash) ? $", see {crash}" : "")}: {errors.Result.Trim()}"
            );
        return process.ExitCode;
    }

    public void Dispose()
    {
        if (!process.HasExited)
            process.Kill();
        process.Dispose();
        File.Delete(faults);
    }

    private static int Pictures(IGalleryPage page) => page.Scenes.Count + 1;
}
