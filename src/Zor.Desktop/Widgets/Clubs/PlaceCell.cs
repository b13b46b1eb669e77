using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>A club's place in a table, with the bar of its zone and a sign if it has climbed or fallen.</summary>
public sealed class PlaceCell : StackPanel
{
    private readonly ZoneMark zone = new() { Margin = new Thickness(-4, 0, 0, 0) };
    private readonly TextBlock place = new()
    {
        FontWeight = FontWeight.ExtraBold,
        Width = 28,
        TextAlignment = TextAlignment.End,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly GameIcon climbed = new() { Size = 20, Margin = new Thickness(8, 0, 0, 0) };

    public PlaceCell()
    {
        Orientation = Orientation.Horizontal;
        Children.AddRange([zone, place, climbed]);
    }

    public void Show(StandingView row)
    {
        zone.Zone = row.Zone;
        place.Text = row.Place == 0 ? Columns.Missing : row.Place.ToString(AppState.Culture);
        climbed.Icon =
            row.Climbed == 0 ? null
            : row.Climbed > 0 ? "MenuUp"
            : "MenuDown";
        climbed.Foreground = row.Climbed > 0 ? Paint.Pos : Paint.Neg;
    }
}
