[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Zor.Tools.Tests;

/// <summary>Runs the program of the tools like a command line, and keeps what it prints.</summary>
public static class Command
{
    public static (int Code, string[] Output, string[] Errors) Run(string line)
    {
        var (console, errors) = (Console.Out, Console.Error);
        using StringWriter output = new(),
            complaints = new();
        Console.SetOut(output);
        Console.SetError(complaints);
        try
        {
            int code = Program.Main(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            return (code, Lines(output), Lines(complaints));
        }
        finally
        {
            Console.SetOut(console);
            Console.SetError(errors);
            // A command that fails before it opens a folder would else use the language of the last run.
            Settings.Close();
            Translation.ChangeLanguage(Translation.DefaultLanguage);
        }
    }

    private static string[] Lines(StringWriter text) =>
        text.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
}
