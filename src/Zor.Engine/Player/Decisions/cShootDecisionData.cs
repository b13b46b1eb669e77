namespace ME;

/// <summary>The shot that was considered.</summary>
public sealed class cShootDecisionData
{
    public shotTypes shotType;
    public float distToGoal;
}
