using Avalonia;
using Avalonia.Controls;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Threading;

namespace Zor.Desktop;

/// <summary>Messages under the days on which they came, the newest first, and the choice of their kind above them.</summary>
public sealed class InboxList : Border
{
    private readonly Dictionary<int, MessageRow> rows = [];
    private readonly List<Message> order;
    private readonly DockPanel head;
    private readonly bool compact;

    public InboxList(IReadOnlyList<Message> messages, int chosen, bool compact)
    {
        (order, this.compact) = ([.. messages], compact);
        Classes.Add("panel");
        var list = new StackPanel();
        foreach (var day in messages.GroupBy(message => message.Date.Date))
        {
            list.Children.Add(
                new Border
                {
                    Classes = { "chrome" },
                    Height = compact ? 28 : 36,
                    Padding = new Thickness(16, 0),
                    Child = new TextBlock
                    {
                        Classes = { "small", "bold", "t3" },
                        Text = day.Key.ToString("dddd d MMMM", AppState.Culture),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                }
            );
            foreach (var message in day)
            {
                var row = new MessageRow(message, compact);
                row.OnPress(() => Chosen?.Invoke(message));
                rows[message.Id] = row;
                list.Children.Add(row);
            }
        }
        head = new DockPanel
        {
            Height = compact ? 52 : 64,
            Margin = new Thickness(16, 0, compact ? 10 : 16, 0),
            [DockPanel.DockProperty] = Dock.Top,
        };
        Child = new DockPanel
        {
            Children =
            {
                head,
                new ScrollViewer { Content = list },
            },
        };
        if (!rows.TryGetValue(chosen, out var front))
            return;
        front.IsChosen = true;
        // Rows have no place before they have been laid out.
        AttachedToVisualTree += (_, _) => Dispatcher.UIThread.Post(front.BringIntoView, DispatcherPriority.Background);
    }

    public event Action<Message>? Chosen;

    /// <summary>Fills the line above the list.</summary>
    public void Offer(IReadOnlyList<MessageFilterType> filters, MessageFilterType now, Action<MessageFilterType> chosen)
    {
        var box = new ChoiceBox(
            Translation.GetText("inbox-filter"),
            filters.Select(filter => new ChoiceView(
                InboxRules.NameOf(filter),
                Icon: filter == MessageFilterType.All ? "FilterOutline" : null
            )),
            filters.ToList().IndexOf(now),
            at => chosen(filters[at])
        )
        {
            Width = compact ? 150 : 168,
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        };
        head.Children.Add(box);
        head.Children.Add(
            new TextBlock
            {
                Classes = { compact ? "sub" : "heading" },
                Text = Translation.GetText("inbox-messages"),
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
    }

    protected override void OnKeyDown(KeyEventArgs e)
    {
        base.OnKeyDown(e);
        int step = e.Key switch
        {
            Key.Down => 1,
            Key.Up => -1,
            _ => 0,
        };
        if (step == 0 || order.ElementAtOrDefault(order.FindIndex(message => rows[message.Id].IsChosen) + step) is not { } next)
            return;
        e.Handled = true;
        rows[next.Id].Focus(NavigationMethod.Directional);
        Chosen?.Invoke(next);
    }

    /// <summary>Shows a message as the one that is open, and read.</summary>
    public void Mark(Message message)
    {
        foreach (var (id, row) in rows)
            row.IsChosen = id == message.Id;
        rows[message.Id].Refresh();
    }
}
