using System.Diagnostics;
using System.Globalization;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Records the bot's latest steps, and its findings, each of them once.</summary>
public sealed class BotReport : IDisposable
{
    private const int KeptSteps = 20;
    private const string Story = "steps.txt";

    private readonly Lock gate = new();
    private readonly Queue<string> steps = [];
    private readonly HashSet<string> known = [];
    private readonly Stopwatch clock = Stopwatch.StartNew();
    private readonly StreamWriter file,
        story;

    /// <summary>Whether the window has closed. Errors after that are no findings.</summary>
    private bool isClosed;

    public BotReport(string folder)
    {
        file = new StreamWriter(Path.Combine(folder, "report.txt")) { AutoFlush = true };
        story = new StreamWriter(Path.Combine(folder, Story)) { AutoFlush = true };
        Logs.Written += Hear;
    }

    public int Count => known.Count;

    /// <summary>The date in the career, and the page that is shown.</summary>
    public string Place { get; set; } = "start";

    public string LastStep { get; private set; } = "start";

    /// <summary>Random numbers and the user's money. When two runs that should be the same differ, they first differ here.</summary>
    private static string State =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"chance {Game.instance?.Random.GetSeed():x8} {Game.Rand.GetSeed():x8}, money {Game.LastUserClub?.Balance:0}"
        );

    public void Step(string what)
    {
        lock (gate)
        {
            if (isClosed)
                return;
            LastStep = what;
            story.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{clock.Elapsed.TotalSeconds, 7:0.0} {Place}, {State}: {what}"));
            steps.Enqueue($"{Place}: {what}");
            while (steps.Count > KeptSteps)
                steps.Dequeue();
        }
    }

    /// <summary>Writes a line to the report of the run.</summary>
    public void Tell(string line)
    {
        Console.WriteLine(line);
        lock (gate)
            if (!isClosed)
                file.WriteLine(line);
    }

    /// <param name="fault">What is wrong; the same words count once.</param>
    /// <param name="details">What differs from time to time.</param>
    public void Find(string fault, string details = "")
    {
        lock (gate)
        {
            if (isClosed || !known.Add(fault))
                return;
            foreach (string line in steps.Select(step => "    " + step).Prepend($"FINDING {Place}: {fault} {details}".TrimEnd()))
            {
                Console.WriteLine(line);
                file.WriteLine(line);
            }
        }
    }

    /// <summary>Prints the last steps before a process ended that could no longer report them itself.</summary>
    public static void PrintLastSteps(string folder)
    {
        foreach (string step in File.ReadLines(Path.Combine(folder, Story)).TakeLast(KeptSteps))
            Console.WriteLine("    " + step);
    }

    public void Dispose()
    {
        Logs.Written -= Hear;
        lock (gate)
        {
            isClosed = true;
            file.Dispose();
            story.Dispose();
        }
    }

    private void Hear(LogType type, string text, string stack)
    {
        if (type is LogType.Error or LogType.Exception or LogType.Assert)
            Find($"{type}: {text.ReplaceLineEndings(" ")}", stack);
    }
}
