using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Runs the audits over a world and says where their reports hold more than they should.</summary>
public static class AuditFindings
{
    /// <summary>The world's and Europe's national sides did not play for a title in the audited year, and cups with groups have no list of winners.</summary>
    private static readonly string[] WithoutWinner =
    [
        .. new[] { CompetitionID.FifaWorldCup, CompetitionID.Euros }
            .Concat(CompetitionRules.OfClubs.Where(rules => rules.Domestic != null).Select(rules => rules.ID))
            .Select(id => $"{(int)id}"),
    ];

    public static IEnumerable<WorldFinding> Run(string folder)
    {
        WriteReports(folder);
        foreach (string row in Rows(GameDataCheck.StadiumReport))
            yield return new(GameDataCheck.StadiumReport, row, "lacks a ground");
        var missing = Rows(GameDataCheck.CompetitionReport);
        foreach (string row in missing.Where(row => row.Split(',') is not [_, "ContiCup", var id, ..] || !WithoutWinner.Contains(id)))
            yield return new(GameDataCheck.CompetitionReport, row, "lacks a winner");
        if (missing.Length < WithoutWinner.Length)
            yield return new(GameDataCheck.CompetitionReport, "the report", "knows winners of titles that nobody played for");

        string[] Rows(string report) => File.ReadAllLines(Path.Combine(folder, GameDataCheck.CHECKS_DIRECTORY, report))[1..];
    }

    /// <summary>What the audits log goes to the log alone: the reports say it again, and some of it is as it should be.</summary>
    private static void WriteReports(string folder)
    {
        var handler = RuntimeErrorHandler.GetInstance();
        handler?.Disable();
        try
        {
            var audits = new GameDataCheck(folder);
            audits.RunGameDataChecks();
            audits.RunGetMostExpensivePlayers();
        }
        finally
        {
            handler?.Enable();
        }
    }
}
