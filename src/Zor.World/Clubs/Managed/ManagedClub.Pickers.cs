namespace Zor.World;

/// <remarks>Finds the players about whom the user is asked.</remarks>
public sealed partial class ManagedClub
{
    private const int MostPicked = 4;
    private const double PoorForm = 6.5;
    private const int LeastAppearances = 3;

    /// <summary>The starters who play worst; null when there are none.</summary>
    public List<int>? GetUnderPerformingPlayer() =>
        Pick(
            currentTactics
                .lineUp.Take(Team.Starters)
                .Where(id => id > 0)
                .Distinct()
                .Select(id => (Id: id, Stats: Game.playerData(id)))
                .Where(entry =>
                    entry.Stats is { HasCareerStats: true, IsInjured: false }
                    && entry.Stats.CareerStats.CurrentSeasonStats.TotalAppearances >= LeastAppearances
                )
                .Select(entry => (entry.Id, Form: entry.Stats.CareerStats.CurrentSeasonStats.GetAveragePerformance(0)))
                .Where(entry => entry.Form < PoorForm)
                .OrderBy(entry => entry.Form)
                .Select(entry => entry.Id)
        );

    private static List<int>? Pick(IEnumerable<int> players) => players.Take(MostPicked).ToList() is { Count: > 0 } picked ? picked : null;
}
