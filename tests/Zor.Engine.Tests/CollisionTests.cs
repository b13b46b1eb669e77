using Xunit;

namespace ME.Tests;

/// <summary>Players who would overlap are shown half a metre apart.</summary>
public class CollisionTests
{
    private readonly Pitch pitch = new();
    private readonly cPlayerCollision collision = new();

    /// <summary>How far the first of two players is shown from his true position; the other one moves as far the other way.</summary>
    [Theory]
    [InlineData(0f, 0.2f, 3f, -0.15f)]
    [InlineData(0f, 0.2f, 0f, -0.15f)]
    [InlineData(0.3f, 0f, 3f, -0.2f)]
    [InlineData(0.4f, 0.4f, 3f, 0f)]
    public void Two_men_make_way_across_their_path(float x, float y, float speed, float offset)
    {
        var (a, b) = (Show(0f, 0f, speed), Show(x, y, -speed));
        collision.update(0f);
        Assert.Equal(offset, a.collisionInfo.offset.vy, 0.001f);
        Assert.Equal(-a.collisionInfo.offset, b.collisionInfo.offset);
    }

    [Fact]
    public void They_stay_half_a_metre_apart_on_their_sides_while_they_pass()
    {
        var (a, b) = (Show(-0.4f, 0.02f, 3f), Show(0f, 0f, -3f));
        collision.update(0f);
        float side = MathF.Sign(a.collisionInfo.offset.vy);
        for (float x = -0.4f; x < 0.4f; x += 0.1f)
        {
            // The two paths cross while the players are kept apart.
            a.livePosition = new(x, -0.1f * x - 0.02f);
            collision.update(0f);
            v3d between = a.livePosition + a.collisionInfo.offset - b.livePosition - b.collisionInfo.offset;
            Assert.Equal(0.5f, v3d.length(between), 0.001f);
            Assert.Equal(side, MathF.Sign(between.vy));
        }
    }

    [Fact]
    public void They_keep_to_their_side_until_they_part()
    {
        var (a, b) = (Show(0f, 0.01f, 3f), Show(0.2f, 0f, -3f));
        collision.update(0f);
        float side = MathF.Sign(a.collisionInfo.offset.vy);
        a.livePosition = new(0.1f, -0.01f);
        collision.update(0f);
        Assert.Equal(side, MathF.Sign(a.collisionInfo.offset.vy));

        b.livePosition = new(5f, 0f);
        collision.update(0f);
        Assert.Equal(default, a.collisionInfo.offset);
        b.livePosition = new(0.2f, 0f);
        collision.update(0f);
        Assert.Equal(-side, MathF.Sign(a.collisionInfo.offset.vy));
    }

    private Pitch.Man Show(float x, float y, float speed)
    {
        var man = pitch.Stand(x, y, speed);
        man.livePosition = new(x, y);
        collision.addPerson(man);
        return man;
    }
}
