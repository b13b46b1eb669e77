using ME;

namespace Zor.World;

/// <summary>Comments on the match as a whole: the strength of the sides, the importance of the match, and the score.</summary>
public sealed class AssistantManager_TeamAnalysis(AssistantManager manager, MatchdayFixture fixture)
{
    private const int lowShotsLimit = 5;

    /// <summary>The beginning of the last quarter on the match clock, in seconds.</summary>
    internal const float LastQuarter = 4080f;

    private const float HalfTime = 2700f;

    private readonly bool isFreindly = fixture.competitionType == CompetitionType.Friendly;
    private bool hasCompared;

    /// <summary>Whether the match is a final. The last match of a league is none, even if it decides the title.</summary>
    private bool IsFinal => fixture is { finalCompetitionFixture: true, HasTable: false };

    public void PerformPreMatchAnalysis()
    {
        CheckForEarlyGameTalk();
        CheckForCompoMessage();
    }

    public void PerformMatchAnalysis()
    {
        CheckForGoalsInfo();
        CheckForEnoughShots();
    }

    /// <summary>Compares the strength of the two sides, once in a match.</summary>
    private void CheckForEarlyGameTalk()
    {
        if (hasCompared)
            return;
        hasCompared = true;
        int gap = RatingsGap();
        var mood = gap switch
        {
            >= AssistantManagerText.ClearlyBetter => Mood.Happy,
            <= -AssistantManagerText.ClearlyBetter => Mood.Angry,
            _ => Mood.Neutral,
        };
        var advice = Add(200, manager.Text.GetStringForRatingsComparison(gap), ShoutContent.RatingComparison, mood);
        if (mood == Mood.Neutral)
            manager.OfferTactics(advice);
        else
            manager.OfferMentality(advice, mood == Mood.Happy ? 1 : -1);
    }

    private void CheckForCompoMessage()
    {
        if (manager.HasShoutTypeBeenGiven(ShoutContent.FixtureInfo) || !isFreindly && !IsFinal)
            return;
        manager.OfferTactics(
            Add(199, manager.Text.GetFixtureText(isFreindly, IsFinal, fixture.competitionName), ShoutContent.FixtureInfo, Mood.Neutral)
        );
    }

    private void CheckForGoalsInfo()
    {
        var sight = manager.Sight;
        int own = sight.Score,
            other = sight.OpponentScore;
        if (sight.Clock <= HalfTime)
            return;
        var mood =
            own > other ? Mood.Happy
            : own < other ? Mood.Angry
            : Mood.Neutral;
        if (sight.Clock <= LastQuarter)
        {
            manager.OfferTactics(Add(101, manager.Text.GetHalfTimeScoreText(own, other), ShoutContent.PerformanceCheck, mood));
            return;
        }
        var advice = Add(100, manager.Text.GetNearEndScoreText(own, other, manager.IsDecided), ShoutContent.ScoreThreeQuarter, mood);
        if (manager.IsDecided || own == other)
            manager.OfferTactics(advice);
        else
            manager.OfferMentality(advice, own > other ? -1 : 1);
    }

    /// <summary>Criticises a side that has orders to shoot on sight but hardly shoots.</summary>
    private void CheckForEnoughShots()
    {
        var sight = manager.Sight;
        if (
            manager.IsFirstHalf
            || sight.Squad.getCurrentInst().attforwards.value != Tactics.ForwardsShootOnSight
            || sight.Events.GetEventData(sight.Own).GetTotalOfType(MatchEventType.Shot) >= lowShotsLimit
        )
            return;
        manager.OfferTactics(Add(19, manager.Text.GetLowShotsText(), ShoutContent.NumberOfShots, Mood.Angry));
    }

    /// <summary>The average rating of the user's players minus the opponent's, both as whole numbers.</summary>
    private int RatingsGap()
    {
        var sight = manager.Sight;
        return Average(sight.MenOf(sight.Own)) - Average(sight.MenOf(sight.Other));

        static int Average(List<SeenMan> men) => men.Count == 0 ? 0 : men.Sum(man => man.Rating) / men.Count;
    }

    private AssistantManagerAction_Warning Add(int weight, string message, ShoutContent content, Mood mood)
    {
        var advice = new AssistantManagerAction_Warning(weight, manager.Sight.Clock, message, content, mood);
        manager.AddAssistantManagerAction(advice);
        return advice;
    }
}
