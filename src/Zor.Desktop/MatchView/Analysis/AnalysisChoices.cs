using ME;

namespace Zor.Desktop;

/// <summary>What the user looks at in the analysis of a match. It stays as it is when he closes it and comes back.</summary>
public sealed class AnalysisChoices
{
    private readonly HashSet<(TeamID, int)> away = [],
        silent = [];

    private readonly HashSet<TeamID> begun = [];

    public OverviewMenuOptions Page { get; set; } = OverviewMenuOptions.Shot;

    public TeamID Side { get; set; }

    /// <summary>Players whose doings are left out on the open page. Passes have a choice of their own: those of a whole side hide each other.</summary>
    public HashSet<(TeamID, int)> Hidden => Page == OverviewMenuOptions.Pass ? silent : away;

    /// <summary>True once for each side: its passes begin with one man.</summary>
    public bool BeginsWithOne() => Page == OverviewMenuOptions.Pass && begun.Add(Side);

    /// <summary>What is left out of the picture, also in the next match.</summary>
    public HashSet<StatsKind> Off { get; init; } = [StatsKind.AerialChallenge];

    /// <summary>The one event that is looked at, by its place among those shown; -1 for all of them.</summary>
    public int Event { get; set; } = -1;
}
