namespace ME.Tests;

public class BallTests
{
    private readonly Pitch pitch = new();

    private cBall Ball => pitch.Match.ball;

    [Fact]
    public void AKickCutsOffTheFutureAndIsToldToEveryone()
    {
        var man = pitch.Stand(0f, 0f);
        pitch.Match.simTime = 10f;
        Ball.kickP3d(new(0f, 0f), new(10f, 0f), false, false);
        pitch.Match.simTime = 5f;
        Ball.kickP3d(new(0f, 0f), new(0f, 10f), false, false);
        Assert.Equal(2, man.Alerts);
        Assert.Equal(0f, Ball.getPositionAbs(12f).vx);
        Assert.True(Ball.getPositionAbs(12f).vy > 5f);
        Assert.Equal(5f, pitch.Match.simTime);
    }

    [Fact]
    public void ACarriedBallIsWhereItsCarrierIs()
    {
        var man = pitch.Stand(3f, 4f, 2f);
        Ball.player = man;
        Ball.move(default);
        Assert.Equal(new v3d(5f, 4f, 1f), Ball.getPosition(1f));
        Assert.Equal(man, Ball.getPlayer(1f));
        Ball.player = null;
        pitch.Match.simTime = 2f;
        Ball.stop();
        Assert.Null(Ball.getPlayer(0f));
        Assert.Equal(new v3d(7f, 4f), Ball.getPosition(1f));
        Ball.move(new(-3f, 1f));
        Assert.Equal(new v3d(-3f, 1f), Ball.getPosition(0f));
    }

    [Theory]
    [InlineData(1f, 0f, 0.5f, 2, -1)]
    [InlineData(1f, 12f, 0f, 0, -1)]
    [InlineData(1f, 3.66f, 0.5f, 0, KEY.postsR)]
    [InlineData(1f, -3.66f, 0.5f, 0, KEY.postsL)]
    [InlineData(1f, 0f, 2.5f, 0, KEY.postsBar)]
    public void APathMeetsLineOrFrame(float x, float y, float z, int kind, int post)
    {
        foreach (float end in new[] { x, -x })
        {
            v3d[] path = [new(50f * end, y, z), new(51f * end, y, z), new(53f * end, y, z)];
            var hit = p3d.collidePoints(path, Ball, path.Length, true, 0.1f, 1f);
            Assert.NotNull(hit);
            Assert.Equal((post < 0, post), (hit.hitBoundary, hit.postIndex));
            Assert.InRange(hit.t, 1.1f, 1.2f);
            if (post < 0)
                Assert.Equal([kind, end > 0f ? 1 : 0], hit.boundaryInfo);
            else
                Assert.InRange(hit.pPos.vx * end, 51.8f, 52f);
        }
    }

    [Fact]
    public void OnlyPointsThatCanBePlayedAreKept()
    {
        var flight = Flight(new(30f, 0f), new(15f, 0f, 12f));
        v3d[] points = flight.genPoints(Ball, 3f, meConst.gTimeStep, false);
        Assert.True(points[Ball.posListLength - 1].vx > 52f && points[Ball.posListLength - 2].vx <= 52f);
        var indices = new List<int>();
        p3d.prunePoints(points, Ball.posListLength, false, indices);
        Assert.All(indices, i => Assert.True(points[i].vz < 2.1f));
        p3d.prunePoints([default, new(0f, 0f, 5f)], 2, false, indices);
        Assert.Equal([0], indices);
    }

    private p3d Flight(v3d pos, v3d vel)
    {
        var flight = new p3d(pitch.Match.sim, ref pos, vel);
        flight.preCalcSections(false, false);
        return flight;
    }
}
