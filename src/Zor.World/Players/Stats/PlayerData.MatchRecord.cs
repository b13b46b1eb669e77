namespace Zor.World;

public partial class PlayerData
{
    private const int UsualGameTime = 70;
    private const int UsualForm = 7;

    /// <summary>After so many league matches of his club, buyers only look at this season.</summary>
    private const double MatchesThatTell = 10;

    /// <summary>
    /// How many league matches his club had played this season when he came, less those in which he could have played before. He has not
    /// missed them, since his old club may have been between two seasons.
    /// </summary>
    public short MatchesBeforeHeCame { get; set; }

    public int[] RecentForm => CareerStats.RecentForm;

    /// <summary>His minutes in the last match of the user's club, -1 before its first.</summary>
    public int LastMatchGameTime =>
        Game.CurrentUserClubData?.GetLastNumberOfPlayedFixtures(1) is [var last] ? MinutesSince(last.Fixture!.Time) : -1;

    public bool NotPlayedInLastMonth => NotPlayedSinceDate(Game.GetInstance().CurrentDate.AddMonths(-1));

    /// <summary>His average performance this season; before the club's first match a usual value.</summary>
    public double SeasonForm => SeasonAfter(LeagueMatches).Form;

    /// <summary>
    /// His average minutes and performance as buyers see them. A season counts by and by, since one match that he misses tells them little.
    /// </summary>
    internal (double GameTime, double Form) SeasonOnMarket
    {
        get
        {
            int matches = LeagueMatches - MatchesBeforeHeCame;
            var (gameTime, form) = SeasonAfter(matches);
            double share = Math.Clamp(matches / MatchesThatTell, 0, 1);
            return (UsualGameTime + share * (gameTime - UsualGameTime), UsualForm + share * (form - UsualForm));
        }
    }

    /// <summary>How many league matches his club has played this season.</summary>
    private int LeagueMatches => Math.Max((int)(ClubData?.NumberOfLeagueGamesPlayed ?? 0), 0);

    private (int GameTime, double Form) SeasonAfter(int matches) =>
        matches <= 0 ? (UsualGameTime, UsualForm)
        : HasCareerStats ? (CareerStats.SeasonStats.AverageGameTime(), CareerStats.SeasonStats.AveragePerformance(0))
        : (0, 0);

    public bool NotPlayedSinceDate(DateTime dateTime) => MinutesSince(dateTime) == 0;

    /// <summary>Whether he has missed the last matches; false while the user's club has not played so many.</summary>
    public bool NotPlayedInLastXMatches(int numberOfMatches) =>
        Game.CurrentUserClubData?.GetLastNumberOfPlayedFixtures(numberOfMatches) is { Count: > 0 } matches
        && matches.Count == numberOfMatches
        && MinutesSince(matches[0].Date) == 0;

    /// <summary>His minutes for the user's club, friendlies included.</summary>
    public int MinutesSince(DateTime date) => Game.CurrentUserClub?.PerformanceManager.RecentMinutesPlayed(Id, date, false) ?? 0;
}
