namespace ME;

/// <content>Cutting a flight into sections.</content>
public partial struct p3d
{
    private const float GoalLine = 52f;
    private const float Touchline = 39f;
    private const float Bar = 2.44f;

    /// <summary>The acceleration of a ball down the sloping roof of a net, and how far over the edge it has to be to fall.</summary>
    private const float RoofPull = 1.7f;
    private const float RoofEdge = 0.05f;

    /// <summary>How far from the bar a ball is surely above or below the roof.</summary>
    private const float RoofThickness = 0.001f;

    /// <summary>Low boards round the pitch, which the ball flies over above a metre.</summary>
    private static readonly Plane[] boards = Enclosure(55.7f, -47.3f, 42.7f);

    private static readonly Plane[] stands = Enclosure(75.7f, -67.3f, 62.7f);

    /// <summary>Works out every bounce. A ball struck outwards near a line always meets nets and walls.</summary>
    public void preCalcSections(bool checkGoal, bool checkSides)
    {
        if (IsLeaving(kickPosition.vx, kickVelocity.vx, GoalLine) || IsLeaving(kickPosition.vy, kickVelocity.vy, Touchline))
            checkGoal = checkSides = true;
        cCurveSection hop = Kick;
        sections[0] = hop;
        SectionCount = 1;
        if (hop.force.vz >= 0f)
            return;

        bool onGround = false,
            settled = false;
        for (int n = 0; n <= MostBounces && !settled; n++)
        {
            float time = HopTime(hop);
            if (!(time > 0f))
                return;
            v3d landing = PositionAfter(hop, time);
            var hit = checkGoal ? HitNet(hop, landing) : cHitRes.None;
            if (checkSides && !hit.IsHit)
                hit = HitWall(hop, landing);
            settled = onGround && !hit.IsHit && (checkGoal || checkSides);

            v3d vel;
            if (hit.IsHit)
            {
                time = hit.minTime;
                vel = VelocityAfter(hop, time);
                vel += hit.minNorm * (v3d.dot(vel, hit.minNorm) * hit.restitution);
            }
            else
            {
                vel = VelocityAfter(hop, time);
                if (!onGround)
                    vel = new(vel.vx * BounceAlong, vel.vy * BounceAlong, -vel.vz * BounceUp);
            }

            v3d pos = hit.IsHit ? PositionAfter(hop, time) : landing,
                force = new(0f, 0f, hop.force.vz);
            if (hit.minNorm.vz != 0f)
                pos.vz = Bar;
            if (hit.rollsOff)
            {
                hop = RollOffRoof(new(hop.t + time, pos, vel, force));
                continue;
            }
            if (n == MostBounces || (pos.vz < 0.05f && new cCurveSection(0f, pos, vel, force).maxHeight() < 0.05f))
            {
                vel.vz = 0f;
                pos.vz = 0f;
                onGround = true;
            }
            if (pos.vz <= 0f && vel.vz <= 0f)
                force.vz = 0f;
            hop = new(hop.t + time, pos, vel, force);
            sections[SectionCount++] = hop;
        }
    }

    /// <summary>Adds a section that was worked out elsewhere.</summary>
    public void AddSection(in cCurveSection section) => sections[SectionCount++] = section;

    /// <summary>Takes over the bounces of another flight.</summary>
    public void TakeSections(in p3d other) => (sections, SectionCount) = (other.sections, other.SectionCount);

    /// <summary>Whether a ball touches the boards or the stands.</summary>
    public static bool IsAtWall(v3d pos)
    {
        return IsAt(boards, pos) || IsAt(stands, pos);

        static bool IsAt(Plane[] walls, v3d pos) => Array.Exists(walls, wall => MathF.Abs(wall.Height(pos)) < 0.05f);
    }

    /// <summary>Lets the ball run down the roof of a net and over its edge, from where it falls.</summary>
    private cCurveSection RollOffRoof(in cCurveSection contact)
    {
        float sign = contact.pos.vx < 0f ? -1f : 1f,
            drag = airFriction / mass;
        var net = new GoalNet(sign, outside: true);
        float speed = MathF.Max(contact.vel.vx * sign, 0f),
            toBack = net.BackX + RoofEdge - contact.pos.vx * sign;
        float way = (MathF.Sqrt(speed * speed + 2f * RoofPull * toBack) - speed) / RoofPull;
        if (contact.vel.vy != 0f)
            way = MathF.Min(way, (net.SideEdge + RoofEdge - contact.pos.vy * MathF.Sign(contact.vel.vy)) / MathF.Abs(contact.vel.vy));
        float time = -Trig.Log(1f - drag * way) / drag;

        cCurveSection slide = new(
            contact.t,
            new(contact.pos.vx, contact.pos.vy, Bar),
            new(speed * sign, contact.vel.vy),
            new(RoofPull * sign, 0f)
        );
        sections[SectionCount++] = slide;
        cCurveSection fall = new(slide.t + time, PositionAfter(slide, time), VelocityAfter(slide, time), contact.force);
        sections[SectionCount++] = fall;
        return fall;
    }

    private static bool IsLeaving(float pos, float vel, float line) => MathF.Abs(pos) > line - 0.25f && pos * vel > 0f;

    /// <summary>How long a hop lasts: until the ball lands, or has rolled out.</summary>
    private readonly float HopTime(in cCurveSection hop)
    {
        if (hop.vel.vz == 0f && hop.pos.vz <= 0f)
            return MathF.Max(0f, -Trig.Log(0.01f / v3d.getLengthXY(hop.vel)) * mass / friction);
        return DownTo(hop, 0f, MathF.Max(hop.pos.vz, 0f));
    }

    /// <summary>How long a hop takes for a share of its way over the ground; a rolling ball may not get that far.</summary>
    private readonly float TimeTo(float share, in cCurveSection hop, v3d landing)
    {
        float drag = (hop.vel.vz == 0f && hop.pos.vz == 0f ? friction : airFriction) / mass;
        float left = 1f - drag * share * v3d.distXY(landing, hop.pos) / v3d.getLengthXY(hop.vel);
        return left > 0.00001f ? -Trig.Log(left) / drag : float.PositiveInfinity;
    }

    /// <summary>The earlier moment at which a rising hop passes a height.</summary>
    private static float UpTo(in cCurveSection hop, float height)
    {
        float v = hop.vel.vz,
            g = hop.force.vz;
        return (MathF.Sqrt(v * v + 2f * g * (height - hop.pos.vz)) - v) / g;
    }

    /// <summary>The later moment at which a hop passes a height, not a number when it never does.</summary>
    private static float DownTo(in cCurveSection hop, float height, float from)
    {
        float v = hop.vel.vz,
            g = hop.force.vz;
        return -v / g - MathF.Sqrt(v * v + 2f * g * (height - from)) / g;
    }

    /// <summary>The first face of a net in the way: back, sides or roof, from whichever side the ball comes.</summary>
    private readonly cHitRes HitNet(in cCurveSection hop, v3d landing)
    {
        var hit = cHitRes.None;
        float sign = landing.vx < 0f ? -1f : 1f;
        if (landing.vx * sign < GoalLine && hop.pos.vx * sign < GoalLine)
            return hit;
        bool inside = IsInNet(hop, landing, sign);
        var net = new GoalNet(sign, !inside);
        for (int i = 0; i < 3; i++)
        {
            var plane = net[i];
            if (!plane.IsEntered(hop.pos, landing, out float share) || TimeTo(share, hop, landing) is var then && then >= hit.minTime)
                continue;
            v3d pos = PositionAfter(hop, then);
            if (pos.vz <= Bar && net.Covers(pos))
                hit = new(then, plane.normal, MathF.Abs(pos.vy) > 2.66f || pos.vz > 2f ? -1.05f : -1.02f);
        }

        if (inside)
        {
            float up = hop.vel.vz > 0f ? UpTo(hop, Bar) : float.NaN;
            return up < hit.minTime && net.Covers(PositionAfter(hop, up)) ? new(up, new(0f, 0f, -1f), -1.02f) : hit;
        }
        float top = hop.pos.vz + (hop.vel.vz > 0f ? hop.maxHeight() : 0f);
        float down = top > Bar + RoofThickness ? DownTo(hop, Bar, hop.pos.vz) : float.NaN;
        if (!(down < hit.minTime) || !net.Covers(PositionAfter(hop, down)))
            return hit;
        // A ball that comes down softly stays on the roof, which slopes to the back.
        return new(down, new(0f, 0f, 1f), -1.2f, rollsOff: VelocityAfter(hop, down).vz > -1f);
    }

    /// <summary>Whether the ball is in the net already or comes into it through the mouth.</summary>
    private readonly bool IsInNet(in cCurveSection hop, v3d landing, float sign)
    {
        if (hop.pos.vx * sign >= GoalLine)
            return GoalNet.IsInside(hop.pos, hop.vel);
        float onLine = TimeTo((GoalLine * sign - hop.pos.vx) / (landing.vx - hop.pos.vx), hop, landing);
        return onLine < float.PositiveInfinity && GoalNet.IsMouth(PositionAfter(hop, onLine));
    }

    /// <summary>The boards, which the ball can fly over, or the stands, whichever it gets to first.</summary>
    private readonly cHitRes HitWall(in cCurveSection hop, v3d landing)
    {
        if (MathF.Abs(landing.vx) <= GoalLine && MathF.Abs(landing.vy) <= Touchline)
            return cHitRes.None;
        var low = HitFirst(boards, 1f, hop, landing);
        var high = HitFirst(stands, float.PositiveInfinity, hop, landing);
        return low.minTime <= high.minTime ? low : high;
    }

    private readonly cHitRes HitFirst(Plane[] walls, float height, in cCurveSection hop, v3d landing)
    {
        var hit = cHitRes.None;
        foreach (var wall in walls)
        {
            if (
                wall.IsEntered(hop.pos, landing, out float share)
                && TimeTo(share, hop, landing) is var then
                && then < hit.minTime
                && PositionAfter(hop, then).vz < height
            )
                hit = new(then, wall.normal, -1.2f);
        }
        return hit;
    }

    private static Plane[] Enclosure(float x, float lowY, float highY) =>
        [new(new(x, 0f), new(-1f, 0f)), new(new(-x, 0f), new(1f, 0f)), new(new(0f, lowY), new(0f, 1f)), new(new(0f, highY), new(0f, -1f))];
}
