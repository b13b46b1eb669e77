using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The heading of a column. A press sorts the table by it.</summary>
public class TableHeading : Button
{
    private readonly TextBlock text = new() { Classes = { "caption", "name" } };
    private readonly GameIcon arrow = new() { Size = 20, IsVisible = false };

    public TableHeading(string words, HorizontalAlignment align)
    {
        Classes.Add("bare");
        text.Text = Caption.Of(words);
        AutomationProperties.SetName(this, words);
        DockPanel.SetDock(arrow, Dock.Right);
        text.VerticalAlignment = arrow.VerticalAlignment = VerticalAlignment.Center;
        // The arrow reaches into the space beside the column, so that a heading that fills its column is not cut off.
        arrow.Margin = new Thickness(-2, 0, -18, 0);
        ClipToBounds = false;
        HorizontalContentAlignment = align;
        Content = new DockPanel
        {
            Children =
            {
                arrow,
                new Snug { Child = text, VerticalAlignment = VerticalAlignment.Center },
            },
        };
    }

    protected override Type StyleKeyOverride => typeof(Button);

    /// <summary>Shows how the table is sorted by this column: 1 for rising, -1 for falling, and 0 if it is sorted by another one.</summary>
    public void ShowOrder(int direction)
    {
        arrow.IsVisible = direction != 0;
        arrow.Icon = direction < 0 ? "MenuDown" : "MenuUp";
        text.Classes.Set("sorted", direction != 0);
    }
}
