namespace Zor.Desktop;

/// <summary>A player of the sample career who wants to talk, and the answers to him.</summary>
public sealed class ConversationGalleryPage() : CareerPage("Inbox conversation", Constants.INBOX_SCREEN, 208)
{
    private const EventTypes Kind = EventTypes.ConcernClubStatus;

    protected override object? Subject
    {
        get
        {
            var running = Game.GetInstance().eventSystemController.PooledEvents.Find(running => running.EventID == (int)Kind)
                ?? EventSystemFactory.Start(Kind, Game.CurrentUserClubData!.squad.playerData.MaxBy(player => player.RatingQuick)!.Id);
            return running?.EventMessageID;
        }
    }
}
