using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>One of several matches in a row: a badge, the name of a club, and a line about the match.</summary>
public sealed class FixtureSlot : Button
{
    public FixtureSlot(int column, PictureRecipe badge, string name, string note, double size)
    {
        Classes.AddRange(["bare", "row"]);
        VerticalAlignment = VerticalAlignment.Stretch;
        HorizontalAlignment = HorizontalAlignment.Stretch;
        Grid.SetColumn(this, column);
        Content = new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(column == 0 ? 0 : 1, 0, 0, 0),
            Padding = new Thickness(size / 2 - 4, 0),
            Child = new DockPanel
            {
                HorizontalSpacing = size / 4,
                Children =
                {
                    new Picture(badge, size) { VerticalAlignment = VerticalAlignment.Center },
                    new StackPanel
                    {
                        VerticalAlignment = VerticalAlignment.Center,
                        Children = { Pose.Label(name, size > 40 ? "sub" : "bold"), Pose.Label(note, "small", "t2") },
                    },
                },
            },
        };
    }

    protected override Type StyleKeyOverride => typeof(Button);
}
