using ME;

namespace Zor.Desktop;

/// <summary>
/// The latest decisions of players on the ball. The engine decides some seconds before the user sees it, so the decisions are kept until
/// then.
/// </summary>
public sealed class DecisionLog(cMatch match)
{
    private const int Kept = 100;

    private readonly List<Decision> decisions = [];

    /// <summary>An option with its score, which is below 0 if it was ruled out.</summary>
    /// <param name="Way">Where the ball or the player would go; null if he would stay where he is.</param>
    public readonly record struct Option(eOnBallDecisions Kind, string Name, float Score, bool IsChosen, BallWay? Way);

    /// <summary>Where the ball would go.</summary>
    /// <param name="Runner">The player who would run to meet the ball in open space.</param>
    public sealed record BallWay(v3d Target, bool Flies, cPlayer? Runner = null);

    public sealed record Decision(cPlayer Man, float Time, IReadOnlyList<Option> Options);

    /// <summary>Notes all decisions that have been made since the last call.</summary>
    public void Listen()
    {
        foreach (var team in match.teams)
        foreach (var man in team.playerCache.Values)
        {
            if (
                man.onBallPlayerDecisions is not { decisionTime: > 0 } made
                || decisions.Exists(known => known.Man == man && known.Time == made.decisionTime)
            )
                continue;
            var options = made
                .results.Where(result => result.State == eDecisionState.COMPLETED)
                .Select(result => new Option(
                    (eOnBallDecisions)result.type,
                    result.Name,
                    result.scoreData.score,
                    result.type == made.bestDecisionIndex,
                    WayOf(man, result.plan)
                ))
                .OrderByDescending(option => option.Score)
                .ToList();
            if (options.Count == 0)
                continue;
            decisions.Add(new Decision(man, made.decisionTime, options));
            if (decisions.Count > Kept)
                decisions.RemoveAt(0);
        }
    }

    /// <summary>The last decision before a moment; null if there is none yet.</summary>
    public Decision? At(float time) => decisions.FindAll(decision => decision.Time <= time).MaxBy(decision => decision.Time);

    private BallWay? WayOf(cPlayer man, cPlan? plan) =>
        plan?.actions.LastOrDefault() switch
        {
            cActionSpaceball kick => new(kick.passPos, !kick.alongGround, kick.receiver),
            cActionLongKick kick => new(kick.passPos, Flies: true),
            cActionPass { passPos: { } target } pass => new(target, !pass.alongGround),
            cActionPass { receiver: { } mate } pass => new(mate.startPosition, !pass.alongGround),
            cActionShoot => new(match.soccerEngine.places.goal[1 - man.team.dirIndex], Flies: false),
            cActionDribble dribble => new(man.startPosition + dribble.direction * dribble.distance, Flies: false),
            _ => null,
        };
}
