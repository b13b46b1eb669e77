using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The players of a message that is about several.</summary>
public sealed class MessagePlayers : StackPanel
{
    public MessagePlayers(UI hub, Message message, IEnumerable<PlayerData> players, bool compact)
    {
        foreach (var player in players)
        {
            var fact = InboxRules.FactOf(player, message);
            var rating = new RatingHexagon(player.DisplayRating, compact ? 28 : 34)
            {
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Right,
            };
            var end = new StackPanel
            {
                IsVisible = player.IsAtUserClub,
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Right,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "small", "t2" },
                        Text = fact.Title,
                        HorizontalAlignment = HorizontalAlignment.Right,
                    },
                    new TextBlock
                    {
                        Text = fact.Value,
                        Foreground = fact.Colour ?? Paint.T2,
                        HorizontalAlignment = HorizontalAlignment.Right,
                    },
                },
            };
            var words = new StackPanel
            {
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new TextBlock { Classes = { "sub", "name" }, Text = player.FullName },
                    new TextBlock
                    {
                        Classes = { "small", "t2" },
                        Text = Written.List([
                            Translation.GetText("age-in-years", ("Number", player.Age.ToString(AppState.Culture))),
                            player.IsAtUserClub
                                ? PlayerSquadStatus.GetStatusString(player.SquadStatus)
                                : Club.GetName(player.ClubId, false, false),
                        ]),
                    },
                },
            };
            var row = new DockPanel
            {
                HorizontalSpacing = 14,
                Children =
                {
                    rating,
                    end,
                    new Picture(Looks.Player(player), compact ? 40 : 48),
                    new PositionChip
                    {
                        Position = player.Position,
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    words,
                },
            };
            var button = new Button
            {
                Classes = { "bare", "row" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = new Border
                {
                    Height = compact ? 52 : 64,
                    Padding = new Thickness(12, 0),
                    BorderBrush = Paint.Raise,
                    BorderThickness = new Thickness(0, 1, 0, 0),
                    Child = row,
                },
            };
            Avalonia.Automation.AutomationProperties.SetName(button, player.FullName);
            hub.LinkToPlayer(button, player.Id);
            Children.Add(button);
        }
    }
}
