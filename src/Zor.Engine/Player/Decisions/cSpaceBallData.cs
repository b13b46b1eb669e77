namespace ME;

/// <summary>The runners that a ball into space was weighed for.</summary>
public sealed class cSpaceBallData
{
    public readonly List<cPlayerSpecificDecisionData> playerData = [];
}
