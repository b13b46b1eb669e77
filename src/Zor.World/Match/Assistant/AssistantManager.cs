using ME;

namespace Zor.World;

/// <summary>
/// The user's assistant on the bench. He watches the part of the match that was already shown, and makes the most important of his remarks:
/// one at the start, then at most one every five minutes. He does not repeat himself.
/// </summary>
public sealed partial class AssistantManager
{
    private const float UpdateRate = 300f,
        TimeBetweenAdvice = 300f,
        EndOfEarlyRemarks = 1500f,
        ExtraTime = 1800f;

    // The periods of a match.
    private const int SecondHalf = 1,
        EndOfExtraTime = 3,
        Shootout = 4;

    private readonly AssistantManager_PlayerFitness fitness;
    private readonly AssistantManager_TeamAnalysis team;
    private readonly AssistantManager_PlayerComparison comparison;
    private readonly AssistantManager_PlayerStats stats;
    private readonly AssistantManager_MiscPlayerWarnings warnings;
    private readonly AssistantManager_AreaAnalysis areas;

    /// <summary>The subjects that the assistant has already mentioned and does not mention again.</summary>
    private readonly HashSet<ShoutContent> AlreadySuggestedActions = [];
    private List<AssistantManagerAction> actionsFromCheck = [];
    private AssistantManagerAction? toRenderNext;
    private ShoutContent lastShoutGiven = ShoutContent.ScoreThreeQuarter;
    private float LastUpdate,
        LastAdviceGiven = -900f;
    private bool setInitialAdvice;

    /// <summary>Whether his last advice was to attack or to defend, and how many goals had been scored by then.</summary>
    private (int Leaning, int Goals) advised;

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
        areas = new AssistantManager_AreaAnalysis(this);
    }

    /// <summary>The remarks that the assistant has made.</summary>
    public AssistantManager_UI2 Advice { get; } = new();

    /// <summary>The window in which his buttons open pages; null while the match is not shown.</summary>
    public IAdviceWindow? Window { get; set; }

    internal MatchSight Sight { get; }

    internal AssistantManagerText Text { get; }

    internal bool IsFirstHalf => Sight.Match.Shown.currentPeriod == 0;

    /// <summary>Whether advice would come too late, in the last minutes of the match or of extra time.</summary>
    private bool IsAlmostOver =>
        Sight.Match.Shown.currentPeriod switch
        {
            SecondHalf => Sight.Clock > AssistantManager_TeamAnalysis.LastMinutes,
            EndOfExtraTime => Sight.Clock > AssistantManager_TeamAnalysis.LastMinutes + ExtraTime,
            _ => false,
        };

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
        if (now - LastUpdate < UpdateRate || LastAdviceGiven >= now - TimeBetweenAdvice || IsAlmostOver)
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
        areas.PerformPreMatchAnalysis();
        if (Select(now, IsGivenOrLast) is { } chosen)
            lastShoutGiven = chosen.warningContent;
    }

    private void CheckMatch(float now)
    {
        LastUpdate = now;
        // After a goal the assistant may give the opposite advice.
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

    /// <summary>
    /// Whether advice would make no sense, because he has just said the opposite, the side already plays that way, or the player is about to
    /// go off.
    /// </summary>
    private bool IsOutOfPlace(AssistantManagerAction action)
    {
        // Advice in the last quarter of the match may contradict earlier advice, because there is little time left.
        bool isLate = action.warningContent == ShoutContent.ScoreThreeQuarter;
        var orders = Sight.Orders;
        int mentality = orders.inst!.mentality.value;
        return !isLate && action.Leaning * advised.Leaning < 0
            || action.Man != 0 && orders.lineUp[action.Man - 1] >= Team.Starters
            || (isLate || action.warningContent == ShoutContent.PerformanceCheck)
                && (
                    action.Leaning > 0 && mentality == Tactics.MentalityVeryAtt
                    || action.Leaning < 0 && mentality == Tactics.MentalityVeryDef
                );
    }

    private bool IsGivenOrLast(ShoutContent subject) => HasShoutTypeBeenGiven(subject) || WasShoutSameAsLast(subject);

    /// <summary>Chooses the most important remark that may be made; of equally important ones the last. The others are dropped.</summary>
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
