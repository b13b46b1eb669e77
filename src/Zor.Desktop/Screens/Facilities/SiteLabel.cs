using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The label of a building on the site: its name, its level, and when a building under construction opens.</summary>
public sealed class SiteLabel : Button
{
    public SiteLabel(string name, string size, int? level, DateTime? opening, bool compact)
    {
        Classes.Add("bare");
        var words = Pose.Column(compact ? 2 : 4, Pose.Text(name, compact ? "bold" : "sub"));
        var state = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 10,
            Children = { Pose.Text(size, "small", "t2") },
        };
        if (level is { } reached)
            state.Children.Add(
                new LevelPips
                {
                    Reached = reached,
                    MarksNext = opening != null,
                    PipWidth = compact ? 6 : 9,
                    VerticalAlignment = VerticalAlignment.Center,
                }
            );
        words.Children.Add(state);
        if (opening is { } day)
            words.Children.Add(
                Pose.Text(Translation.GetText("opens-on", ("Date", TimeDateHelpers.FormatShortDateForVersion(day))), "small", "warn")
            );
        Content = new Border
        {
            Classes = { "overScene" },
            Padding = new Thickness(compact ? 10 : 14, compact ? 6 : 10),
            Child = words,
        };
    }
}
