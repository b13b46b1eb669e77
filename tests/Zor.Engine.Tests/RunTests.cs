namespace ME.Tests;

public class RunTests
{
    private const float Step = 0.0005f;

    private readonly SimTime sim = new();

    public static TheoryData<float, float, float, float> Starts =>
        new()
        {
            // The target, then the speed at the start.
            { 20f, 0f, 0f, 0f },
            { 20f, 5f, 4f, -3f },
            { -12f, 9f, 5f, 0f },
            { 3f, -2f, 7f, 2f },
            { 40f, 30f, -6f, 5f },
        };

    [Theory]
    [MemberData(nameof(Starts))]
    public void RunsMatchTheirOwnAccelerationInSmallSteps(float x, float y, float vx, float vy)
    {
        foreach (int plan in new[] { 0, 1, 2 })
        {
            var run = Start(vx, vy);
            v3d target = new(x, y);
            float taken = plan switch
            {
                0 => run.moveTo(target, 8f, 9f),
                1 => run.moveToX(target, 0f, 8f, 9f),
                _ => run.moveToTime(target, 5f, 9f),
            };
            Assert.Equal(taken, run.stop - sim.now, 3);
            AssertMatchesSmallSteps(run);
            Assert.True(v3d.dist(run.endPosition(), target) < 0.1f, $"plan {plan} ends at {run.endPosition()} instead of {target}");
            if (plan == 1)
                Assert.True(MathF.Abs(v3d.dot(run.endVelocity(), v3d.normalize(target))) < 0.1f, $"arrives with {run.endVelocity()}");
        }
    }

    [Fact]
    public void AStandingManSetsOffAndGoesOnBeyondHisPlan()
    {
        var run = Start(0f, 0f);
        run.moveTo(new(10f, 0f), 5f, 9f);
        Assert.Equal(1f, run.velocity(0f).vx, 3);
        Assert.Equal(15f, run.positionAbs(run.stop + 1f).vx, 3);
    }

    [Fact]
    public void ASpeedOnABorderBelongsToTheSectionThatEnds()
    {
        var run = new cNewRun(sim);
        run.addSection(1f, default, new(2f, 0f));
        run.addSection(1f, new(2f, 0f), new(5f, 0f));
        run.addSection(1f, new(7f, 0f), default);
        Assert.Equal(5f, run.velocityAbs(2f).vx);
        Assert.Equal(7f, run.positionAbs(2f).vx);
        Assert.Equal(0f, run.velocityAbs(2.001f).vx);
    }

    [Fact]
    public void LongLinesAnswerForEveryMomentAndForgetTheirFront()
    {
        var run = new cNewRun(sim);
        for (int i = 0; i < 500; i++)
            run.addSection(1f, new(i, 0f), new(1f, 0f));
        for (float t = 0.25f; t < 499f; t += 7.5f)
            Assert.Equal(t, run.positionAbs(t).vx, 3);
        Assert.True(run.chopStart(100.5f));
        Assert.Equal(100f, run.sections[0].t);
        Assert.Equal(250.5f, run.positionAbs(250.5f).vx, 3);
        run.chopEnd(-5f);
        Assert.Equal(1, run.sections.Count);
    }

    [Fact]
    public void CuttingToAMomentDriftsOnOnlyWhereThePlanEndedEarlier()
    {
        var run = Start(3f, 0f);
        Assert.False(run.syncToLiveTime(run.stop));
        Assert.True(run.syncToLiveTime(run.stop + 2f));
        Assert.Equal(run.stop, sim.now + 2f);
        Assert.Equal(3f, run.endVelocity().vx);
    }

    [Fact]
    public void ARunOfOneStateStandsAfterItsEnd()
    {
        var run = new cRun();
        v3d vel = default;
        run.moveTo(default, new(10f, 0f), ref vel, 5f, 9f);
        Assert.Equal(1f, vel.vx);
        Assert.Equal(10f, run.position(run.stop + 5f).vx, 3);
        Assert.True(run.stopAtEnd(9f));
        Assert.Equal(0f, v3d.length(run.velocity(run.stop)), 3);
        Assert.Equal(10f, run.position(run.stop).vx, 1);

        float rest = run.stop - 0.5f;
        v3d then = run.position(0.5f);
        Assert.True(run.chopStart(0.5f));
        Assert.Equal((rest, then), (run.stop, run.position(0f)));
        Assert.False(run.chopStart(rest));
    }

    [Fact]
    public void WhoHasToTurnRoundSetsOffFasterRatherThanRunFasterThanAMan()
    {
        var run = new cRun();
        run.moveToTime(default, new(29f, 0f), new(-2f, 0f), 3f, 8f);
        Assert.Equal((29f, Speeds.sprintSpeed), (run.position(3f).vx, run.velocity(3f).vx));
    }

    [Fact]
    public void AScaledRunTakesTheSamePath()
    {
        var run = new cRun();
        run.moveToTime(default, new(10f, 4f), new(2f, -1f), 4f, 9f);
        v3d halfway = run.position(2f);
        run.scale(1.5f);
        Assert.Equal(6f, run.stop);
        Assert.True(v3d.dist(halfway, run.position(3f)) < 0.001f);
    }

    private cNewRun Start(float vx, float vy)
    {
        sim.now = 1.5f;
        var run = new cNewRun(sim, default, sim.now);
        run.sections[0] = new(sim.now, default, new(vx, vy), default);
        return run;
    }

    private void AssertMatchesSmallSteps(cNewRun run)
    {
        v3d pos = run.position(0f),
            vel = run.velocity(0.0001f);
        int steps = 0;
        for (float t = sim.now; t < run.stop; t = sim.now + ++steps * Step)
        {
            v3d acc = run.acceleration(t - sim.now + Step / 2f);
            pos += vel * Step + acc * (Step * Step / 2f);
            vel += acc * Step;
            if (steps % 200 == 0)
                Assert.True(v3d.dist(pos, run.positionAbs(t + Step)) < 0.03f, $"{t}: {pos} instead of {run.positionAbs(t + Step)}");
        }
    }
}
