using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>Looks for broken links in the open career, and lists what is in the calendar and the groups.</summary>
public sealed class ChecksTab : DeveloperTab
{
    private const int TrialDraws = 1000;

    public override string Name => "Checks";

    public override Control Draw()
    {
        var shown = new Panel();
        var bar = new WrapPanel
        {
            ItemSpacing = 12,
            LineSpacing = 8,
            Margin = new Avalonia.Thickness(0, 0, 0, 12),
            Children =
            {
                Do("Validate the career", () => Show("Findings", Validate())),
                Do("Trial draws", () => Show("Trial draws", ValidateGameState.RunContinentalGroupDuplicateAssociationsTest(TrialDraws))),
                Do("Season", () => Show("Season", ValidateGameState.DescribeSeason())),
                Do("Groups", () => Show("Groups", Groups(isAsDrawn: false))),
                Do("Groups as drawn", () => Show("Groups as drawn", Groups(isAsDrawn: true))),
                Do("Rounds", () => Show("Rounds", Rounds())),
                Do("Days with several competitions", () => Show("Days with several competitions", Clashes())),
                Do("Calendar", () => Hub.ChangeScreen(Constants.SCHEDULE_DEBUG_SCREEN)),
            },
        };
        DockPanel.SetDock(bar, Dock.Top);
        return new DockPanel { Children = { bar, shown } };

        void Show(string heading, IEnumerable<string> lines)
        {
            shown.Children.Clear();
            shown.Children.Add(DataSheet.OfLines(heading, lines));
        }
    }

    private static IEnumerable<string> Validate()
    {
        var check = new ValidateGameState();
        check.ValidatePlayersAndClubs();
        check.ValidateFixtures();
        check.ValidateSeasons();
        check.ValidateNations();
        return check.Findings.Count == 0 ? ["<color=lime>PASS</color>"] : check.Findings;
    }

    /// <param name="isAsDrawn">Whether the teams stand in the order in which they were drawn, rather than in that of the table.</param>
    private static IEnumerable<string> Groups(bool isAsDrawn) =>
        from competition in Game.g_competitions.Values
        from @group in competition.Groups
        from place in Enumerable.Range(0, @group.TeamIDs.Count)
        let team = @group.TeamIDs[!isAsDrawn && @group.ClubIndex.Count > place ? @group.ClubIndex[place] : place]
        select $"{competition.Name}, {Helpers.GetCupGroupLetter(@group.GroupNumber)}: [P{place + 1}] {Team.GetName(team, competition.Mode)}";

    private static IEnumerable<string> Rounds() =>
        from competition in Game.g_competitions.Values
        from round in competition.QualifiersConfig.Concat(competition.GroupStageConfig).Concat(competition.KnockoutConfig)
        from leg in round.FixtureWeekNums.Index()
        let day = Schedule.GetFutureYearDateWithSameDayOfWeek(leg.Item, Game.CurrentDate)
        select $"{competition.Name}, {Translation.GetText(TextKey.Unchecked(round.RoundName))}, leg {leg.Index + 1}: {day:D}";

    private static IEnumerable<string> Clashes() =>
        Game
            .g_season.Schedule.schedule.GroupBy(set => set.Date.Date)
            .Select(day =>
                (
                    Date: day.Key,
                    Kinds: day.SelectMany(set => set.Fixtures).Select(match => (CompetitionType)match.competitiontype).Distinct().ToList()
                )
            )
            .Where(day => day.Kinds.Count > 1)
            .Select(day => $"{day.Date:d}: {string.Join(", ", day.Kinds)}");
}
