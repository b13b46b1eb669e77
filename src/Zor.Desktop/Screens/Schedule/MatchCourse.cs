using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The figures of a match, and minute by minute what happened in it: the home side on the left.</summary>
public sealed class MatchCourse : Border
{
    public MatchCourse(Fixture fixture, ClubPaint hosts, ClubPaint guests, bool compact)
    {
        Classes.Add("panel");
        var (home, away) = (fixture.fixtureClubs![0], fixture.fixtureClubs[1]);
        var figures = new StackPanel { Spacing = compact ? 6 : 14, Margin = new Thickness(16, compact ? 12 : 16, 16, compact ? 8 : 16) };
        Add("Possession", home.possession, away.possession, Written.PercentFormat);
        Add("Shots", home.shotsongoal, away.shotsongoal);
        Add("On target", home.shotsontarget, away.shotsontarget);
        Add("Corners", home.corners, away.corners);
        string best = fixture.manofmatch > 0 ? Game.playerData(fixture.manofmatch).ShortName : Columns.Missing;
        var facts = new StackPanel
        {
            Spacing = 2,
            Margin = new Thickness(16, 8, 16, 12),
            Children =
            {
                Fact(
                    "AccountGroupOutline",
                    $"{fixture.attendance.ToString("N0", AppState.Culture)} at {StadiumData.GetName(fixture.stadiumid)}"
                ),
                Fact("star_full", $"Man of the match: {best}"),
            },
        };
        var course = new StackPanel { Margin = new Thickness(0, 4, 0, 12) };
        foreach (var (place, entry) in MatchEvent.Of(fixture).Index())
            course.Children.Add(new MatchEventRow(entry, place % 2 == 0));
        DockPanel.SetDock(figures, Dock.Top);
        DockPanel.SetDock(facts, Dock.Bottom);
        Child = new DockPanel
        {
            Children =
            {
                figures,
                facts,
                new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = course },
            },
        };

        void Add(string title, int left, int right, string format = "0") =>
            figures.Children.Add(ComparisonBar.Of(title, left, right, format, hosts, guests));
    }

    private static StackPanel Fact(string icon, string words) =>
        new()
        {
            Orientation = Orientation.Horizontal,
            Spacing = 8,
            Children =
            {
                new GameIcon
                {
                    Icon = icon,
                    Size = 16,
                    Foreground = Paint.T3,
                    VerticalAlignment = VerticalAlignment.Center,
                },
                new TextBlock { Classes = { "small", "t2" }, Text = words },
            },
        };
}
