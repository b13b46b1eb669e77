using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player at a glance: his abilities, his results, his contract and his mood.</summary>
public sealed class ProfileOverview : Grid
{
    private const int Months = 24,
        BestMark = 10,
        GoodMark = 8,
        UsualFacts = 5;

    private const double Edge = 14,
        OpinionHeight = 76;

    private static readonly IReadOnlyList<Column<StatContainer>> Competitions =
    [
        Columns.Text<StatContainer>("Competition", "competition", 112, season => CareerLine.NameOf(season.CompetitionStatsInfo), 0),
        Columns.Number<StatContainer>("Appearances", "Squad-Apps", 52, season => season.TotalAppearances, 0),
        Columns.Number<StatContainer>("Goals", "Squad-GoalsScored", 44, season => season.GetStat(StatType.Goal), 0),
        Columns.Number<StatContainer>("Assists", "Squad-Assists", 54, season => season.GetStat(StatType.Assist), 0),
        Columns.Number<StatContainer>("Average", "Squad-AvgPerformance", 62, season => season.GetAveragePerformance(0), 0, "0.0"),
    ];

    /// <summary>The columns for goalkeepers, who are judged by matches without a goal against them.</summary>
    private static readonly IReadOnlyList<Column<StatContainer>> CompetitionsOfKeeper =
    [
        .. Competitions.Select(column =>
            column.Id == "Assists"
                ? Columns.Number<StatContainer>("CleanSheets", "clean-sheets", 80, season => season.GetStat(StatType.CleanSheets), 0)
                : column
        ),
    ];

    private readonly PlayerData player;
    private readonly PlayerView view;
    private readonly bool compact;

    public ProfileOverview(PlayerData player, double gap, bool compact)
    {
        (this.player, this.compact) = (player, compact);
        view = PlayerViews.OfSquad(player);
        ColumnSpacing = RowSpacing = gap;
        ColumnDefinitions = new ColumnDefinitions(compact ? "392,*,312" : "480,*,400");
        RowDefinitions = new RowDefinitions("*,*");
        Put(0, 0, "ability", Abilities());
        Put(1, 0, "rating-over-time", Rating());
        Put(2, 0, "contract", Contract());
        Put(0, 1, "this-season", Season());
        Place(
            1,
            1,
            new Grid
            {
                ColumnSpacing = gap,
                ColumnDefinitions = new ColumnDefinitions("*,*"),
                Children = { Panel("last-matches", Form()), Panel("how-he-feels", Feelings(), column: 1) },
            }
        );
        Put(2, 1, "condition", new ConditionPanel(player, view, compact));
    }

    private void Put(int column, int row, TextKey title, Control content) => Place(column, row, Panel(title, content));

    private void Place(int column, int row, Control panel)
    {
        SetColumn(panel, column);
        SetRow(panel, row);
        Children.Add(panel);
    }

    private Border Panel(TextKey title, Control content, int column = 0)
    {
        var heading = new TextBlock
        {
            Classes = { "panelTitle" },
            Text = Translation.GetText(title),
            Margin = new Thickness(0, 0, 0, compact ? 2 : 8),
            [DockPanel.DockProperty] = Dock.Top,
        };
        return new Border
        {
            Classes = { "panel" },
            Padding = compact ? new Thickness(14, 10) : new Thickness(16),
            Child = new DockPanel { Children = { heading, content } },
            [ColumnProperty] = column,
        };
    }

    private RadarChart Abilities()
    {
        var abilities = Ability.Of(Attribs.GetAttributesForDisplay(player));
        var radar = new RadarChart();
        radar.Show(
            [.. abilities.Select(ability => ability.Name)],
            [
                GraphLine.Of(
                    player.Surname,
                    abilities.Select(ability => ability.Value),
                    ClubPaint.Of(view.Club).Line as Avalonia.Media.ISolidColorBrush
                ),
            ]
        );
        return radar;
    }

    private Control Rating()
    {
        if (!PlayerViews.IsWellKnown(player))
        {
            var note = Pose.Column(compact ? 6 : 16, Pose.Text(Translation.GetText("course-needs-scout"), "t2", "wrap"));
            // National teams have no scouts, so they get no button.
            if (UI.IsClubMode)
                note.Children.Add(
                    Pose.Button(
                        Translation.GetText("scout-report"),
                        () => UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, new PlayerReport(player.Id), forceRedraw: true)
                    )
                );
            (note.HorizontalAlignment, note.VerticalAlignment) = (HorizontalAlignment.Center, VerticalAlignment.Center);
            return new DockPanel { VerticalSpacing = compact ? 4 : 10, Children = { Opinions(), note } };
        }
        var today = Game.GetInstance().CurrentDate;
        var days = Enumerable
            .Range(0, Months + 1)
            .Select(month => today.AddMonths(month - Months))
            .Where(day => day >= player.GetStartDate())
            .ToList();
        if (days.Count < 2)
            return new EmptyNote { Title = Translation.GetText("no-history-yet") };
        double[] ratings = [.. days.Select(day => player.MapRatingToDisplayRating(player.GetRatingPrecise(day, false)))];
        var graph = new LineGraph { Labels = [.. days.Select((day, i) => ((double)i, TimeDateHelpers.Write(day, "MMM yyyy")))] };
        double least = Math.Floor(ratings.Min()) - 2,
            most = Math.Ceiling(ratings.Max()) + 2;
        graph.Show([GraphLine.Of(player.Surname, ratings)], new AxisScale(least, most - least));
        return new DockPanel { VerticalSpacing = compact ? 4 : 10, Children = { Opinions(), graph } };
    }

    /// <summary>What the assistant thinks of the player and, for the user's own players, also the coach.</summary>
    private ScrollViewer Opinions()
    {
        var words = new StackPanel { Spacing = 4 };
        Say("assistant-says", Written.Sentences(AssistantManagerReport.CreateReport(player.Id).Values.SelectMany(lines => lines)));
        if (player.IsAtUserClub)
            Say(
                "coach-says",
                Written.Sentences(CoachReport.GetCurrentAbilityString(player), CoachReport.GetPotentialAbilityString(player))
            );
        var opinions = Scrolling(words);
        // The height is limited, because the graph above needs room.
        (opinions.MaxHeight, opinions[DockPanel.DockProperty]) = (OpinionHeight, Dock.Bottom);
        return opinions;

        void Say(TextKey key, string opinion) =>
            words.Children.Add(Pose.Text(Translation.GetText(key, ("Words", opinion)), "small", "t2", "wrap"));
    }

    /// <summary>Says why a player has no matches. Leagues far from the user's are not played match by match.</summary>
    private string NoMatches =>
        Translation.GetText(Game.clubData(player.ClubId) is { IsClubPlayable: false } ? "league-without-figures" : "no-matches-yet");

    private Control Form()
    {
        int[] marks = player.HasCareerStats ? player.CareerStats.RecentForm : [];
        if (marks.Length == 0)
            return new EmptyNote { Title = NoMatches };
        return new BarChart
        {
            HasNames = false,
            Minimum = 0,
            Maximum = BestMark,
            Parts =
            [
                .. marks.Select(
                    (mark, i) => new ChartPart(i.ToString(AppState.Culture), mark, mark >= GoodMark ? Paint.ClubLine : Paint.Line)
                ),
            ],
        };
    }

    /// <summary>What raises or lowers the player's morale, and the parts of his chemistry with the team.</summary>
    private Control Feelings()
    {
        List<(bool, string)> reasons = [.. PlayerConcernsManager.GetReasons(player), .. ProfileFacts.Chemistry(player)];
        return reasons.Count > 0
            ? Scrolling(new PointList(reasons, compact))
            : new EmptyNote { Title = Translation.GetText("nothing-to-say") };
    }

    private Control Season()
    {
        var club = player.HasCareerStats ? player.CareerStats.SeasonStats.AllStats : [];
        var country =
            InternationalController
                .Instance.PlayerController.InternationalPlayers.GetValueOrDefault(player.Id)
                ?.InternationalCareerStats.SeasonStats.AllStats
            ?? [];
        // A player who has changed clubs may have played for both in the same competition, so these figures are added up.
        var entries = club.Concat(country)
            .Where(entry => entry.TotalAppearances > 0)
            .GroupBy(entry => (entry.CompetitionStatsInfo.Type, entry.CompetitionStatsInfo.Id))
            .Select(competition =>
            {
                var sum = StatContainer.SumOf(competition);
                sum.CompetitionStatsInfo = competition.First().CompetitionStatsInfo;
                return sum;
            })
            .ToList();
        if (entries.Count == 0)
            return new EmptyNote { Title = NoMatches };
        var table = new Table<StatContainer>(player.IsGoalKeeper ? CompetitionsOfKeeper : Competitions)
        {
            Margin = new Thickness(-16, 0),
            IsDense = true,
            Items = entries,
        };
        table.OnRowPress<StatContainer>(_ =>
            UI.GetInstance().ChangeScreen(Constants.PLAYER_PROFILE_SCREEN, new PlayerPast(player.Id), forceRedraw: true)
        );
        return table;
    }

    private ScrollViewer Contract()
    {
        var today = Game.GetInstance().CurrentDate;
        List<Fact> facts = [new(Translation.GetText("Squad-Value"), MonetaryHelpers.GetValueText(player.Value, true))];
        if (player.HasClub)
        {
            facts.AddRange([
                Wage(),
                new(Translation.GetText("contract-expiry"), Helpers.GetTimeRemaining(today, player.Contract.ExpiryDate)),
                new(Translation.GetText("squad-status"), PlayerSquadStatus.GetStatusString(player.SquadStatus)),
            ]);
        }
        facts.AddRange(ProfileFacts.Ties(player));
        // A loan adds lines, so the rows are lower then.
        bool isLong = compact || facts.Count > UsualFacts;
        return Scrolling(new TitleValueList { RowHeight = isLong ? 30 : 44, Facts = facts });
    }

    /// <summary>What he earns. For a player on loan, it also says how much of that the club pays for which he plays.</summary>
    private Fact Wage()
    {
        string title = Translation.GetText("wage-a-week"),
            earned = Wages.Short(player.Contract.Wage),
            paid = Wages.Short(player.PaidWage);
        return paid == earned
            ? new(title, earned)
            : new(
                title,
                Translation.GetText("number-of-number", ("Number", paid), ("Total", earned)),
                Tip: Written.Named(Club.GetName(player.ClubId, false, false), Translation.GetText("wages-a-week", ("Amount", paid)))
            );
    }

    /// <summary>A scrolling area with its bar in the margin of the panel, where it covers nothing.</summary>
    private static ScrollViewer Scrolling(Control content) =>
        new()
        {
            Margin = new Thickness(0, 0, -Edge, 0),
            Padding = new Thickness(0, 0, Edge, 0),
            Content = content,
        };
}
