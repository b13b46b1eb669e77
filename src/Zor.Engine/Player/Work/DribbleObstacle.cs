namespace ME;

/// <summary>An opponent in the way of a dribble, in the dribbler's attacking frame.</summary>
/// <param name="way">from the dribbler to him</param>
/// <param name="close">where he will be when a short knock arrives; the next two are the same for longer knocks</param>
public readonly record struct DribbleObstacle(v3d pos, v3d vel, v3d way, v3d close, v3d average, v3d far)
{
    /// <summary>The score of a knock that goes astray.</summary>
    private const float Lost = 0.01f;

    /// <summary>Works out how much room he leaves knocks in a direction, the shortest first.</summary>
    public void CompareWith(Span<DribbleKickOption> knocks, v3d from, v3d direction)
    {
        float towards = 1f - v3d.angleTo(way, direction) / Trig.PI;
        for (int i = 0; i < knocks.Length; i++)
        {
            ref var knock = ref knocks[i];
            v3d then = knock.kickDistance switch
            {
                DribbleKickDistance.CLOSE => close,
                DribbleKickDistance.AVERAGE => average,
                _ => far,
            };
            if (knock.goesOut || CutsOff(from, knock.destination, then, direction))
            {
                knock.kickScore = Lost;
            }
            else
            {
                knock.kickTowardsOpponent = towards;
                knock.kickScore = MathF.Min(v3d.dist(knock.destination, then), v3d.dist(knock.destination, pos));
            }
            knock.AssessKickRisk(knocks[..i]);
        }
    }

    /// <summary>Whether he gets across the way of the ball. A man who runs the same way as the ball does not.</summary>
    private bool CutsOff(v3d from, v3d to, v3d then, v3d direction) =>
        cGameutil.AreLinesIntersecting(from, to, pos, then, false) && v3d.angleTo(vel, direction) / Trig.PI > 0.35f;
}
