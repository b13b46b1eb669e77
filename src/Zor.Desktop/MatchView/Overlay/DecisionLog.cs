using ME;

namespace Zor.Desktop;

/// <summary>What the men on the ball have weighed lately. The engine decides some seconds before it is seen, so what it weighed is kept until then.</summary>
public sealed class DecisionLog(cMatch match)
{
    private const int Kept = 100;

    private readonly List<Decision> decisions = [];

    /// <summary>An option with what it was worth; below 0 for one that was ruled out.</summary>
    /// <param name="Way">Where it would lead; nothing for whoever stays where he is.</param>
    public readonly record struct Option(eOnBallDecisions Kind, string Name, float Score, bool IsChosen, BallWay? Way);

    /// <summary>Where the ball would go.</summary>
    /// <param name="Runner">Who would run to meet it in open space.</param>
    public sealed record BallWay(v3d Target, bool Flies, cPlayer? Runner = null);

    public sealed record Decision(cPlayer Man, float Time, IReadOnlyList<Option> Options);

    /// <summary>Looks whether somebody has decided anew.</summary>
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

    /// <summary>The last one before a moment; nothing while nobody has decided.</summary>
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
