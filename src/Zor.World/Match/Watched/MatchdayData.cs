using ME;

namespace Zor.World;

/// <summary>Passes a match from the career to the window that plays it, and the result back.</summary>
public sealed class MatchdayData
{
    private MatchdayFixture? fixture;

    /// <summary>Raised with the fixture and the statistics of the match, when the match is finished.</summary>
    public event Action<MatchdayFixture, cMatchStats>? OnMatchCompleted;

    /// <summary>Whether the user's side is at home.</summary>
    public bool isHomeTeam { get; set; } = true;

    public MatchdayFixture matchFixture =>
        fixture ?? throw new MatchdayNotValidException("Match 'fixture' is missing. Check this is being set by MatchdayDataLoader.");

    /// <summary>The match in the calendar of the career.</summary>
    public Fixture? coreFixture { get; set; }

    /// <summary>Goals and dismissals of the day's other matches, by minute.</summary>
    public List<LiveScoresOutput> g_LiveScores { get; set; } = [];

    public List<LiveScoresOutput> g_allGames { get; set; } = [];

    public List<LiveTableOutput> g_LiveTable { get; set; } = [];

    /// <summary>The side that the user leads.</summary>
    public SeFixtureInfoTeamData GetUserTeam() => matchFixture.SeFixture.Side(isHomeTeam ? TeamID.HOME : TeamID.AWAY);

    public void SetFixture(MatchdayFixture fixture) => this.fixture = fixture;

    /// <exception cref="MatchdayNotValidException">Data are missing without which the match cannot be played.</exception>
    public void Validate()
    {
        var sides = matchFixture.SeFixture;
        if (sides.home.players.Length < 2)
            throw new MatchdayNotValidException("Match 'homeTeam' is missing. Check this is being set by MatchdayDataLoader.");
        if (sides.away.players.Length < 2)
            throw new MatchdayNotValidException("Match 'awayTeam' is missing. Check this is being set by MatchdayDataLoader.");
    }

    public void TriggerMatchCompleted(cMatchStats stats) => OnMatchCompleted?.Invoke(matchFixture, stats);
}
