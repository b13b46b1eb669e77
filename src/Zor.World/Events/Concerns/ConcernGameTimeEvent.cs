namespace Zor.World;

/// <summary>A player wants to play more.</summary>
[DecisionEvent(EventTypes.ConcernGameTime, "Concern App Time Event", "gametimelow")]
public sealed class ConcernGameTimeEvent : ConcernEvent
{
    private const int DaysToPlayHim = 59;
    private const double ChanceToBelieve = 0.5;
    private const int MonthsOfNextSeason = 4;

    private static DateTime LastMatch => Game.CurrentUserClubData!.LastMatchOfSeason?.Date ?? Today;

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ConcernGameTime_Entry,
            (LastMatch - Today).Days > DaysToPlayHim
                ? [(0, "msg-concern-gametime-resp-1"), (1, "msg-concern-gametime-resp-2"), (3, "msg-concern-gametime-resp-5")]
                : [(2, "msg-concern-gametime-resp-4"), (3, "msg-concern-gametime-resp-5")]
        );

    protected override void Decide(int option)
    {
        if (option == 3)
            RefuseRequest(ignoredRequest: false);
        else if (option == 0)
            PlayerAcceptsPromise(2, Today.AddDays(30), PlayerResponse.VeryHappy, Today.AddMonths(2));
        else if (Draw() <= ChanceToBelieve)
            PlayerAcceptsPromise(
                2,
                Today.AddDays(30),
                PlayerResponse.Happy,
                option == 1 ? LastMatch : Game.GetInstance().g_season.NextSeasonStartDate.AddMonths(MonthsOfNextSeason)
            );
        else
            PlayerRefusesPromise();
    }

    /// <summary>Until the promise is due, the player does not ask to play more.</summary>
    protected override void PlayerAcceptsPromise(
        int moraleChange,
        DateTime moraleDuration,
        PlayerResponse playerResponse,
        DateTime timeoutDate
    )
    {
        base.PlayerAcceptsPromise(moraleChange, moraleDuration, playerResponse, timeoutDate);
        Concerns.PlayerGameTime.UpdateLastLevelChange(timeoutDate);
    }

    protected override bool? EvaluatePromise() => Today < TimeOutDate ? null : !Concerns.PlayerGameTime.IsConcerned;
}
