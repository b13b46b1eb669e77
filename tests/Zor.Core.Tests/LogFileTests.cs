namespace Zor.Core.Tests;

[Collection(ProcessWide.Name)]
public sealed class LogFileTests : IDisposable
{
    private readonly TempFolder folder = new();

    public void Dispose() => folder.Dispose();

    [Fact]
    public void KeepsTheRunBeforeAndTellsEntriesApart()
    {
        using (new LogFile(folder.Root, AppState.Clock))
            Debug.Log("first run");
        using (new LogFile(folder.Root, AppState.Clock))
        {
            Debug.LogWarning("second run\n1970-01-01 00:00:00.000 Error not an entry");
            Debug.LogException(new InvalidOperationException("broken"));
        }
        Debug.Log("after the end");

        Assert.Contains("Log first run", File.ReadAllText(folder["log.previous.txt"]));
        string[] lines = File.ReadAllLines(folder["log.txt"]);
        Assert.Equal(2, lines.Count(line => !line.StartsWith(' ')));
        Assert.Contains("Exception InvalidOperationException: broken", lines[2]);
    }

    [Fact]
    public void CountsWhatRepeatsItself()
    {
        using (new LogFile(folder.Root, AppState.Clock))
        {
            for (int i = 0; i < 100; i++)
                Debug.Log("again");
            Debug.Log("over");
        }
        string[] texts = File.ReadAllLines(folder["log.txt"]).Select(line => line[28..]).ToArray();
        Assert.Equal(["again", "The last entry came 99 more times", "over"], texts);
    }

    [Fact]
    public void SaysThatItIsFullAndStops()
    {
        using (new LogFile(folder.Root, AppState.Clock, limit: 1000))
        {
            for (int i = 0; i < 1000; i++)
                Debug.Log("line " + i);
        }
        string[] lines = File.ReadAllLines(folder["log.txt"]);
        Assert.InRange(lines.Length, 20, 50);
        Assert.EndsWith("The log is full and ends here", lines[^1]);
    }
}
