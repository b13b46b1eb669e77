/*
 * Tests p3d, which works out the path of a ball as a list of sections and then gives its position
 * at any time. Kick makes a flight and prepares its sections; the tests compare it with a
 * simulation in small steps, with look-ups of eight moments at once, and with the limits set by
 * nets and walls. Where both goals are tested, x is multiplied by the end, 1 or -1. The random
 * kicks use a fixed seed, so a failure can be repeated.
 */
using System.Runtime.Intrinsics;

namespace ME.Tests;

public class FlightTests
{
    private readonly SimTime sim = new();

    [Fact]
    public void ALobBouncesWithHalfItsHeightAndMostOfItsSpeed()
    {
        var lob = Kick(default, new(10f, 0f, 10f));
        // A ball kicked up at 10 m/s is back on the ground after 2 * 10 / 9.81 = 2.04 s, where
        // section 1 begins. The last argument is a number of decimals, not a tolerance.
        Assert.Equal(20f / 9.81f, lob[1].t, 3);
        // The bounce halves the upward speed, so the next arc rises to 1.27 m after 5.1 m. The
        // horizontal speed keeps nine tenths.
        Assert.Equal(5f, lob[1].vel.vz, 3);
        Assert.Equal(0.9f * lob.preCalcVelocity(lob[1].t).vx, lob[1].vel.vx, 3);
        Assert.Equal(7, lob.SectionCount);
        Assert.Equal(1, Kick(default, default).SectionCount);
    }

    [Theory]
    [InlineData(0f, 0f, 0f, 15f, 4f, 12f)]
    [InlineData(0f, 0f, 0f, 20f, 0f, 0f)]
    [InlineData(10f, 5f, 1.5f, -12f, 9f, 3f)]
    public void FlightsMatchTheBallsForcesInSmallSteps(float x, float y, float z, float vx, float vy, float vz)
    {
        const float step = 0.0002f;
        var flight = Kick(new(x, y, z), new(vx, vy, vz));
        v3d pos = new(x, y, z),
            vel = new(vx, vy, vz);
        // A ball that starts on the ground without upward speed rolls from the beginning, with
        // twice the drag of a flying one.
        bool rolls = vz == 0f && z == 0f;
        // 30000 steps of 0.0002 s make 6 seconds.
        for (int i = 0; i < 30000; i++)
        {
            float drag = rolls ? 0.5f : 0.25f;
            v3d before = vel;
            vel = new(vel.vx * (1f - drag * step), vel.vy * (1f - drag * step), rolls ? 0f : vel.vz - 9.81f * step);
            // The mean of the old and new velocity keeps the error of a step small.
            pos += (before + vel) * (step / 2f);
            // The test for falling keeps a ball that has just bounced from bouncing again in the
            // next step.
            if (!rolls && pos.vz <= 0f && vel.vz < 0f)
            {
                vel = new(vel.vx * 0.9f, vel.vy * 0.9f, -vel.vz * 0.5f);
                pos.vz = 0f;
                // This is the height that the next arc would reach, v² / 2g. Below 5 cm, or about
                // 1 m/s upwards, the ball stops bouncing and rolls.
                if (vel.vz * vel.vz / 19.62f < 0.05f)
                {
                    rolls = true;
                    vel.vz = 0f;
                }
            }
            // Compares every 0.2 s; the simulation is then at the end of step i, which is why the
            // time uses i + 1.
            if (i % 1000 == 999)
                Assert.True(
                    v3d.dist(pos, flight.position((i + 1) * step)) < 0.08f,
                    $"{i * step}: {pos} instead of {flight.position((i + 1) * step)}"
                );
        }
    }

    /// <summary>
    /// Players who run for the ball look up eight moments at once, and must get the same positions as from single look-ups.
    /// </summary>
    [Theory]
    [InlineData(0f, 15f, 4f, 12f)]
    [InlineData(0f, 20f, -3f, 0f)]
    [InlineData(1.5f, -12f, 9f, 3f)]
    public void EightMomentsAtOnceShowTheSameBallAsOneByOne(float z, float vx, float vy, float vz)
    {
        var flight = Kick(new(10f, 5f, z), new(vx, vy, vz));
        for (float from = 0f; from < 8f; from += 0.11f)
        {
            // Eight moments a thirtieth of a second apart, starting at from.
            var times = Vector256.Create(from) + Vector256<float>.Indices * 0.0333333f;
            var (x, y, height) = flight.Positions(times);
            // No tolerance is given: both ways of looking up must agree exactly.
            for (int i = 0; i < Vector256<float>.Count; i++)
                Assert.Equal(flight.position(times[i]), new v3d(x[i], y[i], height[i]));
        }
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(-1f)]
    public void AGoalStaysInTheNet(float end)
    {
        foreach (v3d velocity in new v3d[] { new(25f, 1f, 1f), new(12f, 6f, 0f), new(15f, -2f, 6f), new(30f, 0f, 4f) })
        {
            // The shot starts at the goal line between the posts. For 20 s it may come back out no
            // farther than 1 m and must not pass the back, side or roof.
            var shot = Kick(new(52f * end, 1.5f, 0.8f), new(velocity.vx * end, velocity.vy, velocity.vz), true, true);
            for (float t = 0f; t < 20f; t += 0.05f)
            {
                v3d pos = shot.position(t);
                Assert.True(
                    pos.vx * end is > 51f and < 53.9f && MathF.Abs(pos.vy) < 3.8f && pos.vz < 2.5f,
                    $"{velocity}: at {pos} after {t}"
                );
            }
        }
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(-1f)]
    public void ABallFromOutsideStaysOutOfTheNet(float end)
    {
        // Kicks into the side net, onto the roof softly and hard, over the goal, and from behind.
        (v3d pos, v3d vel)[] kicks =
        [
            (new(52f, 6f), new(3f, -15f)),
            (new(52f, 0f, 2.6f), new(2f, 0f, 0.2f)),
            (new(52f, 1f, 6f), new(0.8f, 0f, -2f)),
            (new(52f, 0f, 4f), new(20f, 0f, 3f)),
            (new(56f, 1f), new(-12f, 0f)),
            (new(53f, 1f, 2.6f), new(0f, 0f)),
        ];
        foreach (var (pos, vel) in kicks)
        {
            var flight = Kick(new(pos.vx * end, pos.vy, pos.vz), new(vel.vx * end, vel.vy, vel.vz), true, true);
            for (float t = 0f; t < 20f; t += 0.02f)
            {
                v3d at = flight.position(t);
                // This box is a little smaller than the goal, so a ball that touches the netting
                // from outside is not counted as in it.
                bool inside = at.vx * end is > 52.1f and < 53.7f && MathF.Abs(at.vy) < 3.6f && at.vz < 2.3f;
                Assert.False(inside, $"{vel} from {pos}: in the net at {at} after {t}");
            }
        }
    }

    /// <summary>Into corners, along the netting, up into the roof: no net lets a ball through.</summary>
    [Fact]
    public void NoNetLetsABallThrough()
    {
        var rand = new cRand(5);
        for (int i = 0; i < 3000; i++)
        {
            int end = i % 2 == 0 ? 1 : -1;
            // Together with the end this gives four kinds of kick in turn: into the net and from
            // outside it, at both goals.
            bool goal = i % 4 < 2;
            v3d from = new(52f * end, rand.minMax(-3.55f, 3.55f), goal ? rand.minMax(0f, 2.3f) : rand.minMax(2.6f, 5f));
            // Six in ten of the outside kicks start beside the net instead of above it, on the
            // same side as the first draw.
            if (!goal && rand.Float() < 0.6f)
                from = new(from.vx, MathF.CopySign(rand.minMax(3.8f, 9f), from.vy), rand.minMax(0f, 3f));
            v3d vel = new(end * rand.minMax(0.5f, 30f), rand.minMax(-15f, 15f), rand.minMax(-6f, 8f));
            var flight = Kick(from, vel, true, true);
            bool? wasInside = null;
            for (float t = 0f; t < 5f; t += 0.01f)
            {
                v3d pos = flight.position(t);
                // Both goals and both sides are mirrored onto one quarter, so IsInside needs a
                // single set of limits.
                bool? inside = IsInside(new(pos.vx * end, MathF.Abs(pos.vy), pos.vz), wasInside);
                // Only a direct change between inside and outside is an error. A ball that comes
                // out at the front gives null in between and may then go over or round the goal.
                Assert.False(
                    inside != wasInside && inside is not null && wasInside is not null,
                    $"through the net at {pos}, from {from} with {vel}"
                );
                wasInside = inside;
            }
        }

        // In front of the goal the ball is neither inside nor outside; within the thickness of the netting the last answer holds.
        static bool? IsInside(v3d p, bool? before)
        {
            if (p.vx < 52f)
                return null;
            if (p.vx is > 52.02f and < 53.74f && p.vy < 3.6f && p.vz < 2.38f)
                return true;
            // A ball at x 53.8, y 1 and height 1 is within the back netting: beyond 53.74 but not
            // beyond 53.88, so it keeps the answer it had before.
            return p.vx > 53.88f || p.vy > 3.74f || p.vz > 2.52f ? false : before;
        }
    }

    [Theory]
    [InlineData(1f)]
    [InlineData(-1f)]
    public void ABallOverTheGoalFliesOn(float end)
    {
        // Also when it flies at an angle over the line on which the side net stands.
        foreach (v3d from in new v3d[] { new(52f * end, 0f, 4f), new(52f * end, 5f, 5f) })
        {
            // From y 5 the sideways speed is -10, which takes the ball inwards across the line of
            // the side net while it is above the goal.
            var flight = Kick(from, new(20f * end, from.vy * -2f, 2f), true, true);
            Assert.Equal(0f, flight[1].pos.vz, 2);
            Assert.True(flight[1].pos.vx * end > 55f, $"comes down at {flight[1].pos}");
        }
    }

    /// <summary>The calculation uses endless planes, but a net ends at its edges.</summary>
    [Fact]
    public void BesideTheGoalNothingStopsTheBall()
    {
        // This ball crosses the plane of the back net more than 10 m beside the goal. Unhindered
        // it rolls about 8 m back, to x 47.
        var flight = Kick(new(55f, -15f), new(-4f, -6f), true, true);
        Assert.True(flight.position(10f).vx < 51f, $"stops at {flight.position(10f)}");
        // This one runs along just in front of the goal line and crosses the planes of both side
        // nets without touching either.
        flight = Kick(new(51.9f, 12f), new(0.01f, -20f), true, true);
        Assert.True(flight.position(10f).vy < -10f, $"stops at {flight.position(10f)}");
    }

    [Fact]
    public void WallsKeepTheBallInTheGround()
    {
        var rand = new cRand(5);
        for (int i = 0; i < 2000; i++)
        {
            // Even numbers start near a goal line and odd ones near a touchline, with the sign
            // changing so that all four edges get their share.
            v3d from =
                i % 2 == 0
                    ? new(MathF.CopySign(51.9f, i % 4 - 1f), rand.minMax(-39f, 39f))
                    : new(rand.minMax(-52f, 52f), MathF.CopySign(38.9f, i % 4 - 2f));
            v3d vel = rand.randXY(rand.minMax(10f, 40f));
            // The random direction is turned outwards, so the ball leaves the pitch and heads for
            // the wall behind that edge.
            vel =
                i % 2 == 0
                    ? new(MathF.CopySign(vel.vx, from.vx), vel.vy, rand.minMax(0f, 14f))
                    : new(vel.vx, MathF.CopySign(vel.vy, from.vy), rand.minMax(0f, 14f));
            var flight = Kick(from, vel);
            for (float t = 0f; t < 12f; t += 0.1f)
            {
                v3d pos = flight.position(t);
                // The limits in y are not symmetrical: the space on the negative side is deeper.
                Assert.True(MathF.Abs(pos.vx) < 75.8f && pos.vy is > -67.4f and < 62.8f, $"from {from} with {vel}: at {pos}");
            }
        }
    }

    [Fact]
    public void AStartBelowTheGroundIsLiftedForTheCallerToo()
    {
        v3d pos = new(1f, 2f, -0.5f);
        // The position is passed by ref, so the caller sees its height corrected from -0.5 to 0.
        // The fall of 4 m/s becomes a bounce of 2 m/s upwards.
        var flight = new p3d(sim, ref pos, new(0f, 0f, -4f));
        Assert.Equal((0f, 2f), (pos.vz, flight.kickVelocity.vz));
    }

    /// <summary>
    /// Here pos is a copy, so a lifted start does not reach the test. The sections are calculated
    /// before the flight is returned, ready for looking up; goal and sides decide what the
    /// calculation takes into account.
    /// </summary>
    private p3d Kick(v3d pos, v3d vel, bool goal = false, bool sides = false)
    {
        var flight = new p3d(sim, ref pos, vel);
        flight.preCalcSections(goal, sides);
        return flight;
    }
}
