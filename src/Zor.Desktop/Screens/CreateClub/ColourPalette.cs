using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The parts that can be coloured, each with its colour, and below them the colours for the one that is chosen.</summary>
public sealed class ColourPalette : StackPanel
{
    private const int Columns = 7;

    private readonly (string Name, Func<string> Now, Action<string> Choose)[] parts;
    private readonly UniformGrid sections;
    private readonly UniformGrid colours;
    private int chosen;

    public ColourPalette(bool compact, params (string Name, Func<string> Now, Action<string> Choose)[] parts)
    {
        this.parts = parts;
        Spacing = compact ? 8 : 12;
        sections = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 8,
            RowSpacing = 8,
        };
        colours = new UniformGrid
        {
            Columns = Columns,
            ColumnSpacing = 6,
            RowSpacing = 6,
        };
        for (int i = 0; i < parts.Length; i++)
        {
            int place = i;
            var section = new Button
            {
                Classes = { "choice" },
                Height = compact ? 32 : 44,
                Padding = new Thickness(10, 0),
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Left,
            }.Id($"Section{i}");
            section.OnPress(() =>
            {
                chosen = place;
                Draw();
            });
            sections.Children.Add(section);
        }
        foreach (var (hex, name) in ClubColours.All)
        {
            var swatch = new Button
            {
                Classes = { "bare", "pick" },
                Height = compact ? 32 : 44,
                MinWidth = 0,
                Padding = default,
                HorizontalAlignment = HorizontalAlignment.Stretch,
                HorizontalContentAlignment = HorizontalAlignment.Stretch,
                VerticalContentAlignment = VerticalAlignment.Stretch,
                Content = new Border
                {
                    Background = Pose.Brush(Shade.Of(hex)),
                    BorderBrush = Paint.Line,
                    BorderThickness = new Thickness(1),
                    CornerRadius = new CornerRadius(3),
                },
                Tag = hex,
            }.Id(hex);
            AutomationProperties.SetName(swatch, Translation.GetText(name));
            ToolTip.SetTip(swatch, Translation.GetText(name));
            swatch.OnPress(() =>
            {
                parts[chosen].Choose(hex);
                Draw();
            });
            colours.Children.Add(swatch);
        }
        Children.AddRange([sections, colours]);
        Draw();
    }

    /// <summary>Shows the colours as they are now.</summary>
    public void Draw()
    {
        foreach (var (place, button) in sections.Children.OfType<Button>().Index())
        {
            button.Classes.Set("chosen", place == chosen);
            button.Content = Pose.Row(
                8,
                new Border
                {
                    Width = 18,
                    Height = 18,
                    CornerRadius = new CornerRadius(4),
                    Background = Pose.Brush(Shade.Of(parts[place].Now())),
                    BorderBrush = Paint.Line,
                    BorderThickness = new Thickness(1),
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock { Text = parts[place].Name, VerticalAlignment = VerticalAlignment.Center }
            );
        }
        foreach (var swatch in colours.Children.OfType<Button>())
            swatch.Classes.Set("chosen", (string)swatch.Tag! == parts[chosen].Now());
    }
}
