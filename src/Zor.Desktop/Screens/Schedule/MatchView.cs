using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// One match with both teams, their players, its events and its figures. Before the match it shows only the date and the ground.
/// </summary>
public sealed class MatchView(bool compact) : DockPanel
{
    public void Show(Fixture fixture)
    {
        double gap = compact ? 12 : 16;
        VerticalSpacing = gap;
        Children.Clear();
        fixture.RestoreFromSQL();
        var view = FixtureViews.Of(fixture);
        var head = new Border
        {
            Classes = { "panel" },
            ClipToBounds = true,
            Height = compact ? 150 : 220,
            Child = new MatchUp(
                view.Home ?? ClubLook.None,
                view.Away ?? ClubLook.None,
                Centre(fixture, view),
                FormOf(fixture, fixture.HomeTeamID),
                FormOf(fixture, fixture.AwayTeamID),
                compact ? 56 : 96
            ),
        };
        SetDock(head, Dock.Top);
        Children.Add(head);
        if (fixture.fixtureClubs is not { } sides || !fixture.IsPlayed)
        {
            Children.Add(Ahead(fixture, view.Note));
            return;
        }
        var (hosts, guests) = ClubPaint.Rivals(view.Home!, view.Away!);
        var middle = new MatchCourse(fixture, hosts, guests, compact);
        Grid.SetColumn(middle, 1);
        Children.Add(
            new Grid
            {
                ColumnDefinitions = new ColumnDefinitions("340,*,340"),
                ColumnSpacing = gap,
                Children =
                {
                    new SideSheet(fixture, sides[0], compact ? 28 : 35),
                    middle,
                    new SideSheet(fixture, sides[1], compact ? 28 : 35) { [Grid.ColumnProperty] = 2 },
                },
            }
        );
    }

    private static string? FormOf(Fixture fixture, short club) =>
        fixture.IsPlayed ? null : Helpers.GetLastSixFormData(club, Helpers.GetLeagueFromSeason(Club.GetLeagueDataId(club)));

    /// <summary>The date and the ground of a match to come, and the league table with both clubs marked.</summary>
    private static Border Ahead(Fixture fixture, string? firstLeg)
    {
        string time = $"Kick-off on {TimeDateHelpers.Write(fixture.Time, "dddd d MMMM")} at {TimeDateHelpers.FormatTimeOnly(fixture.Time)}";
        string ground = StadiumData.GetName(fixture.stadiumid);
        if (fixture.competitiontype != (int)CompetitionType.League || Helpers.GetLeagueFromSeason(fixture.CompetitionID) is not { } league)
            return new Border
            {
                Classes = { "panel" },
                Child = new EmptyNote { Title = time, Advice = firstLeg == null ? ground : $"{ground}\n{firstLeg}" },
            };
        var title = new TextBlock
        {
            Classes = { "panelTitle", "name" },
            Text = $"{time}, {ground}",
            Margin = new Thickness(16, 14, 16, 8),
        };
        SetDock(title, Dock.Top);
        var table = new StandingsTable { Items = StandingViews.Of(league), IsOwn = row => fixture.IsForSpecificTeam(row.Club.Id) };
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { title, table } },
        };
    }

    private StackPanel Centre(Fixture fixture, FixtureView view)
    {
        var words = new StackPanel { Spacing = compact ? 0 : 2 };
        Add(compact ? TimeDateHelpers.Write(fixture.Time, "d MMM") : TimeDateHelpers.FormatDayAndMonth(fixture.Time), "small", "t2");
        Add(view.Score?.ToString() ?? TimeDateHelpers.FormatTimeOnly(fixture.Time), compact ? "title" : "xl");
        // The centre circle has room for only one more line.
        if (fixture.IsPlayed && view.Note is { } note)
            Add(note, "caption");
        else if (!compact)
            Add(Helpers.GetCompetitionName(fixture.competitiontype, fixture.CompetitionID), "caption");
        return words;

        void Add(string text, params string[] classes)
        {
            var block = new TextBlock
            {
                Text = text,
                HorizontalAlignment = HorizontalAlignment.Center,
                TextAlignment = Avalonia.Media.TextAlignment.Center,
                TextTrimming = Avalonia.Media.TextTrimming.CharacterEllipsis,
            };
            block.Classes.AddRange(classes);
            words.Children.Add(
                new Snug
                {
                    Child = block,
                    MaxWidth = compact ? 84 : 124,
                    HorizontalAlignment = HorizontalAlignment.Center,
                }
            );
        }
    }
}
