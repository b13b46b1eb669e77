using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays a career up to a day and then sends every kind of message.</summary>
public sealed class MessagesVerb : Command<MessagesVerb.Options>
{
    public sealed class Options : CareerOptions
    {
        /// <summary>By this date matches have been won and lost, which many messages are about.</summary>
        protected override string UsualEnd => "2023-10-25";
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
        // A strong club may not lose for months, so the career goes on until it has.
        for (int weeks = 0; weeks < 20 && !HasLost(); weeks++)
            run.To(game.CurrentDate.AddDays(7));
        return SeasonPaper.PrintFindings([
            .. run.Findings,
            .. MessageTrial.TestCreation().Select(line => new RunFinding(game.CurrentDate, line)),
        ]);
    }

    private static bool HasLost() =>
        Game.CurrentUserClubData?.Schedule.Any(entry =>
            entry.Fixture is { IsPlayed: true } match && match.GetGoalDifferenceForClub(Game.GetCurrentUserClubID()) < 0
        ) != false;
}
