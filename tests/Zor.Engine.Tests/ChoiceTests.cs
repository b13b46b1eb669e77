using Xunit;
using static ME.InstructionValues;

namespace ME.Tests;

/// <summary>What a player does with the ball, for either side and towards either end.</summary>
public class ChoiceTests
{
    private readonly Drill drill = new();

    private cMatch Match => drill.Match;

    /// <param name="number">9 is a forward, 4 a central defender, 1 the goalkeeper</param>
    /// <param name="opponent">how far in front of the player the next opponent stands</param>
    [Theory]
    [InlineData(9, 41f, 2f, 30f, subPlan.SHOOT)]
    [InlineData(6, 0f, 0f, 30f, subPlan.DRIBBLE)]
    [InlineData(4, -49f, 6f, 1.5f, subPlan.LONG_BALL)]
    [InlineData(1, -49f, 0f, 6f, subPlan.CATCH_BALL)]
    public void The_place_decides(int number, float x, float y, float opponent, subPlan expected)
    {
        foreach (int side in new[] { 0, 1 })
        {
            var player = OnBall(number, new(x, y), side);
            foreach (var mate in player.team.players.Values.Where(mate => mate != player))
                Place(mate, new(-48f, 15f));
            Oppose(player, 10, new(x + opponent, y));
            if (number == 1)
                (Match.teamInPlay, Match.playerOnBall) = (player.team.otherTeam.homeAway, 10);
            var plan = player.selectPlan(specialShotTypes.OPEN_PLAY, 0f);
            Assert.Equal(expected, plan.intent);
            Assert.Same(plan, player.onBallPlayerDecisions.results[player.onBallPlayerDecisions.bestDecisionIndex].plan);
            if (plan.actions[^1] is cActionLongball kick)
                Assert.True(kick.clearance && MathF.Abs(kick.passPos.vy) > 29f);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_free_man_further_up_gets_the_ball(int side)
    {
        var player = OnBall(6, new(-5f, 0f), side);
        var free = player.team.players[9];
        Place(free, new(12f, 6f));
        Place(player.team.players[8], new(10f, -8f));
        Oppose(player, 5, new(10.5f, -7f));
        Oppose(player, 4, new(20f, -20f));
        Oppose(player, 3, new(20f, -30f));
        var result = player.onBallPlayerDecisions.results[0];
        var plan = player.getBestPassScore(result, new cPlanData(), null, true, specialShotTypes.OPEN_PLAY, 100f, 0f);
        var pass = Assert.IsType<cActionPass>(plan!.actions[^1]);
        Assert.Equal((free, eDecisionState.COMPLETED), (pass.receiver, result.State));
        Assert.InRange(v3d.dist(pass.passPos!.Value, free.startPosition), 0f, 1f);

        // A pass to the same team-mate is no use when he is offside.
        Place(free, new(25f, 6f));
        plan = player.getBestPassScore(result, new cPlanData(), null, true, specialShotTypes.OPEN_PLAY, 100f, 0f);
        Assert.NotSame(free, (plan?.actions[^1] as cActionPass)?.receiver);
    }

    /// <summary>His liking grows smoothly with the room, without a distance at which he suddenly changes his mind.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_more_room_a_man_has_the_more_he_likes_to_carry_the_ball(int side)
    {
        var player = OnBall(6, new(5f, 0f), side);
        var result = player.onBallPlayerDecisions.results[(int)eOnBallDecisions.DRIBBLE_FORWARDS];
        player.threat = 0f;
        float before = 0f;
        foreach (float room in new[] { 1f, 2f, 4f, 7f, 10f, 12.5f, 15f })
        {
            Oppose(player, 5, new(5f + room, 0f));
            player.getDribbleScore(result, new cPlanData(), null, 0f);
            Assert.True(result.scoreData.score > before * 1.05f);
            before = result.scoreData.score;
        }
    }

    [Fact]
    public void Nobody_passes_back_from_deep_or_hits_a_long_ball_from_the_box()
    {
        var player = OnBall(6, new(-31f, 0f), 0);
        var back = player.onBallPlayerDecisions.results[(int)eOnBallDecisions.PASS_BACKWARDS];
        Assert.Null(player.getBackPassScore(back, new cPlanData(), null, 100f, 0f));
        Assert.Equal(eDecisionState.REJECTED, back.State);

        Place(player.team.players[9], new(0f, 10f));
        Assert.Same(player.team.players[9], player.team.longBallScore(player, specialShotTypes.OPEN_PLAY, null, 0f)?.player);
        player = OnBall(6, new(42f, 0f), 0);
        Assert.Null(player.team.longBallScore(player, specialShotTypes.OPEN_PLAY, null, 0f));
    }

    /// <summary>The nearer of two men is the better target, but a ball lost there would be a chance for the opponents.</summary>
    [Theory]
    [InlineData(MentalityNormal, 8)]
    [InlineData(MentalityVeryDef, 9)]
    public void Who_defends_with_everybody_and_plays_long_hits_the_ball_over_the_halfway_line(byte mentality, int receiver)
    {
        var player = OnBall(6, new(-32f, 0f), 0);
        var inst = player.team.currentStateTactics!.inst!;
        (inst.mentality.value, inst.passingstyleid.value) = (mentality, PassingStyleLongBall);
        Place(player.team.players[8], new(-3f, 8f));
        Place(player.team.players[9], new(9f, -8f));
        Oppose(player, 4, new(30f, -20f));
        Oppose(player, 5, new(30f, 20f));
        Assert.Equal(receiver, player.team.longBallScore(player, specialShotTypes.OPEN_PLAY, null, 0f)?.player.playerNum);
    }

    /// <summary>A team-mate nearby is free, but the ball was won a moment ago, and somebody is upfield.</summary>
    [Theory]
    [InlineData(false, subPlan.PASS)]
    [InlineData(true, subPlan.LONG_BALL)]
    public void Who_parks_the_bus_hits_a_ball_long_that_he_has_just_won(bool hasWon, subPlan expected)
    {
        var player = OnBall(6, new(-32f, 0f), 0);
        var inst = player.team.currentStateTactics!.inst!;
        (inst.mentality.value, inst.passingstyleid.value, inst.counterattack) = (MentalityVeryDef, PassingStyleDirect, true);
        Place(player.team.players[8], new(-18f, 14f));
        Place(player.team.players[9], new(9f, -8f));
        Oppose(player, 3, new(-28f, 0f));
        Oppose(player, 4, new(30f, -20f));
        Oppose(player, 5, new(30f, 20f));
        if (hasWon)
            player.team.NoteBallWon();
        Assert.Equal(expected, player.selectPlan(specialShotTypes.OPEN_PLAY, 0f).intent);
    }

    /// <summary>A team-mate beside him is almost free, another one is far upfield.</summary>
    [Theory]
    [InlineData(PassingStyleShort, subPlan.PASS)]
    [InlineData(PassingStyleMixed, subPlan.PASS)]
    [InlineData(PassingStyleDirect, subPlan.LONG_BALL)]
    [InlineData(PassingStyleLongBall, subPlan.LONG_BALL)]
    public void Who_plays_direct_looks_upfield_before_he_plays_it_to_the_side(byte style, subPlan expected)
    {
        var player = OnBall(6, new(-26f, 0f), 0);
        player.team.currentStateTactics!.inst!.passingstyleid.value = style;
        Place(player.team.players[7], new(-29f, 10f));
        Place(player.team.players[9], new(8f, -8f));
        Oppose(player, 3, new(-24f, 0f));
        Oppose(player, 4, new(30f, -20f));
        Oppose(player, 5, new(30f, 20f));
        Oppose(player, 7, new(-29f, 19f));
        Assert.Equal(expected, player.selectPlan(specialShotTypes.OPEN_PLAY, 0f).intent);
    }

    /// <summary>Of two team-mates who stand equally well, the one who did not give the last pass gets the ball.</summary>
    [Theory]
    [InlineData(7)]
    [InlineData(8)]
    public void The_ball_seldom_goes_back_to_where_it_came_from(int giver)
    {
        var player = OnBall(6, new(0f, 0f), 0);
        Place(player.team.players[7], new(-8f, 9f));
        Place(player.team.players[8], new(-8f, -9f));
        player.team.previousTeammate = player;
        player.team.teammateBefore = player.team.players[giver];
        var back = player.onBallPlayerDecisions.results[(int)eOnBallDecisions.PASS_BACKWARDS];
        for (int i = 0; i < 20; i++)
        {
            var plan = player.getBackPassScore(back, new cPlanData(), null, 100f, 0f);
            Assert.Equal(15 - giver, Assert.IsType<cActionPass>(plan!.actions[^1]).receiver!.playerNum);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_ball_into_space_has_to_beat_what_there_is(int side)
    {
        var player = OnBall(6, new(-10f, 0f), side);
        Place(player.team.players[9], new(5f, 5f), new(5f, 0f));
        Oppose(player, 4, new(30f, -10f));
        Oppose(player, 5, new(30f, 20f));
        var found = player.team.spaceBallScore(player, 0f, null, Match.spaceBall, 100f, 0f);
        Assert.NotEmpty(found);
        Assert.All(found, option => Assert.InRange(option.score, 0f, 1f));
        Assert.Equal(found.OrderBy(option => option.score), found);
        Assert.True(v3d.pitchPos(player.team.goalDirection, found[^1].target).vx > 5f);
        Assert.Empty(player.team.spaceBallScore(player, 1f, null, Match.spaceBall, 100f, 0f));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Room_decides_how_far_a_dribbler_knocks_the_ball(int side)
    {
        var player = OnBall(6, default, side);
        int direction = player.team.goalDirection;
        var way = player.FindBestDribble(out float score, eDribbleIntent.ADVANCE, 0f);
        Assert.Equal((1f, 1f), (score, way.objectiveClarity));
        Assert.Equal(0.65f * 5f, way.distance, 0.001f);
        Assert.True(way.direction.vx * direction > 0.8f);

        Oppose(player, 5, new(4f, 0f));
        way = player.FindBestDribble(out _, eDribbleIntent.SLOW, 0f);
        Assert.InRange(way.distance, 0.65f, 0.65f * 1.5f);
        Assert.InRange(way.objectiveClarity, 0f, 0.05f);
        Oppose(player, 5, new(-4f, 0f));
        Assert.InRange(player.FindBestDribble(out _, eDribbleIntent.SLOW, 0f).objectiveClarity, 0.95f, 1f);

        player = OnBall(6, new(-36f, 0f), side);
        Assert.True(player.FindBestDribble(out score, eDribbleIntent.ADVANCE, 0f).direction.vx * direction > 0.8f);
        Assert.Equal(0f, score);
    }

    [Theory]
    [InlineData(3f, 4f)]
    [InlineData(-5f, 0f)]
    [InlineData(1f, -6f)]
    public void A_first_touch_goes_away_from_the_only_opponent(float x, float y)
    {
        foreach (int side in new[] { 0, 1 })
        {
            var player = OnBall(6, default, side);
            Oppose(player, 5, new(x, y));
            v3d away = v3d.pitchPos(player.team.goalDirection, v3d.normalize(new(-x, -y)));
            Assert.InRange(v3d.dist(away, player.findBestControl(0f)), 0f, 0.001f);
        }
    }

    [Fact]
    public void The_team_knows_whom_a_pass_is_for()
    {
        var team = drill.Team;
        var mate = team.players[9];
        Match.plan = new cPlan(subPlan.PASS);
        Match.plan.actions.Add(new cActionPass(mate, new v3d(3f, 4f), null, Foot.RIGHT, true, PlayerAnimation.NONE, false, false));
        team.CalculateTargettedPassReceiver();
        Assert.Equal((true, mate, new v3d(3f, 4f)), (team.hasTargettedPass, team.targettedPassReciever, team.targettedPassPos));

        Match.plan = null;
        Match.prevEngineStateInfo = new StateInfo { targetedPlayer = mate };
        team.CalculateTargettedPassReceiver();
        Assert.True(team.hasTargettedPass);
        Match.engineStateInfo = Match.prevEngineStateInfo = Match.nextEngineStateInfo = null;
        team.CalculateTargettedPassReceiver();
        Assert.False(team.hasTargettedPass);
    }

    /// <summary>A player who has had the ball at his feet for a while, with everybody else far away.</summary>
    private cPlayer OnBall(int number, v3d attackedPos, int side)
    {
        foreach (var team in Match.teams)
        {
            foreach (var man in team.players.Values)
                drill.Put(man, v3d.pitchPos(Match.teams[side].goalDirection, new(-48f, 36f)));
        }
        Match.action = actions.DRIBBLE;
        Match.engineStateInfo = Match.nextEngineStateInfo = null;
        return drill.PutOnBall(number, attackedPos, side);
    }

    private void Place(cPlayer man, v3d attackedPos, v3d vel = default) =>
        drill.Put(man, v3d.pitchPos(man.team.goalDirection, attackedPos), v3d.pitchPos(man.team.goalDirection, vel));

    /// <summary>Places an opponent, by his position seen from the player on the ball.</summary>
    private void Oppose(cPlayer player, int number, v3d attackedPos) =>
        drill.Put(player.team.otherTeam.players[number], v3d.pitchPos(player.team.goalDirection, attackedPos));
}
