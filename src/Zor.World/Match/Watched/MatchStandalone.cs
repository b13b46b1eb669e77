using ME;

namespace Zor.World;

/// <summary>
/// A match outside the calendar: a final between any two clubs, or a trial of one that is still to come. Both sides can be changed before
/// the kick-off. The career is not affected by it.
/// </summary>
public sealed class MatchStandalone
{
    /// <summary>The id of a cup that has no other matches.</summary>
    public const int CupID = -2;

    private readonly MatchdayData match;
    private readonly int seed;
    private List<(PlayerData Player, int Fitness)> before = [];

    /// <summary>A final between two clubs.</summary>
    public MatchStandalone(short homeTeam, short awayTeam)
        : this(
            // Finals of tournaments before the season are the only ones that need no stored competition.
            new Fixture
            {
                TeamIDs = [homeTeam, awayTeam],
                competitiontype = (int)CompetitionType.PreSeasonComp,
                CompetitionID = CupID,
                finalCompetitionFixture = true,
                Time = Game.CurrentDate,
                stadiumid = Game.clubData(homeTeam)!.StadiumDataID,
            }
        ) { }

    /// <summary>Picks both sides as their managers would.</summary>
    private MatchStandalone(Fixture fixture)
    {
        Fixture = fixture;
        seed = Game.Random.GetSeed();
        bool picksItself = App.debugAutoPickTeam;
        // If a player of the user's line-up cannot play, the side is picked automatically, so that the user is not asked for a replacement.
        App.debugAutoPickTeam |= (Game.CurrentUserClub?.currentTactics.lineUp ?? []).Any(id =>
            id > 0 && World.Game.playerData(id).AbsenceFrom(Fixture) != null
        );
        Fixture.PreFixture(Fixture.Time);
        App.debugAutoPickTeam = picksItself;
        match = new MatchDayLoaderZorSP(Finish).LoadMatchdayData(Fixture, Fixture.Time, seed, Game.g_tm[0], Game.g_tm[1]);
        (match.g_LiveScores, match.g_LiveTable, match.g_allGames) = ([], [], []);
        Game.Random.SetSeed(seed);
    }

    public Fixture Fixture { get; }

    /// <summary>A trial of the next match of the user's club; null if it has none.</summary>
    public static MatchStandalone? OfNext() =>
        FixtureListHelpers.GetNextFixtureForTeam(World.Game.GetCurrentUserClubID(), GameMode.Club)?.fixture is { } next
            ? new(
                new Fixture
                {
                    TeamIDs = [.. next.TeamIDs],
                    competitiontype = next.competitiontype,
                    CompetitionID = next.CompetitionID,
                    countryid = next.countryid,
                    dateoffset = next.dateoffset,
                    Group = next.Group,
                    StageName = next.StageName,
                    isTournament = next.isTournament,
                    finalCompetitionFixture = next.finalCompetitionFixture,
                    leg1Score = [.. next.leg1Score],
                    Time = next.Time,
                    stadiumid = next.stadiumid,
                }
            )
            : null;

    private static Game Game => World.Game.GetInstance();

    public SeFixtureInfoTeamData Side(TeamID side) => match.matchFixture.SeFixture.Side(side);

    /// <summary>Gives a side another formation. Its men keep their places in the line-up, and lose their roles.</summary>
    public void SetFormation(TeamID side, byte formation)
    {
        var team = Side(side);
        team.formationID = team.inst.formationid = formation;
        team.inst.playerRoles = new cInstructions().playerRoles;
    }

    /// <summary>Starts the match in the window. The match report follows at the end.</summary>
    /// <exception cref="MatchInputException">One of the clubs cannot field a side.</exception>
    public void KickOff()
    {
        before = Game.CurrentUserClubData?.squad.playerData.ConvertAll(player => (player, player.Fitness)) ?? [];
        var controller = new SeController(match);
        Game.App.ReturningFromMatchday = true;
        Shell.Current.ShowMatch(controller);
    }

    private void Finish()
    {
        Game.App.ReturningFromMatchday = false;
        GlobalStats.Instance.hasFromCurrentMatch = false;
        (Game.g_tacticinfo, Game.g_tacticaction) = (new(), new());
        foreach (var (player, fitness) in before)
            player.SetFitness(fitness);
        Game.Random.SetSeed(seed);
        Game.App.ForgetMatchPages();
        Shell.Current.ChangeScreen(Constants.MATCH_REPORT_SCREEN, Fixture);
    }
}
