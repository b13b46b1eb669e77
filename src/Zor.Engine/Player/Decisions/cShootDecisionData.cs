namespace ME;

/// <summary>The shot that was considered.</summary>
public sealed class cShootDecisionData
{
    public shotTypes shotType;
    public float distToGoal;

    /// <summary>The kinds that the scoring tells apart; every other is "NONE".</summary>
    public static string GetShotTypeName(shotTypes shotType) =>
        shotType switch
        {
            shotTypes.KICK => "KICK",
            shotTypes.HEADER => "HEADER",
            shotTypes.VOLLEY => "VOLLEY",
            _ => "NONE",
        };
}
