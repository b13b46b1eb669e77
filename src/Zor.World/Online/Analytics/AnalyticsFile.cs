using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>Records events in a file on this machine, one on each line. The file is not sent anywhere.</summary>
public sealed class AnalyticsFile(string path) : IAnalytics
{
    /// <summary>The file size, about a month of play, at which a new file begins. The last one is kept beside it.</summary>
    private const long Most = 5_000_000;

    private static readonly JsonSerializerOptions Form = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    // The thread that runs the calendar records events too.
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
