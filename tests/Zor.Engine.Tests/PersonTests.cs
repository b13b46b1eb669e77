namespace ME.Tests;

public class PersonTests
{
    private readonly Pitch pitch = new();

    public static TheoryData<float, float, float, float> WaysPastAGoal =>
        new()
        {
            { 40f, 0f, 55f, 0f },
            { 45f, 3f, 56f, -2f },
            { 53f, 1f, 57f, 1f },
            { 53f, -1f, 40f, 8f },
            { 56f, 0.5f, 53f, 0f },
            { 56f, 7f, 52.8f, 2f },
            { 48f, -9f, 53f, -2f },
            { 53f, -6f, 53f, 6f },
        };

    [Theory]
    [MemberData(nameof(WaysPastAGoal))]
    public void NobodyWalksThroughANetAtEitherEnd(float x, float y, float toX, float toY)
    {
        var lengths = new List<float>();
        foreach (float end in new[] { 1f, -1f })
        {
            foreach (bool continuous in new[] { false, true })
            {
                var man = pitch.Stand(x * end, y * end);
                v3d target = new(toX * end, toY * end);
                float taken = continuous ? man.moveTo(target, 6f) : man.move(target, 1, 6f, 0f, 0f, 1f);
                v3d last = new(x * end, y * end);
                for (float t = 0.02f; t < taken; t += 0.02f)
                {
                    v3d pos = continuous ? man.newRun.position(t) : man.run.position(t);
                    Assert.False(CrossesNet(last, pos), $"end {end}: through the net from {last} to {pos}");
                    last = pos;
                }
                Assert.True(v3d.dist(last, target) < 0.6f, $"end {end}: ends at {last}");
                lengths.Add(taken);
            }
        }
        Assert.Equal(lengths[0], lengths[2], 2);
        Assert.Equal(lengths[1], lengths[3], 2);
    }

    [Fact]
    public void TheFirstRunOfAStateWins()
    {
        var man = pitch.Stand(0f, 0f);
        cRun before = man.run;
        Assert.True(man.move(new(10f, 0f), 1, 5f, 0f, 0f, 1f) > 0f);
        cRun first = man.run;
        float effort = man.effort;
        Assert.Equal(0f, man.move(new(-10f, 0f), 1, 9f, 0f, 0f, 1f));
        Assert.Equal((first, before, effort), (man.run, man.oldRun, man.effort));
        man.removeRun();
        Assert.Equal(before, man.run);
        Assert.Equal(0.1f, man.move(new(3f, 4f, 2f), 0, 0f, 0f, 0f, 1f));
        Assert.Equal(new v3d(3f, 4f), man.startPosition);
    }

    [Theory]
    [InlineData(0f, 10f, 1f, false)]
    [InlineData(0f, 10f, 2f, true)]
    [InlineData(8f, 1f, 1f, false)]
    [InlineData(8f, 8f, 1f, true)]
    public void APointIsReachedNeitherTooLateNorTooEarly(float speed, float distance, float time, bool reached)
    {
        var man = pitch.Stand(0f, 0f, speed);
        Assert.Equal(reached, man.interceptPoint(new(distance, 0f), time, 0f, 0f));
        Assert.Equal(reached, man.interceptPointNew(new(distance, 0f), time, 0f));
    }

    [Fact]
    public void ALaterSpellOfTheSameKindExtendsTheFirst()
    {
        var man = pitch.Stand(0f, 0f);
        man.setIndependent(indyTypes.SLIDING, 0f, 1.2f);
        man.setIndependent(indyTypes.SLIDING, 0.5f, 2f);
        Assert.Equal(indyTypes.SLIDING, man.getIndyType(1.5f));
        Assert.False(man.isIndependent(2f));
    }

    [Fact]
    public void ALoadedPersonGoesOnAsHeWas()
    {
        var man = pitch.Stand(0f, 0f);
        man.move(new(10f, 0f), 1, 5f, 0f, 0f, 1f);
        var saved = new cPersonState();
        man.saveState(saved);
        v3d then = man.run.position(1f);
        man.run.chopStart(1f);
        man.loadState(saved);
        man.run.chopStart(0.5f);
        man.loadState(saved);
        Assert.Equal(then, man.run.position(1f));
    }

    private static bool CrossesNet(v3d from, v3d to)
    {
        // The back net and the two side nets of both goals, without any thickness.
        foreach (float end in new[] { 1f, -1f })
        {
            v3d front = new(52f * end, 3.66f),
                back = new(53.8f * end, 3.66f);
            v3d front2 = new(52f * end, -3.66f),
                back2 = new(53.8f * end, -3.66f);
            if (
                cGameutil.AreLinesIntersecting(from, to, front, back, true)
                || cGameutil.AreLinesIntersecting(from, to, back, back2, true)
                || cGameutil.AreLinesIntersecting(from, to, front2, back2, true)
            )
                return true;
        }
        return false;
    }
}
