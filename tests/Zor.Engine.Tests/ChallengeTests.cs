using Xunit;

namespace ME.Tests;

/// <summary>Duels, tackles and fouls between a dribbler of one side and a man of the other.</summary>
public class ChallengeTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);
    private readonly cPlayer dribbler;
    private readonly cPlayer opponent;

    public ChallengeTests()
    {
        match.plan = null;
        match.engineStateInfo = null;
        foreach (var side in match.teams)
        {
            foreach (var man in side.players.Values)
                Put(man, new(-48f, 36f), default);
        }
        dribbler = match.teams[(int)match.teamInPlay].players[match.playerOnBall];
        opponent = dribbler.team.otherTeam.players[4];
        Put(dribbler, default, default);
        match.ball.player = null;
        match.ball.move(default);
    }

    private v3d Ahead => new(dribbler.team.goalDirection, 0f);

    [Fact]
    public void Alone_he_runs_after_the_ball()
    {
        var result = dribbler.dribble(new cActionDribble(default));
        Assert.Equal(
            (engineStates.PLAYER_IN_CONTROL, actions.DRIBBLE, dribbler.playerNum),
            (result.engineState, result.action, result.playerOnBall)
        );
        v3d ball = match.ball.getPosition(result.t),
            man = dribbler.getPosition(result.t);
        Assert.True(ball.vx * dribbler.team.goalDirection > 0.5f);
        Assert.Equal(0f, ball.vy, 0.01f);
        Assert.Equal(0.35f, v3d.distXY(ball, man), 0.02f);
        Assert.True(dribbler.dribbleChain > 0f);
    }

    [Theory]
    [InlineData(eDribbleIntent.SLOW, false)]
    [InlineData(eDribbleIntent.ADVANCE, true)]
    public void Only_a_dribble_that_shields_the_ball_is_safe(eDribbleIntent intent, bool contested)
    {
        opponent.attributes.tackling.value = 0.3f;
        int lost = 0;
        for (int i = 0; i < 40; i++)
        {
            Put(dribbler, default, default);
            Put(opponent, Ahead * 1.2f, default);
            match.ball.move(default);
            lost += dribbler.dribble(new cActionDribble(Ahead) { intent = intent }).teamInPlay == dribbler.team.homeAway ? 0 : 1;
        }
        Assert.Equal(contested, lost > 0);
        Assert.True(lost < 40);
    }

    /// <summary>A goalkeeper wins the ball even if he comes second; an outfield player hardly ever takes it from him.</summary>
    [Fact]
    public void Goalkeepers_win_a_ball_that_two_men_reach()
    {
        var keeper = opponent.team.teamPos[1];
        Assert.Equal(400, WonBy(keeper, first: dribbler, second: keeper));
        Assert.InRange(WonBy(keeper, first: keeper, second: dribbler), 390, 400);
        Assert.InRange(WonBy(dribbler, first: dribbler, second: opponent), 100, 300);

        int WonBy(cPlayer man, cPlayer first, cPlayer second) =>
            Enumerable.Range(0, 400).Count(_ => dribbler.tackle(first, second, default, 0f).winner == man);
    }

    [Theory]
    [InlineData(1.31f, 0f, 1f, 1f)]
    [InlineData(0f, 2f, 0.82f, 0.87f)]
    public void The_way_to_tackle_follows_ball_and_room(float height, float space, float least, float most)
    {
        var expected = height > 1.3f ? tackleTypes.HEADER : tackleTypes.SLIDE;
        int found = Enumerable
            .Range(0, 2000)
            .Count(_ => dribbler.getTackleType(new(opponent, 0, space), new(0f, 0f, height), 0f) == expected);
        Assert.InRange(found / 2000f, least, most);
    }

    [Theory]
    [InlineData(0f, 1.9f, engineStates.FREE_KICK_PREPARE)]
    [InlineData(40f, 1.9f, engineStates.PENALTY_PREPARE)]
    [InlineData(0f, 2.1f, null)]
    public void A_foul_is_judged_where_the_men_are_still_together(float ahead, float apart, int? restart)
    {
        int fouls = 0;
        for (int i = 0; i < 6000 && fouls == 0; i++)
        {
            Put(dribbler, Ahead * ahead, default);
            Put(opponent, Ahead * ahead + new v3d(0f, apart), default);
            if (dribbler.checkFoul(new cFoul(dribbler, opponent, tackleTypes.SLIDE)) is not { } result)
                continue;
            fouls++;
            var info = result.engineStateInfo!;
            if (result.engineState == engineStates.INJURY_ASSESS)
                info = info.foulEsi!;
            Assert.Equal(restart, info.kickState);
            Assert.Equal((dribbler.team.homeAway, opponent.playerNum), (result.teamInPlay, info.playerNum));
            Assert.Equal(actions.FOUL, result.action);
            Assert.True(result.t >= 3f);
            Assert.True(dribbler.isOnGround(1f) && opponent.isIndependent(3.7f));
        }
        Assert.Equal(restart is not null, fouls > 0);
    }

    [Fact]
    public void Nobody_is_hurt_in_a_friendly_and_no_goalkeeper_ever()
    {
        var props = new cInjuryProps(5, 1.8f, 0.1f, 15f);
        Assert.Contains(
            Enumerable.Range(0, 3000),
            _ => dribbler.checkForInjury(props, dribbler) is { isInjured: true, injID: >= 100, injLen: > 0 }
        );
        Assert.DoesNotContain(Enumerable.Range(0, 1000), _ => dribbler.checkForInjury(props, opponent.team.teamPos[1]).isInjured);
        match.fixtureInfo.isFriendly = true;
        Assert.DoesNotContain(Enumerable.Range(0, 1000), _ => dribbler.checkForInjury(props, dribbler).isInjured);
    }

    /// <summary>About one call in 22 makes an aggressive player slide, and he stays on the ground until the tackle is over.</summary>
    [Fact]
    public void A_man_beside_the_dribbler_slides_now_and_then()
    {
        var side = opponent.team;
        side.otherTeam.slideDribbleCount = 1;
        match.prevTeamInPlay = dribbler.team.homeAway;
        opponent.attributes.aggression.value = 1f;
        int slides = 0;
        for (int i = 0; i < 3000; i++)
        {
            Put(opponent, new(0f, 1.5f), default);
            opponent.setIndependent(indyTypes.NONE, 0f, 0f);
            side.botSlideTackle();
            slides += opponent.getIndyType(0f) == indyTypes.SLIDING ? 1 : 0;
        }
        Assert.InRange(slides, 90, 180);

        Put(opponent, new(0f, 1.5f), default);
        match.prevTeamInPlay = side.homeAway;
        for (int i = 0; i < 300; i++)
            side.botSlideTackle();
        Assert.False(opponent.isIndependent(0f));
    }

    private static void Put(cPlayer man, v3d pos, v3d velocity)
    {
        man.setIndependent(indyTypes.NONE, 0f, 0f);
        man.newRun.Reset(pos, man.match.simTime);
        man.playerMoved(false, false);
        man.startPosition = pos;
        man.startVelocity = velocity;
        man.run.Set(pos, velocity, 0f);
        man.run.used = false;
    }
}
