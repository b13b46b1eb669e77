using System.Diagnostics;

namespace Zor.Tools;

/// <summary>Has a started program of ours write down why it was brought down, which otherwise leaves no trace.</summary>
public static class CrashReport
{
    /// <returns>The file that is written if it comes to that.</returns>
    public static string Keep(ProcessStartInfo start, string folder, string name)
    {
        string path = Path.GetFullPath(Path.Combine(folder, name)),
            report = path + ".crashreport.json";
        Directory.CreateDirectory(folder);
        // One of an earlier run would mislead.
        File.Delete(report);
        start.Environment["DOTNET_DbgEnableMiniDump"] = "1";
        start.Environment["DOTNET_EnableCrashReportOnly"] = "1";
        start.Environment["DOTNET_DbgMiniDumpName"] = path;
        return report;
    }
}
