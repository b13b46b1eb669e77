using Xunit;
using Zor.Core;

namespace ME.Tests;

/// <summary>From the formation on the manager's grid to positions on the pitch, and the lines that shift them.</summary>
public class ShapeTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);

    private cTeam Home => match.teams[0];

    [Fact]
    public void A_grid_becomes_metres()
    {
        var places = cTeam.formationToMetres(cTeam.formationGridToPercentage(TestFormations.All[TestFormations.f442]));
        Assert.Equal(new v2d(0f, 39f), places[0]);
        Assert.Equal(0f, places[2].x);
        Assert.Equal(52f, places[5].x, 0.001f);
        Assert.Equal(104f, places[8].x, 0.001f);
        // Column 0 is the right flank, whose places have the larger y.
        Assert.True(places[1].y > places[4].y);
    }

    [Fact]
    public void A_sweeper_and_the_man_in_front_of_him_have_places_of_their_own()
    {
        FormationPosData[] cells = [new(3, 0), new(3, 1), new(0, 2), new(3, 2), new(6, 2), new(3, 5), new(3, 8)];
        var places = cTeam.formationToMetres(cTeam.formationGridToPercentage(cells));
        Assert.Equal(10f, MathF.Abs(places[1].y - places[3].y), 0.001f);
        Assert.Equal(places[2].y + places[4].y, places[1].y + places[3].y, 0.001f);
    }

    [Fact]
    public void Without_the_ball_only_the_foremost_men_of_any_formation_stay_up()
    {
        foreach (var cells in TestFormations.All.Values)
        {
            var places = cTeam.formationToMetres(cTeam.formationGridToPercentage(cells));
            var defending = cTeam.FallBack(cells, places);
            Assert.All(defending.Zip(places), place => Assert.True(place.First.x <= place.Second.x && place.First.y == place.Second.y));
            Assert.InRange(defending.Count(place => place.x < 60f), 8, 10);
        }
    }

    [Fact]
    public void A_kick_off_shape_ends_at_the_halfway_line()
    {
        var places = Home.formationToOwnHalf(Home.formationMetres);
        Assert.Equal(-52f, places[0].x);
        Assert.Equal(28.5f - 52f, places[2].x, 0.001f);
        Assert.Equal(0f, places[8].x, 0.001f);
    }

    [Theory]
    [InlineData(-42f, TeamID.AWAY, 7f, 32f)]
    [InlineData(-42f, TeamID.HOME, 7f, 57f)]
    public void Back_and_front_line_follow_the_ball(float ballX, TeamID inPlay, float back, float front)
    {
        var places = Home.formationToPos(new v3d(ballX, 0f), inPlay, 0f);
        Assert.Equal(back, places[2].x + 52f, 0.01f);
        Assert.Equal(front, places[8].x + 52f, 0.01f);
    }

    [Theory]
    [InlineData(10f, 0f, -48f, 0f)]
    [InlineData(5f, 12f, -50.27f, 4.16f)]
    [InlineData(3f, -15f, -51.17f, -4.16f)]
    public void A_goalkeeper_stands_between_ball_and_goal(float x, float y, float keeperX, float keeperY)
    {
        v3d place = cFormation.KeeperNearGoal(match.seSetup.dimensions, x, y);
        Assert.Equal(keeperX, place.vx, 0.01f);
        Assert.Equal(keeperY, place.vy, 0.01f);
    }

    [Theory]
    [InlineData(1, 9.5f)]
    [InlineData(2, 7f)]
    [InlineData(3, 3f)]
    public void Width_is_an_instruction(byte option, float margin)
    {
        Home.currentStateTactics!.inst!.width.value = option;
        Home.AttackingWidth(default);
        Assert.Equal(margin, Home.formationReport.formationEdges.wideR, 0.001f);
        Assert.Equal(78f - margin, Home.formationReport.formationEdges.wideL, 0.001f);
    }

    /// <summary>Metres from the halfway line towards the defenders' goal: their second-last man, the ball, and the offside line.</summary>
    [Theory]
    [InlineData(30f, 10f, 30f)]
    [InlineData(30f, 40f, 40f)]
    [InlineData(-5f, -10f, 0f)]
    public void Nobody_behind_the_ball_or_in_his_own_half_is_offside(float man, float ball, float line)
    {
        var defenders = Home.otherTeam;
        foreach (var (number, player) in defenders.players)
        {
            float depth = number switch
            {
                1 => 50f,
                2 => man,
                _ => man - 5f,
            };
            var place = new v3d(-depth * defenders.goalDirection, number);
            player.newRun.Reset(place, match.simTime);
            player.syncToState();
            player.playerMoved(false, false);
            player.startPosition = place;
            player.run.Set(place, default, 0f);
            player.run.used = false;
        }
        match.ball.player = null;
        match.ball.kickP3d(new(-ball * defenders.goalDirection, 0f), default, false, false);
        Assert.Equal(line, defenders.findOffsideLine(0f, 0f), 0.1f);
    }

    [Fact]
    public void Closest_men_are_told_apart_by_how_far_forward_they_are()
    {
        var places = new v2d[11];
        for (int i = 0; i < places.Length; i++)
            places[i] = new v2d(-30f, i);
        places[8] = new v2d(0f, 1f);
        places[7] = new v2d(-1f * Home.goalDirection, 2f);
        places[6] = new v2d(-2.5f * Home.goalDirection, 4f);
        Assert.Equal((9, 8), Home.getClosestPlayers(default, null, places, float.PositiveInfinity));
        Assert.Equal((9, 7), Home.getClosestPlayers(default, null, places, -2f));
    }
}
