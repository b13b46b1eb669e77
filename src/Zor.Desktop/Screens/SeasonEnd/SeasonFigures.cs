using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The season of the user's club in figures, its best player, and the squad that goes into the next one.</summary>
public sealed class SeasonFigures : Grid
{
    public SeasonFigures(EndOfSeasonData season, bool compact)
    {
        var club = Game.CurrentUserClubData!;
        ColumnSpacing = FrameSizes.Of(compact).Gap;
        // Before the awards of a club's first season there is no best player.
        bool hasBest = Game.GetInstance().CurrentManagedClub.PlayerOfTheYearId > 0;
        ColumnDefinitions = new ColumnDefinitions(
            hasBest
                ? compact
                    ? "*,328,300"
                    : "*,480,440"
                : compact
                    ? "*,380"
                    : "*,560"
        );
        Children.Add(Results(season, compact));
        if (hasBest)
            Children.Add(Best(club, compact));
        var squad = Squad(club, compact);
        SetColumn(squad, ColumnDefinitions.Count - 1);
        Children.Add(squad);
    }

    private static Border Results(EndOfSeasonData season, bool compact)
    {
        var figures = new UniformGrid { Columns = 2 };
        Add("league-position", season.LeaguePosition > 0 ? Helpers.GetOrdinalString(season.LeaguePosition, false) : Columns.Missing);
        Add("trophies-won", Number(season.TrophyCount));
        Add("matches-played", Number(season.GamesPlayed));
        Add("matches-won", Number(season.GamesWon));
        Add("goals-scored", Number(season.GoalsScored));
        Add("goals-conceded", Number(season.GoalsConceded));
        Add("clean-sheets", Number(season.CleanSheets));
        Add("average-attendance", Number(season.AverageAttendance));
        return Pose.Filled(Translation.GetText("season-stats"), figures);

        void Add(TextKey key, string value)
        {
            var figure = Pose.Column(
                compact ? 0 : 4,
                Pose.Text(value, compact ? "title" : "xl"),
                Pose.Text(Translation.GetText(key), compact ? "small" : "", "t2", "name")
            );
            figure.VerticalAlignment = VerticalAlignment.Center;
            figures.Children.Add(
                new Border
                {
                    BorderBrush = Paint.Raise,
                    BorderThickness = new Thickness(0, 1, 0, 0),
                    Margin = new Thickness(0, 0, compact ? 12 : 24, 0),
                    Child = figure,
                }
            );
        }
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
        Control card = compact ? new Viewbox { Child = place, StretchDirection = Avalonia.Media.StretchDirection.DownOnly } : place;
        var panel = Pose.Filled(Translation.GetText("team-player-of-season", ("Team Name", club.Name)), card);
        SetColumn(panel, 1);
        return panel;
    }

    private static Border Squad(Club club, bool compact)
    {
        var look = Looks.Club(club.ID);
        var head = new DockPanel
        {
            HorizontalSpacing = 14,
            Margin = new Thickness(0, 0, 0, compact ? 8 : 16),
            Children =
            {
                new Picture(new BadgeRecipe(look), compact ? 40 : 64),
                new TextBlock
                {
                    Classes = { compact ? "sub" : "heading", "name" },
                    Text = club.Name,
                    VerticalAlignment = VerticalAlignment.Center,
                },
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        var facts = new Grid { ColumnDefinitions = new ColumnDefinitions("*,Auto") };
        Add("squad-size", Number(club.NumPlayers));
        Add("average-age", Number(club.AverageAge));
        Add("average-rating", Number(club.GetTopFifteenTeamDisplayRating(LineUp.Starters)));
        Add("average-value", MonetaryHelpers.GetValueText(club.squad.AverageSquadValue, false));
        Add("total-value", MonetaryHelpers.GetValueText(club.SquadValue, false));
        return new Border
        {
            Classes = { "panel", "padded" },
            Child = new DockPanel { Children = { head, facts } },
        };

        void Add(TextKey key, string value) =>
            facts.AddLine(1, Pose.Text(Translation.GetText(key), "t2", "name"), Pose.Text(value, compact ? "sub" : "heading"));
    }

    private static string Number(int value) => value.ToString("N0", AppState.Culture);
}
