using Xunit;

namespace ME.Tests;

/// <summary>Shots: where they are aimed, how far they miss, and how they end.</summary>
public class ShotTests
{
    private readonly Drill drill = new();

    private cMatch Match => drill.Match;

    [Theory]
    [InlineData(3f, 2.66f)]
    [InlineData(1f, 1f)]
    [InlineData(-4.5f, -2.66f)]
    public void A_tap_in_goes_straight_in(float y, float aimed)
    {
        foreach (int side in new[] { 0, 1 })
        {
            var striker = drill.PutOnBall(9, new(51f, y), side);
            int direction = striker.team.goalDirection;
            var aim = striker.GetShotAim(direction, striker.getVecToGoal(0f), v3d.length(striker.getVecToGoal(0f)), shotTypes.KICK, 0f);
            Assert.Equal(aimed, v3d.pitchPos(direction, aim.aimPos).vy, 0.001f);
            Assert.Equal(shotTypes.PLACED, aim.shotType);
        }
    }

    /// <summary>The better the finisher, the nearer the shot is to its aim; nobody misses by more than 20 degrees.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Skill_keeps_a_shot_true(int side)
    {
        float Miss(float skill)
        {
            var striker = drill.PutOnBall(9, new(36f, 3f), side);
            striker.attributes.finishing.value = striker.attributes.composure.value = striker.attributes.longshots.value = skill;
            v3d from = Match.ball.getPosition(0f),
                toGoal = striker.getVecToGoal(0f);
            float sum = 0f;
            for (int i = 0; i < 400; i++)
            {
                var aim = striker.selectShotAim(
                    striker.team.goalDirection,
                    toGoal,
                    v3d.length(toGoal),
                    shotTypes.KICK,
                    specialShotTypes.OPEN_PLAY
                );
                float angle = v3d.angleTo(v3d.flattenZ(aim.aimPos - from), v3d.flattenZ(aim.pos - from));
                Assert.InRange(angle, 0f, 0.35f);
                sum += angle;
            }
            return sum / 400f;
        }

        Assert.True(Miss(1f) < 0.9f * Miss(0.1f));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void An_empty_goal_is_hit_and_the_goal_is_theirs(int side)
    {
        drill.debug.debugNoShotError = true;
        var striker = drill.PutOnBall(9, new(42f, 2f), side);
        Assert.Equal(10000f, striker.CheckShoot(shotTypes.KICK, 0f));
        var result = striker.shoot(new cActionShoot(null));
        Assert.Equal((engineStates.GOAL, actions.SHOOT, striker.team.homeAway), (result.engineState, result.action, result.teamInPlay));
        Assert.True(result.engineStateInfo!.shotOnTarget);
        Assert.Equal(striker, Match.engineStateInfo!.shotTaker);
    }

    [Fact]
    public void A_forced_miss_never_goes_in()
    {
        for (int i = 0; i < 50; i++)
        {
            var striker = drill.PutOnBall(9, new(41f, 0f));
            Assert.NotEqual(engineStates.GOAL, striker.shoot(new cActionShoot(null) { forceMiss = true }).engineState);
        }
    }

    [Fact]
    public void A_man_in_the_way_blocks_and_a_goalkeeper_saves()
    {
        drill.debug.debugNoShotError = true;
        var striker = drill.PutOnBall(9, new(35f, 0f));
        int direction = striker.team.goalDirection;
        drill.Put(drill.Team.otherTeam.players[4], v3d.pitchPos(direction, new(38f, 0f)));
        var blocked = striker.shoot(new cActionShoot(null));
        Assert.Equal((engineStates.INTERCEPT, 4, true), (blocked.engineState, blocked.playerOnBall, blocked.engineStateInfo!.shotBlocked));

        int saves = 0;
        for (int i = 0; i < 40; i++)
        {
            drill.Put(drill.Team.otherTeam.players[4], new(-48f * direction, 36f));
            drill.Put(drill.Team.otherTeam.players[1], v3d.pitchPos(direction, new(51f, 0f)));
            striker = drill.PutOnBall(9, new(30f, 5f));
            var result = striker.shoot(new cActionShoot(null));
            if (result.engineState == engineStates.KEEPER_MAKING_SAVE)
            {
                saves++;
                Assert.Equal((1, drill.Team.otherTeam.homeAway), (result.playerOnBall, result.teamInPlay));
            }
        }
        Assert.InRange(saves, 5, 40);
    }

    [Theory]
    [InlineData(0.8f, 27f, 5f, true)]
    [InlineData(0.81f, 13f, 5f, false)]
    [InlineData(0f, 1.5f, 9f, false)]
    [InlineData(0f, 0.2f, 4f, false)]
    public void Range_depends_on_height_and_angle(float height, float ahead, float across, bool inRange) =>
        Assert.Equal(inRange, drill.Team.players[9].inShootingRange(new(0f, 0f, height), new(ahead, across)));
}
