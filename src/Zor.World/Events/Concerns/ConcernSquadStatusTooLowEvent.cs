namespace Zor.World;

/// <summary>A player thinks that at his age he deserves a better part in the squad.</summary>
[DecisionEvent(EventTypes.ConcernSquadStatusTooLow, "Concern Squad Status Too Low Event", "squadstatuswantshigher")]
public class ConcernSquadStatusTooLowEvent : SquadStatusPromiseEvent
{
    private const int GiveExpectedStatus = 0;

    public ePlayerSquadStatus RequestedStatus
    {
        get => (ePlayerSquadStatus)Int3;
        private set => Int3 = (int)value;
    }

    public ePlayerSquadStatus CompromiseStatus => PlayerSquadStatus.GetNextWorstSquadStatus(RequestedStatus);

    internal override bool IsSettled => PlayerSquadStatus.Compare(Player.SquadStatus, RequestedStatus) >= 0;

    protected virtual MessageID Template => MessageID.PlayerEvent_ConcernSquadStatusTooLow_Entry;

    protected virtual int RefuseOption => 1;

    protected virtual int CompromiseOption => 2;

    /// <summary>
    /// Whether there is a part between the player's present one and the one that he wants. Goalkeepers get no such offer.
    /// </summary>
    private bool IsCompromiseAvailable =>
        CompromiseStatus != ePlayerSquadStatus.NotNeeded
        && CompromiseStatus != Player.SquadStatus
        && CompromiseStatus != RequestedStatus
        && !Player.IsGoalKeeper;

    protected override void CreateInboxMessage()
    {
        RequestedStatus = Player.GetExpectedSquadStatusForClub(Player.ClubId);
        var words = EventStringReplacements
            .Offer(PlayerSquadStatus.GetStatusString(RequestedStatus), "Requested Squad Status")
            .Offer(PlayerSquadStatus.GetStatusString(CompromiseStatus), "Compromise Squad Status");
        (int Id, string Text)[] options =
        [
            (GiveExpectedStatus, "msg-concern-squadstatus-resp-1"),
            (RefuseOption, "msg-concern-squadstatus-resp-2"),
            (CompromiseOption, "msg-concern-squadstatus-resp-3"),
        ];
        Ask(
            Template,
            words,
            [.. options.Where(option => option.Id != CompromiseOption || IsCompromiseAvailable).OrderBy(option => option.Id)]
        );
    }

    protected override void Decide(int option)
    {
        if (option == RefuseOption)
        {
            RefuseRequest(ignoredRequest: false);
            return;
        }
        SetStatus(option == CompromiseOption ? CompromiseStatus : RequestedStatus);
        if (option == GiveExpectedStatus)
            AcceptStatus(2, PlayerResponse.VeryHappy);
        else if (!Concerns.ContractSquadStatusExtra.IsConcerned)
            AcceptStatus(1, PlayerResponse.Happy);
        else
            PlayerRefusesPromise();
    }
}
