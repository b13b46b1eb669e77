using System.Globalization;
using System.Reflection;
using System.Runtime.InteropServices;
using System.Text;

namespace Zor.Core;

/// <summary>Writes each error report to a file of its own in the folder reports, and keeps the newest twenty.</summary>
public sealed class ErrorReports(string dataFolder, TimeProvider clock)
{
    public const string FolderName = "reports";

    private const int Kept = 20;

    private readonly string folder = Path.Combine(dataFolder, FolderName);
    private int written;

    /// <param name="extract">The path of a file with the latest messages before the error; null when there is none.</param>
    /// <param name="facts">What else helps to find the fault.</param>
    public void Write(string message, string stack, string comment, string? extract, params IEnumerable<string> facts)
    {
        Directory.CreateDirectory(folder);
        var now = clock.GetLocalNow();
        var report = new StringBuilder();
        report
            .Append(CultureInfo.InvariantCulture, $"Time: {now:yyyy-MM-dd HH:mm:ss zzz}\n")
            .Append($"Version: {Version}\n")
            .Append($"System: {SystemName}\n")
            .Append(string.Concat(facts.Select(fact => fact + "\n")))
            .Append($"Message: {message}\n\nStack:\n{stack}\n\n")
            .Append($"Comment: {(string.IsNullOrWhiteSpace(comment) ? "No comment" : comment)}\n\n")
            .Append($"Latest messages:\n{extract ?? "They could not be written."}\n");
        File.WriteAllText(
            FreePath(now.ToString("yyyyMMdd-HHmmss-fff", CultureInfo.InvariantCulture)),
            PrivateDetails.Hide(report.ToString())
        );
        // The user may keep texts of his own in a folder of this name.
        foreach (string old in Directory.GetFiles(folder, "????????-??????-???-*.txt").OrderDescending(StringComparer.Ordinal).Skip(Kept))
            GameFiles.Delete(old);
    }

    public static string SystemName => $"{RuntimeInformation.OSDescription} ({RuntimeInformation.ProcessArchitecture})";

    private static string Version =>
        typeof(ErrorReports).Assembly.GetCustomAttribute<AssemblyInformationalVersionAttribute>()?.InformationalVersion ?? "unknown";

    /// <summary>A free file name. Reports of the same moment are numbered, so that sorting by name also sorts them by age.</summary>
    private string FreePath(string moment)
    {
        string path;
        do path = Path.Combine(folder, $"{moment}-{written++:000}.txt");
        while (File.Exists(path));
        return path;
    }
}
