namespace ME;

/// <summary>The shape that a team has worked out for a state, in its attacking frame.</summary>
public sealed class FormationReport
{
    public readonly cFormationEdges formationEdges = new();
    public float defensiveSqueeze;
    public float defensiveSway;
    public bool defendersSprint;
    public float midfieldSqueeze;
    public float midfieldPush;
    public float midfieldSway;
    public float forwardPush;
    public float forwardsTrackback;
    public int playersBehindBall;

    /// <summary>By formation slot, 0 the goalkeeper's.</summary>
    public readonly v3d[] formationPositions = new v3d[cInstructions.SLOTS];
}
