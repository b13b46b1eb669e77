using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>All attributes in their three groups, each with the value that matches use and the one that the user sees.</summary>
public sealed class AttributeBoard(bool compact) : Grid
{
    private const int Strong = 15,
        Weak = 8;

    private static readonly (AttributeGroup Group, string Name)[] Groups =
    [
        (AttributeGroup.Technical, "Technical"),
        (AttributeGroup.Mental, "Mental"),
        (AttributeGroup.Physical, "Physical"),
    ];

    public void Show(PlayerAttributes attributes)
    {
        Children.Clear();
        // An outfield player has so many techniques that they need a column of their own.
        Control[][] columns = attributes.isKeeper
            ?
            [
                [.. Groups.SelectMany(group => Lines(attributes, group))],
            ]
            :
            [
                [.. Lines(attributes, Groups[0])],
                [.. Lines(attributes, Groups[1]), .. Lines(attributes, Groups[2])],
            ];
        ColumnSpacing = compact ? 20 : 28;
        ColumnDefinitions = new ColumnDefinitions(string.Join(',', columns.Select(_ => "*")));
        int rows = columns.Max(column => column.Length);
        foreach (var (place, lines) in columns.Index())
        {
            var column = new UniformGrid { Columns = 1, Rows = rows };
            column.Children.AddRange(lines);
            SetColumn(column, place);
            Children.Add(column);
        }
    }

    private IEnumerable<Control> Lines(PlayerAttributes attributes, (AttributeGroup Group, string Name) group)
    {
        var heading = Line(Pose.Text(group.Name, "caption"), Pose.Text("1–20", "caption"), Pose.Text("Shown", "caption"));
        heading.VerticalAlignment = VerticalAlignment.Bottom;
        yield return heading;
        foreach (byte id in Order(group.Group, attributes.isKeeper))
        {
            double value = attributes.attrs[id];
            var number = Pose.Text(value.ToString("0", AppState.Culture), "bold");
            number.Foreground =
                value >= Strong ? Paint.Pos
                : value < Weak ? Paint.T3
                : Paint.Chalk;
            yield return Line(
                Pose.Label(AttributesFunctions.GetAttributeName(id, attributes.isKeeper), "t2"),
                number,
                Pose.Text(attributes.attrsDisplay[id].ToString("0", AppState.Culture), "bold")
            );
        }
    }

    private static byte[] Order(AttributeGroup group, bool isKeeper) =>
        group switch
        {
            AttributeGroup.Technical => AttributesFunctions.GetTechnicalAttributesDisplayOrder(isKeeper),
            AttributeGroup.Mental => AttributesFunctions.GetMentalAttributesDisplayOrder(isKeeper),
            _ => AttributesFunctions.GetPhysicalAttributesDisplayOrder(isKeeper),
        };

    private static Grid Line(Control name, TextBlock value, TextBlock shown)
    {
        value.TextAlignment = shown.TextAlignment = TextAlignment.End;
        SetColumn(value, 1);
        SetColumn(shown, 2);
        return new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,32,46"),
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new Snug { Child = name, VerticalAlignment = VerticalAlignment.Center },
                value,
                shown,
            },
        };
    }
}
