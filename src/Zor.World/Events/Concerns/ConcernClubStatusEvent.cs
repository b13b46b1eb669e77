namespace Zor.World;

/// <summary>A player wants to play with better men.</summary>
[DecisionEvent(EventTypes.ConcernClubStatus, "Concern Club Status Event", "clubstatus")]
public sealed class ConcernClubStatusEvent : ConcernEvent
{
    private const float BestRating = 93;
    private const float Hundredths = 100;
    private const double ChanceToBelieve = 0.6;
    private const int MonthsToPromise = 13;
    private const int MonthsOfAMood = 4;
    private const int MonthsBeforeJudging = 3;

    /// <summary>The average rating that the user has promised for his squad.</summary>
    public float PromisedRating
    {
        get => Int2 / Hundredths;
        private set => Int2 = (int)(value * Hundredths);
    }

    protected override PlayerConcern? QuietedConcern => Player.Concerns.ClubStatus;

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ConcernClubStatus_Entry,
            (0, "msg-concern-clubstatus-resp-1"),
            (1, "msg-concern-clubstatus-resp-2"),
            (2, "msg-concern-clubstatus-resp-3")
        );

    protected override void Decide(int option)
    {
        if (option == 2)
        {
            RefuseRequest(ignoredRequest: false);
            return;
        }
        PromisedRating = CalculatePromisedRating(option == 0 ? 1 : 0.5f);
        if (option == 0)
            PlayerAcceptsPromise(3, Today.AddMonths(MonthsOfAMood), PlayerResponse.VeryHappy, Today.AddMonths(MonthsToPromise));
        else if (Draw() <= ChanceToBelieve)
            PlayerAcceptsPromise(2, Today.AddMonths(MonthsOfAMood), PlayerResponse.Happy, Today.AddMonths(MonthsToPromise));
        else
            PlayerRefusesPromise();
    }

    protected override bool? EvaluatePromise()
    {
        if (
            !Player.Concerns.ClubStatus.IsConcerned
            || Today >= EventStartDate.AddMonths(MonthsBeforeJudging) && Game.CurrentUserClubData!.AverageRatingPrecise >= PromisedRating
        )
            return true;
        return Today >= TimeOutDate ? false : null;
    }

    private static float CalculatePromisedRating(float improvement) =>
        Math.Min(Game.CurrentUserClubData!.AverageRatingPrecise + improvement, BestRating);
}
