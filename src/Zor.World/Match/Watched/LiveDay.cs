using ME;

namespace Zor.World;

/// <summary>
/// The other matches of the day during the user's own. They were played before, and their goals are shown in the minutes in which they were
/// scored.
/// </summary>
public sealed class LiveDay
{
    private readonly MatchdayData day;
    private int next;

    public LiveDay(MatchdayData day)
    {
        this.day = day;
        Scores = day.g_allGames.ConvertAll(game => new LiveScoresOutput
        {
            homeClubID = game.homeClubID,
            awayClubID = game.awayClubID,
            homeClubName = game.homeClubName,
            awayClubName = game.awayClubName,
            competitionID = game.competitionID,
        });
        if (!day.matchFixture.HasTable)
            return;
        // All matches start at 0-0, so each club begins with a draw in the live table.
        foreach (var game in Scores)
            Play(game.homeClubID, game.awayClubID);
        Play(Own.home.clubDataID, Own.away.clubDataID);
        Sort();
    }

    /// <summary>Raised when a table or a score has changed.</summary>
    public event Action? Changed;

    /// <summary>The current scores of the other matches.</summary>
    public List<LiveScoresOutput> Scores { get; }

    /// <summary>The table as it would be if all matches ended now; empty in competitions without a table.</summary>
    public List<LiveTableOutput> Table => day.g_LiveTable;

    /// <summary>The latest goal or dismissal elsewhere.</summary>
    public LiveScoresOutput? Latest { get; private set; }

    private SeFixtureInfoData Own => day.matchFixture.SeFixture;

    /// <summary>Adds the events of the other matches up to a minute of the user's match.</summary>
    public void Update(int minute)
    {
        int before = next;
        for (; next < day.g_LiveScores.Count && day.g_LiveScores[next].eventTime <= minute; next++)
            Take(day.g_LiveScores[next]);
        if (next == before)
            return;
        Sort();
        Changed?.Invoke();
    }

    /// <summary>Updates the table when the score of the user's match has changed.</summary>
    public void UpdateOwn(cMatchStats stats)
    {
        Score(Own.home.clubDataID, Own.away.clubDataID, stats.teams[0].score, stats.teams[1].score);
        Sort();
        Changed?.Invoke();
    }

    private void Take(LiveScoresOutput happened)
    {
        Latest = happened;
        if (!happened.goalEvent || Scores.Find(game => game.homeClubID == happened.homeClubID) is not { } game)
            return;
        (game.homeScore, game.awayScore, game.eventTime) = (happened.homeScore, happened.awayScore, happened.eventTime);
        // In a group stage only the user's own match changes the table, because the other matches may belong to other groups.
        if (day.matchFixture.competitionType == CompetitionType.League)
            Score(game.homeClubID, game.awayClubID, game.homeScore, game.awayScore);
    }

    private void Play(short home, short away)
    {
        foreach (var row in Table)
            if (row.clubID == home || row.clubID == away)
            {
                row.played++;
                row.currentPoints++;
            }
    }

    private void Score(short home, short away, int homeGoals, int awayGoals)
    {
        foreach (var row in Table)
        {
            int lead = row.clubID == home ? homeGoals - awayGoals : awayGoals - homeGoals;
            if (row.clubID != home && row.clubID != away)
                continue;
            row.currentGoalDifference = row.StartingGD + lead;
            row.currentPoints =
                row.startingPoints
                + (
                    lead > 0 ? 3
                    : lead == 0 ? 1
                    : 0
                );
        }
    }

    private void Sort()
    {
        var sorted = Table
            .OrderByDescending(row => row.currentPoints)
            .ThenByDescending(row => row.currentGoalDifference)
            .ThenBy(row => row.StartPosition)
            .ToList();
        Table.Clear();
        Table.AddRange(sorted);
        foreach (var (place, row) in sorted.Index())
            row.currentPosition = place + 1;
    }
}
