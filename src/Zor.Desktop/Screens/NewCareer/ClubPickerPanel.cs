using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The chosen club in its colours, what awaits the user there, and the button that takes it.</summary>
public sealed class ClubPickerPanel(ClubChoice choice, bool compact) : DockPanel
{
    public void Draw()
    {
        var club = choice.Club;
        var look = Looks.Club(club.ID);
        var colours = ClubPaint.Of(look);
        Children.Clear();

        var go = new GoOnButton(compact, TakeControl) { Text = Translation.GetText("take-control") }.Id("TakeControlBtn");
        var facts = Facts(club, look);
        SetDock(facts, Dock.Bottom);
        Children.AddRange([go, facts, Ground(club, look, colours)]);
    }

    public void TakeControl() => CareerBuild.Start(choice);

    private Panel Ground(Club club, ClubLook look, ClubPaint colours)
    {
        double badge = compact ? 88 : 148,
            margin = compact ? 20 : 40;
        var name = new TextBlock
        {
            Classes = { compact ? "xl" : "display", "wrap" },
            Text = club.Name,
            Foreground = colours.On,
            MaxLines = 3,
            TextTrimming = TextTrimming.CharacterEllipsis,
        };
        return new Panel
        {
            ClipToBounds = true,
            Children =
            {
                new PitchLines
                {
                    Ground = colours.Fill,
                    Upright = true,
                    Stripes = 12,
                    StripeStrength = .05,
                    LineStrength = .28,
                    Circle = compact ? 90 : 170,
                    Box = .08,
                },
                new Picture
                {
                    Recipe = BuildingRecipe.Of(GroundLook.Of(club.ID), look),
                    Margin = new Thickness(0, compact ? 100 : 150, 0, 0),
                },
                new DockPanel
                {
                    VerticalAlignment = VerticalAlignment.Top,
                    Margin = new Thickness(margin, compact ? 20 : 36, margin, 0),
                    Children =
                    {
                        new Picture(new BadgeRecipe(look), badge)
                        {
                            VerticalAlignment = VerticalAlignment.Top,
                            [DockProperty] = Dock.Right,
                        },
                        new SnugName { Child = name },
                    },
                },
            },
        };
    }

    private StackPanel Facts(Club club, ClubLook look)
    {
        double shirt = compact ? 56 : 92;
        var ground = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Spacing = 4,
            Children =
            {
                new TextBlock { Classes = { "heading", "name" }, Text = StadiumData.GetName(club.StadiumDataID) },
                new TextBlock
                {
                    Classes = { "t2" },
                    Text = Translation.GetText("count-seats", ("Count", Club.GetStadiumSize(club.ID).ToString("n0", AppState.Culture))),
                },
            },
        };
        var shirts = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 16,
            [DockProperty] = Dock.Right,
            Children = { Shirt(KitKind.Home), Shirt(KitKind.Away) },
        };
        return new StackPanel
        {
            Background = Paint.Bg,
            Children =
            {
                new DockPanel
                {
                    Margin = new Thickness(compact ? 24 : 40, compact ? 12 : 24, compact ? 24 : 40, compact ? 8 : 12),
                    HorizontalSpacing = 12,
                    Children = { shirts, ground },
                },
                Fact("squad", new StarRow { Stars = ClubChoice.StarsOf(club), Size = 20 }),
                Fact("expected-position", Value(choice.Expectation)),
                Fact("budget-allocated", Value(choice.Budget)),
                new Panel { Height = compact ? 8 : 20 },
            },
        };

        Picture Shirt(KitKind kind) =>
            new()
            {
                Recipe = new KitRecipe(look, kind, 7),
                Width = shirt,
                Height = shirt,
            };
    }

    private static TextBlock Value(string text) =>
        new()
        {
            Classes = { "bold" },
            FontSize = 15,
            Text = text,
        };

    private StackPanel Fact(TextKey key, Control value)
    {
        value.VerticalAlignment = VerticalAlignment.Center;
        SetDock(value, Dock.Right);
        return new StackPanel
        {
            Margin = new Thickness(compact ? 24 : 40, 0),
            Children =
            {
                new Border { Classes = { "rule" } },
                new Snug
                {
                    Height = compact ? 40 : 59,
                    Child = new DockPanel
                    {
                        HorizontalSpacing = 12,
                        Children =
                        {
                            value,
                            new TextBlock
                            {
                                Classes = { "t2", "name" },
                                FontSize = 15,
                                Text = Translation.GetText(key),
                                VerticalAlignment = VerticalAlignment.Center,
                            },
                        },
                    },
                },
            },
        };
    }
}
