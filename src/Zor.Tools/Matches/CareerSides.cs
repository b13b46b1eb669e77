using System.Globalization;
using ME;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>
/// Prepares the clubs of a new career for the match engine. That is done for one match after the other, but the matches can then be played
/// at the same time.
/// </summary>
public sealed class CareerSides
{
    private const int CareerSeed = 7;
    private const int UsualFitness = 95;
    private const int FewestClubs = 24,
        MostPointsWider = 5;

    /// <summary>A match day in the middle of a season.</summary>
    private static readonly DateTime kickOff = new(2023, 10, 14, 15, 0, 0);

    private readonly Game game;
    private readonly Dictionary<int, FormationPosData[]> formations;
    private readonly List<Club> clubs;

    /// <param name="userClub">A club that the user leads; it plays with the tactics that the game gives him on the first day.</param>
    public CareerSides(string? userClub = null)
    {
        game = WorldLoader.Load();
        ChosenCountriesManager.Populate(Continent.Europe);
        game.ManagedClubCountryID = Association.EnglandID;
        game.InitialiseAll(userClub is not null && Club.Find(userClub) is { } own ? own.ID : (short)0, CareerSeed, gameLoading: false);
        game.CurrentDate = kickOff;
        // On the first day of a career only the user's men are still out of training.
        foreach (var player in Game.CurrentUserClubData?.squad.playerData ?? [])
            player.SetFitness(UsualFitness);
        formations = FormationData
            .Formations.Where(formation => formation.PosData.Length > 0)
            .ToDictionary(formation => formation.Id, formation => formation.PosData);
        clubs = [.. game.g_ClubData.Values.Where(club => club.LeagueID > 0 && club.squad.Count >= FixtureClub.NumPlayers)];
    }

    /// <summary>The club of an id or a name, null when there is none.</summary>
    public Club? Find(string text) => Club.Find(text) is { } club && clubs.Contains(club) ? club : null;

    /// <summary>
    /// Two clubs whose average rating is within a range and whose ratings differ by a gap; null when there are none. The better one plays
    /// at home every second time. A range with only a few clubs is widened, since their matches would show how these few managers like to
    /// play rather than how clubs of their strength do.
    /// </summary>
    public (Club Home, Club Away)? Draw(int lowest, int highest, int gap, int seed)
    {
        var chance = new RNG(seed);
        var stronger = Between(lowest, highest);
        if (stronger.Count == 0)
            return null;
        for (int wider = 1; stronger.Count < FewestClubs && wider <= MostPointsWider; wider++)
            stronger = Between(lowest - wider, highest + wider);
        var better = stronger[chance.GetRand() % stronger.Count];
        var partners = Partners(better).ToList();
        var other = partners[chance.GetRand() % partners.Count];
        return seed % 2 == 0 ? (better, other) : (other, better);

        List<Club> Between(int lowest, int highest) =>
            clubs.FindAll(club => club.AverageRating - gap / 2f is var mean && mean >= lowest && mean <= highest && Partners(club).Any());

        IEnumerable<Club> Partners(Club club) => clubs.Where(other => other != club && club.AverageRating - other.AverageRating == gap);
    }

    /// <summary>
    /// Pairs of clubs that play in the same league, in countries with more than one. A large league has more of them than a small one.
    /// </summary>
    public IReadOnlyList<(Club, Club)> DrawRivals(int pairs, int seed)
    {
        var chance = new RNG(seed);
        var drawn = new OrderedDictionary<(short, short), (Club, Club)>();
        var clubs = this.clubs.FindAll(club => Association.GetAllLeagues(club.AssociationID).Count > 1);
        while (drawn.Count < pairs)
        {
            var one = clubs[chance.GetRand() % clubs.Count];
            var rivals = Rivals(one);
            var other = rivals[chance.GetRand() % rivals.Count];
            drawn.TryAdd((Math.Min(one.ID, other.ID), Math.Max(one.ID, other.ID)), (one, other));
        }
        return [.. drawn.Values];
    }

    /// <summary>The other clubs of a club's league.</summary>
    public List<Club> Rivals(Club club) => clubs.FindAll(other => other != club && other.LeagueID == club.LeagueID);

    /// <summary>A match between two clubs as their managers would play it. The same seed always gives the same match.</summary>
    public MatchInput Create(Club home, Club away, int seed, cMatchSetup setup, IClipTable clips)
    {
        lock (game)
            return CreateAlone(home, away, seed, setup, clips);
    }

    private MatchInput CreateAlone(Club home, Club away, int seed, cMatchSetup setup, IClipTable clips)
    {
        (game.g_tm, game.g_tm_aim, game.g_tacticinfo, game.g_tacticaction) = ([new(), new()], new int[2], new(), new());
        var fixture = new Fixture
        {
            countryid = home.AssociationID,
            competitiontype = (int)CompetitionType.League,
            CompetitionID = home.LeagueID,
            Time = kickOff,
        };
        fixture.SetTeamsAndStadium(home.ID, away.ID);
        game.Random.SetSeed(seed);
        int difference = home.AverageRating - away.AverageRating;
        var plan = fixture.GetPreMatchPlan(difference, -difference, isBigMatch: false);
        var match = new MatchInput
        {
            seed = seed,
            clips = clips,
            formations = formations,
            setup = setup,
            subsPermitted = NumberOfSubs.GetMaxSubsInGame(),
            fixture = new SeFixtureInfoData
            {
                home = Load(home, 0, plan.HomeTeam, difference),
                away = Load(away, 1, plan.AwayTeam, -difference),
            },
        };
        match.manager = new CareerManager(game);
        return match;

        SeFixtureInfoTeamData Load(Club club, int side, (int Strength, int Aim) picked, int better)
        {
            var team = game.g_tm[side];
            Team.LoadTeam(
                team,
                side,
                club.ID,
                quickLoad: false,
                picked.Strength,
                picked.Aim,
                fixture.competitiontype,
                fixture.CompetitionID,
                better
            );
            var loaded = new ClubMatchdayTeamFactory(club).Create(team, fixture);
            // Nobody sits before the match who could replace the user's injured men.
            loaded.isAI = true;
            return loaded;
        }
    }
}
