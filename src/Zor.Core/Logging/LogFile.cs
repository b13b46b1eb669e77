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
            // A full disk may raise this error again when the file is closed, and the program should still end normally.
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
                // Repeated entries are only counted: an error in every frame would fill the file within minutes.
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
            // When the disk is full the game continues without a log.
            catch (IOException fault)
            {
                stopped = true;
                SayThatItEnds(fault);
            }
        }
    }

    /// <summary>Opens the log. If another program has the file open, the game starts without one.</summary>
    private StreamWriter Open(string path, string previous)
    {
        var mode = FileMode.Create;
        try
        {
            // The game's own methods would wait while another program uses the file, and the start should not wait for a log.
#pragma warning disable RS0030
            if (File.Exists(path))
                File.Move(path, previous, overwrite: true);
#pragma warning restore RS0030
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            // The old file could not be renamed, so this run's entries are added to it.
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

    /// <summary>Indents all lines of an entry but the first, so that entries can be told apart.</summary>
    private static string Indented(string text) => text.TrimEnd().ReplaceLineEndings("\n    ");
}
