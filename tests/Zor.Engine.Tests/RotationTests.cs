namespace ME.Tests;

public class RotationTests
{
    private const float PI = MathF.PI;

    [Theory]
    [InlineData(0f, 2f, 0f)]
    [InlineData(0f, -2f, 0f)]
    [InlineData(3f, -3f, 0f)]
    [InlineData(0.5f, 3f, -1f)]
    public void TurnsEndWhereTheyShould(float from, float to, float speed)
    {
        var rot = new cRot();
        rot.moveTo(from, to, speed, 0f, 0, 3f, 30f);
        // A turn too short for full speed ends up to four degrees further.
        Assert.Equal(0f, cRot.clamp(rot.angle(rot.stop) - to), 0.076f);
        Assert.Equal(rot.angle(rot.stop), rot.angle(rot.stop + 3f));
        Assert.Equal(cRot.turnTime(from, to, speed, 3f, 30f, 0), rot.stop, 0.15f);

        rot.moveToTime(from, to, speed, 2f, 0, 30f, 60f);
        Assert.Equal(0f, cRot.clamp(rot.angle(2f) - to), 2);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(2f)]
    public void TurningLeftTakesAsLongAsTurningRight(float turn)
    {
        float right = cRot.turnTime(0f, turn, 0f, 3f, 30f, 0),
            left = cRot.turnTime(0f, -turn, 0f, 3f, 30f, 0);
        Assert.True(right > 0f);
        Assert.Equal(right, left, 5);
        Assert.Equal(0f, cRot.turnTime(turn, turn, 0f, 3f, 30f, 0));
    }

    [Fact]
    public void ASpinThatWouldOvershootRestsAtItsTarget()
    {
        var rot = new cRot();
        rot.moveToTime(0f, 0.5f, 2f, 3f, 0, 30f, 60f);
        Assert.Equal(0.5f, rot.angle(0.5f), 3);
        Assert.Equal(0.5f, rot.angle(2.9f), 3);
    }

    [Fact]
    public void ArcsMayCrossTheBack()
    {
        cArc back = new(3f, -3f);
        Assert.True(cRot.insideArc(PI, back) && cRot.insideArc(3f, back) && !cRot.insideArc(0f, back));
        cArc arc = new(2f, 3.1f);
        Assert.True(cRot.arcIntersection(ref arc, back));
        Assert.Equal(new cArc(3f, 3.1f), arc);
        Assert.False(cRot.arcIntersection(ref arc, new(0f, 1f)));
        Assert.Equal(new cArc(3f, 3.1f), arc);
        Assert.Equal(0f, cRot.turnTimeArc(PI, back, 0f, out float target, 3f, 30f));
        Assert.Equal(PI, target);
        Assert.Equal(PI / 2f - 0.5f, cRot.getKickArc(0.5f, 1).from, 5);
        Assert.Equal(-PI / 2f + 0.5f, cRot.getKickArc(0.5f, -1).to, 5);
    }
}
