using System.Numerics;

namespace ME.Tests;

public class VectorTests
{
    private const float PI = MathF.PI;

    [Theory]
    [InlineData(-1f, 0f, PI)]
    [InlineData(0f, -1f, 1.5f * PI)]
    [InlineData(0f, 0f, 0f)]
    public void DirectionsRunFromZeroToAFullTurn(float x, float y, float expected) => Assert.Equal(expected, v3d.directionXY(new(x, y)), 5);

    [Theory]
    [InlineData(5f, 3f, "p", true, 5f, 3f)]
    [InlineData(-4f, 3f, "s", true, 0f, 5f)]
    [InlineData(14f, 3f, "e", true, 10f, 5f)]
    [InlineData(-4f, 3f, "p", false, -4f, 3f)]
    [InlineData(14f, 3f, "p", false, 14f, 3f)]
    public void TheWayToASegmentEndsOnIt(float x, float y, string kind, bool success, float foot, float distance)
    {
        var path = v3d.minPathToLine(new(x, y), default, new(10f, 0f), noEndCheck: !success);
        Assert.Equal((kind, success), (path.intType, path.success));
        Assert.Equal(foot, path.vIntercept.vx, 4);
        Assert.Equal(distance, path.dPointToIntercept, 4);
    }

    [Fact]
    public void AnglesBetweenDirectionsSurviveRoundingAndNothing()
    {
        v3d v = new(0.3f, 0.7f, 0.1f);
        Assert.Equal(0f, v3d.angleTo(v, v * 3f), 3);
        Assert.Equal(0f, v3d.angleTo(v, default));
        Assert.Equal(0f, v3d.CompareDirection(new(1f, 1f), new(2f, 1f), new(-5f, 1f)), 4);
        Assert.Equal(default, v3d.normalize(default));
        Assert.Equal(new v3d(-10f, -5f, 2f), v3d.pitchPos(-1, new(10f, 5f, 2f)));
    }

    [Fact]
    public void ATurnInSpaceKeepsItsLengthOrStartsAgain()
    {
        Assert.Equal(new(0f, 0.6f, 0f, 0.8f), cQuat.Normalize(new(0f, 1.2f, 0f, 1.6f)));
        Assert.Equal(Quaternion.Identity, cQuat.Normalize(default));
        Assert.Equal(Quaternion.Identity, cQuat.Normalize(new(0f, 11f, 0f, 0f)));
    }

    [Fact]
    public void AReflectedVectorKeepsItsLength()
    {
        var after = v3d.bounce(new(3f, -4f, 1f), new(0f, 2f, 0f));
        Assert.Equal(new v3d(3f, 4f, 1f), after);
        v3d up = v3d.rotateZ(new(3f, 4f), PI / 6f);
        Assert.Equal(2.5f, up.vz, 4);
        Assert.Equal(5f, v3d.length(up), 4);
    }
}
