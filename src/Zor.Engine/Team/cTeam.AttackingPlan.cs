namespace ME;

/// <content>What the side with the ball does away from it.</content>
public sealed partial class cTeam
{
    /// <summary>Lets the players decide anew whose last decision has run out, then brings everybody back onside.</summary>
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
