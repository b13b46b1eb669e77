using ME;

namespace Zor.World;

/// <summary>
/// The user's assistant on the bench. He watches the part of the match that was already shown, and makes the most important of his remarks:
/// one at the start, then at most one every five minutes. He only comes back to a subject when it has changed.
/// </summary>
public sealed partial class AssistantManager
{
    private const float UpdateRate = 300f,
        TimeBetweenAdvice = 300f,
        EndOfEarlyRemarks = 1500f;

    /// <summary>The last of the match's periods.</summary>
    private const int Shootout = 4;

    private readonly AssistantManager_PlayerFitness fitness;
    private readonly AssistantManager_TeamAnalysis team;
    private readonly AssistantManager_PlayerComparison comparison;
    private readonly AssistantManager_PlayerStats stats;
    private readonly AssistantManager_MiscPlayerWarnings warnings;

    /// <summary>The subjects that the assistant has already mentioned and does not mention again.</summary>
    private readonly HashSet<ShoutContent> AlreadySuggestedActions = [];
    private List<AssistantManagerAction> actionsFromCheck = [];
    private AssistantManagerAction? toRenderNext;
    private ShoutContent lastShoutGiven = ShoutContent.ScoreThreeQuarter;
    private float LastUpdate,
        LastAdviceGiven = -900f;
    private bool setInitialAdvice;

    /// <param name="ratingOf">Returns a player's rating as the career shows it.</param>
    public AssistantManager(cMatch match, MatchEventManager events, MatchdayFixture fixture, TeamID side, Func<SePlayerInfo, int> ratingOf)
    {
        Sight = new MatchSight(match, events, side, ratingOf);
        Text = new AssistantManagerText(match.fixtureInfo.Side(Sight.Other).name, new cRand(fixture.seed + 1));
        fitness = new AssistantManager_PlayerFitness(this);
        team = new AssistantManager_TeamAnalysis(this, fixture);
        comparison = new AssistantManager_PlayerComparison(this);
        stats = new AssistantManager_PlayerStats(this);
        warnings = new AssistantManager_MiscPlayerWarnings(this);
    }

    /// <summary>The remarks that the assistant has made.</summary>
    public AssistantManager_UI2 Advice { get; } = new();

    /// <summary>The window in which his buttons open pages; null while the match is not shown.</summary>
    public IAdviceWindow? Window { get; set; }

    internal MatchSight Sight { get; }

    internal AssistantManagerText Text { get; }

    internal bool IsFirstHalf => Sight.Match.Shown.currentPeriod == 0;

    /// <inheritdoc cref="AssistantManager_PlayerFitness.FindChange"/>
    internal (int Off, SePlayerInfo On)? FindChange() => fitness.FindChange();

    /// <summary>Checks the match for something to say. The match view calls this once for each state that it shows.</summary>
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
        // The seconds since the kick-off, breaks included.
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

    /// <summary>
    /// Compares the two sides in the first minutes, when there is not much else to say. Remarks that found no room earlier can still
    /// follow.
    /// </summary>
    private void CheckEarly(float now)
    {
        // The comparisons are made again, so the earlier ones are removed: they may no longer hold.
        actionsFromCheck.RemoveAll(known => known.warningContent != ShoutContent.RatingComparison);
        team.PerformPreMatchAnalysis();
        // Ten players are not "the better eleven".
        if (!Sight.IsEvenInNumbers)
            actionsFromCheck.RemoveAll(known => known.warningContent == ShoutContent.RatingComparison);
        comparison.PerformPreMatchAnalysis();
        stats.PerformCheck();
        if (Select(now, IsGivenOrLast) is { } chosen)
            lastShoutGiven = chosen.warningContent;
    }

    private void CheckMatch(float now)
    {
        LastUpdate = now;
        actionsFromCheck.Clear();
        team.PerformMatchAnalysis();
        fitness.PerformCheck();
        comparison.PerformMatchAnalysis();
        warnings.PerformMatchAnalysis();
        Select(now, HasShoutTypeBeenGiven);
    }

    /// <summary>Whether the user has taken off a player, who only waits for a break in play.</summary>
    private bool IsGoingOff(int man) => man != 0 && Sight.Orders.lineUp[man - 1] >= Team.Starters;

    private bool IsGivenOrLast(ShoutContent subject) => HasShoutTypeBeenGiven(subject) || WasShoutSameAsLast(subject);

    /// <summary>Chooses the most important remark that may be made; of equally important ones the last. The others are dropped.</summary>
    private AssistantManagerAction? Select(float now, Func<ShoutContent, bool> isRejected)
    {
        actionsFromCheck = [.. actionsFromCheck.OrderBy(action => action.ActionWeight).Reverse()];
        int chosen = actionsFromCheck.FindIndex(action => !isRejected(action.warningContent) && !IsGoingOff(action.Man));
        actionsFromCheck.RemoveRange(0, chosen < 0 ? actionsFromCheck.Count : chosen);
        if (chosen < 0)
            return null;
        toRenderNext = actionsFromCheck[0];
        AlreadySuggestedActions.Add(toRenderNext.warningContent);
        LastAdviceGiven = now;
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
