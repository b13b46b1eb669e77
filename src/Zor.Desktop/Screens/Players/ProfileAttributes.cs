using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Every attribute of a player, in its three groups.</summary>
public sealed class ProfileAttributes : Grid
{
    public ProfileAttributes(PlayerData player, double gap, bool compact)
    {
        var attributes = Attribs.GetAttributesForDisplay(player);
        ColumnSpacing = RowSpacing = gap;
        ColumnDefinitions = new ColumnDefinitions("*,*");
        byte[] technical = AttributesFunctions.GetTechnicalAttributesDisplayOrder(attributes.isKeeper),
            mental = AttributesFunctions.GetMentalAttributesDisplayOrder(attributes.isKeeper),
            physical = AttributesFunctions.GetPhysicalAttributesDisplayOrder(attributes.isKeeper);
        RowDefinitions = [new(mental.Length, GridUnitType.Star), new(physical.Length, GridUnitType.Star)];
        Add("attr-type-technical", technical, 0, 0);
        Add("mental", mental, 1, 0);
        Add("attr-type-physical", physical, 1, 1);

        void Add(TextKey name, byte[] ids, int column, int row)
        {
            var rows = new UniformGrid { Columns = 1 };
            rows.Children.AddRange(
                ids.Select(id => Row(AttributesFunctions.GetAttributeName(id, attributes.isKeeper), attributes.attrsDisplay[id]))
            );
            var heading = new TextBlock
            {
                Classes = { "panelTitle" },
                Text = Translation.GetText(name),
                Margin = new Thickness(0, 0, 0, compact ? 4 : 12),
                [DockPanel.DockProperty] = Dock.Top,
            };
            Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Padding = compact ? new Thickness(14, 10) : new Thickness(20, 16),
                    Child = new DockPanel { Children = { heading, rows } },
                    [ColumnProperty] = column,
                    [RowProperty] = row,
                    [RowSpanProperty] = column == 0 ? 2 : 1,
                }
            );
        }
    }

    /// <summary>A line with an attribute, and how near its next point is.</summary>
    private static Grid Row(string name, float value)
    {
        var row = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("3*,2*,28,36,28"),
            ColumnSpacing = 12,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock
                {
                    Classes = { "t2", "name" },
                    Text = name,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new FillBar
                {
                    Height = 8,
                    FillAmount = value / 100,
                    Fill = Paint.ClubLine,
                    VerticalAlignment = VerticalAlignment.Center,
                    [ColumnProperty] = 1,
                },
                new TextBlock
                {
                    Classes = { "bold" },
                    Text = ((int)value).ToString(AppState.Culture),
                    TextAlignment = Avalonia.Media.TextAlignment.End,
                    VerticalAlignment = VerticalAlignment.Center,
                    [ColumnProperty] = 2,
                },
            },
        };
        if (value >= 100)
            return row;
        row.Children.AddRange([
            new ProgressBar
            {
                Height = 4,
                targetAmount = value - MathF.Truncate(value),
                Fill = Paint.Chalk,
                VerticalAlignment = VerticalAlignment.Center,
                [ColumnProperty] = 3,
            },
            new TextBlock
            {
                Classes = { "small", "t3" },
                Text = ((int)value + 1).ToString(AppState.Culture),
                VerticalAlignment = VerticalAlignment.Center,
                [ColumnProperty] = 4,
            },
        ]);
        ToolTip.SetTip(
            row,
            Translation.GetText("way-to-next-point", ("Number", (value - Math.Truncate(value)).ToString("P0", AppState.Culture)))
        );
        return row;
    }
}
