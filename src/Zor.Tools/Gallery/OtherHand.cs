using System.Diagnostics;
using Zor.Core;

namespace Zor.Tools;

/// <summary>A second process that draws the pages without a career, while this one is still playing the career for the others.</summary>
public sealed class OtherHand : IDisposable
{
    private readonly string faults = Path.GetTempFileName();
    private readonly Process process;
    private readonly Task<string> rows, errors;

    public OtherHand(string folder)
    {
        process = Process.Start(new ProcessStartInfo("dotnet", [Path.Combine(AppContext.BaseDirectory, "Zor.Tools.dll"), "screens", "--out", folder, "--no-career", "--findings", faults])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        rows = process.StandardOutput.ReadToEndAsync();
        errors = process.StandardError.ReadToEndAsync();
    }

    /// <summary>Waits for the last picture, and returns the rows about them.</summary>
    public string Finish(Findings findings)
    {
        process.WaitForExit();
        foreach (string finding in File.ReadAllLines(faults))
            findings.AddFound(finding);
        if (process.ExitCode is not (ExitCodes.Success or ExitCodes.Findings))
            findings.AddFound($"The pages without a career were not all drawn: {errors.Result}");
        return rows.Result;
    }

    public void Dispose()
    {
        if (!process.HasExited)
            process.Kill();
        process.Dispose();
        File.Delete(faults);
    }
}
