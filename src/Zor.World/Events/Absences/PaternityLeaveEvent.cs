namespace Zor.World;

/// <summary>A player has become a father and would like to be at home for a while.</summary>
[DecisionEvent(EventTypes.PaternityLeave, "Paternity Leave Event", "paternityleave", Begins = TriggerPoint.NewDay)]
public sealed class PaternityLeaveEvent : AbsenceEvent
{
    private const int DaysInAYear = 365;
    private const int DaysOfLeave = 14;
    private const int FewDays = 5;

    protected override int TriggerChance => 20;

    protected override IEnumerable<PlayerData> GetValidPlayers() =>
        PlayersAtWork().Where(player => player is { IsRespawn: true, Age: >= 22 and <= 35, TimeSinceLastEvent.TotalDays: > DaysInAYear });

    protected override IEnumerable<Node> CreateNodes() =>
        [new OptionsNode(Entry, TriggerPoint.NewDay, this, Decide, () => Refuse(AddAutomatedResponse)), .. base.CreateNodes()];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_PaternityLeave_Entry,
            EventStringReplacements.Offer("2", "Number Of Weeks"),
            (0, "msg-event-paternityleave-resp-1"),
            (1, "msg-event-paternityleave-resp-2"),
            (2, "msg-event-paternityleave-resp-3")
        );

    private void Decide(int option)
    {
        if (option == 2)
        {
            Refuse(() => AddPlayerInboxResponse(PlayerResponse.VeryUnhappy));
            return;
        }
        AddPlayerInboxResponse(option == 0 ? PlayerResponse.VeryHappy : PlayerResponse.Happy);
        AlterMorale(option == 0 ? 2 : 1, Today.AddMonths(2));
        GoAway(option == 0 ? DaysOfLeave : FewDays);
        StayAway();
    }

    /// <summary>Refuses the leave. The player is angry for almost a year.</summary>
    private void Refuse(Action reply)
    {
        reply();
        AlterMorale(-3, Today.AddMonths(10));
        CountRefusal();
        ConcludeEvent();
    }
}
