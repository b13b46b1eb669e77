using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A list of players with a remark on each. A press opens the player.</summary>
public sealed class PlayerNotesPanel : Border
{
    /// <param name="title">The key of the heading.</param>
    /// <param name="none">The key of the text that is shown when the list is empty.</param>
    /// <param name="hasSentences">Whether the remarks are too long to stand beside the names.</param>
    /// <param name="opens">What a press on a player opens; his profile, unless set.</param>
    public PlayerNotesPanel(
        TextKey title,
        IEnumerable<(PlayerData Player, string Note)> people,
        TextKey none,
        bool compact,
        bool hasSentences = false,
        Func<PlayerData, object>? opens = null
    )
    {
        Classes.Add("panel");
        ClipToBounds = true;
        var rows = new StackPanel();
        foreach (var (index, (player, note)) in people.Index())
        {
            var row = new Button
            {
                Classes = { "bare", "row" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = new DockPanel
                {
                    MinHeight = compact ? 38 : 46,
                    Margin = new Thickness(16, hasSentences ? 6 : 0),
                    HorizontalSpacing = 10,
                    Children =
                    {
                        new Picture(Looks.Player(player), 32),
                        new RatingHexagon(player.DisplayRating, 28) { [DockPanel.DockProperty] = Dock.Right },
                        hasSentences ? Below(player, note) : Beside(player, note),
                    },
                },
            };
            row.Classes.Set("striped", index % 2 == 0);
            Avalonia.Automation.AutomationProperties.SetName(row, player.FullName);
            UI.GetInstance().Link(row, Constants.PLAYER_PROFILE_SCREEN, opens?.Invoke(player) ?? player.Id);
            rows.Children.Add(row);
        }
        Control content =
            rows.Children.Count > 0
                ? new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }
                : new TextBlock
                {
                    Classes = { "t3", "wrap" },
                    Text = Translation.GetText(none),
                    Margin = new Thickness(16, 4),
                };
        Child = Pose.Headed(title, content, compact);
    }

    private static DockPanel Beside(PlayerData player, string note) =>
        new()
        {
            HorizontalSpacing = 10,
            Children =
            {
                new TextBlock
                {
                    Classes = { "small", "t2" },
                    Text = note,
                    VerticalAlignment = VerticalAlignment.Center,
                    [DockPanel.DockProperty] = Dock.Right,
                },
                NameOf(player),
            },
        };

    private static StackPanel Below(PlayerData player, string notes) =>
        new()
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                NameOf(player),
                new TextBlock { Classes = { "small", "t2", "wrap" }, Text = notes },
            },
        };

    private static TextBlock NameOf(PlayerData player) =>
        new()
        {
            Classes = { "bold", "name" },
            Text = player.ShortName,
            VerticalAlignment = VerticalAlignment.Center,
        };
}
