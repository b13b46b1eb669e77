namespace ME;

/// <summary>The landmarks of the pitch. Of a pair, index 0 belongs to the goal at x = -52 and index 1 to the one at x = +52.</summary>
public sealed class cPlaces
{
    private const float GoalLine = 52f;
    private const float Touchline = 39f;

    public cPlaces()
        : this(new(16.5f, 40.3f), new(5.5f, 18.3f), 11f, new(2f, 7.32f, 2.44f), new(0f, -50.3f, 0f)) { }

    /// <param name="penaltyarea">length along the pitch, width across it</param>
    /// <param name="goalarea">length along the pitch, width across it</param>
    /// <param name="penaltyspot">distance from the goal line</param>
    /// <param name="goal">depth, width, height</param>
    /// <param name="tunnel">the tunnel's mouth</param>
    public cPlaces(v2d penaltyarea, v2d goalarea, float penaltyspot, v3d goal, v3d tunnel)
    {
        penaltySpot = AtBothEnds(GoalLine - penaltyspot, 0f);
        // This adds half the goal's height, not half its depth: penalties are tuned to that aim.
        penaltyTargetDefault = AtBothEnds(GoalLine + goal.vz / 2f, 0f);
        penaltyArea = BoxesAtBothEnds(penaltyarea);
        sixYardBox = BoxesAtBothEnds(goalarea);
        frontPost = AtBothEnds(GoalLine, -goal.vy / 2f);
        backPost = AtBothEnds(GoalLine, goal.vy / 2f);
        frontPenaltyArea = AtBothEnds(GoalLine, -penaltyarea.y / 2f);
        backPenaltyArea = AtBothEnds(GoalLine, penaltyarea.y / 2f);
        this.tunnel = tunnel;
        tunnelEnd = tunnel - new v3d(0f, 15f, 0f);
    }

    public v3d[] topCorner { get; } = AtBothEnds(GoalLine, -Touchline);

    public v3d[] bottomCorner { get; } = AtBothEnds(GoalLine, Touchline);

    public v3d corner { get; } = new(GoalLine, Touchline, 0f);

    public v3d[] goal { get; } = AtBothEnds(GoalLine, 0f);

    public v3d[] penaltySpot { get; }

    public v3d[] penaltyTargetDefault { get; }

    public cRect[] penaltyArea { get; }

    public cRect[] sixYardBox { get; }

    public v3d[] frontPost { get; }

    public v3d[] backPost { get; }

    public v3d tunnel { get; }

    public v3d tunnelEnd { get; }

    /// <summary>Where substitutes wait beside the touchline, one place for each change allowed.</summary>
    public v3d[] subEntrance { get; set; } = [];

    public v3d[] bench { get; } = [new(-6.2f, -50f, 0f), new(6.2f, -50f, 0f)];

    public v3d[] frontPenaltyArea { get; }

    public v3d[] backPenaltyArea { get; }

    /// <summary>The point in front of a goal that a defender at the given place heads for: between the posts near a goal, across the penalty area in the middle third.</summary>
    public v3d GetClosestGoalLinePoint(int dirIndex, v3d stateEndPosition)
    {
        if (MathF.Abs(stateEndPosition.vx) > 17.333332f)
            return v3d.Lerp(frontPost[dirIndex], backPost[dirIndex], Math.Clamp((stateEndPosition.vy + 7.3f) / 14.6f, 0.2f, 0.8f));
        return v3d.Lerp(frontPenaltyArea[dirIndex], backPenaltyArea[dirIndex], Math.Clamp((stateEndPosition.vy + 23.15f) / 46.3f, 0f, 1f));
    }

    private static v3d[] AtBothEnds(float x, float y) => [new(-x, y, 0f), new(x, y, 0f)];

    private static cRect[] BoxesAtBothEnds(v2d size)
    {
        float inner = GoalLine - size.x,
            half = size.y / 2f;
        return
        [
            new(bottomRight: new(-inner, half, 0f), topLeft: new(-GoalLine, -half, 0f)),
            new(bottomRight: new(GoalLine, half, 0f), topLeft: new(inner, -half, 0f)),
        ];
    }
}
