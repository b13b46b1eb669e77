using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The chosen member of the staff: his picture, and what he can do.</summary>
public sealed class StaffPeek : Border
{
    private const double BestMark = 10;

    public StaffPeek(StaffView member, bool compact)
    {
        Classes.Add("panel");
        double height = compact ? 196 : 300;
        var picture = new Panel
        {
            Height = height,
            [DockPanel.DockProperty] = Dock.Top,
            Children =
            {
                new PitchLines
                {
                    Ground = Paint.Club,
                    Stripes = 6,
                    LineStrength = .25,
                    Circle = 86,
                    Box = 0,
                },
                new Picture(member.Face, height - 4) { VerticalAlignment = VerticalAlignment.Bottom },
            },
        };
        var skills = new UniformGrid { Columns = 1, VerticalAlignment = VerticalAlignment.Top };
        skills.Children.AddRange(member.Skills.Select(skill => Row(skill.Name, skill.Mark, compact)));
        var words = Pose.Column(
            compact ? 8 : 16,
            Pose.Column(2, Pose.Text(member.Name, "heading", "name"), Pose.Text(member.Job, "t2", "name")),
            skills
        );
        words.Margin = new Thickness(16);
        Child = new DockPanel { Children = { picture, words } };
    }

    private static Grid Row(string name, int mark, bool compact) =>
        new()
        {
            Height = compact ? 32 : 44,
            ColumnDefinitions = new ColumnDefinitions("*,*,24"),
            ColumnSpacing = 12,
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
                    FillAmount = mark / BestMark,
                    Fill = Paint.ClubLine,
                    VerticalAlignment = VerticalAlignment.Center,
                    [Grid.ColumnProperty] = 1,
                },
                new TextBlock
                {
                    Classes = { "bold" },
                    Text = mark.ToString(AppState.Culture),
                    TextAlignment = Avalonia.Media.TextAlignment.End,
                    VerticalAlignment = VerticalAlignment.Center,
                    [Grid.ColumnProperty] = 2,
                },
            },
        };
}
