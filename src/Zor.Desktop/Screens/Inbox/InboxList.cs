using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Input;
using Avalonia.Layout;
using Avalonia.Threading;
using Avalonia.VisualTree;

namespace Zor.Desktop;

/// <summary>
/// The messages by day with the newest first, and above them the choice of their kind. Rows are created as they come into view.
/// </summary>
public sealed class InboxList : Border
{
    private readonly Dictionary<int, MessageRow> rows = [];
    private readonly List<Message> order;
    private readonly ItemsControl list;
    private readonly DockPanel head;
    private readonly bool compact;
    private int chosen;

    public InboxList(IReadOnlyList<Message> messages, int chosen, bool compact)
    {
        Node.SetId(this, "InboxList");
        (order, this.chosen, this.compact) = ([.. messages], chosen, compact);
        Classes.Add("panel");
        list = new ItemsControl
        {
            ItemsPanel = new FuncTemplate<Panel?>(() => new VirtualizingStackPanel()),
            ItemTemplate = new FuncDataTemplate<object>((line, _) => line is Message message ? Row(message) : Day(line as DateTime?)),
            ItemsSource = messages.GroupBy(message => message.Date.Date).SelectMany(day => day.Cast<object>().Prepend(day.Key)).ToList(),
        };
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
        // A row can take the focus only after its layout.
        if (order.Find(message => message.Id == chosen) is { } front)
            AttachedToVisualTree += (_, _) => Dispatcher.UIThread.Post(() => GoTo(front), DispatcherPriority.Background);
    }

    public event Action<Message>? Chosen;

    /// <summary>Adds the choice of a kind of message to the line above the list.</summary>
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
        if (step == 0 || order.ElementAtOrDefault(order.FindIndex(message => message.Id == chosen) + step) is not { } next)
            return;
        e.Handled = true;
        list.ScrollIntoView(next);
        list.UpdateLayout();
        rows.GetValueOrDefault(next.Id)?.Focus(NavigationMethod.Directional);
        Chosen?.Invoke(next);
    }

    /// <summary>Marks a message as the open one.</summary>
    public void Mark(Message message)
    {
        chosen = message.Id;
        foreach (var (id, row) in rows)
            row.IsChosen = id == chosen;
    }

    /// <summary>
    /// Gives the open message the focus, so that Up and Down lead to its neighbours. The focus stays where it is while the user works
    /// elsewhere.
    /// </summary>
    private void GoTo(Message open)
    {
        if (!ModalController.IsWindowFree)
            return;
        list.ScrollIntoView(open);
        if (this.FindAncestorOfType<GamePage>() is not { IsKeyboardFocusWithin: false })
            return;
        list.UpdateLayout();
        rows.GetValueOrDefault(open.Id)?.Focus(NavigationMethod.Pointer);
    }

    private MessageRow Row(Message message)
    {
        var row = new MessageRow(message, compact) { IsChosen = message.Id == chosen };
        row.OnPress(() => Chosen?.Invoke(message));
        // A row that has left the view may be created anew; only the latest one is kept.
        return rows[message.Id] = row;
    }

    private Border Day(DateTime? day) =>
        new()
        {
            Classes = { "chrome" },
            Height = compact ? 28 : 36,
            Padding = new Thickness(16, 0),
            Child = new TextBlock
            {
                Classes = { "small", "bold", "t3" },
                Text = day is { } date ? Helpers.WriteDay(date, "dddd d MMMM") : "",
                VerticalAlignment = VerticalAlignment.Center,
            },
        };
}
