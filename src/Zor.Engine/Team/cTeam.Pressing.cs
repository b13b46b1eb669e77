namespace ME;

/// <content>Closing down the man on the ball.</content>
public sealed partial class cTeam
{
    /// <summary>What the team does without the ball in this state.</summary>
    public void BuildDefensivePlan(cFormationParams formationParams) => throw new NotImplementedException();
}
