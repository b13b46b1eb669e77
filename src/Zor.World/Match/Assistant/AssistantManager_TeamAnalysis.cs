using ME;

namespace Zor.World;

/// <summary>Comments on the match as a whole: the strength of the sides, the importance of the match, and the score.</summary>
public sealed class AssistantManager_TeamAnalysis(AssistantManager manager, MatchdayFixture fixture)
{
    private const int lowShotsLimit = 5;

    /// <summary>The beginning of the last quarter on the match clock, in seconds.</summary>
    internal const float LastQuarter = 4080f;

    /// <summary>After this time on the match clock, in seconds, advice comes too late.</summary>
    internal const float LastMinutes = 5280f;

    private const float HalfTime = 2700f;

    private readonly bool isFreindly = fixture.competitionType == CompetitionType.Friendly;
    private int? gap;

    /// <summary>
    /// Whether the match is a final, after which there is no next match to think of. The last match of a league does not count, even if it
    /// decides the title. Nor do super cups and tournaments before the season, after which the whole season is still to come.
    /// </summary>
    private bool IsFinal =>
        fixture is { finalCompetitionFixture: true, HasTable: false, IsSuperCup: false }
        && fixture.competitionType is not (CompetitionType.Friendly or CompetitionType.PreSeasonComp);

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
        if (gap != null)
            return;
        gap = RatingsGap();
        const int Clearly = AssistantManagerText.ClearlyBetter;
        int told = gap.Value;
        // Whoever attacks weaker opponents already, or defends against stronger ones, only hears who is better and not what to do.
        if (Math.Sign(told) == Math.Sign(manager.Sight.Orders.inst!.mentality.value - Tactics.MentalityNormal))
            told = Math.Clamp(told, 1 - Clearly, Clearly - 1);
        var mood = told switch
        {
            >= Clearly => Mood.Happy,
            <= -Clearly => Mood.Angry,
            _ => Mood.Neutral,
        };
        var advice = Add(
            200,
            manager.Text.GetStringForRatingsComparison(told),
            ShoutContent.RatingComparison,
            mood,
            AssistantManagerText.Better(told)
        );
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
        if (sight.Clock is <= HalfTime or > LastMinutes)
            return;
        var mood =
            own > other ? Mood.Happy
            : own < other ? Mood.Angry
            : Mood.Neutral;
        if (sight.Clock > LastQuarter)
        {
            // After a friendly there is no important match for which players could be rested.
            bool isDecided = manager.IsDecided && !IsFinal && !(isFreindly && own < other);
            var advice = Add(
                100,
                manager.Text.GetNearEndScoreText(own, other, isDecided),
                ShoutContent.ScoreThreeQuarter,
                mood,
                isDecided ? 0 : Math.Sign(other - own)
            );
            if (isDecided || own == other)
                manager.OfferTactics(advice);
            else
                manager.OfferMentality(advice, own > other ? -1 : 1);
            return;
        }
        gap ??= RatingsGap();
        // When one side has more players on the pitch, their quality does not explain the score.
        string review = sight.IsEvenInNumbers ? manager.Text.GetPerformanceReviewString(gap.Value, own, other) : "";
        int leaning = own <= other && AssistantManagerText.Better(gap.Value) > 0 ? 1 : 0;
        manager.OfferTactics(
            Add(101, Written.Sentences(manager.Text.GetHalfTimeScoreText(own, other), review), ShoutContent.PerformanceCheck, mood, leaning)
        );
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

    private AssistantManagerAction_Warning Add(int weight, string message, ShoutContent content, Mood mood, int leaning = 0)
    {
        var advice = new AssistantManagerAction_Warning(weight, manager.Sight.Clock, message, content, mood) { Leaning = leaning };
        manager.AddAssistantManagerAction(advice);
        return advice;
    }
}
