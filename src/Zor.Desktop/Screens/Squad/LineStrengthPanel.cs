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
        ("tactics-defence", BasicPosition.Defender),
        ("goalkeepers", BasicPosition.Keeper),
    ];

    public LineStrengthPanel(IReadOnlyCollection<PlayerData> squad)
    {
        Classes.Add("panel");
        Padding = new Thickness(16, 14, 16, 16);
        var rows = new Grid { RowDefinitions = new RowDefinitions("*,*,*,*"), Margin = new Thickness(12, 6) };
        foreach (var (row, (name, line)) in Lines.Index())
        {
            var men = squad.Where(player => Helpers.GetPlayerBasicPosition(player.FavouredPosition()) == line).ToList();
            rows.Children.Add(
                new Border
                {
                    Classes = { "plate" },
                    CornerRadius = new CornerRadius(4),
                    Height = 38,
                    Padding = new Thickness(6, 0, 10, 0),
                    VerticalAlignment = VerticalAlignment.Center,
                    [Grid.RowProperty] = row,
                    Child = new DockPanel
                    {
                        HorizontalSpacing = 12,
                        Children =
                        {
                            new RatingHexagon(men.Count == 0 ? 0 : (float)men.Average(player => player.DisplayRating), 30),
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
