using ME;

namespace Zor.Desktop;

/// <summary>What the user has chosen to see in the analysis of a match. It is kept when he closes the analysis and comes back.</summary>
public sealed class AnalysisChoices
{
    private readonly HashSet<(TeamID, int)> away = [],
        silent = [];

    private readonly HashSet<TeamID> begun = [];

    public OverviewMenuOptions Page { get; set; } = OverviewMenuOptions.Shot;

    public TeamID Side { get; set; }

    /// <summary>
    /// The players who are left out of the open page. Passes have a choice of their own, since the passes of a whole side would hide each
    /// other.
    /// </summary>
    public HashSet<(TeamID, int)> Hidden => Page == OverviewMenuOptions.Pass ? silent : away;

    /// <summary>True once for each side on the page of passes, which begins with those of a single player.</summary>
    public bool BeginsWithOne() => Page == OverviewMenuOptions.Pass && begun.Add(Side);

    /// <summary>The kinds of events that are left out of the picture, also in the next match.</summary>
    public HashSet<StatsKind> Off { get; init; } = [StatsKind.AerialChallenge];

    /// <summary>The place of the only event that is shown, counted among those that could be; -1 for all of them.</summary>
    public int Event { get; set; } = -1;
}
