namespace Zor.World;

/// <summary>Towards the end of a season, a player who has been at the club for years and seldom plays would like to move.</summary>
[DecisionEvent(EventTypes.NewChallenge, "New Challenge Event", "newchallenge", Begins = TriggerPoint.NewDay)]
public sealed class NewChallengeEvent : PartingEvent
{
    private const int DaysOfTheLastMonths = 90;
    private const int DaysOfALongTime = 1000;
    private const int DaysInAYear = 365;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes =>
        [EventTypes.NewChallenge, EventTypes.SquadIllness, EventTypes.NeedRest, EventTypes.PreSeasonUnfitPlayer];

    protected override int CheckPromiseKept => 2;

    protected override PlayerResponse Thoughtful => PlayerResponse.Neutral;

    protected override bool IsFlattered => IsAmbitious && IsLoyal;

    // Without matches the season has no end, and its date lies far in the past.
    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        Season.DaysTilSeasonEnd is not (< DaysOfTheLastMonths and > -DaysInAYear)
            ? []
            : PlayersInPeace()
                .Where(player =>
                    player
                        is {
                            IsOnLoan: false,
                            IsTransferListed: false,
                            IsRetiring: false,
                            Loyalty: <= AttributeDiscreteValue.Medium,
                            Compatibility: <= RGYBCompatibility.Medium
                        }
                    && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Rotation) <= 0
                    && player.DaysAtClub >= DaysOfALongTime
                    && player.RatingState != PlayerRatingState.INCREASING
                    && new Moment { Player = player } is { CanBeSoldInTime: true, HasJustSigned: false }
                );

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_NewChallenge_Entry,
            EventStringReplacements,
            (0, "msg-event-newchallenge-resp-1"),
            (1, "msg-event-newchallenge-resp-2"),
            (2, "msg-event-newchallenge-resp-3")
        );

    protected override (PlayerResponse, int) AddToTransferList(int roll) =>
        roll switch
        {
            <= 30 => Player is { Ambition: AttributeDiscreteValue.High, Loyalty: AttributeDiscreteValue.Low }
                ? (PlayerResponse.VeryHappy, 3)
                : (PlayerResponse.Happy, 1),
            <= 70 => IsFirstTeam || IsKeyPlayer && IsReasonable ? (PlayerResponse.VeryHappy, 2) : (PlayerResponse.Happy, 1),
            _ => (PlayerResponse.Happy, IsAmbitious && Player.RatingState != PlayerRatingState.DECLINING ? 2 : 1),
        };

    protected override void KeepPromise() => AlterMorale(Player, 1, Today.AddDays(14));

    protected override void BreakPromise(bool isEarly)
    {
        AddPlayerInboxResponse(PlayerResponse.BrokePromise);
        if (isEarly)
            AlterMorale(-2, Today.AddDays(4));
        else
            AlterMorale(-5);
        CountBrokenPromise();
    }
}
