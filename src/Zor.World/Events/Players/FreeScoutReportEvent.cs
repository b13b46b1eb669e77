namespace Zor.World;

/// <summary>A player has spent his evenings watching football, and shares what he has seen.</summary>
[DecisionEvent(EventTypes.FreeScoutReport, "Free Scout Report Event", "freescoutreport")]
public sealed class FreeScoutReportEvent : PlayerEvent
{
    private const int Entry = 0;
    private const int GoodMorale = 7;

    protected override DateTime AnswerDeadline => Today.AddDays(14);

    /// <summary>Players who do not get on well with the squad and want to please their manager, or players in a good mood.</summary>
    protected override IEnumerable<PlayerData> GetValidPlayers()
    {
        Predicate<PlayerData>[] reasons = [player => !player.Concerns.ColourCode.IsHappy, player => player.Morale >= GoodMorale];
        var reason = reasons.RandomElement();
        return SquadPlayers.Where(player => !player.IsInjured && reason(player));
    }

    protected override IEnumerable<Node> CreateNodes() => [new OptionsNode(Entry, TriggerPoint.NewDay, this, _ => Thank(), Ignored)];

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_FreeScoutReport_Entry,
            (0, "msg-event-freescoutreport-resp-1"),
            (1, "msg-event-freescoutreport-resp-2"),
            (2, "msg-event-freescoutreport-resp-3")
        );

    private void Thank()
    {
        AddPlayerInboxResponse(PlayerResponse.Happy);
        ConcludeEvent();
    }

    private void Ignored()
    {
        AddAutomatedResponse();
        ConcludeEvent();
    }
}
