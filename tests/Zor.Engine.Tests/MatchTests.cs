using Xunit;

namespace ME.Tests;

/// <summary>Whole matches: the order of their states, and that watching them does not change them.</summary>
public class MatchTests
{
    [Fact]
    public void A_match_is_the_same_however_it_is_watched()
    {
        string expected = Play(7, 1f).fingerprint;
        Assert.Equal(expected, Play(7, 0.0333f).fingerprint);
        Assert.Equal(expected, Play(7, 79f).fingerprint);
        Assert.Equal(expected, Play(7, 1f, reload: true).fingerprint);
        Assert.NotEqual(expected, Play(8, 1f).fingerprint);
    }

    /// <summary>The same check for a match in which the ball keeps leaving the pitch.</summary>
    [Fact]
    public void Restarts_and_goals_do_not_depend_on_who_looks_on_either()
    {
        string expected = Play(1f, false, out var score);
        Assert.Equal(expected, Play(0.0333f, false, out _));
        Assert.Equal(expected, Play(79f, false, out _));
        Assert.Equal(expected, Play(1f, true, out _));
        Assert.True(score[0] > 0 && score[1] > 0);

        static string Play(float step, bool reload, out int[] score)
        {
            var runner = new WildMatch { Step = step };
            runner.debug.debugReloadStates = reload;
            var report = runner.Play(WatchedMatch.CreateInput(2, 480f));
            Assert.Empty(report.findings);
            Assert.True(report.throwIns > 5 && report.goalKicks > 2 && report.corners > 2);
            score = report.score;
            return report.fingerprint;
        }
    }

    [Fact]
    public void A_match_goes_from_the_entrance_to_the_tunnel()
    {
        var road = new List<int>();
        var report = new MatchRunner { Trace = match => road.Add(match.engineState) }.Play(WatchedMatch.CreateInput(7));
        Assert.Empty(report.findings);
        int[] entrance = [engineStates.MATCH_FIRST_STATE, engineStates.KICKOFF_LINEUP_SHAKE, engineStates.KICKOFF_LINEUP_TO_FORMATION];
        int[] breakTime = [engineStates.FIRST_HALF_END, engineStates.HALF_END_DEPART, engineStates.HALF_END_DEPART_END];
        int[] stations = [.. entrance, .. breakTime, engineStates.SECOND_HALF_END, engineStates.MATCH_END_DEPART];
        road = [.. road.Where((state, i) => i == 0 || road[i - 1] != state)];
        Assert.Equal(stations, road.Where(stations.Contains));
        int[] kickOff = [engineStates.KICK_OFF_PREPARE, engineStates.KICK_OFF_DECISION, engineStates.KICK_OFF];
        Assert.Equal(kickOff, road.SkipWhile(state => state != entrance[^1]).Skip(1).Take(3));
        Assert.Equal(kickOff, road.SkipWhile(state => state != breakTime[^1]).Skip(1).Take(3));
    }

    [Theory]
    [InlineData(false, false, 2, "1 2 3")]
    [InlineData(true, false, 4, "1 2 4 3")]
    [InlineData(true, true, 4, "1 2 4 5 3")]
    public void Periods_change_ends_and_kick_off(bool extraTime, bool penalties, int periods, string events)
    {
        cMatchStats? stats = null;
        // The match is so short that nobody scores.
        var input = WatchedMatch.CreateInput(3, 20f);
        input.fixture.extraTime = extraTime;
        input.fixture.penalties = penalties;
        var report = new MatchRunner { Trace = match => stats = match.matchStats }.Play(input);
        Assert.Empty(report.findings);
        Assert.Equal(events, string.Join(' ', stats!.timingEvents.Values));
        Assert.Equal(periods, report.periods.Count);
        Assert.Equal(penalties, report.shootout is { } goals && goals[0] != goals[1]);
        Assert.NotEqual(report.periods[0].kickOff, report.periods[1].kickOff);
        for (int i = 1; i < periods; i++)
        {
            Assert.Equal(-report.periods[i - 1].homeDirection, report.periods[i].homeDirection);
            Assert.True(report.periods[i].start > report.periods[i - 1].end + 15f);
        }
    }

    /// <summary>
    /// A run should last until its state ends. If rounding ends it a little earlier, the dribbler stops dead at every other touch.
    /// </summary>
    [Fact]
    public void A_dribbler_runs_on_from_touch_to_touch()
    {
        int touches = 0,
            stops = 0;
        new MatchRunner
        {
            Trace = match =>
            {
                if (
                    match.engineState != engineStates.PLAYER_IN_CONTROL
                    || match.prevAction != actions.DRIBBLE
                    || match.time - match.prevStateTime < 0.3f
                )
                    return;
                touches++;
                if (v3d.length(match.teams[(int)match.teamInPlay].players[match.playerOnBall].startVelocity) < 1.1f)
                    stops++;
            },
        }.Play(WatchedMatch.CreateInput(7, 300f));
        Assert.True(touches > 50 && stops < touches / 20, $"{stops} stops in {touches} touches");
    }

    [Fact]
    public void The_clock_stands_until_the_kick_off()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.KICK_OFF);
        Assert.InRange(match.time, 48f, 52f);
        Assert.Equal(0f, match.simTimeToMatchTime(match.time - 1f));
        Assert.Equal(1f, match.simTimeToMatchTime(match.time + 1f), 0.001f);
    }

    [Fact]
    public void Tactics_show_on_the_pitch()
    {
        Action<cInstructions>[] orders =
        [
            _ => { },
            inst => inst.backline.value = 1,
            inst => inst.backline.value = 3,
            inst => inst.width.value = 1,
            inst => inst.width.value = 3,
        ];
        var shapes = orders.AsParallel().AsOrdered().Select(MeanShape).ToList();
        Assert.True(shapes[1].backLine < shapes[0].backLine - 1f);
        Assert.True(shapes[2].backLine > shapes[0].backLine + 0.5f && shapes[2].backLine > shapes[1].backLine + 2f);
        Assert.True(shapes[3].width < shapes[0].width - 2f);
        Assert.True(shapes[4].width > shapes[0].width + 2f);

        static (float backLine, float width) MeanShape(Action<cInstructions> order)
        {
            var shapes = Enumerable
                .Range(1, 64)
                .Select(seed =>
                {
                    var input = WatchedMatch.CreateInput(seed, 600f);
                    order(input.fixture.home.inst);
                    return new MatchRunner().Play(input).shape[0];
                })
                .ToList();
            return (shapes.Average(shape => shape.backLine), shapes.Average(shape => shape.width));
        }
    }

    [Fact]
    public void Nobody_stops_playing_before_the_ball_is_out()
    {
        var paces = Enumerable
            .Range(1, 16)
            .AsParallel()
            .SelectMany(seed =>
            {
                var match = new BallsRollingOut();
                match.Play(WatchedMatch.CreateInput(seed, 600f));
                return match.paces;
            })
            .ToList();
        Assert.True(paces.Average() > 3f);
    }

    /// <summary>Notes how fast the opponents run while a ball that nobody reaches leaves the pitch.</summary>
    private sealed class BallsRollingOut : MatchRunner
    {
        public readonly List<float> paces = [];

        public override void LiveUpdate(cState state)
        {
            base.LiveUpdate(state);
            float time = state.nextStateTime - state.time;
            if (state.engineState != engineStates.PLAYER_IN_CONTROL || state.nextEngineState != engineStates.OUT_OF_PLAY || time < 2f)
                return;
            foreach (var player in Watched!.teams[1 - (int)state.teamInPlay].players.Values)
                paces.Add(v3d.distXY(player.newRun.position(0f), player.newRun.position(time)) / time);
        }
    }

    [Fact]
    public void Showing_a_moment_leaves_the_match_alone()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL, match => match.time > 80f);
        var man = match.teams[0].players[9];
        v3d now = man.getPosition(0f);
        int seed = match.soccerEngine.rand.getSeed();
        Assert.NotNull(match.findStateAt(match.time - 20f));
        Assert.NotEqual(now, man.newRun.positionAbs(match.time - 20f));
        Assert.True(float.IsFinite(match.getRotationAbs(man, match.time - 20f)));
        Assert.Equal(now, man.getPosition(0f));
        Assert.Equal(seed, match.soccerEngine.rand.getSeed());
    }

    [Fact]
    public void While_everyone_stands_one_man_can_be_led_about()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        cPlayer led = match.teams[0].players[3],
            other = match.teams[1].players[6];
        v3d target = new(led.startPosition.vx, led.startPosition.vy > 0f ? -20f : 20f);
        watched.debug.debugStandstill = true;
        (watched.debug.taggedPlayer, watched.debug.refTarget) = (led, target);
        watched.PlayUntil(engineStates.DEBUG_STANDSTILL, match => match.time > 60f);
        v3d stands = other.getPosition(0f);
        Assert.InRange(v3d.dist(led.getPosition(0f), target), 0f, 1f);
        watched.PlayUntil(engineStates.DEBUG_STANDSTILL, match => match.time > 62f);
        Assert.Equal(stands, other.getPosition(0f));
        watched.debug.debugStandstill = false;
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
    }

    [Fact]
    public void Goalkeepers_keep_their_eyes_on_the_ball()
    {
        var match = new WatchedMatch().PlayUntil(engineStates.PLAYER_IN_CONTROL);
        float off = 0f;
        int looks = 0;
        for (float end = match.time + 40f, time = match.time; time < end; time += 0.05f)
        {
            match.update(time);
            foreach (var keeper in match.teams.Select(team => team.teamPos[1]))
            {
                v3d place = keeper.newRun.positionAbs(time),
                    before = keeper.newRun.positionAbs(time - 1f);
                if (v3d.dist(place, before) > 3f || v3d.distXY(place, match.ball.getPositionAbs(time)) < 1f)
                    continue;
                off += MathF.Abs(
                    cRot.clamp(match.getRotationAbs(keeper, time) - cRot.vectorToAngle(place, match.ball.getPositionAbs(time)))
                );
                looks++;
            }
        }
        Assert.True(looks > 500 && off / looks < 0.1f, $"{looks} looks, {off / looks} off");
    }

    private static MatchReport Play(int seed, float step, bool reload = false)
    {
        var runner = new MatchRunner { Step = step };
        runner.debug.debugReloadStates = reload;
        return runner.Play(WatchedMatch.CreateInput(seed, 300f));
    }

    /// <summary>A match in which a player now and then kicks the ball over a line or into a goal.</summary>
    private sealed class WildMatch : MatchRunner
    {
        private static readonly v3d[] targets =
        [
            new(10f, 60f),
            new(70f, 20f),
            new(52.5f, 1f),
            new(-70f, -15f),
            new(-20f, -60f),
            new(-52.5f, -1f),
        ];

        private int count;

        public override void StateMade(cMatch match)
        {
            base.StateMade(match);
            if (match.engineState == engineStates.PLAYER_IN_CONTROL && ++count % 9 == 0)
                debug.orderedKick = targets[count / 9 % targets.Length];
        }
    }
}
