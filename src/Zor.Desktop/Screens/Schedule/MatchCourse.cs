using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>The figures of a match, and minute by minute what happened in it: the home side on the left.</summary>
public sealed class MatchCourse : Border
{
    private static readonly string[] GoalKinds = ["", "penalty", "set piece", "corner", "own goal"];

    private readonly Fixture fixture;

    public MatchCourse(Fixture fixture, ClubPaint hosts, ClubPaint guests, bool compact)
    {
        this.fixture = fixture;
        Classes.Add("panel");
        var (home, away) = (fixture.fixtureClubs![0], fixture.fixtureClubs[1]);
        var figures = new StackPanel { Spacing = compact ? 6 : 14, Margin = new Thickness(16, compact ? 12 : 16, 16, compact ? 8 : 16) };
        Add("Possession", home.possession, away.possession, "0'%'");
        Add("Shots", home.shotsongoal, away.shotsongoal);
        Add("On target", home.shotsontarget, away.shotsontarget);
        Add("Corners", home.corners, away.corners);
        string best = fixture.manofmatch > 0 ? Game.playerData(fixture.manofmatch).ShortName : Columns.Missing;
        var facts = new StackPanel { Spacing = 2, Margin = new Thickness(16, 8, 16, 12), Children = { Fact("AccountGroupOutline", $"{fixture.attendance.ToString("N0", AppState.Culture)} at {StadiumData.GetName(fixture.stadiumid)}"), Fact("star_full", $"Man of the match: {best}") } };
        var course = new StackPanel { Margin = new Thickness(0, 4, 0, 12) };
        foreach (var (line, place) in Events().OrderBy(entry => entry.Minute).Select((entry, place) => (entry, place)))
            course.Children.Add(Line(line, place));
        DockPanel.SetDock(figures, Dock.Top);
        DockPanel.SetDock(facts, Dock.Bottom);
        Child = new DockPanel { Children = { figures, facts, new ScrollViewer { VerticalScrollBarVisibility = ScrollBarVisibility.Auto, Content = course } } };

        void Add(string title, int left, int right, string format = "0") => figures.Children.Add(
            new ComparisonBar { Format = format, Title = title, Home = left, Away = right, HomeFill = hosts.Fill, AwayFill = guests.Fill });
    }

    private IEnumerable<(int Minute, bool IsHome, Control Mark, string Who, string Detail)> Events()
    {
        foreach (var goal in fixture.goal)
        {
            string kind = GoalKinds.ElementAtOrDefault(goal.type) ?? "";
            string assist = fixture.assist.Find(pass => pass.time == goal.time) is { } pass ? $"pass by {NameOf(pass.playerid)}" : "";
            yield return (goal.time, fixture.IsHomeGoal(goal), MatchMarks.Goal(goal.type == Constants.CONST_GOALTYPE_OWNGOAL), NameOf(goal.playerid), string.Join(", ", new[] { kind, assist }.Where(part => part != "")));
        }
        foreach (var card in fixture.yellow)
            yield return (card.time, fixture.IsOfHomeSide(card.playerid), MatchMarks.Card(Paint.Gold), NameOf(card.playerid), "");
        foreach (var card in fixture.red)
            yield return (card.time, fixture.IsOfHomeSide(card.playerid), MatchMarks.Card(Paint.Neg), NameOf(card.playerid), "sent off");
        foreach (var hurt in fixture.injury)
            yield return (hurt.time, fixture.IsOfHomeSide(hurt.playerid), MatchMarks.Injury, NameOf(hurt.playerid), $"out for {hurt.length} days");
        foreach (var change in fixture.sub)
            yield return (change.time, fixture.IsOfHomeSide(change.playeroffid), MatchMarks.Change, NameOf(change.playeronid), $"for {NameOf(change.playeroffid)}");
    }

    private static Border Line((int Minute, bool IsHome, Control Mark, string Who, string Detail) entry, int place)
    {
        var side = entry.IsHome ? TextAlignment.Right : TextAlignment.Left;
        var words = new StackPanel { VerticalAlignment = VerticalAlignment.Center, Children = { new TextBlock { Classes = { "small", "bold", "name" }, Text = entry.Who, TextAlignment = side } } };
        if (entry.Detail != "")
            words.Children.Add(new TextBlock { Classes = { "caption", "name" }, FontWeight = FontWeight.Normal, Text = entry.Detail, TextAlignment = side });
        var minute = new TextBlock { Classes = { "small", "bold", "t2" }, Text = $"{entry.Minute}\u2032", TextAlignment = TextAlignment.Center, VerticalAlignment = VerticalAlignment.Center, [Grid.ColumnProperty] = 2 };
        entry.Mark.HorizontalAlignment = HorizontalAlignment.Center;
        Grid.SetColumn(words, entry.IsHome ? 0 : 4);
        Grid.SetColumn(entry.Mark, entry.IsHome ? 1 : 3);
        return new Border
        {
            Height = 42,
            Padding = new Thickness(12, 0),
            Background = place % 2 == 0 ? Paint.Stripe : null,
            Child = new Grid { ColumnDefinitions = new ColumnDefinitions("*,20,34,20,*"), ColumnSpacing = 4, Children = { words, entry.Mark, minute } },
        };
    }

    private static StackPanel Fact(string icon, string words) => new()
    {
        Orientation = Orientation.Horizontal,
        Spacing = 8,
        Children = { new GameIcon { Icon = icon, Size = 16, Foreground = Paint.T3, VerticalAlignment = VerticalAlignment.Center }, new TextBlock { Classes = { "small", "t2" }, Text = words } },
    };

    private static string NameOf(int id) => Game.playerData(id).ShortName;
}
