using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>How strong a squad is in goal, at the back, in midfield and in front.</summary>
public sealed class LineStrengthPanel : Border
{
    public static readonly (TextKey Name, BasicPosition Line)[] Lines =
    [
        ("tactics-forwards", BasicPosition.Forward),
        ("tactics-midfielders", BasicPosition.Midfielder),
        ("tactics-defenders", BasicPosition.Defender),
        ("goalkeepers", BasicPosition.Keeper),
    ];

    /// <param name="verdicts">Returns the coach's comments on a line; without it, only figures are shown.</param>
    public LineStrengthPanel(
        IReadOnlyCollection<PlayerData> squad,
        Func<BasicPosition, IEnumerable<(bool IsGood, string Text)>>? verdicts = null
    )
    {
        Classes.Add("panel");
        Padding = new Thickness(16, 14, 16, 16);
        // Each row is as high as its text, and the pitch fills the room between them.
        var rows = new Grid { RowDefinitions = new RowDefinitions("*,Auto,2*,Auto,2*,Auto,2*,Auto,*"), Margin = new Thickness(12, 6) };
        foreach (var (row, (name, line)) in Lines.Index())
        {
            var men = squad.Where(player => SquadReportData.LineOf(player) == line).ToList();
            var words = new DockPanel
            {
                HorizontalSpacing = 12,
                VerticalAlignment = VerticalAlignment.Center,
                Children =
                {
                    new TextBlock
                    {
                        Classes = { "small", "t2" },
                        Text = Counted.Players(men.Count),
                        VerticalAlignment = VerticalAlignment.Center,
                        [DockPanel.DockProperty] = Dock.Right,
                    },
                    new TextBlock
                    {
                        Classes = { "bold", "name" },
                        Text = Translation.GetText(name),
                        VerticalAlignment = VerticalAlignment.Center,
                    },
                },
            };
            rows.Children.Add(
                new Border
                {
                    Background = Paint.OverScene,
                    CornerRadius = new CornerRadius(4),
                    MinHeight = 38,
                    Padding = new Thickness(6, verdicts == null ? 0 : 4, 10, verdicts == null ? 0 : 4),
                    VerticalAlignment = VerticalAlignment.Center,
                    [Grid.RowProperty] = 2 * row + 1,
                    Child = new DockPanel
                    {
                        HorizontalSpacing = 12,
                        Children =
                        {
                            new RatingHexagon(
                                SquadReportData.StrengthOf(line, [.. men.Select(player => player.DisplayRating).OrderDescending()]),
                                30
                            ),
                            verdicts == null ? words : Pose.Column(2, words, new PointList(verdicts(line), compact: true) { Spacing = 2 }),
                        },
                    },
                }
            );
        }
        var title = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = Translation.GetText("strength-by-line"),
            Margin = new Thickness(0, 0, 0, 12),
            [DockPanel.DockProperty] = Dock.Top,
        };
        Child = new DockPanel
        {
            Children =
            {
                title,
                new Border
                {
                    CornerRadius = new CornerRadius(4),
                    ClipToBounds = true,
                    Child = new Panel
                    {
                        Children =
                        {
                            new PitchLines
                            {
                                Ground = Paint.TurfRound,
                                Upright = true,
                                Stripes = 8,
                                LineStrength = .35,
                                Circle = 40,
                            },
                            rows,
                        },
                    },
                },
            },
        };
    }
}
