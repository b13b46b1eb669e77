/*
 * Plays a new career to the end of its plan, lets the managers alone go through more seasons if
 * asked, and then prints two lists. ManagerDebug hands back no text: what it lists arrives through
 * the event Logs.Written, which Execute passes on to the console.
 */
using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Lists who manages which club in a new career, and who has none.</summary>
public sealed class ManagersVerb : Command<ManagersVerb.Options>
{
    public sealed class Options : CareerOptions
    {
        [CommandOption("--five-years")]
        [Description("Let five seasons pass for the managers alone before they are listed")]
        public bool FiveYears { get; init; }
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        if (options.FindFault() is { } fault)
        {
            Console.Error.WriteLine(fault);
            return ExitCodes.WrongUse;
        }
        using var run = new CareerRun(game, options.Plan);
        run.To(options.Plan.End);
        if (options.FiveYears)
            ManagerDebug.SimYears();
        // Subscribed only now, so that Print does not mix lines logged while the career was played
        // into the lists.
        Logs.Written += Print;
        ManagerDebug.DisplayAllManagersAtClubs();
        ManagerDebug.DisplayUnemployedManagers();
        // The event is static and would otherwise keep calling Print after this command.
        Logs.Written -= Print;
        return ExitCodes.Success;
    }

    private static void Print(LogType type, string text, string stack) => Console.WriteLine(text);
}
