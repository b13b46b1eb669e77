using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;
using Avalonia.Media;

namespace Zor.Desktop;

/// <summary>
/// The last page before kick-off: both teams' line-ups, their strengths, three players to encourage, and the other matches of the day.
/// </summary>
[Screen(Constants.MATCH_PREVIEW_SCREEEN)]
public sealed class MatchPreviewPage : GamePage
{
    private const int Starters = 11;
    private const float Tired = 75;

    private int view;

    /// <summary>The user may have changed his line-up on another page, so the teams are prepared anew if needed.</summary>
    protected override void OnOpened()
    {
        var game = Game.GetInstance();
        if (game.g_matchday_nextfix is not { IsPlayed: false } fixture)
            return;
        var (side, now) = (game.g_tm[fixture.HomeTeamID == fixture.UserTeamID ? 0 : 1], TacticsController.Current);
        if (side.formationid != now.inst!.formationid || !now.lineUp.SequenceEqual(side.lineup.Take(now.lineUp.Length)))
            fixture.PreFixture(game.CurrentDate);
        MatchAudio.Prepare(fixture.attendance);
    }

    protected override Control Draw(bool compact)
    {
        var game = Game.GetInstance();
        if (game.g_matchday_nextfix is not { TeamsInitialised: true, IsPlayed: false } fixture)
            return new EmptyNote { Title = Translation.GetText("no-match-today") }.With(Translation.GetText("back"), Hub.BackButton);
        var view = FixtureViews.Of(fixture);
        var (hosts, guests) = ClubPaint.Rivals(view.Home!, view.Away!);
        double gap = FrameSizes.Of(compact).Gap;
        var top = new Border
        {
            CornerRadius = new CornerRadius(6),
            ClipToBounds = true,
            Child = new StackPanel
            {
                Children = { Hero(fixture, view, compact), new MatchBand(fixture, Start(fixture, compact), compact) },
            },
            [DockPanel.DockProperty] = Dock.Top,
        };
        int own = fixture.HomeTeamID == fixture.UserTeamID ? 0 : 1;
        var (ownEleven, bars, stars) = (new Decorator(), new Decorator(), new Decorator());
        var comparison = Comparison(fixture, bars, stars, compact);
        var matches = Matches(fixture);
        var offer = game.App.matchdayBoost;
        var word = offer != null && !fixture.IsPlayed ? new Decorator() : null;
        ShowStrength();
        var columns = new Grid { ColumnSpacing = gap };
        Add("*", own == 0 ? ownEleven : Eleven(game.g_tm[0], compact));
        if (compact)
        {
            Add("332", Below(word, Views(comparison, matches), gap));
        }
        else
        {
            Add("340", Panel(comparison));
        }
        Add("*", own == 1 ? ownEleven : Eleven(game.g_tm[1], compact));
        if (!compact)
            Add("372", Below(word, Pose.Listed("matches-today", matches), gap));
        return new DockPanel { VerticalSpacing = gap, Children = { top, columns } };

        void Add(string width, Control column)
        {
            Grid.SetColumn(column, columns.ColumnDefinitions.Count);
            columns.ColumnDefinitions.Add(new ColumnDefinition(GridLength.Parse(width)));
            columns.Children.Add(column);
        }

        // Draws everything that changes when the user encourages a player.
        void ShowStrength()
        {
            ownEleven.Child = Eleven(game.g_tm[own], compact);
            bars.Child = Bars(fixture, game.g_tm, hosts, guests, compact);
            stars.Child = compact ? null : Stars(game.g_tm, [hosts, guests], stars.Height);
            word?.Child = new WordBeforeMatch(offer!, compact, () => Renew(ownEleven, ShowStrength));
        }
    }

    private static MatchHero Hero(Fixture fixture, FixtureView view, bool compact)
    {
        bool namesLeague = view.Home!.Id > 0 && Club.GetLeagueDataId((short)view.Home.Id) != Club.GetLeagueDataId((short)view.Away!.Id);
        var time = new StackPanel
        {
            Spacing = compact ? 0 : 2,
            Children =
            {
                Centred(TimeDateHelpers.FormatDayAndMonth(fixture.Time), compact ? "small" : "bold", "t2"),
                Centred(TimeDateHelpers.FormatTimeOnly(fixture.Time), compact ? "title" : "xl"),
            },
        };
        return new MatchHero(
            view,
            time,
            (Standing(view.Home!, namesLeague), Standing(view.Away!, namesLeague)),
            compact ? 124 : 216,
            compact ? 68 : 112,
            isNarrow: true,
            (ManagerLine.Of(view.Home!.Id), ManagerLine.Of(view.Away!.Id))
        );
    }

    private static Border Panel(Control content) => new() { Classes = { "panel" }, Child = content };

    private static Control Below(Control? word, Control rest, double gap)
    {
        if (word == null)
            return rest;
        DockPanel.SetDock(word, Dock.Top);
        return new DockPanel { VerticalSpacing = gap, Children = { word, rest } };
    }

    /// <summary>Tabs for the comparison and the matches, for windows without room for both.</summary>
    private Border Views(Control comparison, Control matches)
    {
        var body = new Decorator();
        var tabs = Pose.Views(
            body,
            [Translation.GetText("comparison"), Translation.GetText("matches-today")],
            view,
            chosen => (view = chosen) == 0 ? comparison : matches
        );
        DockPanel.SetDock(tabs, Dock.Top);
        return Panel(new DockPanel { Children = { tabs, body } });
    }

    /// <summary>All matches of this day, beginning with the user's competition.</summary>
    private static MatchList Matches(Fixture own)
    {
        var game = Game.GetInstance();
        var day = game.g_season.Schedule.getFixtureSetsForDateDay(own.Time).SelectMany(set => set.Fixtures);
        var groups = MatchdayGroups.Of(day, Game.CurrentUserClubAssociationID, Club.GetLeagueDataId(Game.GetCurrentUserClubID()));
        return new MatchList(groups.OrderByDescending(group => group.Fixtures.Contains(own)).SelectMany(group => group.Lines));
    }

    /// <summary>The quick match, the team's chemistry, the result of the first leg, and whom the assistant has replaced.</summary>
    private static Panel Start(Fixture fixture, bool compact)
    {
        string? tie = MatchTexts.Tie(fixture);
        var chemistry = new ChemistryBar();
        chemistry.Show(TacticsController.GetTotalTeamCohesion(), compact: compact && tie != null);
        var start = Pose.Row(16, QuickPlay(), chemistry);
        if (tie != null)
            start.Children.Add(Pose.Label(tie, "bold"));
        if (Replaced() is not { } note)
            return start;
        // Many names need more room than there is beside the competition.
        (note.HorizontalAlignment, note.Margin) = (HorizontalAlignment.Left, new Thickness(0, 0, 16, 0));
        return new DockPanel { HorizontalSpacing = 16, Children = { start, note } };
    }

    /// <summary>Names the men whom the assistant has replaced since they cannot play. The tooltip says what they have.</summary>
    private static DockPanel? Replaced()
    {
        var absent = Game.GetInstance().Matchday.Replaced;
        if (absent.Count == 0)
            return null;
        string names = Written.List(absent.Select(absence => absence.Player.GetSurname(true)));
        var note = Pose.Marked("Information", Translation.GetText("line-up-missing", ("Players", names)), Paint.Info).Id("Replaced");
        ToolTip.SetTip(note, string.Join('\n', absent.Select(absence => absence.NameAndText)));
        return note;
    }

    /// <summary>The button for a quick match. Continue leads to a match that the user watches, and this one plays it fast.</summary>
    private static Button QuickPlay()
    {
        App.SkipMatch = false;
        var button = new Button
        {
            Classes = { "small" },
            Margin = new Thickness(6, 0),
            HorizontalAlignment = HorizontalAlignment.Left,
            VerticalAlignment = VerticalAlignment.Center,
            Content = Pose.Marked("FastForward", Translation.GetText("quick-play")),
        }.Id("QuickPlay");
        Avalonia.Automation.AutomationProperties.SetName(button, Translation.GetText("quick-play"));
        ToolTip.SetTip(button, Translation.GetText(MatchSettings.QuickGoals ? "quick-play-about-goals" : "quick-play-about"));
        button.OnPress(() =>
        {
            App.SkipMatch = true;
            AnalyticsController.LogEvent("matchPlayMode", ("playMode", "Quick"));
            _ = Core.Background.Watch(Hub.ContinueButtonClick());
        });
        return button;
    }

    private static string[] Standing(ClubLook side, bool namesLeague) =>
        side.Id <= 0 ? []
        : namesLeague ? [ClubHero.Standing(Game.clubData((short)side.Id)!)]
        : LeagueList.GetPlayedPosition((short)side.Id) is > 0 and var place
            ? [Translation.GetText("place-in-league", ("Place", Helpers.GetOrdinalString(place, false)))]
        : [];

    private static Border Eleven(Team team, bool compact)
    {
        bool isOwn = team.teamID == Game.GetInstance().g_matchday_nextfix!.UserTeamID;
        var tokens = team
            .lineup.Where(id => id > 0)
            .Take(Starters + 7)
            .Select(
                (id, place) =>
                {
                    var player = Game.playerData(id);
                    return new MatchToken(
                        player,
                        Looks.Player(player, team.IsInternationalMode),
                        new RatingHexagon(RatingOf(player), compact ? 20 : 24),
                        isOwn ? Worries(player, place, compact) : [],
                        compact ? 30
                            : place < Starters ? 46
                            : 36,
                        isOnPitch: place < Starters
                    );
                }
            )
            .ToList();
        return Panel(new SidePitch(team.formationid, tokens, compact ? 56 : 76));
    }

    /// <summary>Warnings for a player who is tired or plays out of position.</summary>
    private static IEnumerable<Control> Worries(PlayerData player, int place, bool compact)
    {
        if (place < Starters && TacticsController.GetOutOfPosition(player, place) is >= TacticsController.Lost and var misfit)
            yield return Mark(
                "AlertOutline",
                Paint.Neg,
                Translation.GetText("out-of-position", ("Number", misfit.ToString(AppState.Culture)))
            );
        if (player.Fitness < Tired)
            yield return Mark(
                "HeartPulse",
                Bands.Fitness(player.Fitness),
                $"{Translation.GetText("fitness-title")} {Written.Percent(player.Fitness, "0")}"
            );

        GameIcon Mark(string icon, IBrush colour, string meaning)
        {
            var mark = new GameIcon
            {
                Icon = icon,
                Size = compact ? 14 : 18,
                Foreground = colour,
            };
            ToolTip.SetTip(mark, meaning);
            return mark;
        }
    }

    /// <summary>A player's rating, including today's boost.</summary>
    private static int RatingOf(PlayerData player) =>
        Game.GetInstance().App.matchdayBoost?.GetSelectedPreMatchNewRating(player.Id) is > 0 and var boosted
            ? boosted
            : player.DisplayRating;

    private static SideComparison Bars(Fixture fixture, Team[] teams, ClubPaint hosts, ClubPaint guests, bool compact) =>
        new(
            fixture,
            (hosts, guests),
            (side, line) =>
                SideComparison.Average(SideComparison.InTheirPlaces(teams[side].lineup, teams[side].formationid, RatingOf), line),
            compact
        );

    private static SnugBlock Comparison(Fixture fixture, Control bars, Decorator stars, bool compact)
    {
        var meetings = new StackPanel { Margin = new Thickness(0, compact ? 6 : 16, 0, 0) };
        var earlier = Game.GetInstance()
            .g_season.Schedule.Index.OfTeamBetween(fixture.HomeTeamID, (GameMode)fixture.MatchType, DateTime.MinValue, fixture.Time)
            .Where(other => other.IsPlayed && other.IsForSpecificTeam(fixture.AwayTeamID))
            .TakeLast(1)
            .ToList();
        if (earlier.Count > 0 && !compact)
        {
            meetings.Children.Add(Title("met-this-season"));
            foreach (var (place, other) in earlier.Index())
            {
                var line = new ScoreLine();
                line.Show(FixtureViews.Of(other));
                meetings.Children.Add(
                    new Border
                    {
                        Background = place % 2 == 0 ? Paint.Stripe : null,
                        Padding = new Thickness(compact ? 4 : 12, 0),
                        Child = line,
                    }
                );
            }
        }
        stars.Height = earlier.Count > 0 ? 148 : 240;
        return new SnugBlock
        {
            Child = compact ? bars : new StackPanel { Children = { Title("comparison"), bars, meetings, Title("men-to-watch"), stars } },
        };
    }

    /// <summary>The best man of each eleven.</summary>
    private static Grid Stars(Team[] teams, ClubPaint[] colours, double height)
    {
        var stars = new Grid
        {
            ColumnDefinitions = new ColumnDefinitions("*,*"),
            ColumnSpacing = 12,
            Margin = new Thickness(16, 0),
        };
        foreach (var (column, team) in teams.Index())
        {
            var portrait = new PlayerPortrait
            {
                Width = double.NaN,
                Height = height,
                FaceSize = height * .9,
                Colours = colours[column],
            };
            var best = team.lineup.Take(Starters).Where(id => id > 0).Select(Game.playerData).MaxBy(RatingOf)!;
            var view = PlayerViews.Briefly(best) with { Rating = RatingOf(best) };
            portrait.Show(team.IsInternationalMode ? view.InColoursOf(Looks.Nation(team.teamID)) : view);
            var button = new Button
            {
                Classes = { "bare" },
                HorizontalAlignment = HorizontalAlignment.Stretch,
                Content = portrait,
                [Grid.ColumnProperty] = column,
            };
            Hub.LinkToPlayer(button, best.Id);
            stars.Children.Add(button);
        }
        return stars;
    }

    private static TextBlock Title(TextKey key) =>
        new()
        {
            Classes = { "panelTitle", "name" },
            Text = Translation.GetText(key),
            Margin = new Thickness(16, 14, 16, 8),
        };

    private static TextBlock Centred(string text, params string[] classes)
    {
        var block = new TextBlock { Text = text, HorizontalAlignment = HorizontalAlignment.Center };
        block.Classes.AddRange(classes);
        return block;
    }
}
