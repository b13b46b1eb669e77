namespace Zor.Desktop;

/// <summary>A club's season in its league, at home and away.</summary>
public sealed class LeagueRecord
{
    public int HomeGames { get; private set; }
    public int HomeWins { get; private set; }
    public int HomeDraws { get; private set; }
    public int HomeLosses { get; private set; }
    public int HomeGoalsFor { get; private set; }
    public int HomeGoalsAgainst { get; private set; }
    public int AwayWins { get; private set; }
    public int AwayDraws { get; private set; }
    public int AwayLosses { get; private set; }
    public int AwayGoalsFor { get; private set; }
    public int AwayGoalsAgainst { get; private set; }

    /// <summary>The spectators of all home matches together.</summary>
    public long AttendanceTotal { get; private set; }

    /// <summary>The average number of spectators; null before the first home match.</summary>
    public long? AttendanceAverage => HomeGames > 0 ? AttendanceTotal / HomeGames : null;

    /// <summary>The records of all clubs with a played match.</summary>
    public static Dictionary<short, LeagueRecord> Of(IEnumerable<Fixture> season)
    {
        var records = new Dictionary<short, LeagueRecord>();
        foreach (var fixture in season.Where(fixture => fixture.IsPlayed))
        {
            For(fixture.HomeTeamID).AddHome(fixture);
            For(fixture.AwayTeamID).AddAway(fixture);
        }
        return records;

        LeagueRecord For(short club) => records.TryGetValue(club, out var known) ? known : records[club] = new LeagueRecord();
    }

    private void AddHome(Fixture fixture)
    {
        HomeGames++;
        AttendanceTotal += fixture.attendance;
        HomeGoalsFor += fixture.homeScore;
        HomeGoalsAgainst += fixture.awayScore;
        HomeWins += fixture.homeScore > fixture.awayScore ? 1 : 0;
        HomeDraws += fixture.homeScore == fixture.awayScore ? 1 : 0;
        HomeLosses += fixture.homeScore < fixture.awayScore ? 1 : 0;
    }

    private void AddAway(Fixture fixture)
    {
        AwayGoalsFor += fixture.awayScore;
        AwayGoalsAgainst += fixture.homeScore;
        AwayWins += fixture.awayScore > fixture.homeScore ? 1 : 0;
        AwayDraws += fixture.awayScore == fixture.homeScore ? 1 : 0;
        AwayLosses += fixture.awayScore < fixture.homeScore ? 1 : 0;
    }
}
