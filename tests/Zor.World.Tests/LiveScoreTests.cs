namespace Zor.World.Tests;

/// <summary>What the user hears of another match while his own is on.</summary>
[Collection(ProcessWide.Name)]
public sealed class LiveScoreTests : IDisposable
{
    private readonly PlainWorld world = new();
    private readonly Fixture own;
    private readonly Fixture other;

    public LiveScoreTests()
    {
        for (short id = 1; id <= 4; id++)
            world.ClubWithSquad(id, 20);
        world.ManageClub(1);
        world.PlayLeague(1);
        own = Match(1, 2);
        other = Match(3, 4);
        world.Game.g_matchday_nextfix = own;
        Matchday.InitLiveScores();
    }

    private App App => world.Game.App;

    public void Dispose() => world.Dispose();

    [Fact]
    public void GoalsAndDismissalsComeWithTheScoreOfTheirMinute()
    {
        int home = other.tm1[9].Id,
            away = other.tm2[9].Id;
        other.addGoal(away, 30, Constants.CONST_GOALTYPE_OPENPLAY);
        other.addGoal(home, 10, Constants.CONST_GOALTYPE_OPENPLAY);
        other.addGoal(home, 70, Constants.CONST_GOALTYPE_OWNGOAL);
        other.addRed(home, 35);
        Matchday.SetTodaysFixturesLiveScores(other, own);
        Assert.Equal(
            [(35, 1, 1, true, true), (10, 1, 0, false, true), (30, 1, 1, false, false), (70, 1, 2, false, false)],
            App.g_LiveScores.Select(entry => (entry.eventTime, entry.homeScore, entry.awayScore, entry.redCard, entry.HomeEvent))
        );
        var end = Assert.Single(App.g_allGames);
        Assert.Equal((1, 2), (end.homeScore, end.awayScore));
        Assert.Equal([1, 2, 3, 4], App.g_LiveTable.Select(row => row.currentPosition));
    }

    [Fact]
    public void MatchesOfOtherCompetitionsAreNotTold()
    {
        other.CompetitionID = 2;
        Matchday.SetTodaysFixturesLiveScores(other, own);
        Assert.Empty(App.g_allGames);
    }

    private static Fixture Match(short home, short away)
    {
        var match = new Fixture
        {
            TeamIDs = [home, away],
            competitiontype = (int)CompetitionType.League,
            CompetitionID = 1,
        };
        match.InitPreMatch();
        foreach (var side in match.fixtureClubs!)
            for (int place = 0; place < FixtureClub.NumPlayers; place++)
                side.playerFixtureData[place].Id = Club.GetPlayers(side.clubId).players[place];
        return match;
    }
}
