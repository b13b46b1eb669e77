using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A player's career by season: clubs, competitions, transfers and awards, and the total.</summary>
public sealed class ProfileCareer : Border
{
    private static readonly (TextKey Name, (StatType Type, TextKey Heading)[] Figures)[] Sets =
    [
        (
            "general",
            [
                (StatType.Appearances, "Squad-Apps"),
                (StatType.Goal, "Squad-GoalsScored"),
                (StatType.Assist, "Squad-Assists"),
                (StatType.ManOfTheMatch, "DuV"),
                (StatType.MinutesPlayed, "minutes-played"),
                (StatType.AveragePerformance, "Squad-AvgPerformance"),
                (StatType.Yellows, "player-yellow-cards"),
                (StatType.Reds, "player-red-cards"),
            ]
        ),
        (
            "attacking",
            [
                (StatType.FoulsWon, "career-fouls-won"),
                (StatType.ShotsOnGoal, "shots-on-target"),
                (StatType.Goal, "Squad-GoalsScored"),
                (StatType.PassesMade, "career-passes"),
                (StatType.PassesReceived, "career-received"),
                (StatType.Crosses, "career-crosses"),
                (StatType.Dribbles, "career-dribbles"),
                (StatType.DistanceDribbled, "career-dribbled"),
                (StatType.Sprints, "career-sprints"),
            ]
        ),
        (
            "defending",
            [
                (StatType.FoulsConceded, "career-fouls"),
                (StatType.TacklesMade, "career-tackles"),
                (StatType.ChallengesWon, "career-duels-won"),
                (StatType.ChallengesLost, "career-duels-lost"),
                (StatType.Intercepts, "career-interceptions"),
                (StatType.Smothers, "career-smothers"),
                (StatType.Clearances, "career-clearances"),
                (StatType.CleanSheets, "clean-sheets"),
            ]
        ),
    ];

    private readonly List<PlayerSeason> seasons;
    private readonly HashSet<string> open;
    private readonly Decorator table = new();
    private StatsSet set;

    /// <param name="open">The seasons whose details are shown. The user's presses change this set.</param>
    public ProfileCareer(PlayerData player, bool compact, HashSet<string> open)
    {
        // The career of a retired man ends with the last season in which he played.
        seasons = [.. PlayerSeason.AllOf(player).SkipWhile(season => player.IsRetired && season.Total.TotalAppearances == 0)];
        // Seasons before his first match, transfer or award are left out too.
        while (seasons is [_, .., { Total.TotalAppearances: 0, Moves: [], Awards: [] }])
            seasons.RemoveAt(seasons.Count - 1);
        this.open = open;
        Classes.Add("panel");
        ClipToBounds = true;
        VerticalAlignment = VerticalAlignment.Top;
        var head = new DockPanel
        {
            Height = compact ? 48 : 60,
            Margin = new Thickness(16, 0),
            [DockPanel.DockProperty] = Dock.Top,
        };
        // Detailed figures exist only for players at the user's club.
        if (player.IsAtUserClub)
            head.Children.Add(Choice());
        head.Children.Add(
            new TextBlock
            {
                Classes = { "panelTitle" },
                Text = Translation.GetText("season-by-season"),
                VerticalAlignment = VerticalAlignment.Center,
            }
        );
        Child = new DockPanel { Children = { head, table } };
        Draw();
    }

    private Tabs Choice()
    {
        var tabs = new Tabs
        {
            Classes = { "segments" },
            VerticalAlignment = VerticalAlignment.Center,
            ItemsSource = Sets.Select(set => Translation.GetText(set.Name)).ToArray(),
            SelectedIndex = 0,
            [DockPanel.DockProperty] = Dock.Right,
        }.Id("StatsView");
        tabs.SelectionChanged += (_, _) =>
            UI.Current?.Look(() =>
            {
                set = (StatsSet)Math.Max(0, tabs.SelectedIndex);
                Draw();
            });
        return tabs;
    }

    private void Draw()
    {
        var lines = new Table<CareerLine>([
            Columns.Of<CareerLine, CareerCell>(
                "Line",
                "gn-Season",
                420,
                (cell, line) => cell.Show(line),
                0,
                align: HorizontalAlignment.Left
            ),
            .. Sets[(int)set]
                .Figures.Select(
                    (figure, place) =>
                        Columns.Text<CareerLine>(
                            figure.Type.ToString(),
                            figure.Heading,
                            88,
                            line => line.Figures is { } figures ? Write(figures, figure.Type) : "",
                            place < 3 ? 0 : place
                        ) with
                        {
                            Align = HorizontalAlignment.Right,
                            Key = null,
                        }
                ),
        ])
        {
            Items = Lines(),
            IsOwn = line => line.Season == CareerLine.WholeCareer,
        };
        lines.OnRowPress<CareerLine>(Press);
        table.Child = lines;
    }

    /// <summary>All seasons and the total for the general figures. Detailed figures exist only for the newest season.</summary>
    private List<CareerLine> Lines() =>
        set == StatsSet.General
            ?
            [
                .. seasons.SelectMany(season => CareerLine.Of(season, open.Contains(season.Id), set)),
                .. CareerLine.OfAll(seasons, open.Contains(CareerLine.WholeCareer)),
            ]
            : [.. seasons.Take(1).SelectMany(season => CareerLine.Of(season, isOpen: true, set))];

    private void Press(CareerLine line)
    {
        if (line.ClubID > 0)
            UI.GetInstance().OpenClub(line.ClubID);
        if (
            line.Competition is
            { Type: CompetitionType.League or CompetitionType.Cup or CompetitionType.Continental or CompetitionType.International } played
        )
            UI.GetInstance().OpenHistory(played.Type, played.Id);
        if (line.Season is not { } season || set != StatsSet.General)
            return;
        if (!open.Remove(season))
            open.Add(season);
        UI.GetInstance()
            .Look(() =>
            {
                var (lines, keys) = ((Table<CareerLine>)table.Child!, KeyPlace.On(this));
                lines.Items = Lines();
                // The lines of the total open at the end of the list, so it scrolls down to them.
                if (season == CareerLine.WholeCareer)
                    lines.ScrollTo(lines.Order[^1]);
                keys?.Restore(this);
            });
    }

    private static string Write(StatContainer figures, StatType type) =>
        type switch
        {
            StatType.Appearances => $"{figures.GetStat(StatType.Appearances)} ({figures.GetStat(StatType.SubstituteAppearances)})",
            StatType.AveragePerformance => figures.GetAveragePerformance(0).ToString("0.00", AppState.Culture),
            _ => figures.GetStat(type).ToString("N0", AppState.Culture),
        };
}
