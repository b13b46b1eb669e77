namespace Zor.World;

public partial class PlayerData
{
    private const int UsualGameTime = 70;
    private const int UsualForm = 7;

    public int[] RecentForm => CareerStats.RecentForm;
    public int GoalsThisSeason => CareerStats.SeasonStats.TotalStatsForClub(ClubId).GetStat(StatType.Goal);
    public bool NotPlayedInLastMonth => NotPlayedSinceDate(Game.GetInstance().CurrentDate.AddMonths(-1));

    /// <summary>His average performance; before the first match the usual one.</summary>
    public double SeasonForm => !SeasonHasBegun ? UsualForm : HasCareerStats ? CareerStats.CurrentSeasonStats.GetAveragePerformance(0) : 0;

    private bool SeasonHasBegun => ClubData is { NumberOfLeagueGamesPlayed: > 0 };

    /// <summary>His minutes a match; before the first match the usual share of it.</summary>
    public int SeasonGameTimePercentage() =>
        !SeasonHasBegun ? UsualGameTime : HasCareerStats ? CareerStats.CurrentSeasonStats.GetAverageGameTime() : 0;

    public bool NotPlayedSinceDate(DateTime dateTime) => MinutesSince(dateTime) == 0;

    /// <summary>His minutes for the user's club, friendlies included.</summary>
    public int MinutesSince(DateTime date) => Game.CurrentUserClub?.PerformanceManager.RecentMinutesPlayed(Id, date, false) ?? 0;
}
