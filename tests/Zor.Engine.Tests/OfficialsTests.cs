using Xunit;

namespace ME.Tests;

/// <summary>The referee and his assistants.</summary>
public class OfficialsTests
{
    [Fact]
    public void The_referee_keeps_up_with_play_and_out_of_its_way()
    {
        float sum = 0f,
            fastest = 0f;
        int states = 0,
            far = 0;
        new MatchRunner
        {
            Trace = match =>
            {
                if (match.engineState != engineStates.PLAYER_IN_CONTROL)
                    return;
                v3d pos = match.referee.getPosition(0f);
                Assert.True(cSoccerEngine.isOnPitch(pos, -0.1f));
                float distance = v3d.distXY(pos, match.ball.getPosition(0f));
                sum += distance;
                states++;
                far += distance > 40f ? 1 : 0;
                fastest = MathF.Max(fastest, v3d.length(match.referee.getVelocity(0f)));
            },
        }.Play(WatchedMatch.CreateInput(7, 600f));
        Assert.InRange(sum / states, 12f, 25f);
        Assert.True(far < states / 50, $"far away in {far} of {states} states");
        Assert.InRange(fastest, 4f, 10f);
    }

    [Theory]
    [InlineData(-30f, 5f, -6f, -3f)]
    [InlineData(30f, -20f, 29f, -12f)]
    public void He_watches_a_free_kick_from_the_side(float x, float y, float refereeX, float refereeY)
    {
        Assert.Equal(new v3d(refereeX, refereeY), cReferee.GetFreeKickPos(new v3d(x, y), 1));
        Assert.Equal(new v3d(-refereeX, refereeY), cReferee.GetFreeKickPos(new v3d(-x, y), -1));
    }

    [Fact]
    public void He_comes_to_a_foul_and_the_offender_to_him()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var offenders = match.teams[(int)match.nextTeamInPlay].otherTeam;
        var offender = offenders.players[6];
        v3d foulPos = offender.getPosition(match.nextStateTime - match.time);
        float there = match.referee.RunToFoul(foulPos);
        Assert.InRange(v3d.dist(match.referee.getPosition(there), foulPos), 0f, 6.1f);
        match.nextStateTime = match.time + MathF.Max(there, 1f);
        match.updater.removeType(cEvent.Type.MATCH);
        match.updater.add(match.nextStateTime, cEvent.Type.MATCH);
        match.nextEngineState = engineStates.CARD_DECISION;
        match.nextEngineStateInfo = new StateInfo
        {
            type = "card",
            t = 0f,
            foulPos = foulPos,
            kickState = engineStates.FREE_KICK_PREPARE,
            cardState = engineStates.YELLOW_CARD,
            team = offenders.homeAway,
            playerNum = offender.playerNum,
        };
        match.plan = null;

        watched.PlayUntil(engineStates.YELLOW_CARD);
        Assert.InRange(v3d.dist(match.referee.getPosition(0f), offender.getPosition(0f)), 1f, 3f);
        float shown = match.time + 0.1f;
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        Assert.Equal(refStates.YELLOW_CARD, match.findStateAt(shown)!.signals[0]);
    }

    [Fact]
    public void Linesmen_stay_on_their_touchlines_level_with_the_defence()
    {
        int states = 0,
            level = 0;
        new MatchRunner
        {
            Trace = match =>
            {
                Assert.All(match.linesmen, linesman => Assert.InRange(linesman.getPosition(0f).vx, -53.5f, 53.5f));
                if (match.engineState != engineStates.PLAYER_IN_CONTROL)
                    return;
                for (int i = 0; i < 2; i++)
                {
                    var linesman = match.linesmen[i];
                    v3d pos = linesman.getPosition(0f);
                    var defence = linesman.GetTeamToFollow();
                    Assert.Equal(i == 0 ? 1 : -1, defence.goalDirection);
                    Assert.InRange(pos.vx * -defence.goalDirection, -4f, 53.5f);
                    Assert.Equal(defence.homeAway == TeamID.HOME ? 40.5f : -40.5f, pos.vy, 0.5f);
                    states++;
                    level += MathF.Abs(MathF.Abs(pos.vx) - linesman.getLastManPos(defence, 0f).vx) < 5f ? 1 : 0;
                }
            },
        }.Play(WatchedMatch.CreateInput(7, 300f));
        Assert.True(level > states * 0.8f, $"level in {level} of {states} states");
    }

    [Fact]
    public void The_physio_runs_to_a_man_who_is_down_and_leaves_again()
    {
        var watched = new WatchedMatch();
        var match = watched.PlayUntil(engineStates.PLAYER_IN_CONTROL);
        var fouled = match.teams[(int)match.nextTeamInPlay];
        var foul = new StateInfo
        {
            type = "foul",
            t = match.time,
            foulPos = new v3d(10f, 5f),
        };
        match.nextEngineState = engineStates.INJURY_ASSESS;
        match.nextEngineStateInfo = new StateInfo
        {
            type = "inj",
            team = fouled.homeAway,
            playerNum = 6,
            injID = 200,
            injLen = 3,
            foulPos = foul.foulPos,
            foulEs = engineStates.FREE_KICK_PREPARE,
            foulEsi = foul,
        };
        match.plan = null;
        watched.PlayUntil(engineStates.INJURY_PHYSIO_ASSESS);
        Assert.Equal(physioStates.ASSESS, match.physio.physioState);
        Assert.InRange(v3d.dist(match.physio.getPosition(0f), fouled.players[6].getPosition(0f)), 0.5f, 1.5f);
        watched.PlayUntil(engineStates.FREE_KICK_PREPARE);
        Assert.Equal(physioStates.NONE, match.physio.physioState);
        Assert.InRange(v3d.dist(match.physio.getPosition(0f), match.soccerEngine.places.tunnel), 0f, 1f);
    }
}
