namespace Zor.World;

/// <summary>A player who is not fresh has fallen ill and stays in bed for a week. There is nothing to decide.</summary>
[DecisionEvent(EventTypes.SquadIllness, "Squad Illness Event", "squadillness", Begins = TriggerPoint.NewDay, OnceIn = 9, Turn = 1)]
public sealed class SquadIllnessEvent : AbsenceEvent
{
    private const int DaysInBed = 7;
    private const int NotFresh = 90;

    protected override int TriggerChance => 25;

    /// <summary>The player asks nothing, so he need not wait for his turn.</summary>
    protected internal override bool TakesTurns => false;

    protected override IReadOnlyList<EventTypes> IncompatibleEventTypes => [EventTypes.SquadIllness];

    protected override int ReturnToClub => 2;

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersAtWork().Where(player => player is { IsInjured: false, Fitness: < NotFresh } and ({ Morale: < 8 } or { Age: > 25 }));

    protected override void CreateInboxMessage()
    {
        Ask(MessageID.PlayerEvent_SquadIllness_Entry);
        GoAway(DaysInBed);
        StayAway();
    }
}
