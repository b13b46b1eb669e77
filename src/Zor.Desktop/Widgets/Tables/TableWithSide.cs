using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>A table in a panel of its own, with a narrow column beside it about the chosen row.</summary>
public sealed class TableWithSide : Grid
{
    /// <param name="head">A control above the table; null for none.</param>
    /// <param name="side">
    /// The narrow column, which may be reused from the last time that the page was drawn. If it is null, the table gets all the room.
    /// </param>
    public TableWithSide(Control? head, Control table, Control? side, bool compact, double sideWidth = 344)
    {
        ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        var list = new DockPanel();
        if (head != null)
        {
            DockPanel.SetDock(head, Dock.Top);
            list.Children.Add(head);
        }
        list.Children.Add(table);
        Children.Add(
            new Border
            {
                Classes = { "panel" },
                ClipToBounds = true,
                Padding = new Thickness(0, head == null ? 8 : 0, 0, 0),
                Child = list,
            }
        );
        if (side == null)
            return;
        ColumnDefinitions.Add(new ColumnDefinition(compact ? 300 : sideWidth, GridUnitType.Pixel));
        (side.Parent as Panel)?.Children.Remove(side);
        SetColumn(side, 1);
        Children.Add(side);
    }
}
