namespace Zor.Core.Tests;

/// <summary>Collects what this thread writes to the log.</summary>
internal sealed class LogWatch
{
    private readonly List<string> texts = [];
    private readonly int thread = Environment.CurrentManagedThreadId;

    public LogWatch() => Logs.Written += Write;

    public List<string> End()
    {
        Logs.Written -= Write;
        return texts;
    }

    private void Write(LogType type, string text, string stack)
    {
        if (Environment.CurrentManagedThreadId == thread)
            texts.Add(text);
    }
}
