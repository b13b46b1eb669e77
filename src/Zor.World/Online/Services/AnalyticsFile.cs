using System.Text.Json;

namespace Zor.World;

/// <summary>One line for each event, in a file on this machine that nobody sends anywhere.</summary>
public sealed class AnalyticsFile(string path) : IAnalytics
{
    private const long Most = 5_000_000;

    private bool isFull;

    public void Log(string eventName, string details)
    {
        if (isFull)
            return;
        try
        {
            isFull = File.Exists(path) && new FileInfo(path).Length > Most;
            string line = JsonSerializer.Serialize(
                new
                {
                    time = CustomerDataController.ServerTime,
                    name = eventName,
                    details,
                }
            );
            File.AppendAllText(path, line + "\n");
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            isFull = true;
            Debug.LogWarning($"Events are no longer written down: {fault.Message}");
        }
    }
}
