namespace ME;

/// <summary>How much a team squeezes, pushes and sways; each state moves them on from where the last one left them.</summary>
public record struct FormationFactors
{
    public float defensiveSqueeze;
    public bool defendersSprint;
    public float midfieldSqueeze;
    public float midfieldPush;
    public float midfieldSway;
    public float forwardPush;
    public float forwardsTrackback;
}
