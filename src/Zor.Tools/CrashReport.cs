using System.Diagnostics;

namespace Zor.Tools;

/// <summary>Makes a program of ours write a report if it crashes. Otherwise a crash of the runtime itself leaves no trace.</summary>
public static class CrashReport
{
    /// <returns>The path of the report that is written after a crash.</returns>
    public static string Keep(ProcessStartInfo start, string folder, string name)
    {
        string path = Path.GetFullPath(Path.Combine(folder, name)),
            report = path + ".crashreport.json";
        Directory.CreateDirectory(folder);
        // A report from an earlier run would be misleading.
        File.Delete(report);
        start.Environment["DOTNET_DbgEnableMiniDump"] = "1";
        start.Environment["DOTNET_EnableCrashReportOnly"] = "1";
        start.Environment["DOTNET_DbgMiniDumpName"] = path;
        return report;
    }
}
