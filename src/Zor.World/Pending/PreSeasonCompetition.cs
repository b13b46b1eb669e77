/*
 * Holds the state of one tournament as plain properties that callers fill and read. Nothing here
 * links them: a club added to the list of teams gets no row in the table, and the match counter
 * does not follow the fixtures.
 */
namespace Zor.World;

/// <summary>A tournament before the season.</summary>
[Pending("Pre-season tournaments: there are none.")]
public sealed class PreSeasonCompetition
{
    /// <summary>Points by club.</summary>
    public OrderedDictionary<short, int> tournamentLeagueTable { get; set; } = [];

    /// <summary>
    /// Starts empty, not null, like the table and the fixtures, so it can be walked through before
    /// anything is set.
    /// </summary>
    public List<short> tournamentTeamsList { get; set; } = [];

    public DateTime startDateTime { get; set; }

    public DateTime finalMatchDateTime { get; set; }

    public bool isPlayingFinalMatch { get; set; }

    public double rewardMoneyPrize { get; set; }

    public int hostCountry { get; set; }

    public int hostTeamStadium { get; set; }

    public int tournamentMatchCounter { get; set; }

    public string competitionName { get; set; } = "";

    public List<Fixture> tournamentFixtures { get; set; } = [];

    public bool isTournamentActive { get; set; }

    public int competitionType { get; set; }

    public int sponsorID { get; set; }

    /// <summary>
    /// Only describes the fixture in the log, so points and match counter stay as they were.
    /// </summary>
    public void UpdateTableWithMatchResult(Fixture fixture) => DebugZor.Log($"{Helpers.GetFixtureDetailsString(fixture)} counts for no table.");
}
