namespace Zor.World;

/// <summary>A player knows that he is not training well, and only wants to talk about it.</summary>
[DecisionEvent(EventTypes.TrainingPerformance, "Training Performance Player Event", "trainingperformance")]
public sealed class TrainingPerformanceEvent : PlayerEvent
{
    private const int Entry = 0;

    protected override bool ShouldTrigger() =>
        !EventSystemController.EventAlreadyExists(EventTypes.TrainingPerformance) && base.ShouldTrigger();

    /// <summary>The rule that starts this event always names the player.</summary>
    protected override IEnumerable<PlayerData> GetValidPlayers() => [];

    protected override IEnumerable<Node> CreateNodes() =>
        [
            new OptionsNode(
                Entry,
                TriggerPoint.NewDay,
                this,
                _ => Settle(() => AddPlayerInboxResponse(PlayerResponse.Neutral)),
                () => Settle(AddSettled)
            ),
        ];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_TrainingPerformance_Entry,
            (0, "msg-event-trainingperformance-resp-1"),
            (1, "msg-event-trainingperformance-resp-2"),
            (2, "msg-event-trainingperformance-resp-3")
        );

    private void Settle(Action reply)
    {
        reply();
        ConcludeEvent();
    }
}
