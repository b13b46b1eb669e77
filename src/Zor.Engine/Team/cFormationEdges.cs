namespace ME;

/// <summary>The lines of a team's shape: metres from its own goal line, and across the pitch.</summary>
public sealed class cFormationEdges
{
    public float backline;
    public float frontline;

    /// <summary>The edge on the +y side of the attacking frame.</summary>
    public float wideL;
    public float wideR;
}
