using Zor.Core;

namespace ME;

/// <summary>Nobody does more without the ball than hold his place, and attackers stay onside.</summary>
[Pending("Runs without the ball, marking, pressing and the goalkeeper's charge.")]
internal static class OffBallMoves
{
    public static void BuildAttackingPlan(cTeam team, v3d ballPos) => team.StayOnside(ballPos);

    public static void BuildDefensivePlan(cTeam team) => _ = team;
}
