namespace Zor.World;

public partial class PlayerData
{
    private const int UsualGameTime = 70;
    private const int UsualForm = 7;

    public int[] RecentForm => CareerStats.RecentForm;

    /// <summary>His minutes in the last match of the user's club, -1 before its first.</summary>
    public int LastMatchGameTime =>
        Game.CurrentUserClubData?.GetLastNumberOfPlayedFixtures(1) is [var last] ? MinutesSince(last.Fixture!.Time) : -1;

    public bool NotPlayedInLastMonth => NotPlayedSinceDate(Game.GetInstance().CurrentDate.AddMonths(-1));

    /// <summary>His average performance this season; before the club's first match a usual value.</summary>
    public double SeasonForm => SeasonRecord.Form;

    private (int GameTime, double Form) SeasonRecord =>
        ClubData is not { NumberOfLeagueGamesPlayed: > 0 } ? (UsualGameTime, UsualForm)
        : HasCareerStats ? (CareerStats.SeasonStats.AverageGameTime(), CareerStats.SeasonStats.AveragePerformance(0))
        : (0, 0);

    /// <summary>His average minutes per match this season; before the club's first match a usual value.</summary>
    public int SeasonGameTimePercentage() => SeasonRecord.GameTime;

    public bool NotPlayedSinceDate(DateTime dateTime) => MinutesSince(dateTime) == 0;

    /// <summary>Whether he has missed the last matches; false while the user's club has not played so many.</summary>
    public bool NotPlayedInLastXMatches(int numberOfMatches) =>
        Game.CurrentUserClubData?.GetLastNumberOfPlayedFixtures(numberOfMatches) is { Count: > 0 } matches
        && matches.Count == numberOfMatches
        && MinutesSince(matches[0].Date) == 0;

    /// <summary>His minutes for the user's club, friendlies included.</summary>
    public int MinutesSince(DateTime date) => Game.CurrentUserClub?.PerformanceManager.RecentMinutesPlayed(Id, date, false) ?? 0;
}
