namespace Zor.World;

/// <summary>There is a rumour that other clubs want the user, who is a good manager. Whatever he says to it, it passes.</summary>
[DecisionEvent(EventTypes.ManagerPoachRumour, "Manager Poach Rumour Event")]
public sealed class ManagerPoachEvent : ClubEvent
{
    private const int ManagerRatingCriteria = 80;
    private const int Entry = 0;

    protected override DateTime AnswerDeadline => Today.AddDays(7);

    protected override bool EventCriteria() =>
        !EventSystemController.EventAlreadyExists(EventTypes.ManagerPoachRumour)
        && Game.GetInstance().ManagedClubProfile.ManagerRating > ManagerRatingCriteria;

    protected override IEnumerable<Node> CreateNodes() =>
        [new OptionsNode(Entry, TriggerPoint.NewDay, this, _ => ConcludeEvent(), ConcludeEvent, ForgetInTime)];

    protected override void CreateInboxMessage()
    {
        StoredOptionIDs = [0, 1];
        StoredOptionTexts = [Translation.GetText("msg-event-managerpoach-resp-1"), Translation.GetText("msg-event-managerpoach-resp-2")];
        EventMessageID = EventsMessageManager.CreateEntry(this, MessageID.ClubEvent_ManagerPoach_Entry).Id;
    }

    private void ForgetInTime()
    {
        if (Today >= TimeOutDate)
            ConcludeEvent();
    }
}
