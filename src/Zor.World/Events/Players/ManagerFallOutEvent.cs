namespace Zor.World;

/// <summary>After too many refusals and broken promises a player has had enough of his manager.</summary>
[DecisionEvent(EventTypes.ManagerFallOut, "Manager Fall Out Event", "managerfallout")]
public sealed class ManagerFallOutEvent : PartingEvent
{
    private const int ManyBrokenPromises = 6;
    private const int ManyRefusals = 8;
    private const int RefusalsOfAStar = 4;

    protected override PlayerResponse Thoughtful => PlayerResponse.Happy;

    protected override bool IsFlattered => IsReasonable;

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersInPeace()
            .Where(player =>
                player.ConcernsManagedClub?.PlayerMemory is { } memory
                && !new Moment { Player = player }.IsFreeSoon
                && (
                    memory.BrokenPromiseCount >= ManyBrokenPromises
                    || memory.RefusalCount >= ManyRefusals
                    || memory.RefusalCount >= RefusalsOfAStar
                        && player is { Loyalty: AttributeDiscreteValue.Low, SquadStatus: ePlayerSquadStatus.KeyPlayer }
                )
            );

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ManagerFallOut_Entry,
            (0, "msg-event-managerfallout-resp-1"),
            (1, "msg-event-managerfallout-resp-2"),
            (2, "msg-event-managerfallout-resp-3")
        );

    protected override (PlayerResponse, int) AddToTransferList(int roll) =>
        roll switch
        {
            <= 30 => IsReasonable && IsContent ? (PlayerResponse.VeryHappy, 3) : (PlayerResponse.Happy, 1),
            <= 70 => IsFirstTeam || IsKeyPlayer && IsReasonable ? (PlayerResponse.VeryHappy, 2) : (PlayerResponse.Happy, 1),
            _ => (PlayerResponse.Happy, IsAmbitious && IsCalm ? 2 : 1),
        };

    protected override void KeepPromise() => AlterMorale(1);

    protected override void BreakPromise(bool isEarly)
    {
        AlterMorale(isEarly ? -2 : -5);
        CountBrokenPromise();
    }
}
