namespace ME;

/// <content>What the side with the ball does away from it.</content>
public sealed partial class cTeam
{
    /// <summary>Those whose last decision is over decide anew; then everybody is brought back onside.</summary>
    public void BuildAttackingPlan(cFormationParams formationParams)
    {
        foreach (var player in QuickTeam)
        {
            if (player.makeNewDecision)
                player.SelectOffBallDecision(formationParams.time);
        }
        StayOnside(formationParams.ballPos);
    }
}
