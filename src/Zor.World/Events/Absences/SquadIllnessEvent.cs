namespace Zor.World;

/// <summary>A player who is not fresh has fallen ill and stays in bed for a week. There is nothing to decide.</summary>
[DecisionEvent(EventTypes.SquadIllness, "Squad Illness Event", "squadillness")]
public sealed class SquadIllnessEvent : AbsenceEvent
{
    private const int DaysInBed = 7;
    private const int NotFresh = 90;

    protected override int TriggerChance => 25;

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
