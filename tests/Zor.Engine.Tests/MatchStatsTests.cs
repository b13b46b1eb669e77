using Xunit;

namespace ME.Tests;

/// <summary>The record of a match.</summary>
public class MatchStatsTests
{
    [Fact]
    public void Possession_moves_faster_near_an_even_share()
    {
        var stats = new cMatchStats();
        stats.updatePossession(TeamID.HOME, 60f);
        Assert.Equal((2f, 0f), (stats.teams[0].poss, stats.teams[1].poss));
        stats.updatePossession(TeamID.AWAY, 40f);
        // The shares add up to 2. The exact one would be 1.2, for 60 of 100 seconds.
        Assert.InRange(stats.teams[0].poss, 1.3f, 1.7f);
        Assert.Equal(2f, stats.teams[0].poss + stats.teams[1].poss);
        stats.updatePossession(TeamID.AWAY, 20f);
        Assert.Equal(1f, stats.teams[0].poss);
    }

    [Fact]
    public void Goals_and_cards_are_filed_by_the_clock()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var stats = match.matchStats;
        float kickOff = match.periods[0][periodVar.SIM_START];
        stats.registerCard(TeamID.HOME, 4, "yc", kickOff + 10.6f);
        stats.registerCard(TeamID.HOME, 4, "yc", kickOff + 20.6f);
        Assert.Equal((2, 1), (stats.teams[0].yc, stats.teams[0].rc));
        Assert.Equal([10f, 20f], stats.teams[0].ycInfo[4]);
        Assert.Equal(20f, stats.teams[0].rcInfo[4]);

        stats.registerGoal(TeamID.HOME, TeamID.HOME, 9, 0, kickOff + 30f, TeamID.HOME, 10, null);
        stats.registerGoal(TeamID.HOME, TeamID.AWAY, 3, (int)goalTypes.OWN_GOAL, kickOff + 40f, TeamID.UNDEFINED, 0, null);
        Assert.Equal(2, stats.teams[0].score);
        Assert.Equal([9, 3], stats.teams[0].scorerIDs);
        Assert.Equal(
            (1, 1, 1),
            (stats.teams[0].playerStats[10].assists, stats.teams[0].playerStats[9].shotsOnTarget, stats.teams[1].playerStats[3].ownGoals)
        );
    }

    /// <summary>The engine may have begun extra time already when a goal in added time is shown.</summary>
    [Fact]
    public void Added_time_belongs_to_the_last_minute()
    {
        var input = WatchedMatch.CreateInput(3);
        input.fixture.extraTime = true;
        var match = new WatchedMatch(input).PlayUntil(engineStates.ET_FIRST_HALF_END);
        match.periods[1][periodVar.CLOCK_START] = 5390f;
        match.matchStats.registerSub(TeamID.HOME, 12, 10, match.periods[1][periodVar.SIM_END] - 1f);
        Assert.Equal(5400f, match.matchStats.teams[0].sub[^1].time);
    }
}
