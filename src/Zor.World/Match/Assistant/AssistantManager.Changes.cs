namespace Zor.World;

/// <remarks>What he takes back, because it is no longer so.</remarks>
public sealed partial class AssistantManager
{
    private const int LargeLead = 3,
        LargeDeficit = 2;

    /// <summary>By the match clock: until then two goals can still be made good.</summary>
    private const float LastTenMinutes = 4800f;

    /// <summary>Who leads: above 0 the user's side, below 0 the other.</summary>
    private int lead;

    /// <summary>Leading by so much, or being so far behind, that the match is as good as over.</summary>
    internal bool IsDecided => IsPlayerWinningByLargeMargin || IsPlayerLosingByLargeMargin;

    /// <summary>There is not enough time left to turn it.</summary>
    internal bool IsLost => IsPlayerLosingByLargeMargin && Sight.Clock > AssistantManager_TeamAnalysis.LastQuarter;

    internal bool IsPlayerWinning => Sight.Score > Sight.OpponentScore;

    private bool IsPlayerWinningByLargeMargin => Sight.Score - Sight.OpponentScore >= LargeLead;

    private bool IsPlayerLosingByLargeMargin =>
        Sight.OpponentScore - Sight.Score >= (Sight.Clock > LastTenMinutes ? LargeDeficit : LargeLead);

    /// <summary>The user has changed his side: what was said of the way it plays is out of date, and may be said again.</summary>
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

    /// <summary>These speak of who leads.</summary>
    private static bool IsAboutScore(ShoutContent subject) =>
        subject
            is ShoutContent.ScoreThreeQuarter
                or ShoutContent.PerformanceCheck
                or ShoutContent.AttackerAnalysis
                or ShoutContent.DefenderAnalysis
                or ShoutContent.MidfieldAnalysis;

    /// <summary>Nobody is to read of a tired man who has gone off, or of a lead that is lost.</summary>
    private void TakeBackWhatHasChanged()
    {
        int now = Math.Sign(Sight.Score - Sight.OpponentScore);
        bool hasTurned = now != lead;
        lead = now;
        TakeBack(action => action.Man != 0 && !Sight.Squad.IsOnPitch(action.Man - 1) || hasTurned && IsAboutScore(action.warningContent));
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
