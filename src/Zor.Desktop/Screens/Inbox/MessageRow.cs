using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A message in the list: a picture of its subject, its title and its beginning.</summary>
public sealed class MessageRow : Button
{
    private readonly Message message;
    private readonly TextBlock title = new() { Classes = { "panelTitle", "name", "teaser" } };
    private readonly TextBlock preview = new() { Classes = { "small", "name", "teaser" }, Opacity = .85 };
    private readonly Ellipse unread = new()
    {
        Width = 8,
        Height = 8,
        Fill = Paint.Bib,
        VerticalAlignment = VerticalAlignment.Center,
        [DockPanel.DockProperty] = Dock.Right,
    };
    private readonly Border answer = new()
    {
        Classes = { "chip" },
        Background = Paint.Bib,
        VerticalAlignment = VerticalAlignment.Center,
        Child = new TextBlock { Classes = { "ink" }, Text = Translation.GetText("inbox-answer") },
        [DockPanel.DockProperty] = Dock.Right,
    };
    private readonly Border ground;
    private bool isOpenBid;

    public MessageRow(Message message, bool compact)
    {
        this.message = message;
        Classes.AddRange(["bare", "row"]);
        HorizontalAlignment = HorizontalAlignment.Stretch;
        title.Text = InboxRules.Plain(message.title);
        preview.Text = InboxRules.Preview(message);
        // The line is only as wide as the title, so that the dot stands right beside it.
        var first = new DockPanel
        {
            HorizontalAlignment = HorizontalAlignment.Left,
            HorizontalSpacing = 8,
            Children = { unread, title },
        };
        double side = compact ? 36 : 40;
        var frame = new Border
        {
            Classes = { "raise" },
            ClipToBounds = true,
            Width = side,
            Height = side,
            VerticalAlignment = VerticalAlignment.Center,
        };
        ground = new Border
        {
            Height = compact ? 58 : 68,
            Padding = new Thickness(16, 0),
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 0, 0, 1),
            Child = new DockPanel
            {
                HorizontalSpacing = 12,
                Children =
                {
                    answer,
                    frame,
                    new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { first, preview } },
                },
            },
        };
        Content = ground;
        Refresh();
        // Scrolling creates rows even while days pass, when the career must not be read. This waits until it may be.
        UI.GetInstance()
            .Look(() =>
            {
                frame.Child = Mark(message, side);
                isOpenBid = World.Messages.IsOpenBid(message);
                Refresh();
            });
    }

    public bool IsChosen
    {
        get => ground.Classes.Contains("wash");
        set
        {
            ground.Classes.Set("wash", value);
            Refresh();
        }
    }

    protected override Type StyleKeyOverride => typeof(Button);

    private static Control Mark(Message message, double side)
    {
        var (picture, icon) = InboxRules.MarkOf(message);
        Control mark =
            picture != null
                ? new Picture(picture, picture is FaceRecipe or SponsorRecipe ? side : side - 6)
                {
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                }
                : new GameIcon
                {
                    Icon = icon,
                    Size = 22,
                    Foreground = Paint.T2,
                    HorizontalAlignment = HorizontalAlignment.Center,
                    VerticalAlignment = VerticalAlignment.Center,
                };
        if (picture is not (null or FaceRecipe) || InboxRules.TeamOf(message) is not { } team)
            return mark;
        var badge = new Picture(team.Badge, side * .45)
        {
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Bottom,
        };
        return new Panel { Children = { mark, badge } };
    }

    /// <summary>
    /// Updates the marks for unread and unanswered messages. A bid counts as unread until it is answered or over. Beside the chosen message
    /// stands the button that answers it, so the mark would only be mistaken for it.
    /// </summary>
    public void Refresh()
    {
        bool isWaiting = message.HasResponses || isOpenBid;
        unread.IsVisible = !message.Read || isOpenBid;
        answer.IsVisible = isWaiting && !IsChosen;
        List<string> name = [title.Text!];
        if (unread.IsVisible)
            name.Add(Translation.GetText("message-unread"));
        if (isWaiting)
            name.Add(Translation.GetText("inbox-answer"));
        AutomationProperties.SetName(this, Written.List(name));
        title.Foreground = preview.Foreground = unread.IsVisible || IsChosen ? Paint.Chalk : Paint.T2;
    }
}
