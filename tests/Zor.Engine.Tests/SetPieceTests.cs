using Xunit;

namespace ME.Tests;

/// <summary>Free kicks, penalties and goalkeepers with the ball in hand, for both teams and at both ends.</summary>
public class SetPieceTests
{
    private const float Own = -1f;

    private WatchedMatch watched = new(seed: 8);

    private cMatch Match => watched.Match;

    [Theory]
    [InlineData(30f, 5f, 0f, freeKickTypes.DIRECT)]
    [InlineData(24f, 5f, 0f, freeKickTypes.INDIRECT)]
    [InlineData(24f, 5f, 1f, freeKickTypes.DIRECT)]
    [InlineData(46f, 10f, 0f, freeKickTypes.WIDE)]
    [InlineData(30f, 30f, 1f, freeKickTypes.INDIRECT)]
    [InlineData(40f, -30f, 0f, freeKickTypes.WIDE)]
    [InlineData(-20f, 0f, 1f, freeKickTypes.INDIRECT)]
    public void Place_and_taker_make_a_free_kick(float x, float y, float skill, freeKickTypes expected)
    {
        var taker = Match.teams[0].players[9];
        taker.attributes.longshots.value = taker.attributes.freekicks.value = skill;
        Assert.Equal(expected, cTeam.getFreeKickType(new(x, y), taker, 1));
        Assert.Equal(expected, cTeam.getFreeKickType(new(-x, -y), taker, -1));
    }

    [Theory]
    [InlineData(TeamID.HOME, 30f, 6f, 4)]
    [InlineData(TeamID.AWAY, 30f, -6f, 4)]
    [InlineData(TeamID.AWAY, 36f, 15f, 4)]
    [InlineData(TeamID.HOME, 40f, 30f, 0)]
    [InlineData(TeamID.AWAY, Own * 35f, 10f, 0)]
    [InlineData(TeamID.HOME, Own * 20f, 10f, 0)]
    public void A_free_kick_waits_until_the_others_keep_their_distance(TeamID side, float ahead, float y, int wall)
    {
        var team = Award(side, engineStates.FREE_KICK, ahead, y, out v3d spot);
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE, match => match.nextEngineState != engineStates.FREE_KICK_PREPARE);
        Assert.Equal(team, Match.teams[(int)Match.teamInPlay]);
        Assert.InRange(v3d.distXY(Match.ball.startPosition, spot), 0f, 0.05f);
        Assert.InRange(v3d.distXY(team.players[Match.playerOnBall].startPosition, spot), 0f, 0.71f);
        Assert.DoesNotContain(team.otherTeam.players.Values, man => v3d.dist(man.startPosition, spot) < 8.45f);
        Assert.Equal(ahead < -30f, Match.playerOnBall == 1);

        var men = Match.engineStateInfo!.wallPlayers ?? [];
        Assert.Equal(wall, men.Count);
        v3d post = new(52f * team.goalDirection, MathF.CopySign(3.66f, spot.vy));
        Assert.All(
            men,
            number => Assert.InRange(v3d.length(v3d.rejectionOf(post - spot, team.otherTeam.players[number].startPosition - spot)), 0f, 3f)
        );
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
    }

    [Theory]
    [InlineData(1, 70, 100)]
    [InlineData(2, 35, 65)]
    [InlineData(3, 0, 0)]
    public void A_slow_build_up_begins_with_short_goal_kicks(byte buildUp, int least, int most)
    {
        var team = Match.teams[0];
        team.currentStateTactics!.inst!.attbuildupplay.value = buildUp;
        int shortOnes = 0;
        for (int i = 0; i < 100; i++)
        {
            team.getGoalKickTargetPos(out var kind, out _);
            shortOnes += kind == eSetPieceKickType.SHORT ? 1 : 0;
        }
        Assert.InRange(shortOnes, least, most);
    }

    [Theory]
    [InlineData(TeamID.HOME)]
    [InlineData(TeamID.AWAY)]
    public void At_a_penalty_only_the_taker_and_the_goalkeeper_are_in_the_area(TeamID side)
    {
        var team = Award(side, engineStates.PENALTY_PREPARE, 45f, 3f, out _);
        watched.PlayUntil(engineStates.PENALTY_PREPARE, match => match.nextEngineState != engineStates.PENALTY_PREPARE);
        Assert.Equal(new v3d(41f * team.goalDirection, 0f), Match.ball.startPosition);
        Assert.Equal(team.getAvailablePenaltyTaker(), Match.playerOnBall);
        var inside = team
            .players.Values.Concat(team.otherTeam.players.Values)
            .Where(man => Match.soccerEngine.inPenaltyArea(man.startPosition, team.goalDirection));
        Assert.Equal([team.players[Match.playerOnBall]], inside.Where(man => man.team == team));
        Assert.All(inside, man => Assert.True(man.team == team || man.IsGoalkeeper));
        var keeper = team.otherTeam.teamPos[1];
        Assert.InRange(v3d.dist(keeper.startPosition, new(52f * team.goalDirection, 0f)), 0f, 1f);
    }

    /// <summary>The ball reaches the line in a third of a second, so a goalkeeper who sees it coming must be there by then.</summary>
    [Theory]
    [InlineData(7f, true)]
    [InlineData(-1f, false)]
    public void A_goalkeeper_saves_the_penalties_that_he_reads(float reading, bool saves)
    {
        int saved = 0;
        for (int seed = 1; seed <= 20; seed++)
        {
            watched = new WatchedMatch(seed);
            var team = Award((TeamID)(seed % 2), engineStates.PENALTY_PREPARE, 45f, 3f, out _);
            team.otherTeam.teamPos[1].attributes.savingPenalties.value = reading;
            Match.seSetup.PENALTY_ERROR.ModifyValue(0f);
            foreach (var man in team.players.Values)
                man.attributes.penalties.value = -0.2f;
            watched.PlayUntil(engineStates.PENALTY_PREPARE, match => match.nextEngineState != engineStates.PENALTY_PREPARE);
            saved += Match.nextEngineState == engineStates.KEEPER_MAKING_SAVE ? 1 : 0;
        }
        Assert.Equal(saves, saved > 10);
    }

    [Theory]
    [InlineData(TeamID.HOME, 20)]
    [InlineData(TeamID.AWAY, 20)]
    [InlineData(TeamID.HOME, 90)]
    [InlineData(TeamID.AWAY, 90)]
    public void Weak_teams_never_play_short_from_their_goalkeepers_hands(TeamID side, int rating)
    {
        var kinds = new HashSet<eSetPieceKickType>();
        for (int seed = 1; seed <= 10; seed++)
        {
            watched = new WatchedMatch(seed);
            var team = Award(side, engineStates.KEEPER_KICK_PREPARE, -45f, 0f, out _);
            foreach (var man in team.players.Values)
                man.playerSetup.rating = rating;
            var keeper = team.teamPos[1];
            Match.ball.player = keeper;
            Match.ball.kickP3d(default, default, false, false);
            watched.PlayUntil(engineStates.KEEPER_KICK_PREPARE);
            Assert.InRange(Match.nextStateTime - Match.time, 3f, 9f);
            kinds.Add(Match.nextEngineStateInfo!.kickType!.Value);
            watched.PlayUntil(engineStates.KEEPER_KICK_PREPARE, match => match.nextEngineState != engineStates.KEEPER_KICK_PREPARE);
            Assert.True(Match.soccerEngine.inPenaltyArea(keeper.startPosition, -team.goalDirection));
        }
        Assert.Equal(rating == 20, kinds.SetEquals([eSetPieceKickType.LONG]));
    }

    [Fact]
    public void Takers_are_the_men_in_the_places_that_the_user_names()
    {
        var input = WatchedMatch.CreateInput(7);
        input.fixture.home.isAI = false;
        watched = new WatchedMatch(input);
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var team = Match.teams[(int)TeamID.HOME];
        team.inst.penaltytaker.value = 4;
        team.inst.cornertakerleft.value = 2;
        team.inst.cornertakerright.value = 9;
        Assert.Equal(team.teamPos[5].playerNum, team.getAvailablePenaltyTaker());
        Assert.Equal(team.teamPos[3].playerNum, team.getCornerTaker(new(52f * team.goalDirection, -38f * team.goalDirection)));
        Assert.Equal(team.teamPos[10].playerNum, team.getCornerTaker(new(52f * team.goalDirection, 38f * team.goalDirection)));

        var best = team.players[8];
        best.attributes.penalties.value = 2f;
        team.teamPos.Remove(5);
        Assert.Equal(8, team.getAvailablePenaltyTaker());
        Assert.Equal(8, team.getBestPenaltyTaker(0));
    }

    [Fact]
    public void Goalkeepers_of_sides_without_a_user_stay_at_home()
    {
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        foreach (var team in Match.teams)
        {
            team.inst.cornertakerleft.value = team.inst.cornertakerright.value = 0;
            team.inst.deadballtakerleft.value = team.inst.deadballtakerright.value = 0;
            foreach (float y in (float[])[-30f, 30f])
            {
                var type = freeKickTypes.INDIRECT;
                Assert.NotEqual(1, team.getCornerTaker(new(52f * team.goalDirection, y)));
                Assert.NotEqual(1, team.getKickTaker(new(20f * team.goalDirection, y), ref type));
            }
        }
    }

    [Fact]
    public void Strikers_wait_for_corners_in_front_of_the_goal()
    {
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var team = Match.teams[(int)TeamID.HOME];
        var strikers = team.players.Values.ToLookup(player => player.CurrentlyIsOneOfTheseTacticalPos(TacticalPosGroup.FC));
        Assert.NotEmpty(strikers[true]);
        foreach (var striker in strikers[true])
            striker.attributes.corners.value = 2f;
        var best = strikers[false].MaxBy(player => player.attributes.corners.value)!;
        Assert.Equal(best.playerNum, team.getCornerTaker(new(52f * team.goalDirection, 30f)));
    }

    [Theory]
    [InlineData(engineStates.CORNER_PREPARE, TeamID.HOME, 50f, 30f)]
    [InlineData(engineStates.CORNER_PREPARE, TeamID.AWAY, 50f, -30f)]
    [InlineData(engineStates.FREE_KICK_PREPARE, TeamID.HOME, 40f, 30f)]
    [InlineData(engineStates.FREE_KICK_PREPARE, TeamID.AWAY, 40f, -30f)]
    public void Centre_backs_go_forward_and_full_backs_stay_behind(int state, TeamID side, float ahead, float y)
    {
        var team = Award(side, state, ahead, y, out _);
        watched.PlayUntil(state, match => match.nextEngineState != state);
        float Ahead(int place) => team.teamPos[place].startPosition.vx * team.goalDirection;
        Assert.All([3, 4], place => Assert.InRange(Ahead(place), 25f, 52f));
        Assert.InRange(Ahead(5), -10f, 10f);
    }

    /// <summary>The user, who leads the away side here, replaces the man who has just come to take the kick.</summary>
    [Theory]
    [InlineData(TeamID.HOME, 20f, 5f)]
    [InlineData(TeamID.AWAY, 30f, 6f)]
    [InlineData(TeamID.AWAY, Own * 20f, 10f)]
    public void A_user_s_change_comes_before_a_free_kick_is_taken(TeamID side, float ahead, float y)
    {
        var team = Award(side, engineStates.FREE_KICK_PREPARE, ahead, y, out v3d spot);
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        int first = watched.Road.Count,
            taker = Match.nextEngineStateInfo!.takerNum!.Value;
        var tactics = Match.getTeamTactics(TeamID.AWAY, false);
        (tactics.lineUp[taker - 1], tactics.lineUp[14]) = (tactics.lineUp[14], tactics.lineUp[taker - 1]);
        Match.isUserWaiting = true;
        Assert.True(Match.setTeamTactics(tactics, TeamID.AWAY).success);

        watched.PlayUntil(engineStates.SUB_END);
        Assert.Equal([engineStates.TACTICS_PREPARE, engineStates.SUB_START, engineStates.SUB_END], watched.Road[^3..]);
        Assert.All(watched.Road[first..^3], state => Assert.Equal(engineStates.FREE_KICK_PREPARE, state));
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE, match => match.nextEngineState != engineStates.FREE_KICK_PREPARE);
        Assert.DoesNotContain(engineStates.PLAYER_IN_CONTROL, watched.Road[first..]);
        Assert.Equal((team, side == TeamID.HOME), (Match.teams[(int)Match.teamInPlay], Match.playerOnBall == taker));
        Assert.InRange(v3d.distXY(Match.ball.startPosition, spot), 0f, 0.05f);
        Assert.InRange(v3d.distXY(team.players[Match.playerOnBall].startPosition, spot), 0f, 0.71f);
        Assert.Empty(watched.Checks.Findings);
    }

    /// <summary>Stops play for a side, as if the referee had whistled; the place is in the attacking frame of that side.</summary>
    private cTeam Award(TeamID side, int state, float ahead, float y, out v3d spot)
    {
        watched.PlayUntil(engineStates.PLAYER_IN_CONTROL, match => match.nextEngineState == engineStates.PLAYER_IN_CONTROL);
        var team = Match.teams[(int)side];
        spot = v3d.pitchPos(team.goalDirection, new(ahead, y));
        Match.plan = null;
        Match.nextEngineState = state;
        Match.nextEngineStateInfo = new StateInfo { type = "foul", foulPos = spot };
        Match.nextTeamInPlay = side;
        Match.nextPlayerOnBall = state == engineStates.KEEPER_KICK_PREPARE ? team.getKeeperNum() : team.teamPos[6].playerNum;
        return team;
    }
}
