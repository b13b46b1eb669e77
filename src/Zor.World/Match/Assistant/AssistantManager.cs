using ME;

namespace Zor.World;

/// <summary>
/// The user's assistant on the bench: he looks at the match as it is shown, and says the weightiest of what he finds. He speaks at the start
/// and then at most every five minutes, and he does not repeat himself.
/// </summary>
public sealed partial class AssistantManager
{
    private const float UpdateRate = 300f,
        TimeBetweenAdvice = 300f,
        EndOfEarlyRemarks = 1500f;

    private const int Shootout = 4;

    private readonly AssistantManager_PlayerFitness fitness;
    private readonly AssistantManager_TeamAnalysis team;
    private readonly AssistantManager_PlayerComparison comparison;
    private readonly AssistantManager_PlayerStats stats;
    private readonly AssistantManager_MiscPlayerWarnings warnings;
    private readonly AssistantManager_AreaAnalysis areas;

    /// <summary>The subjects that he has spoken of and does not come back to.</summary>
    private readonly HashSet<ShoutContent> AlreadySuggestedActions = [];
    private List<AssistantManagerAction> actionsFromCheck = [];
    private AssistantManagerAction? toRenderNext;
    private ShoutContent lastShoutGiven = ShoutContent.ScoreThreeQuarter;
    private float LastUpdate,
        LastAdviceGiven = -900f;
    private bool setInitialAdvice;

    /// <summary>What he last spoke for, and the goals that had fallen until then.</summary>
    private (int Leaning, int Goals) advised;

    /// <param name="ratingOf">A man's rating as the career shows it.</param>
    public AssistantManager(cMatch match, MatchEventManager events, MatchdayFixture fixture, TeamID side, Func<SePlayerInfo, int> ratingOf)
    {
        Sight = new MatchSight(match, events, side, ratingOf);
        Text = new AssistantManagerText(match.fixtureInfo.Side(Sight.Other).name, new cRand(fixture.seed + 1));
        fitness = new AssistantManager_PlayerFitness(this);
        team = new AssistantManager_TeamAnalysis(this, fixture);
        comparison = new AssistantManager_PlayerComparison(this);
        stats = new AssistantManager_PlayerStats(this);
        warnings = new AssistantManager_MiscPlayerWarnings(this);
        areas = new AssistantManager_AreaAnalysis(this);
    }

    /// <summary>What he has said.</summary>
    public AssistantManager_UI2 Advice { get; } = new();

    /// <summary>Where his buttons lead; nowhere while nobody shows the match.</summary>
    public IAdviceWindow? Window { get; set; }

    internal MatchSight Sight { get; }

    internal AssistantManagerText Text { get; }

    internal bool IsFirstHalf => Sight.Match.Shown.currentPeriod == 0;

    /// <inheritdoc cref="AssistantManager_PlayerFitness.FindChange"/>
    internal (int Off, SePlayerInfo On)? FindChange() => fitness.FindChange();

    /// <summary>Looks at the match anew. Whoever shows it calls this once for each state that is shown.</summary>
    public void AdviceCheck()
    {
        var state = Sight.Match.Shown;
        if (
            MemoryOptions.GetMemoryOptionEnabled(MemoryOption.Type.DISABLE_AM)
            || state.currentPeriod == Shootout
            || state.engineState is engineStates.MATCH_END or engineStates.MATCH_END_DEPART
        )
            return;
        if (!Sight.SubsLeft)
            Text.RemoveAllReferencesToSubs();
        TakeBackWhatHasChanged();
        // In seconds of play and breaks since the kick-off.
        float now = state.time - Sight.Match.periods[0][periodVar.SIM_START];
        if (!setInitialAdvice)
        {
            warnings.PerformInitialCheck();
            if (Select(now, IsGivenOrLast) is { } first)
                (setInitialAdvice, lastShoutGiven) = (true, first.warningContent);
        }
        CheckForActionToRender();
        if (now - LastUpdate < UpdateRate || LastAdviceGiven >= now - TimeBetweenAdvice)
            return;
        if (now <= EndOfEarlyRemarks)
            CheckEarly(now);
        else
            CheckMatch(now);
    }

    internal void AddAssistantManagerAction(AssistantManagerAction toAdd) => actionsFromCheck.Add(toAdd);

    internal bool HasShoutTypeBeenGiven(ShoutContent subject) => AlreadySuggestedActions.Contains(subject);

    internal bool WasShoutSameAsLast(ShoutContent subject) => subject == lastShoutGiven;

    internal void RemoveShoutBlock(ShoutContent shout) => AlreadySuggestedActions.Remove(shout);

    /// <summary>Before there is much to see he compares the sides. What found no room in earlier looks is still to be said.</summary>
    private void CheckEarly(float now)
    {
        // These are looked at anew, and what was found before may no longer hold.
        actionsFromCheck.RemoveAll(known => known.warningContent != ShoutContent.RatingComparison);
        team.PerformPreMatchAnalysis();
        comparison.PerformPreMatchAnalysis();
        stats.PerformCheck();
        areas.PerformPreMatchAnalysis();
        if (Select(now, IsGivenOrLast) is { } chosen)
            lastShoutGiven = chosen.warningContent;
    }

    private void CheckMatch(float now)
    {
        LastUpdate = now;
        // A goal is reason enough to think again.
        if (advised.Goals != Goals)
            advised = (0, Goals);
        actionsFromCheck.Clear();
        team.PerformMatchAnalysis();
        fitness.PerformCheck();
        comparison.PerformMatchAnalysis();
        warnings.PerformMatchAnalysis();
        areas.PerformMatchAnalysis();
        Select(now, HasShoutTypeBeenGiven);
    }

    private int Goals => Sight.Score + Sight.OpponentScore;

    /// <summary>He has just said the contrary, or the side plays as he would have it already.</summary>
    private bool IsOutOfPlace(AssistantManagerAction action)
    {
        // With little time left other things count than before.
        bool isLate = action.warningContent == ShoutContent.ScoreThreeQuarter;
        int mentality = Sight.Squad.getCurrentInst().mentality.value;
        return !isLate && action.Leaning * advised.Leaning < 0
            || (isLate || action.warningContent == ShoutContent.PerformanceCheck)
                && (
                    action.Leaning > 0 && mentality == Tactics.MentalityVeryAtt
                    || action.Leaning < 0 && mentality == Tactics.MentalityVeryDef
                );
    }

    private bool IsGivenOrLast(ShoutContent subject) => HasShoutTypeBeenGiven(subject) || WasShoutSameAsLast(subject);

    /// <summary>The weightiest that may be said, and of equals the one found last; those before it are forgotten.</summary>
    private AssistantManagerAction? Select(float now, Func<ShoutContent, bool> isRejected)
    {
        actionsFromCheck = [.. actionsFromCheck.OrderBy(action => action.ActionWeight).Reverse()];
        int chosen = actionsFromCheck.FindIndex(action => !isRejected(action.warningContent) && !IsOutOfPlace(action));
        actionsFromCheck.RemoveRange(0, chosen < 0 ? actionsFromCheck.Count : chosen);
        if (chosen < 0)
            return null;
        toRenderNext = actionsFromCheck[0];
        AlreadySuggestedActions.Add(toRenderNext.warningContent);
        LastAdviceGiven = now;
        if (toRenderNext.Leaning != 0)
            advised = (toRenderNext.Leaning, Goals);
        return toRenderNext;
    }

    private void CheckForActionToRender()
    {
        if (toRenderNext == null || toRenderNext.TimeSuggested > Sight.Clock)
            return;
        Text.Said.Add(toRenderNext.GetMessageToDisplay());
        Advice.RenderAction(toRenderNext, Sight.Clock);
        toRenderNext = null;
    }
}
