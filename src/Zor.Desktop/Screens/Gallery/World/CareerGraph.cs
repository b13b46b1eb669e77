using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>One figure of a player on the chosen day, over its curve from the age of 16 to that of 42.</summary>
public sealed class CareerGraph : DockPanel
{
    private const int LabelYears = 2;
    private const double Air = .08;

    private readonly Func<double, string> write;
    private readonly ISolidColorBrush? colour;
    private readonly LineGraph graph;
    private readonly TextBlock number = Pose.Text("", "title"),
        words = Pose.Text("", "t2");
    private PlayerData player = new();

    /// <param name="colour">The colour of the line; without it, that of the player's club.</param>
    public CareerGraph(string title, Func<double, string> write, ISolidColorBrush? colour = null)
    {
        (this.write, this.colour) = (write, colour);
        graph = new LineGraph
        {
            WriteValue = write,
            Side = 56,
            Labels =
            [
                .. Enumerable
                    .Range(0, (CareerCurve.LastAge - CareerCurve.FirstAge) / LabelYears + 1)
                    .Select(i => CareerCurve.FirstAge + i * LabelYears)
                    .Select(age => ((double)age, age.ToString(AppState.Culture))),
            ],
        };
        var name = Pose.Text(title, "panelTitle");
        name.VerticalAlignment = words.VerticalAlignment = number.VerticalAlignment = VerticalAlignment.Center;
        number.Margin = new Thickness(16, 0, 12, 0);
        var head = Pose.Row(0, name, number, words);
        head.Margin = new Thickness(0, 0, 0, 8);
        SetDock(head, Dock.Top);
        Children.Add(head);
        Children.Add(graph);
    }

    public void Show(PlayerData shown, IReadOnlyList<(double, string)> moments, Func<PlayerForecast, double> figure)
    {
        player = shown;
        var lines = CareerCurve.Lines(player, figure, colour ?? ClubPaint.Of(Looks.Club(player.ClubId)).Text);
        var values = lines[1].Points.Select(point => point.Y).ToList();
        double least = values.Min(),
            span = values.Max() - least;
        graph.Moments = moments;
        graph.Show(lines, new AxisScale(least - span * Air, span * (1 + 2 * Air)), (CareerCurve.FirstAge, CareerCurve.LastAge));
    }

    public void Mark(PlayerForecast day, double figure, string comment)
    {
        graph.Chosen = CareerCurve.AgeOf(player, day.Date);
        number.Text = write(figure);
        words.Text = comment;
    }
}
