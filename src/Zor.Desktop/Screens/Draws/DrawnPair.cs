using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Two clubs that have been drawn against each other, each on its colour, with the day of their match between them.</summary>
public sealed class DrawnPair : Border
{
    public DrawnPair(Fixture match, double badge, bool compact)
    {
        double circle = compact ? 43 : 58;
        CornerRadius = new CornerRadius(6);
        ClipToBounds = true;
        ClubLook home = Looks.Club(match.HomeTeamID),
            away = Looks.Club(match.AwayTeamID);
        var (hosts, guests) = ClubPaint.Rivals(home, away);
        var day = Pose.Column(
            0,
            new Snug
            {
                Child = Pose.Text(compact ? TimeDateHelpers.Write(match.Time, "d MMM") : MatchTexts.Day(match.Time), "small", "bold", "t2"),
            },
            Pose.Text(TimeDateHelpers.FormatTimeOnly(match.Time), compact ? "sub" : "heading")
        );
        foreach (var line in day.Children)
            line.HorizontalAlignment = HorizontalAlignment.Center;
        day.VerticalAlignment = VerticalAlignment.Center;
        Child = new Panel
        {
            Children =
            {
                new PitchLines
                {
                    Ground = hosts.Fill,
                    AwayGround = guests.Fill,
                    Stripes = 12,
                    StripeStrength = .05,
                    LineStrength = .3,
                    Box = 0,
                    Circle = circle,
                },
                new Grid
                {
                    ColumnDefinitions = new ColumnDefinitions($"*,{2 * circle},*"),
                    Children = { Side(home, hosts, badge, isHome: true), With(day, 1), With(Side(away, guests, badge, isHome: false), 2) },
                },
            },
        };
    }

    private static Control With(Control part, int column)
    {
        Grid.SetColumn(part, column);
        return part;
    }

    private static Button Side(ClubLook club, ClubPaint colours, double badge, bool isHome)
    {
        var picture = new Picture(club.Badge, badge)
        {
            VerticalAlignment = VerticalAlignment.Center,
            [DockPanel.DockProperty] = isHome ? Dock.Right : Dock.Left,
        };
        var name = Pose.Text(club.Name, badge > 60 ? "title" : "heading", "wrap");
        (name.Foreground, name.MaxLines, name.VerticalAlignment) = (colours.On, 2, VerticalAlignment.Center);
        name.TextAlignment = isHome ? Avalonia.Media.TextAlignment.End : Avalonia.Media.TextAlignment.Start;
        return MatchHero.Linked(
            new DockPanel
            {
                HorizontalSpacing = 16,
                Margin = new Thickness(20, 0),
                Children = { picture, name },
            },
            club
        );
    }
}
