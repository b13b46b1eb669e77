using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The first cell of a line in a player's career. A cup marks a title.</summary>
public sealed class CareerCell : StackPanel
{
    private const double Step = 28;

    private readonly GameIcon arrow = new()
    {
        Size = 18,
        Foreground = Paint.T3,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly Picture mark = new()
    {
        Width = 24,
        Height = 24,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock text = new() { Classes = { "name" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly TextBlock note = new() { Classes = { "small", "t2" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly GameIcon title = new()
    {
        Icon = "Trophy",
        Size = 16,
        Foreground = Paint.Gold,
        VerticalAlignment = VerticalAlignment.Center,
    };

    public CareerCell()
    {
        (Orientation, Spacing) = (Orientation.Horizontal, 10);
        Children.AddRange([arrow, mark, title, text, note]);
    }

    public void Show(CareerLine line)
    {
        Margin = new Thickness(line.Depth * Step, 0, 0, 0);
        arrow.IsVisible = line.Season != null;
        arrow.Icon = line.IsOpen ? "ChevronDown" : "ChevronRight";
        (mark.Recipe, mark.IsVisible) = (line.Mark, line.Mark != null);
        text.Text = line.Text;
        text.Classes.Set("bold", line.Depth == 0);
        (note.Text, note.IsVisible) = (line.Note, line.Note != "");
        title.IsVisible = line.IsTitle;
    }
}
