using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Runs a career and checks every week that the links between players, clubs, loans, matches and national teams are intact.
/// </summary>
public sealed class ValidateVerb : Command<CareerOptions>
{
    private const int DaysOfWeek = 7;
    private const int TrialDraws = 1000;

    public override int Execute(CommandContext context, CareerOptions options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        if (options.FindFault() is { } fault)
        {
            Console.Error.WriteLine(fault);
            return ExitCodes.WrongUse;
        }
        using var run = new CareerRun(game, options.Plan);
        var from = game.CurrentDate;
        var check = new ValidateGameState();
        while (game.CurrentDate < options.Plan.End)
        {
            var next = game.CurrentDate.Date.AddDays(DaysOfWeek);
            run.To(next < options.Plan.End ? next : options.Plan.End);
            check.Reset();
            check.ValidatePlayersAndClubs();
            check.ValidateFixtures();
            check.ValidateSeasons();
            check.ValidateNations();
            run.Findings.AddRange(check.Findings.Select(line => new RunFinding(game.CurrentDate, line)));
        }
        ValidateGameState.RunContinentalGroupDuplicateAssociationsTest(TrialDraws).ForEach(Console.WriteLine);
        SeasonPaper.PrintNationalManagers(run.NationalManagersChanged);
        SeasonPaper.Print(game.ManagedInternationalTeamProfile);
        if (options.Json != null)
            CareerJson.Write(options.Json, options, run, from, 0, CareerFingerprint.Of(game));
        return SeasonPaper.PrintFindings(run.Findings);
    }
}
