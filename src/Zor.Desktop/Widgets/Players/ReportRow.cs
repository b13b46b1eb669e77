using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player in a report: his card, how his rating develops, what he may reach, and buttons.</summary>
public class ReportRow : ItemView<ReportView>
{
    private readonly Panel card = new() { Width = 320 };
    private readonly GameIcon arrow = new() { Size = 22 };
    private readonly TextBlock trend = new() { Classes = { "bold", "name" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly RatingPair potential = new() { Size = 40, VerticalAlignment = VerticalAlignment.Center };
    private readonly StackPanel buttons = new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 8,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public ReportRow()
    {
        var outlook = new DockPanel
        {
            HorizontalSpacing = 8,
            VerticalAlignment = VerticalAlignment.Center,
            Children = { arrow, trend },
        };
        Grid.SetColumn(outlook, 1);
        Grid.SetColumn(potential, 2);
        Grid.SetColumn(buttons, 3);
        Child = new Border
        {
            Classes = { "panel" },
            Child = new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("Auto,*,Auto,Auto"),
                ColumnSpacing = 24,
                Margin = new Thickness(0, 0, 16, 0),
                Children = { card, outlook, potential, buttons },
            },
        };
    }

    protected override void Fill(ReportView item)
    {
        var player = item.Player;
        PlayerCard.CreatePlayerCard(card, player, null, PlayerCardType.Small);
        (arrow.Icon, arrow.Foreground, TextKey words) = player.Trend switch
        {
            RatingTrend.Rising => ("developing", Paint.Pos, "trend-rising"),
            RatingTrend.Falling => ("decline", Paint.Neg, "trend-falling"),
            _ => ("nochange", Paint.T2, "trend-peak"),
        };
        trend.Text = Translation.GetText(words);
        potential.IsVisible = player.Potential != null;
        if (player.Potential is { } reach)
            (potential.OldRating, potential.NewRating) = reach;
        buttons.Children.Clear();
        foreach (var (text, press) in item.Actions)
        {
            var button = new Button { Content = text };
            button.Classes.Set("quiet", buttons.Children.Count > 0);
            button.OnPress(press);
            buttons.Children.Add(button);
        }
    }
}
