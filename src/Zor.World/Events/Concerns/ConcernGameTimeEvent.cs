namespace Zor.World;

/// <summary>A player wants to play more.</summary>
[DecisionEvent(EventTypes.ConcernGameTime, "Concern App Time Event", "gametimelow")]
public sealed class ConcernGameTimeEvent : ConcernEvent
{
    private const int DaysToPlayHim = 59;
    private const int LastDays = 30;
    private const double ChanceToBelieve = 0.5;
    private const int MonthsOfNextSeason = 4;
    private const int MonthsToMakeUp = 3;
    private const int MonthsOfComplaint = 3;
    private const float Percent = 100;

    /// <summary>By how much the player's share of the minutes must rise before he says that the promise was kept.</summary>
    private const float More = 0.05f;

    /// <summary>
    /// The share of the minutes of which the user promised the player more, rounded down to the percent: that of the season, or of its last
    /// months if he played less then.
    /// </summary>
    public float ShareBefore
    {
        get => Int2 / Percent;
        private set => Int2 = (int)(value * Percent);
    }

    /// <summary>The day from which the player's minutes count for the promise.</summary>
    public DateTime PromisedFrom
    {
        get => DateTime1;
        private set => DateTime1 = value;
    }

    /// <summary>
    /// Whether the promise is for the rest of the season. Its last match may be a final that was not in the calendar yet.
    /// </summary>
    public bool IsUntilSeasonEnds
    {
        get => Bool1;
        private set => Bool1 = value;
    }

    /// <summary>The player's share of the minutes since the promise; null while there were too few matches to tell.</summary>
    private float? ShareSince =>
        GameTimeConcernsCalculator.ShareOfMinutes(Player, PromisedFrom > EventStartDate ? PromisedFrom : EventStartDate);

    private static DateTime LastMatch => Game.CurrentUserClubData!.LastMatchOfSeason?.Date ?? Today;

    protected override void CreateInboxMessage()
    {
        int days = (LastMatch - Today).Days;
        Ask(
            MessageID.PlayerEvent_ConcernGameTime_Entry,
            [
                .. days > DaysToPlayHim ? [(0, "msg-concern-gametime-resp-1")] : Array.Empty<(int, TextKey)>(),
                days > LastDays ? (1, "msg-concern-gametime-resp-2") : (2, "msg-concern-gametime-resp-4"),
                (3, "msg-concern-gametime-resp-5"),
            ]
        );
    }

    protected override void Decide(int option)
    {
        var nextSeason = Game.GetInstance().g_season.NextSeasonStartDate;
        PromisedFrom = option == 2 ? nextSeason : Today;
        IsUntilSeasonEnds = option == 1;
        float season = GameTimeConcernsCalculator.ShareOfSeason(Player);
        // Matches that were played before he or the user came say nothing about him.
        var lately = TimeDateHelpers.Later(
            Today.AddMonths(-MonthsOfComplaint),
            GameTimeConcernsCalculator.GetPlayerSeasonStartDate(Player)
        );
        ShareBefore = Math.Min(season, GameTimeConcernsCalculator.ShareOfMinutes(Player, lately) ?? season);
        if (option == 3)
            RefuseRequest(ignoredRequest: false);
        else if (option == 0)
            PlayerAcceptsPromise(2, Today.AddDays(30), PlayerResponse.VeryHappy, Today.AddMonths(2));
        // A player to whom the user has broken a promise does not believe a vague one.
        else if (Draw() <= ChanceToBelieve && Moment.Memory.BrokenPromiseCount == 0)
            PlayerAcceptsPromise(
                2,
                Today.AddDays(30),
                PlayerResponse.Happy,
                option == 1 ? LastMatch : nextSeason.AddMonths(MonthsOfNextSeason)
            );
        else
            PlayerRefusesPromise();
    }

    /// <summary>A player who hardly plays now does not thank the user for earlier matches, nor for a few minutes more.</summary>
    protected override bool IsGrateful => !Moment.SeldomPlays && ShareSince >= ShareBefore + More;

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

    /// <summary>
    /// If the player has been injured for too long since then, nobody can say whether the promise was kept, and the event ends.
    /// </summary>
    protected override void CheckPromise()
    {
        if (Today >= TimeOutDate.AddMonths(MonthsToMakeUp))
            ConcludeEvent();
        else
            base.CheckPromise();
    }

    protected override bool? EvaluatePromise() =>
        Today < TimeOutDate || IsUntilSeasonEnds && Moment.HasMatchAhead || Player.IsInjured ? null
        : ShareSince is { } share ? share >= ShareBefore + 1 / Percent
        : null;
}
