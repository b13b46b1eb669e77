using System.Globalization;
using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The table of one group, and beside it the matches of its next matchday.</summary>
public sealed class GroupPanel : Border
{
    /// <summary>The columns of the table, each with its full heading and the letters that replace it in a narrow window.</summary>
    private static readonly (TextKey Heading, TextKey Letters, double Wide, double Narrow)[] Figures =
    [
        ("p", "played-short", 54, 24),
        ("table-won", "wins-short", 42, 24),
        ("table-drawn", "draws-short", 50, 24),
        ("table-lost", "losses-short", 42, 24),
        ("table-for", "for-short", 40, 28),
        ("table-against", "against-short", 60, 28),
        ("table-difference", "difference-short", 44, 36),
        ("table-points", "points-short", 52, 36),
    ];

    private readonly bool compact;

    public GroupPanel(Competition competition, CupGroup group, bool compact)
    {
        this.compact = compact;
        Classes.Add("panel");
        var head = Line(
            new TextBlock
            {
                Classes = { "panelTitle" },
                Text = Translation.GetText("group-letter", ("Letter", Helpers.GetCupGroupLetter(group.GroupNumber).ToString())),
                [Grid.ColumnSpanProperty] = 3,
            },
            [.. Figures.Select(figure => Heading(figure.Heading, compact ? figure.Letters : figure.Heading))]
        );
        head.Height = compact ? 30 : 44;
        DockPanel.SetDock(head, Dock.Top);
        var rows = new UniformGrid { Columns = 1 };
        foreach (var (place, club) in group.ClubIndex.Index())
            rows.Children.Add(
                Row(group, place, club, Looks.Team(group.TeamIDs[club], competition.Mode)!, StandingViews.ZoneOf(competition, group, place))
            );
        var content = new DockPanel { Children = { new DockPanel { Children = { head, rows } } } };
        if (Matchday(group) is { } matchday)
            content.Children.Insert(0, Matches(matchday, compact));
        Child = content;
    }

    private static StackPanel Matches(Turn matchday, bool compact)
    {
        var matches = new StackPanel { Width = compact ? 152 : 196, [DockPanel.DockProperty] = Dock.Right };
        matches.Children.Add(
            new TextBlock
            {
                Classes = { "caption" },
                Text = Helpers.WriteDay(matchday.Date, compact ? "ddd d MMM" : "dddd d MMMM"),
                Margin = compact ? new Thickness(10, 8, 0, 2) : new Thickness(16, 14, 0, 6),
            }
        );
        foreach (var match in matchday.Fixture)
        {
            var line = new ScoreLine { Margin = new Thickness(compact ? 0 : 8, 0), HasNames = false };
            var view = FixtureViews.Of(match);
            line.Show(view);
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = line,
            };
            string name = $"{view.Home?.Name} – {view.Away?.Name}";
            AutomationProperties.SetName(button, name);
            ToolTip.SetTip(button, name);
            (button.IsHitTestVisible, button.Focusable) = (match.IsPlayed, match.IsPlayed);
            if (match.IsPlayed)
                UI.GetInstance().LinkToMatch(button, match);
            matches.Children.Add(button);
        }
        return matches;
    }

    private Border Row(CupGroup group, int place, byte club, ClubLook look, TableZone zone)
    {
        bool hasPlayed = group.GamesPlayed.Count > 0;
        int won = hasPlayed ? group.GamesWon[club] : 0,
            drawn = hasPlayed ? group.GamesDrawn[club] : 0,
            played = hasPlayed ? group.GamesPlayed[club] : 0,
            scored = hasPlayed ? group.GoalsFor[club] : 0,
            against = hasPlayed ? group.GoalsAgainst[club] : 0;
        var name = new ClubCell { IsBold = true, [Grid.ColumnProperty] = 2 };
        name.Show(look);
        var line = Line(
            new ZoneMark { Zone = zone, VerticalAlignment = VerticalAlignment.Center },
            Figure("t2", played),
            Figure("", won),
            Figure("", drawn),
            Figure("", played - won - drawn),
            Figure("t2", scored),
            Figure("t2", against),
            Figure("", Cultures.Signed(scored - against)),
            Figure("points", 3 * won + drawn)
        );
        line.Children.AddRange([
            new TextBlock
            {
                Classes = { "bold" },
                Text = (place + 1).ToString(AppState.Culture),
                VerticalAlignment = VerticalAlignment.Center,
                HorizontalAlignment = HorizontalAlignment.Center,
                [Grid.ColumnProperty] = 1,
            },
            name,
        ]);
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = line,
        };
        AutomationProperties.SetName(button, look.Name);
        UI.GetInstance().LinkToClub(button, look.Id);
        var row = new Border { Child = button };
        if (Looks.IsOwn(look))
            row.Classes.Add("wash");
        else if (place % 2 == 0)
            row.Background = Paint.Stripe;
        return row;
    }

    /// <summary>A line of the table: mark, place and club, then the figures in columns.</summary>
    private Grid Line(Control first, params Control[] figures)
    {
        var widths = Array.ConvertAll(Figures, figure => compact ? figure.Narrow : figure.Wide);
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(
                string.Join(',', [compact ? "4,24,*" : "4,28,*", .. widths.Select(width => $"{width}")])
            ),
            Margin = new Thickness(compact ? 8 : 12, 0, compact ? 10 : 16, 0),
            Children = { first },
        };
        foreach (var (place, figure) in figures.Index())
        {
            Grid.SetColumn(figure, 3 + place);
            line.Children.Add(figure);
        }
        first.VerticalAlignment = VerticalAlignment.Center;
        return line;
    }

    private static Snug Heading(TextKey name, TextKey shown)
    {
        var heading = new Snug
        {
            Child = Figure("caption", Translation.GetText(shown)),
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
            Margin = new Thickness(4, 0, 0, 0),
        };
        if (shown != name)
            ToolTip.SetTip(heading, Translation.GetText(name));
        return heading;
    }

    private static TextBlock Figure(string look, int number) => Figure(look, number.ToString(AppState.Culture));

    private static TextBlock Figure(string look, string text)
    {
        var figure = new TextBlock
        {
            Text = text,
            HorizontalAlignment = HorizontalAlignment.Right,
            VerticalAlignment = VerticalAlignment.Center,
        };
        if (look != "")
            figure.Classes.Add(look);
        return figure;
    }

    /// <summary>The next matchday, or the last when all are played.</summary>
    private static Turn? Matchday(CupGroup group)
    {
        var turns = group.Turns.FindAll(turn => turn.Fixture.Count > 0);
        return turns.Find(turn => turn.Fixture.Exists(match => !match.IsPlayed)) ?? turns.LastOrDefault();
    }
}
