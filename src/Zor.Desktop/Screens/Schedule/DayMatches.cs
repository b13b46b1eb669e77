using Avalonia;
using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>The matches of a day by competition, those of the user's country first.</summary>
public sealed class DayMatches : Border
{
    private readonly TextBlock title = new() { Classes = { "panelTitle", "name" } },
        count = new() { Classes = { "small", "t3" } };
    private readonly RowList<DayLine> list = new(() => new DayRow()) { IsOwn = line => line.Fixture?.IsUserTeamInvolved == true };
    private readonly EmptyNote none = new() { Title = "No matches on this day", Advice = "Choose a day with a number in it." };

    public DayMatches()
    {
        Classes.Add("panel");
        DockPanel.SetDock(count, Dock.Right);
        var head = new DockPanel { Margin = new Thickness(16, 14, 16, 10), Children = { count, title } };
        DockPanel.SetDock(head, Dock.Top);
        Child = new DockPanel
        {
            Children =
            {
                head,
                new Panel { Children = { list, none } },
            },
        };
        list.SelectionChanged += (_, _) =>
        {
            if (list.SelectedItem is DayLine { Fixture: { } chosen })
                MatchChosen?.Invoke(chosen);
        };
    }

    public event Action<Fixture>? MatchChosen;

    /// <summary>The user's match, or else the first one of the list.</summary>
    public Fixture? FirstMatch { get; private set; }

    /// <summary>Clears the selection, so that the user can choose the same match again.</summary>
    public void ForgetChoice() => list.SelectedItem = null;

    public void Show(DateTime date, List<Fixture> fixtures)
    {
        title.Text = TimeDateHelpers.WriteHeading(date, "dddd d MMMM");
        count.Text = $"{fixtures.Count(fixture => fixture.IsPlayed)} of {fixtures.Count} played";
        count.IsVisible = fixtures.Count > 0;
        none.IsVisible = fixtures.Count == 0;
        FirstMatch = fixtures.Find(fixture => fixture.IsUserTeamInvolved) ?? fixtures.FirstOrDefault();
        var countries = Game.GetInstance().ChosenCountries;
        list.ItemsSource = fixtures
            .GroupBy(fixture => (fixture.countryid, fixture.competitiontype, fixture.CompetitionID))
            .OrderBy(group => countries.IndexOf(group.Key.countryid))
            .ThenBy(group => LeagueData.GetDivision(group.Key.CompetitionID))
            .SelectMany(group =>
                group
                    .OrderBy(fixture => fixture.Time)
                    .Select(fixture => new DayLine("", "", fixture))
                    .Prepend(new DayLine(group.First().CompetitionName, CountryData.GetCode(group.Key.countryid), null))
            )
            .ToArray();
    }
}
