using System.Diagnostics;
using Zor.Core;
using Zor.Desktop;

namespace Zor.Tools;

/// <summary>A part of the gallery that is drawn by a process of its own, beside the others.</summary>
public sealed class GalleryShare : IDisposable
{
    /// <summary>Each has to compile the same code first, so that more of them gain nothing.</summary>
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
            // One thread does nearly all the work, and the cores are for the other shares.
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

    /// <summary>The pages of a share, counted from one, in the gallery's order: those with the career or those without.</summary>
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

    /// <summary>Hands over the saved career, for which the pages that show it have waited.</summary>
    public void GoOn(string career)
    {
        try
        {
            process.StandardInput.WriteLine(career);
        }
        catch (IOException)
        {
            // It has broken off, and Finish tells why.
        }
    }

    /// <summary>Waits for the last picture, prints the rows about all of them and adds what was found.</summary>
    /// <returns>The exit code.</returns>
    public int Finish(Findings findings)
    {
        process.WaitForExit();
        Console.Write(rows.Result);
        string[] found = File.ReadAllLines(faults);
        foreach (string finding in found)
            findings.AddFound(finding);
        // Who breaks off has written none, and who is ended by the system need not even have said why.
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
