using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The season of the user's club: its places in the table, three figures, its best player, and the squad for the next season.
/// </summary>
public sealed class SeasonFigures : Grid
{
    public SeasonFigures(EndOfSeasonData season, bool compact)
    {
        var club = Game.CurrentUserClubData!;
        double gap = FrameSizes.Of(compact).Gap;
        ColumnSpacing = gap;
        var figures = Results(season, compact);
        var squad = Squad(club, compact);
        (figures[DockPanel.DockProperty], squad[DockPanel.DockProperty]) = (Dock.Bottom, Dock.Bottom);
        Children.Add(new DockPanel { VerticalSpacing = gap, Children = { squad, figures, Way(season, club) } });
        // A club has no player of the year before the awards of its first season.
        if (Game.GetInstance().CurrentManagedClub.PlayerOfTheYearId <= 0)
            return;
        ColumnDefinitions = new ColumnDefinitions(compact ? "*,300" : "*,480");
        Children.Add(Best(club, compact));
    }

    private static Border Way(EndOfSeasonData season, Club club) =>
        Pose.Filled(
            Translation.GetText("position-by-week", ("Club", club.Name)),
            season is { Places.Count: > 1, LeagueID: not 0 }
                ? new PlacesGraph(club.Name, season.Places, LeagueData.GetLeagueData(season.LeagueID).NumTeams)
                {
                    Margin = new Thickness(0),
                }
                : new EmptyNote { Title = Translation.GetText("season-course-lost") }
        );

    private static UniformGrid Results(EndOfSeasonData season, bool compact)
    {
        var row = new UniformGrid { Rows = 1, ColumnSpacing = FrameSizes.Of(compact).Gap };
        Add("matches-won", Number(season.GamesWon), "matches-played", season.GamesPlayed);
        Add("goals-for-and-against", $"{Number(season.GoalsScored)}–{Number(season.GoalsConceded)}", "clean-sheets", season.CleanSheets);
        Add("average-attendance", Number(season.AverageAttendance), "trophies-won", season.TrophyCount);
        return row;

        void Add(TextKey name, string value, TextKey besides, int number) =>
            row.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Padding = new Thickness(compact ? 14 : 20, compact ? 8 : 16),
                    Child = Pose.Column(
                        // The commas of large numbers reach below the line.
                        compact ? 4 : 14,
                        Pose.Label(value, compact ? "xl" : "display"),
                        Pose.Label(Translation.GetText(name), compact ? "bold" : "sub"),
                        Pose.Label(Written.Named(Translation.GetText(besides), Number(number)), "small", "t2")
                    ),
                }
            );
    }

    private static Border Best(Club club, bool compact)
    {
        var player = Game.playerData(Game.GetInstance().CurrentManagedClub.PlayerOfTheYearId);
        var place = new Panel { HorizontalAlignment = HorizontalAlignment.Center, VerticalAlignment = VerticalAlignment.Center };
        PlayerCard.CreatePlayerCard(
            place,
            PlayerViews.Briefly(player),
            player.HasClub ? Looks.Club(player.ClubId) : null,
            PlayerCardType.Standard
        );
        var panel = Pose.Filled(
            Translation.GetText("team-player-of-season", ("Team Name", club.Name)),
            new Viewbox { Child = place, Stretch = Avalonia.Media.Stretch.Uniform }
        );
        SetColumn(panel, 1);
        return panel;
    }

    /// <summary>The squad in the same figures as in the coach's report.</summary>
    private static Border Squad(Club club, bool compact)
    {
        var report = new SquadReportData(club.squad.playerData, club.ID);
        return new()
        {
            Classes = { "panel" },
            Padding = new Thickness(compact ? 14 : 20, compact ? 8 : 14),
            Child = new FigureStrip([
                new(Translation.GetText("squad-size"), Number(report.FirstTeamPlayerCount)),
                new(Translation.GetText("average-age"), Number(report.AverageAge)),
                new(Translation.GetText("average-rating"), Number(report.AverageRating)),
                new(Translation.GetText("average-value"), MonetaryHelpers.GetValueText(report.AverageValue, true)),
                new(Translation.GetText("total-value"), MonetaryHelpers.GetValueText(report.TotalValue, true)),
            ]),
        };
    }

    private static string Number(int value) => value.ToString("N0", AppState.Culture);
}
