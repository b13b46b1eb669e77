namespace ME;

/// <summary>The pitch without a match: a ball to kick and a man to send about, on the time lines that matches use.</summary>
public sealed class Practice
{
    /// <summary>How far ahead a kick is followed, and how often it may hit the frame of a goal.</summary>
    private const float LookAhead = 15f;
    private const int MostPosts = 6;

    private readonly cMatch match;
    private readonly List<BallTouch> touches = [];

    public Practice()
    {
        match = new cSoccerEngine(TestMatch.Create(1, ClipTable.BuiltIn), new HeadlessHost()).match;
        match.persons.Clear();
        match.simTime = 0f;
        Man = new PracticeMan(match);
    }

    public cBall Ball => match.ball;

    public PracticeMan Man { get; }

    /// <summary>What the ball has hit since the last kick, in the order of time.</summary>
    public IReadOnlyList<BallTouch> Touches => touches;

    /// <summary>Kicks the ball at a time and follows it to frame, lines, nets and walls.</summary>
    public void Kick(v3d from, v3d velocity, float time)
    {
        touches.Clear();
        match.simTime = time;
        Ball.kickP3d(from, velocity, false, false);
        for (int i = 0; i < MostPosts; i++)
        {
            v3d[] points = Ball.currentP3d.genPoints(Ball, LookAhead, meConst.gTimeStep, true);
            var hit = p3d.collidePoints(points, Ball, Ball.posListLength, true, meConst.gTimeStep, 0f);
            AddBounces(hit?.t ?? float.PositiveInfinity);
            if (hit is null)
                break;
            match.simTime += hit.t;
            touches.Add(new(match.simTime, hit.pPos, KindOf(hit)));
            Ball.kickP3d(hit.pPos, hit.pVel, hit.hitBoundary, hit.hitBoundary);
            if (!hit.hitBoundary)
                continue;
            AddBounces(float.PositiveInfinity);
            break;
        }
        match.simTime = time;
    }

    private void AddBounces(float until)
    {
        ref readonly var flight = ref Ball.currentP3d;
        for (int i = 1; i < flight.SectionCount && flight[i].t < until; i++)
            touches.Add(new(flight.t + flight[i].t, flight[i].pos, KindOf(flight[i])));
    }

    private static BallTouchKind KindOf(cCollisionInfo hit)
    {
        if (!hit.hitBoundary)
            return hit.postIndex == KEY.postsBar ? BallTouchKind.Bar : BallTouchKind.Post;
        return hit.boundaryInfo[0] == 2 ? BallTouchKind.Goal : BallTouchKind.Line;
    }

    private static BallTouchKind KindOf(in cCurveSection section)
    {
        v3d pos = section.pos;
        // A ball that starts upwards from the ground has hit the ground, however near a net or a wall is.
        if (pos.vz < 0.01f && section.vel.vz > 0f)
            return BallTouchKind.Ground;
        if (p3d.IsAtWall(pos))
            return BallTouchKind.Wall;
        if (pos.vz > 2.4f)
            return BallTouchKind.Roof;
        bool atNet = MathF.Abs(pos.vx) > 53.7f || (MathF.Abs(pos.vx) > 52.01f && MathF.Abs(pos.vy) is > 3.6f and < 3.7f);
        return atNet && MathF.Abs(pos.vx) < 53.9f ? BallTouchKind.Net : BallTouchKind.Ground;
    }
}
