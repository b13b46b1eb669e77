using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>An event on the side of its club, with the minute in the middle.</summary>
public sealed class MatchEventRow : Border
{
    public MatchEventRow(MatchEvent entry, bool isStriped)
    {
        MinHeight = 42;
        Padding = new Thickness(12, 0);
        Background = isStriped ? Paint.Stripe : null;
        var side = entry.IsHome ? TextAlignment.End : TextAlignment.Start;
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock
                {
                    Classes = { "small", "bold", "name" },
                    Text = Game.playerData(entry.PlayerID).ShortName,
                    TextAlignment = side,
                },
            },
            [Grid.ColumnProperty] = entry.IsHome ? 0 : 4,
        };
        if (entry.Detail != "")
            words.Children.Add(
                new Snug
                {
                    HorizontalAlignment = entry.IsHome ? HorizontalAlignment.Right : HorizontalAlignment.Left,
                    Child = new TextBlock
                    {
                        Classes = { "caption", "name" },
                        FontWeight = FontWeight.Normal,
                        Text = entry.Detail,
                    },
                }
            );
        var minute = new TextBlock
        {
            Classes = { "small", "bold", "t2" },
            Text = entry.Moment,
            TextAlignment = TextAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            [Grid.ColumnProperty] = 2,
        };
        var mark = entry.Mark;
        mark.HorizontalAlignment = HorizontalAlignment.Center;
        Grid.SetColumn(mark, entry.IsHome ? 1 : 3);
        Child = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,20,34,20,*"),
            ColumnSpacing = 4,
            Children = { words, mark, minute },
        };
    }
}
