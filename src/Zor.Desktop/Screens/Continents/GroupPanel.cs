using System.Globalization;
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The table of one group and, where there is room, its matches that come next. The first two go on.</summary>
public sealed class GroupPanel : Border
{
    private const int PlacesThatGoOn = 2;

    private readonly bool compact;

    public GroupPanel(CupGroup group, GameMode mode, bool compact)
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
            Figure("caption", Translation.GetText("Squad-Apps")),
            Figure("caption", Translation.GetText("table-difference")),
            Figure("caption", Translation.GetText("table-points"))
        );
        head.Height = compact ? 36 : 48;
        DockPanel.SetDock(head, Dock.Top);
        var content = new DockPanel { Children = { head } };
        if (!compact && Matchday(group) is { } matchday)
            content.Children.Add(Matches(matchday));
        var rows = new UniformGrid { Columns = 1 };
        foreach (var (place, club) in group.ClubIndex.Index())
            rows.Children.Add(Row(group, place, club, Looks.Team(group.TeamIDs[club], mode)!));
        content.Children.Add(rows);
        Child = content;
    }

    private static StackPanel Matches(Turn matchday)
    {
        var matches = new StackPanel { Margin = new Thickness(0, 0, 0, 8), [DockPanel.DockProperty] = Dock.Bottom };
        matches.Children.Add(
            new TextBlock
            {
                Classes = { "caption" },
                Text = matchday.Date.ToString("dddd d MMMM", AppState.Culture),
                Margin = new Thickness(16, 10, 16, 0),
            }
        );
        foreach (var match in matchday.Fixture)
        {
            var line = new ScoreLine { Margin = new Thickness(8, 0) };
            line.Show(FixtureViews.Of(match));
            matches.Children.Add(line);
        }
        return matches;
    }

    private Border Row(CupGroup group, int place, byte club, ClubLook look)
    {
        bool hasPlayed = group.GamesPlayed.Count > 0,
            isOwn = look.Id == Game.GetCurrentUserClubID();
        int difference = hasPlayed ? group.GoalsFor[club] - group.GoalsAgainst[club] : 0;
        var name = new ClubCell { IsBold = true, [Grid.ColumnProperty] = 2 };
        name.Show(look);
        var line = Line(
            new ZoneMark
            {
                Zone = place < PlacesThatGoOn ? TableZone.Continental : TableZone.None,
                VerticalAlignment = VerticalAlignment.Center,
            },
            Figure("t2", hasPlayed ? group.GamesPlayed[club] : 0),
            Figure("", difference.ToString("+0;−0;0", CultureInfo.InvariantCulture)),
            Figure("points", hasPlayed ? 3 * group.GamesWon[club] + group.GamesDrawn[club] : 0)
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
        UI.GetInstance().LinkToClub(button, look.Id);
        var row = new Border { Child = button };
        if (isOwn)
            row.Classes.Add("wash");
        else if (place % 2 == 0)
            row.Background = Paint.Stripe;
        return row;
    }

    /// <summary>Mark, place and club, then the figures, which stand below each other in all lines.</summary>
    private Grid Line(Control first, TextBlock played, TextBlock difference, TextBlock points)
    {
        var line = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "4,24,*,0,38,44" : "4,28,*,48,44,48"),
            Margin = new Thickness(compact ? 8 : 12, 0, compact ? 10 : 16, 0),
            Children = { first, played, difference, points },
        };
        foreach (var (place, figure) in new[] { played, difference, points }.Index())
            Grid.SetColumn(figure, 3 + place);
        played.IsVisible = !compact;
        first.VerticalAlignment = VerticalAlignment.Center;
        return line;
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
