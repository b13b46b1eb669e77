using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Documents;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A list with titles at the left and values at the right, with thin lines between them.</summary>
public class TitleValueList : StackPanel
{
    public static readonly StyledProperty<IReadOnlyList<Fact>> FactsProperty = AvaloniaProperty.Register<
        TitleValueList,
        IReadOnlyList<Fact>
    >(nameof(Facts), []);

    public IReadOnlyList<Fact> Facts
    {
        get => GetValue(FactsProperty);
        set => SetValue(FactsProperty, value);
    }

    /// <summary>The height of a row: 52 beside pictures, 40 in side panels.</summary>
    public double RowHeight { get; set; } = 52;

    protected override void OnPropertyChanged(AvaloniaPropertyChangedEventArgs change)
    {
        base.OnPropertyChanged(change);
        if (change.Property != FactsProperty)
            return;
        Children.Clear();
        foreach (var fact in Facts)
            Children.Add(Line(fact));
    }

    private Border Line(Fact fact)
    {
        var title = new TextBlock
        {
            Classes = { "t2", "name" },
            Text = fact.Title,
            VerticalAlignment = VerticalAlignment.Center,
        };
        var value = new TextBlock
        {
            Classes = { "bold", "name" },
            Text = fact.Value,
            Foreground = fact.Colour ?? Paint.Chalk,
            TextAlignment = TextAlignment.End,
            VerticalAlignment = VerticalAlignment.Center,
        };
        if (fact.Gain != null)
            value.Inlines = [new Run(fact.Value), new Run($"  {fact.Gain}") { Foreground = Paint.Pos }];
        var line = new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(0, Children.Count == 0 ? 0 : 1, 0, 0),
            Child = new Grid
            {
                MinHeight = RowHeight,
                // Both the title and the value can be a name. If there is no room for both, the longer one is cut off.
                ColumnDefinitions = new ColumnDefinitions(fact.Title.Length > fact.Value.Length ? "*,Auto" : "Auto,*"),
                ColumnSpacing = 16,
                Children =
                {
                    new Snug { Child = title, VerticalAlignment = VerticalAlignment.Center },
                    new Snug
                    {
                        Child = value,
                        VerticalAlignment = VerticalAlignment.Center,
                        [Grid.ColumnProperty] = 1,
                    },
                },
            },
        };
        ToolTip.SetTip(line, fact.Tip);
        return line;
    }
}
