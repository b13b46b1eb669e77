using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>One line for each event, in a file on this machine that nobody sends anywhere.</summary>
public sealed class AnalyticsFile(string path) : IAnalytics
{
    /// <summary>A month of play. Then a new file begins, and the last one is kept beside it.</summary>
    private const long Most = 5_000_000;

    private static readonly JsonSerializerOptions Form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    // The calendar's worker writes here, too.
    private readonly Lock gate = new();

    private bool isBroken;

    public void Log(string eventName, ReadOnlySpan<(string Name, object? Value)> parameters)
    {
        var line = new JsonObject { ["time"] = CustomerDataController.ServerTime, ["event"] = eventName };
        foreach (var (name, value) in parameters)
            line[name] = string.Create(CultureInfo.InvariantCulture, $"{(value is Func<string> function ? function() : value)}");
        lock (gate)
        {
            if (isBroken)
                return;
            try
            {
                if (File.Exists(path) && new FileInfo(path).Length > Most)
                    GameFiles.Move(path, path + ".old");
                File.AppendAllText(path, line.ToJsonString(Form) + "\n");
            }
            catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
            {
                isBroken = true;
                Debug.LogWarning($"Events are no longer written down: {fault.Message}");
            }
        }
    }
}
