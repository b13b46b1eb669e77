using Avalonia;
using Avalonia.Automation;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>
/// The home page between two seasons: how the user's club has done and whether it goes up or down, who has won the league and the prizes,
/// and when the next season starts.
/// </summary>
public sealed class SeasonOverPanel : Border
{
    private static readonly (AwardType Type, TextKey Name)[] Prizes =
    [
        (AwardType.LeagueGoldenBoot, "award-goldboot"),
        (AwardType.LeaguePlaymaker, "award-playmaker"),
        (AwardType.LeaguePlayerYear, "award-poty"),
    ];

    private readonly UI hub;
    private readonly short club;
    private readonly bool compact;
    private readonly int league;
    private readonly string season;

    public SeasonOverPanel(UI hub, short club, bool compact)
    {
        (this.hub, this.club, this.compact) = (hub, club, compact);
        int country = Game.CurrentUserClubAssociationID;
        // The first hour of a new season still shows the table of the last one.
        var lastHour = Game.GetInstance().CurrentDate.AddHours(-1);
        (league, season) = (Club.GetLeagueDataId(club), Association.GetAllSeasonIDsForDate(country, lastHour)[^1]);
        Classes.Add("panel");
        Child = new DockPanel { Children = { Strip(Association.GetSeasonStartDate(country, Season.GetNextSeasonID(season))), Winners() } };
    }

    /// <summary>The play-offs, for leagues whose champion is not the first of the table but their winner.</summary>
    private static MLSPlayoffs? Playoffs(int league) => league == ChosenLeague.ConferenceLeague ? MLSPlayoffs.Instance : null;

    private Button Winners()
    {
        var playoffs = Playoffs(league);
        bool isOpen = playoffs is { isMLSPlayoffsActive: true, isMLSPlayoffsFinished: false };
        short winner = playoffs is { isMLSPlayoffsFinished: true }
            ? playoffs.Honours.GetValueOrDefault((short)Season.GetEndYear(season))
            : ChosenLeague.GetCurrentTopClub(league);
        var look = Looks.Club(club);
        var colours = ClubPaint.Of(look);
        bool hasWon = !isOpen && winner == club;
        var (name, line) =
            isOpen
                ? (
                    Written.Named(Translation.GetText("tba"), TimeDateHelpers.WriteShort(playoffs!.MLSPlayoffsEndDate, "dd MMM")),
                    Translation.GetText(MLSPlayoffs.DidTakePartInPlayoffs(club) ? "mls-knocked-out" : "mls-failed-qualify")
                )
            : hasWon ? (look.Name, Translation.GetText("season-we-are-champions", ("Season ID", season)))
            : (look.Name, Place() ?? LeagueData.GetName(league));
        var notes = new List<string>();
        int next = Season.GetNextLeague(club, season);
        if (isOpen || hasWon || next != league)
            notes.Add(SeasonHero.NameLeagues(league, next));
        if (!isOpen && !hasWon)
            notes.Add(Written.Named(Translation.GetText("season-champions", ("Season ID", season)), Club.GetName(winner, false, false)));
        double size = compact ? 100 : 168;
        var words = new StackPanel
        {
            Spacing = compact ? 4 : 10,
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new TextBlock
                {
                    Classes = { compact ? "title" : "xl", "name" },
                    Text = name,
                    Foreground = colours.On,
                },
                new TextBlock
                {
                    Classes = { compact ? "bold" : "sub", "wrap" },
                    Text = line,
                    Foreground = colours.On,
                },
            },
        };
        foreach (string note in notes)
            words.Children.Add(
                new TextBlock
                {
                    Classes = { "small", "name" },
                    Text = note,
                    Foreground = colours.On,
                }
            );
        var trophy = new Picture(
            TrophyViews.PictureOf(CompetitionType.League, league, hasWon ? look with { Colour1 = look.Colour2 } : null),
            size * 1.4
        )
        {
            VerticalAlignment = VerticalAlignment.Center,
            // A trophy that another club has won is faint.
            Opacity = hasWon ? 1 : .4,
            [DockPanel.DockProperty] = Dock.Right,
        };
        var button = new Button
        {
            Classes = { "bare" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = new Panel
            {
                Children =
                {
                    new PitchLines
                    {
                        Ground = colours.Fill,
                        Stripes = 12,
                        StripeStrength = .05,
                        LineStrength = .3,
                        Box = 0,
                    },
                    new DockPanel
                    {
                        HorizontalSpacing = compact ? 18 : 36,
                        Margin = new Thickness(compact ? 20 : 44, 0, compact ? 12 : 32, 0),
                        Children =
                        {
                            trophy,
                            new Picture(new BadgeRecipe(look), size) { VerticalAlignment = VerticalAlignment.Center },
                            words,
                        },
                    },
                },
            },
        }.Id("Winners");
        AutomationProperties.SetName(button, Written.Sentences(name, line));
        if (hasWon)
            hub.Link(button, Constants.SQUAD_LIST_SCREEN);
        else
            hub.LinkToClub(button, winner);
        return button;
    }

    /// <summary>The final place of the user's club; null when the table is empty.</summary>
    private string? Place() =>
        LeagueList.GetPlayedPosition(club) is > 0 and var place
            ? Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(place, false)))
            : null;

    private Grid Strip(DateTime start)
    {
        var strip = new Grid
        {
            Height = compact ? 72 : 112,
            ColumnDefinitions = new ColumnDefinitions("*,*,*,*"),
            [DockPanel.DockProperty] = Dock.Bottom,
        };
        var date = Slot(
            new Picture { Recipe = new BadgeRecipe(Looks.Club(club)) },
            TimeDateHelpers.FormatShortDateForVersion(start),
            Translation.GetText("next-season-starts"),
            0
        );
        strip.Children.Add(date);
        foreach (var (place, prize) in Prizes.Index())
            strip.Children.Add(Prize(prize.Type, Translation.GetText(prize.Name), place + 1));
        return strip;
    }

    /// <summary>A prize with its winner, whom a press opens. Until there is one, nothing can be pressed.</summary>
    private Control Prize(AwardType type, string name, int column)
    {
        var award = SQLiteService.Current.playerAwardTbl.GetLeagueSeasonAward(type, season, league).FirstOrDefault();
        if (award == null || !Game.GetInstance().g_PlayerData.TryGetValue(award.playerid, out var player))
            return Slot(new Picture { Recipe = new PlaceholderRecipe(PlaceholderKind.Person) }, Translation.GetText("tba"), name, column);
        var button = new Button
        {
            Classes = { "bare", "row" },
            HorizontalAlignment = HorizontalAlignment.Stretch,
            VerticalAlignment = VerticalAlignment.Stretch,
            Content = Slot(new Picture { Recipe = Looks.Player(player) }, player.ShortName, name, column),
            [Grid.ColumnProperty] = column,
        };
        AutomationProperties.SetName(button, Written.Named(name, player.FullName));
        hub.LinkToPlayer(button, player.Id);
        return button;
    }

    private Border Slot(Picture picture, string title, string note, int column)
    {
        (picture.Width, picture.Height, picture.VerticalAlignment) = (compact ? 32 : 56, compact ? 32 : 56, VerticalAlignment.Center);
        var words = new StackPanel
        {
            VerticalAlignment = VerticalAlignment.Center,
            Children =
            {
                new Snug
                {
                    Child = new TextBlock { Classes = { compact ? "bold" : "sub", "name" }, Text = title },
                },
                new TextBlock { Classes = { "small", "t2", "wrap" }, Text = note },
            },
        };
        return new Border
        {
            BorderBrush = Paint.Raise,
            BorderThickness = new Thickness(column == 0 ? 0 : 1, 0, 0, 0),
            Padding = new Thickness(compact ? 10 : 18, 0),
            Child = new DockPanel { HorizontalSpacing = compact ? 8 : 14, Children = { picture, words } },
            [Grid.ColumnProperty] = column,
        };
    }
}
