using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>What makes players unhappy: a line for each reason with the faces of these players, the most common reason first.</summary>
public sealed class WorriesPanel : Border
{
    private const int FacesInRow = 8;

    /// <param name="worried">The unhappy players, the unhappiest first.</param>
    public WorriesPanel(IReadOnlyList<PlayerData> worried, bool compact)
    {
        Classes.Add("panel");
        ClipToBounds = true;
        var worries = worried
            .SelectMany(player =>
                PlayerConcernsManager.GetReasons(player).Where(reason => !reason.IsGood).Select(reason => (reason.Text, player))
            )
            .GroupBy(worry => worry.Text, worry => worry.player)
            .OrderByDescending(worry => worry.Count());
        var rows = new StackPanel();
        foreach (var (place, worry) in worries.Index())
        {
            var row = Row(worry.Key, [.. worry.Distinct()], compact);
            if (place % 2 == 0)
                row.Background = Paint.Stripe;
            rows.Children.Add(row);
        }
        Child = Pose.Headed(
            "player-worries",
            rows.Children.Count > 0
                ? new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = rows }
                : new TextBlock
                {
                    Classes = { "t3", "wrap" },
                    Text = Translation.GetText("nobody-worries"),
                    Margin = new Thickness(16, 4),
                },
            compact
        );
    }

    private static Border Row(string worry, IReadOnlyList<PlayerData> players, bool compact)
    {
        double size = compact ? 32 : 40;
        var faces = new WrapPanel
        {
            ItemSpacing = 4,
            LineSpacing = 4,
            MaxWidth = FacesInRow * (size + 4),
            [DockPanel.DockProperty] = Dock.Right,
        };
        foreach (var player in players)
        {
            var face = new Button { Classes = { "bare" }, Content = new Picture(Looks.Player(player), size) };
            AutomationProperties.SetName(face, player.FullName);
            ToolTip.SetTip(face, player.FullName);
            UI.GetInstance().LinkToPlayer(face, player.Id);
            faces.Children.Add(face);
        }
        var text = Pose.Text(worry, compact ? "small" : "", "wrap");
        text.VerticalAlignment = VerticalAlignment.Center;
        return new Border
        {
            MinHeight = size + 8,
            Padding = new Thickness(16, 4),
            Child = new DockPanel { HorizontalSpacing = 16, Children = { faces, text } },
        };
    }
}
