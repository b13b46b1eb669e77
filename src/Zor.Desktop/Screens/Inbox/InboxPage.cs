using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>What the club, its players and the world have written to the user: the list on the left, the chosen message beside it.</summary>
[Screen(Constants.INBOX_SCREEN), Screen(Constants.INTERNATIONAL_INBOX_SCREEN)]
public sealed class InboxPage : GamePage
{
    private Decorator details = new();
    private MessageFilterType filter;
    private int chosen;

    public override object? Choice
    {
        get => (filter, chosen);
        set => (filter, chosen) = value is (MessageFilterType kind, int message) ? (kind, message) : (MessageFilterType.All, -1);
    }

    /// <summary>Messages about the user's national team have an inbox of their own.</summary>
    private List<Message> Inbox =>
        ScreenID == Constants.INTERNATIONAL_INBOX_SCREEN ? InboxRules.OfCountry() : Game.LastUserClub?.messages ?? [];

    protected override void OnOpened()
    {
        filter = MessageFilterType.All;
        // The message that the page was opened for may have been deleted.
        chosen = (Inbox.Find(message => message.Id == Subject as int?) ?? InboxRules.First(Inbox))?.Id ?? -1;
    }

    protected override void LetGo() => details = new Decorator();

    protected override Control Draw(bool compact)
    {
        var filters = InboxRules.Filters(Inbox);
        if (!filters.Contains(filter))
            filter = MessageFilterType.All;
        var shown = InboxRules.Shown(Inbox, filter);
        if (shown.Count == 0)
            return new Border
            {
                Classes = { "panel" },
                Child = new EmptyNote
                {
                    Title = Translation.GetText("NoInboxMessages"),
                    Advice = Translation.GetText("inbox-empty-advice"),
                },
            };
        var message = shown.Find(other => other.Id == chosen) ?? shown[0];
        Read(message);
        var list = new InboxList(shown, message.Id, compact);
        list.Chosen += next =>
            Hub.Look(() =>
            {
                Read(next);
                list.Mark(next);
                details.Child = new MessageDetails(Hub, next, compact, () => Delete(next), Answered);
            });
        list.Offer(
            filters,
            filter,
            other =>
            {
                (filter, chosen) = (other, -1);
                Redraw();
            }
        );
        details = new Decorator
        {
            Child = new MessageDetails(Hub, message, compact, () => Delete(message), Answered),
            [Grid.ColumnProperty] = 1,
        };
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "352,*" : "496,*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children = { list, details },
        };
    }

    /// <summary>Marks a message as read, and removes it from the counts in the bars, from Continue and from the tasks.</summary>
    private void Read(Message message)
    {
        chosen = message.Id;
        if (message.Read)
            return;
        message.Read = true;
        TasklistManager.CheckForMessageID(message.Id);
        Hub.Frame.Refresh();
    }

    private void Answered()
    {
        Redraw();
        Hub.WhenFree(Hub.Frame.Refresh);
    }

    private void Delete(Message message) =>
        Hub.WhenFree(() =>
        {
            // Who deletes one letter after another must not find himself back at the newest.
            var shown = InboxRules.Shown(Inbox, filter);
            int place = shown.IndexOf(message);
            chosen = (shown.ElementAtOrDefault(place + 1) ?? shown.ElementAtOrDefault(place - 1))?.Id ?? -1;
            World.Messages.DeleteByID(message.Id);
            filter = MessageFilterType.All;
            Redraw();
        });
}
