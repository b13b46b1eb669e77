using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Shapes;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The picture of a page about one match: both clubs in their colours across its whole width, and the score or the kick-off in the centre
/// circle.
/// </summary>
public sealed class MatchHero : Panel
{
    /// <summary>The longest name that fits a narrow picture in large letters.</summary>
    private const int LongLine = 10;

    /// <param name="notes">The lines below the names, such as the scorers, for home and away.</param>
    /// <param name="isNarrow">Whether long names break into two lines.</param>
    /// <param name="managers">The ids of the teams' managers. With them, a press on a side opens its team.</param>
    /// <param name="corner">How much of the visitors' side lies under the button in the corner, if the picture is no higher than it.</param>
    public MatchHero(
        FixtureView match,
        Control centre,
        (IReadOnlyList<string> Home, IReadOnlyList<string> Away) notes,
        double height,
        double badge,
        bool isNarrow = false,
        (int Home, int Away)? managers = null,
        double corner = 0
    )
    {
        Height = height;
        ClipToBounds = true;
        var (home, away) = (match.Home ?? ClubLook.None, match.Away ?? ClubLook.None);
        var (hosts, guests) = ClubPaint.Rivals(home, away);
        double circle = height * .41;
        // Both sides get the same number of lines, so that the names are level.
        int lines = Math.Max(notes.Home.Count, notes.Away.Count);
        notes = (Padded(notes.Home), Padded(notes.Away));
        // Both names have the same size.
        bool isSmall =
            badge < 100
            || isNarrow
                && $"{MatchTexts.InTwoLines(home.Name)}\n{MatchTexts.InTwoLines(away.Name)}"
                    .Split('\n')
                    .Any(line => line.Length > LongLine);
        centre.HorizontalAlignment = HorizontalAlignment.Center;
        centre.VerticalAlignment = VerticalAlignment.Center;
        Grid.SetColumn(centre, 1);
        // Half of the gap between the texts of both sides.
        double half = circle + badge * .3;
        // Covers the highlight of the side under the pointer within the circle.
        var disc = new Ellipse
        {
            Width = 2 * circle - 3,
            Height = 2 * circle - 3,
            Fill = Paint.Panel,
            IsVisible = managers != null,
            [Grid.ColumnProperty] = 1,
        };
        Children.Add(
            new PitchLines
            {
                Ground = hosts.Fill,
                AwayGround = guests.Fill,
                Stripes = 16,
                StripeStrength = .05,
                LineStrength = .32,
                Box = .09,
                Circle = circle,
            }
        );
        Children.Add(
            new Grid
            {
                ColumnDefinitions =
                {
                    new ColumnDefinition(1, GridUnitType.Star),
                    new ColumnDefinition(half * 2, GridUnitType.Pixel),
                    new ColumnDefinition(1, GridUnitType.Star),
                },
                Children =
                {
                    Side(home, hosts, notes.Home, badge, isNarrow, isSmall, isHome: true, managers?.Home, half, edge: 16),
                    Side(away, guests, notes.Away, badge, isNarrow, isSmall, isHome: false, managers?.Away, half, edge: 16 + corner),
                    disc,
                    centre,
                },
            }
        );

        string[] Padded(IReadOnlyList<string> side) => [.. side, .. Enumerable.Repeat("", lines - side.Count)];
    }

    /// <summary>One side of the picture as a button that opens its club.</summary>
    public static Button Linked(Control side, ClubLook club)
    {
        var button = new Button
        {
            Classes = { "bare", "onColour" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = side,
        };
        AutomationProperties.SetName(button, club.Name);
        UI.GetInstance().LinkToClub(button, club.Id);
        return button;
    }

    private static Control Side(
        ClubLook club,
        ClubPaint colours,
        IReadOnlyList<string> notes,
        double badge,
        bool isNarrow,
        bool isSmall,
        bool isHome,
        int? manager,
        double half,
        double edge
    )
    {
        var align = isHome ? TextAlignment.End : TextAlignment.Start;
        var words = new StackPanel { VerticalAlignment = VerticalAlignment.Center, Spacing = isSmall ? 2 : 4 };
        words.Children.Add(
            // A long name is written in smaller letters, never cut. Some of them reach out of their line.
            new Viewbox
            {
                StretchDirection = StretchDirection.DownOnly,
                ClipToBounds = false,
                HorizontalAlignment = isHome ? HorizontalAlignment.Right : HorizontalAlignment.Left,
                Child = new TextBlock
                {
                    Classes = { isSmall ? "title" : "xl" },
                    Text = isNarrow ? MatchTexts.InTwoLines(club.Name) : club.Name,
                    Foreground = colours.On,
                    TextAlignment = align,
                },
            }
        );
        if (manager is { } leader)
            words.Children.Add(new ManagerLine(leader, colours.On, isSmall, isMirrored: isHome));
        foreach (string note in notes)
            words.Children.Add(
                new TextBlock
                {
                    Classes = { isSmall ? "small" : "sub", "bold", "name" },
                    Text = note,
                    Foreground = colours.On,
                    TextAlignment = align,
                }
            );
        var picture = new Picture(club.Badge, badge)
        {
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = isHome ? Dock.Right : Dock.Left,
        };
        Control side = new DockPanel { HorizontalSpacing = isSmall ? 14 : 28, Children = { picture, words } };
        side.Margin = isHome ? new Thickness(edge, 0, 0, 0) : new Thickness(0, 0, edge, 0);
        if (manager != null)
        {
            // The button reaches to the middle of the picture.
            var (inside, outside) = isHome
                ? (new Thickness(0, 0, half, 0), new Thickness(0, 0, -half, 0))
                : (new(half, 0, 0, 0), new(-half, 0, 0, 0));
            side.Margin += inside;
            side = Linked(side, club);
            side.Margin = outside;
        }
        Grid.SetColumn(side, isHome ? 0 : 2);
        return side;
    }
}
