using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One message: its text, the match or the players that it is about, and at the side its subject and its links.</summary>
public sealed class MessageDetails : Border
{
    public MessageDetails(UI hub, Message message, bool compact, Action delete, Action answered)
    {
        Node.SetId(this, "MessageDetails");
        Classes.Add("panel");
        var side = new MessageSide(hub, message, compact) { [DockPanel.DockProperty] = Dock.Right };
        var body = new StackPanel { Spacing = compact ? 16 : 24, Margin = compact ? new Thickness(20, 18) : new Thickness(24, 28, 28, 28) };
        if (InboxRules.PartnerOf(message) is > 0 and var partner)
            body.Children.Add(Partner(partner, compact));
        if (MessageMatches.Picture(message, compact) is { } match)
            body.Children.Add(match);
        if (message.TemplateID == MessageID.Stadium_Expansion_Completion)
            body.Children.Add(Ground(message.Club.ClubId, compact));
        string words = MonetaryHelpers.InChosenCurrency(message.Text);
        if (Messages.LastCalls.Contains(message))
            words = $"{words.TrimEnd()}\n\n{Translation.GetText("last-day-to-answer")}";
        body.Children.Add(
            MessageChain.Read(words) is { Count: > 0 } chain
                ? new ConversationView(chain, InboxRules.PlayersOf(message).FirstOrDefault(), compact)
                : new RichText
                {
                    Text = words.Trim(),
                    LeadOf = name => InboxRules.LeadOf(hub, message, name),
                    FontSize = compact ? 15 : 17,
                    MaxWidth = 760,
                    HorizontalAlignment = HorizontalAlignment.Left,
                }
        );
        if (InboxRules.PlayersOf(message) is { Count: > 1 } players)
            body.Children.Add(new MessagePlayers(hub, message, players, compact));
        if (message.HasResponses && Game.GetInstance().eventSystemController.EventOf(message) is { StoredOptionIDs.Count: > 0 } running)
            body.Children.Add(
                new AnswerPanel(
                    running,
                    compact,
                    option =>
                    {
                        EventSystemController.Answer(running, option);
                        answered();
                    }
                )
            );
        foreach (var list in MessageMatches.Lists(hub, message, compact))
            body.Children.Add(list);
        Child = new DockPanel
        {
            Children =
            {
                Head(message, compact, delete),
                side,
                new ScrollViewer { Content = body },
            },
        };
    }

    /// <summary>The logo of the sponsor who has sent the message or is its subject.</summary>
    private static Picture Partner(int sponsor, bool compact)
    {
        var logo = new Picture(PackagedPictures.Find(SponsorUIData.GetLogoFileName(sponsor)), compact ? 200 : 280, compact ? 36 : 48)
        {
            HorizontalAlignment = HorizontalAlignment.Left,
        }.Id("Sponsor");
        AutomationProperties.SetName(logo, SponsorUIData.GetName(sponsor));
        return logo;
    }

    /// <summary>The ground with its new stand, full of people.</summary>
    private static Border Ground(short club, bool compact) =>
        new()
        {
            Classes = { "raise" },
            ClipToBounds = true,
            Child = new Picture(BuildingRecipe.Of(GroundLook.Of(club), Looks.Club(club)), compact ? 420 : 640, compact ? 236 : 360)
            {
                HorizontalAlignment = HorizontalAlignment.Center,
            },
        };

    private static Border Head(Message message, bool compact, Action delete)
    {
        var bin = new Button
        {
            Classes = { "icon", "quiet" },
            Content = new GameIcon { Icon = "TrashCanOutline", Size = 20 },
            Tag = message.Id,
            IsVisible = InboxRules.IsDeletable(message),
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("DeleteMessage");
        AutomationProperties.SetName(bin, Translation.GetText("delete-message"));
        ToolTip.SetTip(bin, Translation.GetText("delete-message"));
        bin.OnPress(delete);
        var date = Pose.Column(0, Pose.Text(Helpers.WriteDay(message.Date, "d MMMM"), "t3"));
        date.VerticalAlignment = VerticalAlignment.Center;
        DockPanel.SetDock(date, Dock.Right);
        if (InboxRules.TeamOf(message) is { } team)
            date.Children.Insert(0, Pose.Text(team.Name, "small", "bold").Id("Team"));
        foreach (var line in date.Children)
            line.HorizontalAlignment = HorizontalAlignment.Right;
        var title = new TextBlock
        {
            Classes = { "heading", "name" },
            Text = InboxRules.Plain(message.title),
            FontSize = compact ? 18 : 24,
            LineHeight = 30,
            VerticalAlignment = VerticalAlignment.Center,
        }.Id("MessageTitle");
        return new Border
        {
            Height = compact ? 52 : 80,
            Padding = new Thickness(compact ? 20 : 24, 0, compact ? 10 : 16, 0),
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, 0, 0, 1),
            Child = new DockPanel { HorizontalSpacing = 12, Children = { bin, date, title } },
            [DockPanel.DockProperty] = Dock.Top,
        };
    }
}
