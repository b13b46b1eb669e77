namespace Zor.World;

/// <remarks>Removes remarks that no longer hold.</remarks>
public sealed partial class AssistantManager
{
    private const int LargeLead = 3,
        LargeDeficit = 2;

    /// <summary>By how many goals the user's side leads; below 0 when the opponent does.</summary>
    private int lead;

    /// <summary>Whether the lead or deficit is so large that the match is practically decided.</summary>
    internal bool IsDecided => IsPlayerWinningByLargeMargin || IsPlayerLosingByLargeMargin;

    internal bool IsPlayerWinning => Sight.Score > Sight.OpponentScore;

    private bool IsPlayerWinningByLargeMargin => Sight.Score - Sight.OpponentScore >= LargeLead;

    private bool IsPlayerLosingByLargeMargin => Sight.OpponentScore - Sight.Score >= LargeDeficit;

    /// <summary>
    /// Called when the user has changed his tactics. Remarks about the old tactics are removed, and their subjects may come up again.
    /// </summary>
    public void OnTacticsChange() => TakeBack(action => ShouldEventTypeBeClearedOnTacticsChange(action.warningContent));

    private static bool ShouldEventTypeBeClearedOnTacticsChange(ShoutContent toCheck) =>
        toCheck
            is ShoutContent.PassAccuracy
                or ShoutContent.ShotAccuracy
                or ShoutContent.Possession
                or ShoutContent.Area
                or ShoutContent.TotalPossession
                or ShoutContent.AreaPossession
                or ShoutContent.AttackersDefenders
                or ShoutContent.AttackerAnalysis
                or ShoutContent.DefenderAnalysis
                or ShoutContent.MidfieldAnalysis
                or ShoutContent.FormationComparison
                or ShoutContent.FormationSuggestion;

    /// <summary>Whether a subject depends on which side leads.</summary>
    private static bool IsAboutScore(ShoutContent subject) =>
        subject is ShoutContent.ScoreThreeQuarter or ShoutContent.PerformanceCheck || IsAboutPlay(subject);

    /// <summary>Whether a subject is how well a line plays.</summary>
    private static bool IsAboutPlay(ShoutContent subject) =>
        subject is ShoutContent.AttackerAnalysis or ShoutContent.DefenderAnalysis or ShoutContent.MidfieldAnalysis;

    /// <summary>
    /// Removes remarks about players who have gone off, with substitutes who are on already, and about a score that has changed. Praise of
    /// a line goes with a goal against the side, and criticism with one for it.
    /// </summary>
    private void TakeBackWhatHasChanged()
    {
        int now = Sight.Score - Sight.OpponentScore,
            before = lead;
        lead = now;
        TakeBack(action =>
            action.Man != 0 && !Sight.Squad.IsOnPitch(action.Man - 1)
            || action.Substitute != 0 && Sight.Squad.IsOnPitch(action.Substitute - 1)
            || Math.Sign(now) != Math.Sign(before) && IsAboutScore(action.warningContent)
            || (action.ShoutMood == Mood.Happy ? now < before : now > before) && IsAboutPlay(action.warningContent)
        );
    }

    private void TakeBack(Func<AssistantManagerAction, bool> isOutdated)
    {
        if (toRenderNext != null && isOutdated(toRenderNext))
        {
            RemoveShoutBlock(toRenderNext.warningContent);
            toRenderNext = null;
        }
        for (int i = Advice.actionsShowing.Count - 1; i >= 0; i--)
        {
            var action = Advice.actionsShowing[i];
            if (!isOutdated(action))
                continue;
            RemoveShoutBlock(action.warningContent);
            Advice.RemoveAction(action);
        }
    }
}
