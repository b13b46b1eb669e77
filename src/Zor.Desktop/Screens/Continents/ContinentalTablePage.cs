using Avalonia;
using Avalonia.Controls;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>A continental competition or a tournament of national teams at the stage that it has reached: who has entered, the groups, the road to the final.</summary>
[Screen(Constants.CONTINENTALCUP_TABLE_SCREEN), Screen(Constants.INTERNATIONALCUP_TABLE_SCREEN)]
public sealed class ContinentalTablePage : ContinentalPage
{
    private const int GroupsInRow = 2;

    /// <summary>Null for the stage that the competition has reached.</summary>
    private ContinentalStage? chosen;

    protected override void OnOpened()
    {
        base.OnOpened();
        chosen = null;
    }

    protected override Control Draw(Competition competition, bool compact)
    {
        var stages = ContinentalStages.Of(competition);
        var head = new DockPanel { [DockPanel.DockProperty] = Dock.Top };
        var page = new DockPanel { VerticalSpacing = FrameSizes.Of(compact).Gap, Children = { head } };
        if (stages.Count > 1)
        {
            var tabs = new Tabs
            {
                Classes = { "segments" },
                VerticalAlignment = VerticalAlignment.Center,
                [DockPanel.DockProperty] = Dock.Right,
            };
            tabs.ItemsSource = stages.Select(NameOf).ToArray();
            tabs.SelectedIndex =
                chosen is { } wanted && stages.Contains(wanted)
                    ? stages.IndexOf(wanted)
                    : stages.IndexOf(ContinentalStages.Reached(competition, stages));
            tabs.SelectionChanged += (_, _) =>
                Hub.Look(() =>
                {
                    chosen = stages[tabs.SelectedIndex];
                    page.Children[^1] = Stage(competition, chosen.Value, compact);
                });
            head.Children.Add(tabs);
        }
        head.Children.Add(Choices(competition));
        page.Children.Add(
            stages.Count == 0
                ? NotBegun(competition, compact)
                : Stage(
                    competition,
                    chosen is { } stage && stages.Contains(stage) ? stage : ContinentalStages.Reached(competition, stages),
                    compact
                )
        );
        return page;
    }

    protected override void Choose(Competition competition)
    {
        chosen = null;
        base.Choose(competition);
    }

    private static string NameOf(ContinentalStage stage) =>
        Translation.GetText(
            stage switch
            {
                ContinentalStage.Qualifiers => "qualifying-round",
                ContinentalStage.Groups => "group-stage",
                _ => "knockout-stage",
            }
        );

    private static Control Stage(Competition competition, ContinentalStage stage, bool compact) =>
        stage switch
        {
            ContinentalStage.Qualifiers => new QualifiersView(competition, compact),
            ContinentalStage.Groups => Groups(competition, compact),
            _ when competition.Cup.Turn[^1].Fixture.Count > KnockoutRounds.MostTies => Legs(competition.Cup.Turn, compact),
            _ => Knockout(competition, compact),
        };

    /// <summary>Two in a row. More than the window has room for can be scrolled.</summary>
    private static DockPanel Groups(Competition competition, bool compact)
    {
        int rows = (competition.Groups.Count + GroupsInRow - 1) / GroupsInRow,
            size = competition.Groups.Max(group => group.TeamIDs.Count);
        double least = compact ? 30 + 24 * size : 44 + 32 * size;
        bool isLong = rows * least > (compact ? 510 : 840);
        double gap = FrameSizes.Of(compact).Gap;
        var grid = new Grid
        {
            ColumnSpacing = gap,
            RowSpacing = gap,
            ColumnDefinitions = new ColumnDefinitions(string.Join(',', Enumerable.Repeat("*", GroupsInRow))),
            RowDefinitions = new RowDefinitions(string.Join(',', Enumerable.Repeat(isLong ? $"{least}" : "*", rows))),
        };
        foreach (var (number, group) in competition.Groups.Index())
            grid.Children.Add(
                new GroupPanel(competition, group, compact)
                {
                    [Grid.RowProperty] = number / GroupsInRow,
                    [Grid.ColumnProperty] = number % GroupsInRow,
                }
            );
        List<(TableZone, string)> zones = [(TableZone.Continental, Translation.GetText("zone-next-round"))];
        if (competition.ThirdsToGoOn is > 0 and var thirds)
            zones.Add((TableZone.LowerContinental, Translation.GetText("zone-best-thirds", ("Number", $"{thirds}"))));
        var legend = new ZoneLegend([.. zones]) { [DockPanel.DockProperty] = Dock.Bottom };
        return new DockPanel
        {
            VerticalSpacing = compact ? 6 : 10,
            Children =
            {
                legend,
                isLong
                    ? new ScrollViewer { Content = grid }
                    : grid,
            },
        };
    }

    /// <summary>The matches of a first round with too many ties for a bracket, with a column for each leg.</summary>
    private static Grid Legs(List<Turn> turns, bool compact)
    {
        var legs = new Grid { ColumnSpacing = FrameSizes.Of(compact).Gap };
        foreach (var (column, turn) in turns.Index())
        {
            legs.ColumnDefinitions.Add(new ColumnDefinition(1, GridUnitType.Star));
            var title = new TextBlock
            {
                Classes = { "panelTitle" },
                Text = CalendarWeeks.TitleOf(turn.Fixture),
                Margin = new Thickness(16, 14, 16, 6),
                [DockPanel.DockProperty] = Dock.Top,
            };
            legs.Children.Add(
                new Border
                {
                    Classes = { "panel" },
                    Child = new DockPanel { Children = { title, new MatchList(MatchWeekPanel.ByDay(turn.Fixture)) } },
                    [Grid.ColumnProperty] = column,
                }
            );
        }
        return legs;
    }

    private static KnockoutPanel Knockout(Competition competition, bool compact) =>
        new(
            KnockoutRounds.Of(competition),
            competition.IsInternationalMode
                ? TrophyImageController.GetInternationalTrophyImage(competition.ID)
                : TrophyImageController.GetContiTrophyImage(competition.ID),
            Looks.Team(competition.Winner, competition.Mode),
            compact
        );
}
