using Xunit;

namespace ME.Tests;

/// <summary>The line before the match, and the way along the other side's hands.</summary>
public class CeremonyTests
{
    private readonly cMatch match = new WatchedMatch().PlayUntil(engineStates.KICKOFF_LINEUP_SHAKE);

    [Theory]
    [InlineData(TeamID.HOME)]
    [InlineData(TeamID.AWAY)]
    public void A_man_walks_from_the_tunnel_into_the_line(TeamID side)
    {
        var team = match.teams[(int)side];
        var man = team.teamPos[4];
        float there = team.lineupPlayer(team, 4, 3, 2f);
        Assert.InRange(man.run.position(1.9f).vy, -50.4f, -50.2f);
        Assert.InRange(v3d.dist(man.run.position(there + 5f), new(-6.5f * team.goalDirection, -18f)), 0f, 0.31f);
        Assert.InRange(there, 2f + 32f / 4f, 2f + 40f / 4f);
        Assert.Equal(0.1f, team.lineupPlayer(team, 12, 0, 0f));
    }

    [Fact]
    public void Hands_are_shaken_along_the_line_on_the_way_to_the_kick_off()
    {
        cTeam home = match.teams[0],
            away = match.teams[1];
        var man = away.teamPos[9];
        float shaken = home.shakeHands(away, 9, 1f);
        Assert.Equal(man.startPosition, man.run.position(0.9f));
        Assert.InRange(v3d.dist(man.run.position(shaken), new(-20f, -19f)), 0f, 0.01f);
        v2d place = home.formationToOwnHalf(home.formationMetres)[8];
        Assert.InRange(v3d.dist(man.run.position(man.run.stop), new(-place.x, -place.y)), 0f, 0.01f);
    }
}
