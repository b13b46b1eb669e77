using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The next opponent beside the user's own tactics: how he will probably line up against the side that stands ready.</summary>
[Screen(Constants.TACTICS_SQUAD_SCREEN, IsOfOwnClub = true)]
public sealed class NextOpponentPage : GamePage
{
    protected override Control Draw(bool compact)
    {
        if (TacticsController.NextMatch is not { TeamsInitialised: true } fixture)
            return new EmptyNote { Title = Translation.GetText("no-next-opponent") };
        short own = fixture.UserTeamID,
            other = fixture.OpponentId(own);
        var opponent = fixture.IsInternationalMode
            ? PredictedSide.OfCountry(Game.GetInternationalTeam(other)!)
            : PredictedSide.OfClub(Game.clubData(other)!);
        var view = FixtureViews.Of(fixture);
        var day = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children = { Line(view.DateText, compact ? "caption" : "bold"), Line(TimeDateHelpers.FormatTimeOnly(fixture.Time), "bold") },
        };
        var meeting = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            Content = new Border
            {
                Classes = { "panel" },
                Height = compact ? 122 : 170,
                Child = new MatchUp(view.Home!, view.Away!, day, badgeSize: compact ? 56 : 92),
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        Hub.LinkToClub(meeting, fixture.IsInternationalMode ? -other : other);
        var competition = Pose.Text(view.Competition, "t2", "bold");
        (competition.HorizontalAlignment, competition[DockPanel.DockProperty]) = (HorizontalAlignment.Center, Dock.Top);
        var tactics = TacticsController.MainSceneTactics;
        var sides = new Grid
        {
            // His side has the list of those who will be missing beside it.
            ColumnDefinitions = new ColumnDefinitions(compact ? "*,1.9*" : "*,1.8*"),
            ColumnSpacing = FrameSizes.Of(compact).Gap,
            Children =
            {
                Side(
                    isOwn: true,
                    PredictedSideView.Eleven(
                        [.. tactics.lineUp.Where(id => id > 0).Select(Game.playerData)],
                        tactics.inst!.formationid,
                        compact
                    )
                ),
                Side(isOwn: false, new PredictedSideView(opponent, compact)),
            },
        };
        return new DockPanel { VerticalSpacing = compact ? 8 : 12, Children = { meeting, competition, sides } };

        DockPanel Side(bool isOwn, Control eleven)
        {
            var team = isOwn == (fixture.HomeTeamID == own) ? view.Home! : view.Away!;
            var head = new DockPanel
            {
                Margin = new Thickness(0, 0, 0, 8),
                Children =
                {
                    new ManagerLine(ManagerLine.Of(team.Id), Paint.T2, compact: true) { [DockPanel.DockProperty] = Dock.Right },
                    Pose.Text(team.Name, "panelTitle", "name"),
                },
                [DockPanel.DockProperty] = Dock.Top,
            };
            var facts = new Snug
            {
                Child = Facts(team.Id, isOwn),
                HorizontalAlignment = HorizontalAlignment.Left,
                Margin = new Thickness(0, 0, 0, 8),
                [DockPanel.DockProperty] = Dock.Top,
            };
            return new DockPanel { Children = { head, facts, eleven }, [Grid.ColumnProperty] = isOwn ? 0 : 1 };
        }
    }

    /// <summary>How strong and how rich a side is, and where the opponent comes from.</summary>
    /// <param name="side">Below 0 for a country.</param>
    private static StackPanel Facts(int side, bool isOwn)
    {
        if (side < 0)
            return Pose.Row(
                8,
                new StarTag(
                    "team-strength",
                    stars => Helpers.CalculateStarRating(stars, Game.GetInternationalTeam(-side)!.Squad.Top15AverageRating)
                )
            );
        var club = Game.clubData((short)side)!;
        var facts = Pose.Row(
            8,
            new StarTag("team-strength", stars => Helpers.calculateStarRating(stars, club)),
            new StarTag("finances", stars => Helpers.calculateFiananceStarRating(stars, club.ID))
        );
        if (isOwn)
            return facts;
        var home = Pose.Text(ClubHero.Home(club), "t2");
        home.VerticalAlignment = VerticalAlignment.Center;
        facts.Children.AddRange([
            new Picture(new FlagRecipe(CountryData.GetCode(club.AssociationID)), 21, 14)
            {
                VerticalAlignment = VerticalAlignment.Center,
                Margin = new Thickness(8, 0, 0, 0),
            },
            home,
        ]);
        return facts;
    }

    private static TextBlock Line(string text, string size)
    {
        var line = Pose.Text(text, size);
        line.HorizontalAlignment = HorizontalAlignment.Center;
        return line;
    }
}
