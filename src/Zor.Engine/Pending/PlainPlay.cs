using Zor.Core;

namespace ME;

/// <summary>Everyone who has the ball passes it along the ground.</summary>
[Pending("What players decide to do with the ball.")]
internal sealed class PlainPlay(cMatch match)
{
    private const float ShortestPass = 8f;
    private const float LongestPass = 35f;

    private readonly List<cPlayer> receivers = [];

    public cPlan SelectPlan(cPlayer player, float interval)
    {
        v3d from = match.ball.getPosition(interval);
        receivers.Clear();
        cPlayer? nearest = null;
        float nearestDistance = float.PositiveInfinity;
        foreach (var mate in player.team.players.Values)
        {
            if (mate == player)
                continue;
            float distance = v3d.distXY(mate.getPosition(interval), from);
            if (distance is >= ShortestPass and <= LongestPass)
                receivers.Add(mate);
            if (distance < nearestDistance)
            {
                nearestDistance = distance;
                nearest = mate;
            }
        }
        int drawn = match.soccerEngine.rand.Int(Math.Max(receivers.Count, 1));
        var receiver = receivers.Count > 0 ? receivers[drawn] : nearest!;
        var plan = new cPlan(subPlan.PASS);
        plan.actions.Add(new cActionPass(
            receiver, receiver.getPosition(interval), match.seSetup.kick.place, player.preferredFoot, true, PlayerAnimation.PASS_STRAIGHT, false, false));
        return plan;
    }
}
