namespace Zor.World;

/// <summary>A player who plays more than his part in the squad suggests wants a better one.</summary>
[DecisionEvent(EventTypes.ConcernGameTimeTooHigh, "Concern App Time Too High Event", "gametimehigh")]
public sealed class ConcernGameTimeTooHighEvent : SquadStatusPromiseEvent
{
    /// <summary>The part in the squad that fits how much the player plays.</summary>
    private ePlayerSquadStatus RequestedStatus =>
        GameTimeConcernsCalculator.AtMostRotation(GameTimeConcernsCalculator.GetExpectedSquadStatusFromPlayerGameTime(Player));

    internal override bool IsSettled => PlayerSquadStatus.Compare(Player.SquadStatus, RequestedStatus) >= 0;

    protected override void CreateInboxMessage() =>
        Ask(
            MessageID.PlayerEvent_ConcernGameTimeTooHigh_Entry,
            EventStringReplacements.Offer(PlayerSquadStatus.GetStatusString(RequestedStatus), "Requested Squad Status"),
            (0, "msg-concern-squadstatus-resp-1"),
            (1, "msg-concern-squadstatus-resp-2")
        );

    protected override void Decide(int option)
    {
        if (option == 1)
        {
            RefuseRequest(ignoredRequest: false);
            return;
        }
        SetStatus(RequestedStatus);
        AcceptStatus(2, PlayerResponse.VeryHappy);
    }

    protected override void RefuseRequest(bool ignoredRequest)
    {
        Refuse(ignoredRequest, -2, PlayerResponse.Unhappy);
        ConcludeEvent();
    }
}
