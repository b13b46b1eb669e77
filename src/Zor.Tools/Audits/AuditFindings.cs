using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Runs the audits over a world and returns what their reports contain that is not expected.</summary>
public static class AuditFindings
{
    /// <summary>
    /// Competitions for which no winner is expected: the world and European titles of national teams were not played for in the audited
    /// year, and cups with groups have no list of winners.
    /// </summary>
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

    /// <summary>
    /// Writes the reports. Meanwhile messages only go to the log and not to the error handler, since the reports contain them and some of
    /// them are expected.
    /// </summary>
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
