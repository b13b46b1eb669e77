using Avalonia;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The way of a club through the table, week by week, with the first place on top.</summary>
public sealed class PlacesGraph : LineGraph
{
    private const int MostDots = 24;

    /// <param name="colour">Null for the user's club.</param>
    public PlacesGraph(string club, IReadOnlyList<int> places, int clubs, ISolidColorBrush? colour = null)
    {
        IsReversed = true;
        HasDots = places.Count < MostDots;
        Side = 28;
        Margin = new Thickness(12, 0, 12, 14);
        ValueMarks = [1, .. Enumerable.Range(1, clubs / 5).Select(step => step * 5d)];
        WriteValue = value => value.ToString("0", AppState.Culture);
        Labels =
        [
            .. places.Select(
                (_, week) => ((double)week, Translation.GetText("week-short", ("Week", (week + 1).ToString(AppState.Culture))))
            ),
        ];
        Show([GraphLine.Of(club, [.. places.Select(place => (double)place)], colour)], new AxisScale(1, clubs - 1));
    }
}
