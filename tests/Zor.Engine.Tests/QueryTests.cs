using Xunit;

namespace ME.Tests;

/// <summary>The positions of a team's players, as its decisions ask for them.</summary>
public class QueryTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    public QueryTests()
    {
        foreach (var man in Team.players.Values)
            Stand(man.playerNum, -45f, 35f);
    }

    private cTeam Team => match.teams[0];

    [Fact]
    public void Some_circles_lie_on_the_ground_and_some_are_balls()
    {
        Stand(6, 3f, 0f);
        v3d inTheAir = new(0f, 0f, 3f);
        Assert.Empty(Team.GetPlayersInCircle(inTheAir, 4f, 0f));
        Assert.Equal(1, Team.CountPlayersInCircle(default, 3.01f, 0f));
        Assert.Equal(0, Team.CountPlayersInCircle(default, 3f, 0f));
        Assert.Empty(Team.GetPlayersInCircleQuick(default, 4f, Team.players[6].teamPos, true));
        Assert.Equal([Team.players[6]], Team.GetPlayersInCircleQuick(default, 4f, -1, true));
    }

    [Fact]
    public void Several_men_are_nearer_than_one()
    {
        Assert.Equal(10f, Team.GetScaledClosePlayerDistanceQuick(default, 10f, 0.5f, -1, true));
        Stand(6, 4f, 0f);
        Assert.Equal(4f, Team.GetScaledClosePlayerDistanceQuick(default, 10f, 0.5f, -1, true));
        Stand(8, 0f, -6f);
        Assert.Equal(2.6f, Team.GetScaledClosePlayerDistanceQuick(default, 10f, 0.5f, -1, true), 0.001f);
        Assert.Equal(4f, Team.GetScaledClosePlayerDistanceQuick(default, 10f, 0f, -1, true), 0.001f);
    }

    [Fact]
    public void The_nearest_man_depends_on_how_one_measures()
    {
        Stand(6, 3f, 3f);
        Stand(8, 5f, 0f);
        Assert.Equal(8, Team.getClosePlayer(default, 0f, null));
        Assert.Equal(6, Team.getClosePlayer(default, 0f, [8]));
        Assert.Equal(new cNearest(Team.players[6], 18f), Team.GetNearestPlayerQuick(default, -1, true));
        Assert.Equal(25f, Team.GetNearestPlayerQuick(default, Team.players[6].teamPos, true).dist);
    }

    /// <summary>The time to reach a man at 8 m a second; 0 for a man who stands still, or runs away too fast to be caught.</summary>
    [Theory]
    [InlineData(10f, 0f, 0f, 0f, 0f)]
    [InlineData(10f, 0f, 4f, 0f, 2.5f)]
    [InlineData(-6f, 8f, 0f, 5f, 2.927f)]
    [InlineData(10f, 0f, 9f, 0f, 0f)]
    public void A_moving_man_is_met_where_he_will_be(float x, float y, float vx, float vy, float time) =>
        Assert.Equal(time, cTeam.FirstOrderInterceptTime(8f, new(x, y), new(vx, vy)), 0.001f);

    [Theory]
    [InlineData(cRelPos.penaltySpot, -1, 30f, 43f, -2f)]
    [InlineData(cRelPos.penaltySpot, -1, -30f, 43f, 2f)]
    [InlineData(cRelPos.penaltySpot, cRelDir.towardBall, 30f, 43f, 2f)]
    [InlineData(cRelPos.centreSpot, cRelDir.awayFromBall, -30f, 2f, 2f)]
    public void Places_at_a_corner_turn_with_the_ball(int rel, int direction, float ballY, float x, float y)
    {
        v3d place = Team.getPosFromRel(new(-2f, 2f, rel, direction), new(52f, ballY), 1);
        Assert.Equal(new v3d(x, y), place);
        v3d other = Team.getPosFromRel(new(-2f, 2f, rel, direction), new(-52f, ballY), -1);
        Assert.Equal(new v3d(-x, y), other);
    }

    [Fact]
    public void Ways_end_at_the_line()
    {
        Assert.Equal(new v3d(0f, -47.3f), cMatch.clampInsideWalls(new(0f, -60f), 0f));
        Assert.Equal(new v3d(0f, 42.7f), cMatch.clampInsideWalls(new(0f, 60f), 0f));
        Assert.Equal(new v3d(-36.5f, 19.15f), match.clampToPenaltyArea(new(0f, 30f), 1f, -1));
    }

    private void Stand(int number, float x, float y)
    {
        var man = Team.players[number];
        man.newRun.Reset(new(x, y), match.simTime);
        man.startPosition = new(x, y);
    }
}
