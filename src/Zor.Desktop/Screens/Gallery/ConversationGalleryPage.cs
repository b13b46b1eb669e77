/*
 * Opens the inbox at a message that can be answered, making one if the career has none.
 */
namespace Zor.Desktop;

/// <summary>A player of the sample career who wants to talk, and the answers to him.</summary>
public sealed class ConversationGalleryPage() : CareerPage("Inbox conversation", Constants.INBOX_SCREEN, 208)
{
    protected override object? Subject
    {
        get
        {
            var events = Game.GetInstance().eventSystemController;
            var best = Game.CurrentUserClubData!.squad.playerData.OrderByDescending(player => player.RatingQuick);
            // A waiting event with responses is preferred. Otherwise players are tried from the
            // highest RatingQuick down; Select is lazy, so no further event is started once one
            // start succeeds.
            var question =
                events.PooledEvents.Find(running => running.EventMessage is { HasResponses: true })
                ?? best.Select(player => EventSystemFactory.Start(EventTypes.ConcernClubStatus, player.Id))
                    .First(started => started != null)!;
            return question.EventMessageID;
        }
    }
}
