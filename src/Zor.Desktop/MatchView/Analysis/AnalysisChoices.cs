using ME;

namespace Zor.Desktop;

/// <summary>What the user looks at in the analysis of a match. It stays as it is when he closes it and comes back.</summary>
public sealed class AnalysisChoices
{
    public OverviewMenuOptions Page { get; set; } = OverviewMenuOptions.Shot;

    public TeamID Side { get; set; }

    /// <summary>Players whose doings are left out.</summary>
    public HashSet<(TeamID, int)> Hidden { get; } = [];

    /// <summary>What is left out of the picture, also in the next match.</summary>
    public HashSet<StatsKind> Off { get; init; } = [StatsKind.AerialChallenge];

    /// <summary>The one event that is looked at, by its place among those shown; -1 for all of them.</summary>
    public int Event { get; set; } = -1;
}
