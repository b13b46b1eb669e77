namespace ME;

/// <summary>The zone that a cross was meant for: its low corner and its size.</summary>
public sealed class cCrossDecisionData
{
    public v2d zoneCorner;
    public v2d zoneSize;
    public string description = "";
}
