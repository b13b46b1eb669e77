namespace ME;

/// <summary>The lines of a team's shape: metres from its own goal line, and across the pitch.</summary>
public sealed class cFormationEdges
{
    public float backline;
    public float defMidLine;
    public float midLine;
    public float attMidLine;
    public float frontline;
    public float centerL;
    public float centerR;
    public float wideL;
    public float wideR;
    public float wideBackline;
}
