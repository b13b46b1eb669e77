using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Explains the bars of a league table, in the words of that league.</summary>
public class ZoneLegend : WrapPanel
{
    public ZoneLegend(params ReadOnlySpan<(TableZone Zone, string Meaning)> zones)
    {
        ItemSpacing = 24;
        LineSpacing = 4;
        foreach (var (zone, meaning) in zones)
            Children.Add(
                new StackPanel
                {
                    Orientation = Orientation.Horizontal,
                    Spacing = 8,
                    Children =
                    {
                        new ZoneMark { Zone = zone },
                        new TextBlock
                        {
                            Classes = { "small", "t2" },
                            Text = meaning,
                            VerticalAlignment = VerticalAlignment.Center,
                        },
                    },
                }
            );
    }
}
