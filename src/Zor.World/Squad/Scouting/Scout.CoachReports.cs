namespace Zor.World;

/// <remarks>What the coaches have written is read for half a year.</remarks>
public sealed partial class Scout
{
    private const double AverageMonth = 30.436875;
    private const int MonthsKept = 6;

    public static void DeleteCoachReports()
    {
        var game = Game.GetInstance();
        foreach (
            int player in game
                .g_coachReports.Where(report => (game.CurrentDate - report.Value.dateend).Days / AverageMonth > MonthsKept)
                .Select(report => report.Key)
                .ToList()
        )
        {
            game.g_coachReports.Remove(player);
            DebugZor.Log($"The coaches' report on player {player} is out of date.");
        }
    }
}
