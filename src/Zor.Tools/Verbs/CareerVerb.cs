using Spectre.Console.Cli;
using Zor.Core;
using Zor.Desktop;
using Zor.World;

namespace Zor.Tools;

/// <summary>Plays several seasons like a sensible user, and reports whether the career was realistic and fair.</summary>
public sealed class CareerVerb : Command<UserOptions>
{
    public override int Execute(CommandContext context, UserOptions options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        Save.CurrentSlot = -1;
        if (options.Seasons < 1 || options.FindPlan() is not { } plan)
        {
            Console.Error.WriteLine(options.Seasons < 1 ? "A career has one season at least." : $"No league has a club {options.Club}.");
            return ExitCodes.WrongUse;
        }
        using var career = new LedCareer(game, plan, options.Idle)
        {
            SeasonPlayed = CareerPaper.Print,
            Decided = options.Deals ? Console.WriteLine : null,
            IsReckless = options.Reckless,
            IsEager = options.Eager,
            LeftOut = options.LeaveOut,
            IsAmbitious = options.Moves,
            WatchesMatches = options.Watch,
        };
        career.Run.Contradiction = KeyPoints.FindContradiction;
        Console.WriteLine($"{Club.GetName(plan.Club, false, true)}, seed {options.Seed}");
        if (options.Poorest)
            return CareerPaper.PrintPoorest(ClubOutlook.Poorest(game)) ? ExitCodes.Success : ExitCodes.Findings;
        CareerPaper.PrintHead();
        career.Play(options.Seasons);
        if (game.IsCareerOver)
            Console.WriteLine(
                $"{Club.GetName(plan.Club, false, true)} is bankrupt since {game.CaCGameOverManager.StartDate:yyyy-MM-dd}, and wound up on {game.CurrentDate:yyyy-MM-dd}."
            );
        if (options.Save)
        {
            Save.ResetSlot(0);
            Save.SaveData(slotNumber: 0, showAnimation: false, firstSave: true);
        }
        CareerPaper.PrintFootball(career.Seasons, options.Watch);
        CareerPaper.PrintMoney(career.Seasons);
        CareerPaper.PrintObjectives(career.Seasons);
        CareerPaper.PrintAcademy(career.Academy);
        if (options.Moves)
            CareerPaper.PrintJobs(career);
        CareerPaper.PrintInbox(career.Run.Inbox, career.Seasons.Count);
        CareerPaper.PrintRepeats(career.Run.RepeatedLetters);
        return SeasonPaper.PrintFindings([.. career.Run.Findings, .. CareerPaper.PrintTargets(career)]);
    }
}
