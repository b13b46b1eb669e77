using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The names of a chart's series or parts beside their colours.</summary>
public class ChartLegend : WrapPanel
{
    public ChartLegend()
    {
        ItemSpacing = 8;
        LineSpacing = 2;
    }

    /// <summary>Adds an entry. It can only be pressed if it has an action.</summary>
    public void Add(string id, string name, IBrush colour, Action<Button>? press = null, string? amount = null)
    {
        var words = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Margin = new Thickness(4, 0),
            Children =
            {
                new Rectangle
                {
                    Width = 16,
                    Height = 4,
                    RadiusX = 2,
                    RadiusY = 2,
                    Fill = colour,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock
                {
                    Classes = { "small", "t2" },
                    Text = name,
                    VerticalAlignment = VerticalAlignment.Center,
                }.Id("Text"),
            },
        };
        if (amount != null)
            words.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "bold" },
                    Text = amount,
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        var item = new Button
        {
            Classes = { "bare" },
            MinHeight = press == null ? 24 : 32,
            Content = words,
            IsHitTestVisible = press != null,
            Focusable = press != null,
        }.Id(id);
        item.OnPress(press == null ? null : () => press(item));
        Children.Add(item);
    }
}
