using System.Runtime.InteropServices;

namespace ME;

/// <summary>The ball as a time line of flights. Every kick cuts off what was to come after it and raises an alert for everyone.</summary>
public sealed class cBall
{
    private readonly cMatch match;

    /// <summary>The flights in the order of their starts, from a ball at rest on the centre spot.</summary>
    private SectionList<p3d> sections = new();

    /// <summary>The last answer to where a free ball is, kept because everyone on the pitch asks for the same moment.</summary>
    private (float now, float time, v3d pos) asked = Nothing;

    private static readonly (float, float, v3d) Nothing = (float.NaN, 0f, default);

    public cBall(cMatch match)
    {
        this.match = match;
        v3d centre = default;
        sections.Add(new(match.sim, ref centre, default));
    }

    /// <summary>The newest flight.</summary>
    public ref readonly p3d currentP3d => ref sections.Last;

    /// <summary>When the ball was last kicked.</summary>
    public float kickTime { get; private set; }

    /// <summary>The points of the flight that was last looked ahead along, <see cref="posListLength"/> of them.</summary>
    public v3d[] posList { get; } = new v3d[600];

    public int posListLength { get; set; }

    /// <summary>The person who will carry the ball from the next kick on; null leaves it free.</summary>
    public cPerson? player { get; set; }

    /// <summary>Where the ball is at the start and at the end of the state being made.</summary>
    public v3d startPosition;
    public v3d stateEndPosition;

    public void initState() => move(default);

    /// <summary>Lays the ball down somewhere.</summary>
    public void move(v3d pos) => kickP3d(pos, default, false, false);

    /// <summary>Stops the ball on the ground where it is.</summary>
    public void stop() => move(v3d.flattenZ(getPosition(0f)));

    public void kickP3d(v3d pos, v3d vel, bool checkGoal, bool checkSides) => kick(new(match.sim, ref pos, vel), checkGoal, checkSides);

    /// <summary>Sends the ball on a flight, and works out its bounces unless it has them already.</summary>
    public void kick(p3d projectile, bool checkGoal, bool checkSides)
    {
        chopEnd(projectile.t);
        if (projectile.SectionCount == 0)
            projectile.preCalcSections(checkGoal, checkSides);
        projectile.player = player;
        sections.Add(projectile);
        asked = Nothing;
        kickTime = match.time;
        cPerson.sendAlert(match, alerts.BALL_KICKED, kickTime);
    }

    /// <summary>Saves the flights from a match time on, because a later kick may cut them off.</summary>
    public void Keep(cBallLine line, float time)
    {
        line.flights.Clear();
        line.flights.AddRange(sections.From(time));
        line.kickTime = kickTime;
        line.player = player;
    }

    public void Restore(cBallLine line, float time)
    {
        sections.Restore(CollectionsMarshal.AsSpan(line.flights), time);
        asked = Nothing;
        kickTime = line.kickTime;
        player = line.player;
    }

    /// <summary>Drops the flights that start after a match time.</summary>
    public void chopEnd(float time)
    {
        asked = Nothing;
        while (sections.Count > 0 && time < sections.Last.t)
            sections.RemoveLast();
    }

    /// <summary>Drops the flights that are over by a match time.</summary>
    public bool chopStart(float time)
    {
        asked = Nothing;
        return sections.DropBefore(time);
    }

    /// <summary>The flight in force at a match time. A ball that is laid down or kicked now is already there.</summary>
    public ref readonly p3d findSection(float t) => ref sections[sections.IndexAt(t)];

    public v3d getPosition(float time) => asked.time == time && asked.now == match.simTime ? asked.pos : Locate(time);

    public v3d getVelocity(float time)
    {
        ref readonly var flight = ref findSection(match.simTime + time);
        return flight.player is { } owner ? owner.getBallVel(time) : flight.velocity(time);
    }

    /// <summary>The person who carries the ball.</summary>
    public cPerson? getPlayer(float time) => findSection(match.simTime + time).player;

    private v3d Locate(float time)
    {
        float now = match.simTime;
        ref readonly var flight = ref findSection(now + time);
        if (flight.player is { } owner)
            return owner.getBallPos(time);
        asked = (now, time, flight.position(time));
        return asked.pos;
    }

    public v3d getPositionAbs(float time)
    {
        using (match.sim.At(0f))
            return getPosition(time);
    }

    public v3d getVelocityAbs(float time)
    {
        using (match.sim.At(0f))
            return getVelocity(time);
    }

    public cPerson? getPlayerAbs(float time) => findSection(time).player;

    public float maxHeight(float time) => currentP3d.maxHeight(time);
}
