using ME;

namespace Zor.World;

/// <summary>Prepares a match of the career for the engine, and takes its result back into the career.</summary>
public sealed class MatchDayLoaderZorSP
{
    private readonly MatchdayData matchdayData = new();
    private readonly Action finish;

    /// <param name="finish">Called when the result is in the fixture. Without it the match day goes on.</param>
    public MatchDayLoaderZorSP(Action? finish = null)
    {
        this.finish = finish ?? Game.Matchday.FinishFullMatch;
        matchdayData.OnMatchCompleted += OnMatchCompleted;
    }

    private static Game Game => World.Game.GetInstance();

    /// <param name="homeTeam">The home side as it was picked.</param>
    public MatchdayData LoadMatchdayData(Fixture fixture, DateTime fixtureTime, int fixtureSeed, Team homeTeam, Team awayTeam)
    {
        var match = MatchdayFixtureFactory(fixture, fixtureTime, fixtureSeed);
        matchdayData.SetFixture(match);
        matchdayData.coreFixture = fixture;
        match.SeFixture.home = CreateTeam(fixture, homeTeam);
        match.SeFixture.away = CreateTeam(fixture, awayTeam);
        TellNamesakesApart([.. match.SeFixture.home.players, .. match.SeFixture.away.players]);
        matchdayData.isHomeTeam = !match.SeFixture.home.isAI;
        matchdayData.g_LiveScores = Game.App.g_LiveScores;
        matchdayData.g_LiveTable = Game.App.g_LiveTable;
        matchdayData.g_allGames = Game.App.g_allGames;
        return matchdayData;
    }

    public static MatchdayFixture MatchdayFixtureFactory(Fixture fixture, DateTime fixturetime, int fixtureseed)
    {
        var rules = fixture.GetFixtureHelper();
        var type = (CompetitionType)fixture.competitiontype;
        bool isSecondLeg = rules is { IsRound2Legs: true, IsSecondLeg: true };
        var match = new MatchdayFixture
        {
            seed = fixtureseed,
            competitionName = fixture.CompetitionName,
            competitionID = fixture.CompetitionID,
            competitionType = type,
            competitionStatus =
                type == CompetitionType.Continental && Game.g_competitions.GetValueOrDefault(fixture.CompetitionID) is { } competition
                    ? competition.Status
                    : default,
            matchType = (GameMode)fixture.MatchType,
            finalCompetitionFixture = fixture.finalCompetitionFixture || type == CompetitionType.League && EndsLeague(fixture),
            IsSuperCup = fixture.IsSuperCup,
            time = fixturetime,
        };
        var info = match.SeFixture;
        info.tournName = match.competitionName;
        info.stadium = StadiumData.GetName(fixture.stadiumid);
        info.capacity = StadiumData.GetSize(fixture.stadiumid);
        info.attendance = fixture.attendance;
        info.date = fixturetime.ToString("g", CultureInfo.InvariantCulture);
        info.isInternationalMode = fixture.IsInternationalMode;
        info.isFriendly = type == CompetitionType.Friendly;
        info.extraTime = rules.GoesToExtraTimeIfTied;
        info.penalties = rules.GoesToPenaltiesIfTied;
        info.isLeg2 = isSecondLeg;
        (info.leg1HomeScore, info.leg1AwayScore) = isSecondLeg ? (rules.GetLegOneHomeScore(), rules.GetLegOneAwayScore()) : (-1, -1);
        return match;
    }

    private static bool EndsLeague(Fixture fixture) =>
        !FixtureListHelpers
            .GetNextClubFixtureMultiple(int.MaxValue, fixture.HomeTeamID)
            .Exists(next => next.fixture.Time > fixture.Time && next.fixture.competitiontype == fixture.competitiontype);

    private static void TellNamesakesApart(SePlayerInfo?[] men)
    {
        foreach (var namesakes in men.OfType<SePlayerInfo>().GroupBy(man => man.surName).Where(group => group.Skip(1).Any()))
        foreach (var man in namesakes)
            man.isNamesake = true;
    }

    private static SeFixtureInfoTeamData CreateTeam(Fixture fixture, Team side)
    {
        MatchdayTeamFactory factory = fixture.IsInternationalMode
            ? new InternationalMatchdayTeamFactory(Game.GetInternationalTeam(side.teamID)!)
            : new ClubMatchdayTeamFactory(Game.clubData(side.teamID)!);
        return factory.Create(side, fixture);
    }

    private void OnMatchCompleted(MatchdayFixture match, cMatchStats stats)
    {
        matchdayData.OnMatchCompleted -= OnMatchCompleted;
        MatchResultWriter.Write(matchdayData.coreFixture!, match, stats);
        finish();
    }
}
