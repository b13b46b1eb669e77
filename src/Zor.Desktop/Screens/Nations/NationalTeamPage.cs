using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;

namespace Zor.Desktop;

/// <summary>
/// A national team: its squad, its results, its next matches and its line-up. The user chooses the squad of his own team here.
/// </summary>
[Screen(Constants.INTERNATIONAL_SQUAD_SCREEN, IsAboutOne = true)]
public sealed class NationalTeamPage : GamePage
{
    private static readonly Column<PlayerView>[] columns =
    [
        PlayerColumns.Position,
        PlayerColumns.Face,
        PlayerColumns.NameAndTags,
        PlayerColumns.Club.Ranked(0),
        PlayerColumns.Age,
        PlayerColumns.Rating,
        PlayerColumns.Condition.Ranked(2),
        PlayerColumns.Morale,
    ];

    private const int BestInSight = 3;

    private CountrySearch wishes = new(null);
    private int tab;

    protected override void OnOpened() => tab = 0;

    protected override Control Draw(bool compact)
    {
        var own = Game.CurrentUserManagedAssociation;
        short asked = SubjectTeam ?? own?.AssociationID ?? Game.CurrentUserClubAssociationID;
        if (own?.AssociationID == asked)
        {
            if (wishes.Country != own)
                wishes = new CountrySearch(own);
            return new CountrySquadView(own, wishes, compact);
        }
        if (!Game.TryGetInternationalTeam(asked, out var team))
            return new EmptyNote { Title = Translation.GetText("no-national-team") };
        var body = new Decorator();
        var tabs = Pose.Views(
            body,
            [Translation.GetText("overview"), Translation.GetText("lineups")],
            tab,
            chosen => (tab = chosen) == 1 ? new PredictedSideView(PredictedSide.OfCountry(team), compact) : Overview(team, compact)
        );
        DockPanel.SetDock(tabs, Dock.Top);
        return new DockPanel
        {
            VerticalSpacing = compact ? 4 : 8,
            Children =
            {
                new NationalTeamHero(team, compact) { [DockPanel.DockProperty] = Dock.Top },
                tabs,
                body,
            },
        };
    }

    private static DockPanel Overview(InternationalTeam team, bool compact)
    {
        double gap = FrameSizes.Of(compact).Gap;
        var squad = new PlayerTable(columns)
        {
            Items = SquadList.SortSquadByPosAndRating(team.Squad.playerData).ConvertAll(PlayerViews.OfCountry),
            IsDense = true,
        };
        squad.OnRowPress<PlayerView>(player => Hub.ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, player.Id, forceRedraw: true));
        string seats = StadiumData.GetSize(team.StadiumID).ToString("N0", AppState.Culture);
        var figures = new Border
        {
            Classes = { "panel" },
            Padding = new Thickness(16, compact ? 6 : 12),
            Child = new FigureStrip([
                .. ClubOverview.SquadFigures(team.Squad.playerData),
                new(StadiumData.GetName(team.StadiumID), Translation.GetText("count-seats", ("Count", seats))),
            ]),
            [DockPanel.DockProperty] = Dock.Top,
        };
        var lists = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions(compact ? "128,*,372" : "208,*,520"),
            ColumnSpacing = gap,
            Children =
            {
                Best(team, compact),
                new Border
                {
                    Classes = { "panel" },
                    Child = squad,
                    [Grid.ColumnProperty] = 1,
                },
                new Border
                {
                    Classes = { "panel" },
                    Child = Beside(team, compact),
                    [Grid.ColumnProperty] = 2,
                },
            },
        };
        return new DockPanel { VerticalSpacing = gap, Children = { figures, lists } };
    }

    /// <summary>The team's best players in its shirt, one below the other.</summary>
    private static UniformGrid Best(InternationalTeam team, bool compact)
    {
        var cards = new UniformGrid { Columns = 1, RowSpacing = compact ? 8 : 12 };
        cards.Children.AddRange(
            team.Squad.TopPlayers(BestInSight)
                .Select(player =>
                    ClubOverview.Card(PlayerViews.Briefly(player).InColoursOf(Looks.Nation(team.AssociationID)), compact ? 92 : 156)
                )
        );
        return cards;
    }

    /// <summary>The trophies of the country, if it has any, over its matches.</summary>
    private static Control Beside(InternationalTeam team, bool compact)
    {
        var titles = WonTitle.OfCountry(team.AssociationID);
        if (titles.Count == 0)
            return Matches(team);
        var list = TitleRow.List(titles);
        list.MaxHeight = compact ? 116 : 220;
        DockPanel.SetDock(list, Dock.Top);
        return new DockPanel { Children = { list, Matches(team) } };
    }

    /// <summary>The matches to come, and below them the results with the latest first.</summary>
    private static Control Matches(InternationalTeam team)
    {
        var matches = Game.GetInstance().g_season.Schedule.GetFixturesForInternationalTeam(team.AssociationID, includePastFixtures: true);
        var lines = Lines("still-to-play", matches.Where(match => !match.IsPlayed))
            .Concat(Lines("results", matches.Where(match => match.IsPlayed).Reverse()))
            .ToList();
        return lines.Count == 0 ? new EmptyNote { Title = Translation.GetText("no-matches-yet") } : new MatchList(lines);
    }

    private static IEnumerable<MatchLine> Lines(TextKey title, IEnumerable<Fixture> matches) =>
        matches
            .Select(match => MatchLine.Of(match) is var line ? line with { View = line.View! with { Note = NoteOf(match) } } : line)
            .Select((line, place) => place == 0 ? [new MatchLine(Translation.GetText(title)), line] : new[] { line })
            .SelectMany(lines => lines);

    private static string NoteOf(Fixture match) =>
        Written.List(new[] { MatchTexts.Day(match.Time), match.CompetitionName, MatchTexts.Tie(match) }.OfType<string>());
}
