namespace ME;

/// <summary>A flight of the ball with its bounces, as a recording keeps it.</summary>
public sealed class RecordedFlight
{
    private readonly SimTime sim = new();
    private p3d flight;

    private RecordedFlight() { }

    public float Start => flight.t;

    /// <summary>The flights of the ball during a state: the one at its start and, if it is another, the one at its end.</summary>
    public static IEnumerable<RecordedFlight> Of(cBall ball, float from, float to)
    {
        var first = ball.findSection(from);
        yield return new RecordedFlight { flight = first };
        var last = ball.findSection(to - 0.0001f);
        if (last.t != first.t)
            yield return new RecordedFlight { flight = last };
    }

    public v3d PositionAt(float time)
    {
        // Flights read the clock of their own match, so this one is set up again on the recording's clock.
        var here = new p3d(sim, ref flight.kickPosition, flight.kickVelocity, flight.kickForce)
        {
            t = flight.t,
            friction = flight.friction,
            airFriction = flight.airFriction,
        };
        here.TakeSections(flight);
        return here.position(MathF.Max(time, flight.t));
    }

    internal void Write(StateWriter stream)
    {
        stream.V3d(flight.kickPosition);
        stream.V3d(flight.kickVelocity);
        stream.Float(flight.friction);
        stream.Float(flight.airFriction);
        stream.Word(flight.SectionCount);
        for (int i = 0; i < flight.SectionCount; i++)
        {
            stream.Float(flight[i].t);
            stream.V3d(flight[i].pos);
            stream.V3d(flight[i].vel);
            stream.V3d(flight[i].force);
        }
        stream.Float(flight.t);
    }

    internal static RecordedFlight Read(StateReader stream)
    {
        var read = new RecordedFlight();
        v3d pos = stream.unsquishV3d();
        var flight = new p3d(read.sim, ref pos, stream.unsquishV3d(), default(v3d))
        {
            friction = stream.unsquishFloat(),
            airFriction = stream.unsquishFloat(),
        };
        int sections = stream.unsquish();
        for (int i = 0; i < sections; i++)
            flight.AddSection(new(stream.unsquishFloat(), stream.unsquishV3d(), stream.unsquishV3d(), stream.unsquishV3d()));
        flight.t = stream.unsquishFloat();
        read.flight = flight;
        return read;
    }
}
