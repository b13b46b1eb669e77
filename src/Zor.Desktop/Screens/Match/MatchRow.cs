using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// Shows a line in a list of matches. The clubs lead to their pages, the score to the report, and the name of a league to its table.
/// </summary>
public sealed class MatchRow : ItemView<MatchLine>
{
    /// <summary>From the middle of the row to the outer corner of a badge, where the letter of a conference stands.</summary>
    private const double Corner = 60;

    /// <summary>How far that letter is below the middle of the row. With a note below the match, the badges are higher.</summary>
    private const double Lower = 18,
        LowerWithNote = 1;

    private readonly Picture mark = new()
    {
        Width = 24,
        Height = 24,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly TextBlock title = new() { Classes = { "bold", "t2", "name" }, VerticalAlignment = VerticalAlignment.Center };
    private readonly GameIcon arrow = new()
    {
        Icon = "ChevronRight",
        Size = 16,
        Foreground = Paint.T3,
        VerticalAlignment = VerticalAlignment.Center,
    };
    private readonly Button head = Press(0);
    private readonly Button home = Press(0),
        score = Press(1),
        away = Press(2);
    private readonly ScoreLine match = new() { IsHitTestVisible = false };
    private readonly Border homeConference = Letter(),
        awayConference = Letter();
    private readonly Panel sides;

    public MatchRow()
    {
        head.Content = new StackPanel
        {
            Orientation = Orientation.Horizontal,
            Spacing = 10,
            Height = 40,
            Children = { mark, title, arrow },
        };
        sides = new Panel
        {
            Children =
            {
                new Grid { ColumnDefinitions = new ColumnDefinitions("*,80,*"), Children = { home, score, away } },
                match,
                homeConference,
                awayConference,
            },
        };
        Child = new Panel { Children = { head, sides } };
    }

    /// <summary>Opens what Enter leads to on this row.</summary>
    public static void Open(MatchLine line)
    {
        if (line.Fixture is { IsPlayed: true } played)
            UI.GetInstance().TryOpen(Constants.MATCH_REPORT_SCREEN, played);
        else if (line.View is { } ahead)
            UI.GetInstance().OpenClub((ahead.IsOwn ? ahead.Opponent : ahead.Home)?.Id ?? 0);
        else if (line.LeagueID > 0)
            UI.GetInstance().TryOpen(Constants.LEAGUE_TABLE_SCREEN, line.LeagueID);
    }

    protected override void Fill(MatchLine item)
    {
        head.IsVisible = item.View == null;
        sides.IsVisible = item.View != null;
        if (item.View == null)
        {
            title.Text = item.Title;
            mark.Recipe = item.Mark;
            mark.IsVisible = item.Mark != null;
            arrow.IsVisible = head.IsHitTestVisible = item.LeagueID > 0;
            head.OnPress(() => Open(item));
            return;
        }
        match.Show(item.View);
        bool hasConferences =
            item.Fixture! is { countryid: Association.UnitedStatesID, competitiontype: not (int)CompetitionType.Cup, IsClubMode: true };
        double lower = item.View.Note == null ? Lower : LowerWithNote;
        homeConference.Margin = new Thickness(0, lower, 2 * Corner, 0);
        awayConference.Margin = new Thickness(2 * Corner, lower, 0, 0);
        Show(homeConference, hasConferences, item.Fixture!.HomeTeamID);
        Show(awayConference, hasConferences, item.Fixture.AwayTeamID);
        var hub = UI.GetInstance();
        hub.LinkToClub(home, item.View.Home?.Id ?? 0);
        hub.LinkToClub(away, item.View.Away?.Id ?? 0);
        score.IsHitTestVisible = item.Fixture.IsPlayed;
        score.OnPress(() => Open(item));
        AutomationProperties.SetName(home, item.View.Home?.Name ?? Translation.GetText("tba"));
        AutomationProperties.SetName(away, item.View.Away?.Name ?? Translation.GetText("tba"));
        AutomationProperties.SetName(score, $"{item.View.Home?.Name} {item.View.Score} {item.View.Away?.Name}");
        home.Focusable = away.Focusable = false;
    }

    private static void Show(Border chip, bool isVisible, short club)
    {
        chip.IsVisible = isVisible && Game.clubData(club) != null;
        if (chip.IsVisible)
            ((TextBlock)chip.Child!).Text = Translation.GetText(
                Game.clubData(club)!.Conference == LeagueConference.Western ? "conference-west-short" : "conference-east-short"
            );
    }

    private static Border Letter() =>
        new()
        {
            Background = Paint.Chalk,
            CornerRadius = new CornerRadius(3),
            Width = 16,
            Height = 16,
            IsHitTestVisible = false,
            HorizontalAlignment = HorizontalAlignment.Center,
            VerticalAlignment = VerticalAlignment.Center,
            Child = new TextBlock { Classes = { "caption", "ink" }, HorizontalAlignment = HorizontalAlignment.Center },
        };

    // The buttons in a row take no focus, because the row itself has it.
    private static Button Press(int column) =>
        new()
        {
            Classes = { "bare" },
            Focusable = false,
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            [Grid.ColumnProperty] = column,
        };
}
