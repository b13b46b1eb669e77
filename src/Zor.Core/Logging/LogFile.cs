using System.Globalization;
using System.Text;

namespace Zor.Core;

/// <summary>Writes every log entry of this run to log.txt and keeps the file of the run before.</summary>
public sealed class LogFile : IDisposable
{
    public const string Name = "log.txt";
    public const string PreviousName = "log.previous.txt";

    private readonly Lock gate = new();
    private readonly StreamWriter writer;
    private readonly TimeProvider clock;
    private readonly long limit;
    private bool stopped;
    private (LogType Type, string Text, string Stack) last;
    private int repeats;

    public LogFile(string folder, TimeProvider clock, long limit = 20 * 1024 * 1024)
    {
        this.clock = clock;
        this.limit = limit;
        string path = Path.Combine(folder, Name),
            previous = Path.Combine(folder, PreviousName);
        foreach (string taken in new[] { path, previous }.Where(Directory.Exists))
            DamagedFiles.PutAside(taken);
        writer = Open(path, previous);
        Logs.Written += Write;
    }

    public void Dispose()
    {
        Logs.Written -= Write;
        lock (gate)
        {
            try
            {
                if (!stopped)
                    WriteRepeats();
                writer.Dispose();
            }
            // What a full disk has refused is tried once more here, at the very end of the program, which must not become a crash.
            catch (IOException fault)
            {
                if (!stopped)
                    SayThatItEnds(fault);
            }
            stopped = true;
        }
    }

    private void Write(LogType type, string text, string stack)
    {
        lock (gate)
        {
            if (stopped)
                return;
            try
            {
                // An error in every frame would fill the file within minutes.
                if ((type, text, stack) == last)
                {
                    repeats++;
                    return;
                }
                WriteRepeats();
                last = (type, text, stack);
                writer.Write(Entry(type, text, stack));
                if (writer.BaseStream.Length < limit)
                    return;
                writer.Write(Entry(LogType.Warning, "The log is full and ends here", ""));
                stopped = true;
            }
            // A full disk must not end the game, and this failure has no log to go to.
            catch (IOException fault)
            {
                stopped = true;
                SayThatItEnds(fault);
            }
        }
    }

    /// <summary>Logs are what people leave open in other programs, and the game starts all the same.</summary>
    private StreamWriter Open(string path, string previous)
    {
        var mode = FileMode.Create;
        try
        {
            // No start waits for a log.
#pragma warning disable RS0030
            if (File.Exists(path))
                File.Move(path, previous, overwrite: true);
#pragma warning restore RS0030
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The run before stays where it is, and this one is written below it.
            mode = FileMode.Append;
        }
        try
        {
            return new(new FileStream(path, mode, FileAccess.Write, FileShare.ReadWrite | FileShare.Delete)) { AutoFlush = true };
        }
        catch (IOException fault) when (GameFiles.IsInUse(fault))
        {
            stopped = true;
            SayThatItEnds(fault);
            return StreamWriter.Null;
        }
    }

    private static void SayThatItEnds(IOException fault) => Console.Error.WriteLine($"The log ends here: {fault.Message}");

    private void WriteRepeats()
    {
        if (repeats > 0)
            writer.Write(Entry(LogType.Log, $"The last entry came {repeats} more times", ""));
        repeats = 0;
    }

    private string Entry(LogType type, string text, string stack)
    {
        var entry = new StringBuilder();
        entry
            .Append(clock.GetLocalNow().ToString("yyyy-MM-dd HH:mm:ss.fff", CultureInfo.InvariantCulture))
            .Append(' ')
            .Append(type)
            .Append(' ')
            .Append(Indented(text))
            .Append('\n');
        if (stack != "")
            entry.Append("    ").Append(Indented(stack)).Append('\n');
        return entry.ToString();
    }

    /// <summary>Only the first line of an entry starts at the margin, so that entries can be told apart.</summary>
    private static string Indented(string text) => text.TrimEnd().ReplaceLineEndings("\n    ");
}
