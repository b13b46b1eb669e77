using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Every attribute of a player, in its three groups.</summary>
public sealed class ProfileAttributes : Grid
{
    internal const float Strong = 80,
        Fair = 60;

    private readonly bool isWellKnown;

    public ProfileAttributes(PlayerData player, double gap, bool compact)
    {
        isWellKnown = PlayerViews.IsWellKnown(player);
        var attributes = Attribs.GetAttributesForDisplay(player);
        ColumnSpacing = gap;
        ColumnDefinitions = new ColumnDefinitions("*,*,*");
        (TextKey Name, byte[] Ids)[] groups =
        [
            ("attr-type-technical", AttributesFunctions.GetTechnicalAttributesDisplayOrder(attributes.isKeeper)),
            ("mental", AttributesFunctions.GetMentalAttributesDisplayOrder(attributes.isKeeper)),
            ("attr-type-physical", AttributesFunctions.GetPhysicalAttributesDisplayOrder(attributes.isKeeper)),
        ];
        int most = groups.Max(group => group.Ids.Length);
        foreach (var (column, (name, ids)) in groups.Index())
        {
            var rows = new UniformGrid { Columns = 1, Rows = most };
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
                }
            );
        }
    }

    /// <summary>Of whom enough is known, the way to the next point stands behind the value.</summary>
    private Grid Row(string name, float value)
    {
        var row = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(isWellKnown ? "3*,2*,28,36,28" : "3*,2*,36"),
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
                    Fill =
                        value >= Strong ? Paint.Pos
                        : value >= Fair ? Paint.ClubLine
                        : Paint.T3,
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
        if (!isWellKnown || value >= 100)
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
