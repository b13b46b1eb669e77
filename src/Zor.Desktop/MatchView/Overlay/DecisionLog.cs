using ME;

namespace Zor.Desktop;

/// <summary>What the men on the ball have weighed lately. The engine decides some seconds before it is seen, so what it weighed is kept until then.</summary>
public sealed class DecisionLog(cMatch match)
{
    private const int Kept = 100;

    private readonly List<Decision> decisions = [];

    /// <summary>An option with what it was worth; below 0 for one that was ruled out.</summary>
    public readonly record struct Option(string Name, float Score, bool IsChosen);

    public sealed record Decision(cPlayer Man, float Time, IReadOnlyList<Option> Options)
    {
        /// <summary>The best of them in a few words.</summary>
        public string Words => string.Join(" · ", Options.Take(3).Select(option => $"{option.Name} {option.Score:0}"));
    }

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
                .Select(result => new Option(result.Name, result.scoreData.score, result.type == made.bestDecisionIndex))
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
}
