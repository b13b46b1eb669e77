using Xunit;

namespace ME.Tests;

/// <summary>A ball that leaves the pitch is given to the right side at the right place, at both ends and in both halves.</summary>
public class RestartTests
{
    public static TheoryData<TeamID, int> KickersByPeriod =>
        new()
        {
            { TeamID.HOME, 0 },
            { TeamID.AWAY, 0 },
            { TeamID.HOME, 1 },
            { TeamID.AWAY, 1 },
        };

    [Theory, MemberData(nameof(KickersByPeriod))]
    public void Over_the_touchline_the_others_throw_in(TeamID kicker, int period)
    {
        var watched = new WatchedMatch(seed: 5, halfTime: 180f);
        var match = OrderKick(watched, kicker, period, (pos, _) => new(pos.vx, pos.vy < 0f ? -60f : 60f));
        match = watched.PlayUntil(engineStates.OUT_OF_PLAY);
        float y = match.engineStateInfo!.pPos!.Value.vy;
        match = watched.PlayUntil(engineStates.THROW_IN_PREPARE, match => match.nextEngineState != engineStates.THROW_IN_PREPARE);
        Assert.Equal(cSoccerEngine.otherTeam(kicker), match.teamInPlay);
        Assert.Equal(MathF.CopySign(39.15f, y), match.teams[(int)match.teamInPlay].players[match.playerOnBall].startPosition.vy, 0.7f);
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
    }

    /// <summary>In these matches men fetch balls from far behind the boards, and others throw them in.</summary>
    [Theory, InlineData(1), InlineData(6), InlineData(7)]
    public void When_a_throw_in_has_been_taken_everybody_is_on_the_pitch(int seed)
    {
        var away = new List<string>();
        var runner = new MatchRunner
        {
            Trace = match =>
            {
                if (match.engineState != engineStates.PLAYER_IN_CONTROL || match.prevEngineState != engineStates.THROW_IN_PREPARE)
                    return;
                foreach (var man in match.teams.SelectMany(team => team.players.Values))
                {
                    if (!cSoccerEngine.isOnPitch(man.startPosition, -2f))
                        away.Add($"{man.team.homeAway} {man.playerNum} at {match.time}");
                }
            },
        };
        runner.Play(TestMatch.Create(seed, ClipTable.BuiltIn));
        Assert.Empty(away);
    }

    [Theory, MemberData(nameof(KickersByPeriod))]
    public void Over_the_attacked_goal_line_it_is_a_goal_kick(TeamID kicker, int period)
    {
        var watched = new WatchedMatch(seed: 5, halfTime: 180f);
        v3d aim = default;
        OrderKick(watched, kicker, period, (pos, direction) => aim = new(70f * direction, MathF.CopySign(20f, pos.vy)));
        var match = watched.PlayUntil(engineStates.GOAL_KICK_PREPARE, match => match.nextEngineState != engineStates.GOAL_KICK_PREPARE);
        Assert.Equal(cSoccerEngine.otherTeam(kicker), match.teamInPlay);
        Assert.Equal(1, match.playerOnBall);
        Assert.Equal(new v3d(46.5f * match.teams[(int)kicker].goalDirection, MathF.CopySign(8.15f, aim.vy)), match.ball.startPosition);
    }

    [Theory, MemberData(nameof(KickersByPeriod))]
    public void Over_the_own_goal_line_it_is_a_corner(TeamID kicker, int period)
    {
        var watched = new WatchedMatch(halfTime: 180f);
        OrderKick(watched, kicker, period, BesideOwnGoal, fromOwnHalf: true);
        var match = watched.PlayUntil(engineStates.CORNER);
        Assert.Equal(cSoccerEngine.otherTeam(kicker), match.teamInPlay);
        v3d corner = match.ball.startPosition;
        Assert.InRange(v3d.distXY(corner, new(-52f * match.teams[(int)kicker].goalDirection, MathF.CopySign(39f, corner.vy))), 0f, 1f);
    }

    private static v3d BesideOwnGoal(v3d pos, int direction)
    {
        v3d line = new(-52f * direction, MathF.CopySign(Math.Clamp(MathF.Abs(pos.vy), 10f, 35f), pos.vy));
        return pos + (line - pos) * 1.4f;
    }

    [Theory, MemberData(nameof(KickersByPeriod))]
    public void A_ball_in_the_net_counts_and_the_others_kick_off(TeamID kicker, int period)
    {
        var watched = new WatchedMatch(seed: 5, halfTime: 300f);
        int[] before = [.. OrderKick(watched, kicker, period, (_, direction) => new(52.5f * direction, 1f)).score];
        var match = watched.PlayUntil(engineStates.GOAL);
        int direction = match.teams[(int)kicker].goalDirection;
        Assert.Equal(before[(int)kicker] + 1, match.score[(int)kicker]);
        Assert.Equal(before[(int)kicker], match.matchStats.teams[(int)kicker].score);
        Assert.True(match.engineStateInfo!.celebrate);
        v3d inNet = match.ball.getPosition(3f);
        Assert.InRange(inNet.vx * direction, 52f, 54.1f);
        Assert.InRange(inNet.vy, -3.7f, 3.7f);

        match = watched.PlayUntil(engineStates.KICK_OFF);
        Assert.Equal(
            [MatchEvent.FREE_PLAY_TV, MatchEvent.GOAL_CELEBRATION, MatchEvent.GOAL_CELEBRATION_END, MatchEvent.FREE_PLAY_TV],
            watched.Pictures
        );
        Assert.Equal(cSoccerEngine.otherTeam(kicker), match.teamInPlay);
        Assert.Equal(0f, v3d.length(match.ball.getPosition(0f)), 0.01f);
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        Assert.Equal(before[(int)kicker] + 1, match.matchStats.teams[(int)kicker].score);
        Assert.Equal(before[1 - (int)kicker], match.matchStats.teams[1 - (int)kicker].score);
    }

    /// <summary>In this formation only the wide men are near the lone forward, and the opponents' forwards stand in between.</summary>
    [Fact]
    public void Whoever_kicks_off_keeps_the_ball()
    {
        (int, int)[] places = [(3, 0), (1, 1), (3, 1), (5, 1), (0, 3), (6, 3), (2, 5), (4, 5), (1, 6), (5, 6), (3, 8)];
        for (int seed = 1; seed <= 6; seed++)
        {
            var usual = TestMatch.Create(seed, ClipTable.BuiltIn);
            usual.fixture.home.inst.formationid = 6;
            var input = new MatchInput
            {
                seed = seed,
                clips = usual.clips,
                setup = usual.setup,
                fixture = usual.fixture,
                formations = new Dictionary<int, FormationPosData[]>(usual.formations)
                {
                    [6] = [.. places.Select(place => new FormationPosData(place.Item1, place.Item2))],
                },
            };
            var match = new cSoccerEngine(input, new HeadlessHost()).match;
            TeamID? kicked = null;
            for (float time = 0f; !match.finished; time += .1f)
            {
                match.update(time);
                if (match.Shown.engineState == engineStates.KICK_OFF)
                    kicked = match.Shown.teamInPlay;
                else if (kicked is { } side)
                {
                    Assert.Equal(side, match.Shown.teamInPlay);
                    kicked = null;
                }
            }
        }
    }

    [Theory, MemberData(nameof(KickersByPeriod))]
    public void An_own_goal_counts_for_the_others_and_nobody_celebrates(TeamID kicker, int period)
    {
        var watched = new WatchedMatch(seed: 4, halfTime: 180f);
        int before = OrderKick(watched, kicker, period, (_, direction) => new(-52.5f * direction, -1f), fromOwnHalf: true).score[
            1 - (int)kicker
        ];
        var match = watched.PlayUntil(engineStates.GOAL);
        Assert.Equal(before + 1, match.score[1 - (int)kicker]);
        Assert.False(match.engineStateInfo!.celebrate);
        match = watched.PlayUntil(engineStates.KICK_OFF);
        Assert.Contains(MatchEvent.NO_CELEBRATION, watched.Pictures);
        Assert.Equal(kicker, match.teamInPlay);
    }

    /// <summary>
    /// Makes the next player of a side who gets the ball kick it to a point, which depends on his position and the direction of play.
    /// Everyone else stands behind him.
    /// </summary>
    private static cMatch OrderKick(WatchedMatch watched, TeamID kicker, int period, Func<v3d, int, v3d> target, bool fromOwnHalf = false)
    {
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL, match => match.currentPeriod == period && IsNext(match));
        v3d pos = match.ball.getPosition(match.nextStateTime - match.time);
        v3d aim = target(pos, match.teams[(int)kicker].goalDirection);
        v3d behind = cMatch.clampToPitch(pos - v3d.normalize(aim - pos) * 25f, 3f);
        foreach (var man in match.teams.SelectMany(team => team.players.Values))
        {
            if (man.playerNum != match.nextPlayerOnBall || man.team.homeAway != kicker)
                Drill.Put(match, man, behind);
        }
        watched.debug.orderedKick = aim;
        return match;

        bool IsNext(cMatch match) =>
            match.nextTeamInPlay == kicker
            && match.nextEngineState == engineStates.PLAYER_IN_CONTROL
            && match.ball.getPosition(match.nextStateTime - match.time).vx * match.teams[(int)kicker].goalDirection < 0f == fromOwnHalf;
    }
}
