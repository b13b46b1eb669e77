using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Flags of the countries in which a scout should search. With one country the user can also choose one of its leagues.</summary>
public sealed class ScoutRegionPicker : DockPanel
{
    private readonly ScoutingOptions options;
    private readonly int most = World.Scouting.GetNationsSelectable(Facilities.GetFacilityLevel(Facility.Scouting));
    private readonly List<(int Country, Button Button)> flags = [];
    private readonly TextBlock count = new() { Classes = { "t2", "name" }, [DockProperty] = Dock.Top };
    private readonly Decorator league = new();

    /// <param name="options">Updated at every press.</param>
    public ScoutRegionPicker(ScoutingOptions options)
    {
        this.options = options;
        VerticalSpacing = 12;
        var tiles = new UniformGrid
        {
            Columns = 2,
            ColumnSpacing = 6,
            RowSpacing = 6,
            Margin = new Avalonia.Thickness(0, 0, 12, 0),
            VerticalAlignment = VerticalAlignment.Top,
        };
        var reach = World.Scouting.GetAvailableSearchNations();
        foreach (
            var (id, country) in Game.GetInstance()
                .g_CountryData.Where(entry => entry.Value.Popular && reach.Contains(entry.Value.ContinentId))
                .OrderBy(entry => reach.IndexOf(entry.Value.ContinentId))
                .ThenBy(entry => CountryData.GetName(entry.Key), StringComparer.Create(AppState.Culture, true))
        )
            tiles.Children.Add(Flag(id, country));
        var below = SearchEditors.Named("league", league);
        SetDock(below, Dock.Bottom);
        Children.AddRange([count, below, new ScrollViewer { Content = tiles }]);
        Show();
    }

    private Button Flag(int id, CountryData country)
    {
        var button = new Button
        {
            Classes = { "small" },
            Content = new ChoiceView(CountryData.GetName(id), new FlagRecipe(country.Code)).Line(),
            HorizontalAlignment = HorizontalAlignment.Stretch,
            HorizontalContentAlignment = HorizontalAlignment.Left,
        }.Id(country.Code);
        Avalonia.Automation.AutomationProperties.SetName(button, CountryData.GetName(id));
        button.OnPress(() =>
        {
            if (!options.country.Remove(id))
                options.country.Add(id);
            options.league = 0;
            Show();
        });
        flags.Add((id, button));
        return button;
    }

    private void Show()
    {
        foreach (var (country, button) in flags)
        {
            bool isChosen = options.country.Contains(country);
            button.Classes.Set("chosen", isChosen);
            // Whoever wants another country has to give one up first.
            button.IsEnabled = isChosen || options.country.Count < most;
        }
        count.Text = Translation.GetText(
            "scout-countries",
            ("Number", options.country.Count.ToString(AppState.Culture)),
            ("Most", most.ToString(AppState.Culture))
        );
        List<int> leagues = [.. options.country.SelectMany(Association.Leagues).Select(entry => (int)entry.Id)];
        var box = SearchEditors.OneOf("league", leagues, id => LeagueData.GetName(id), options.league, id => options.league = id);
        (box.Width, box.HorizontalAlignment, box.IsEnabled) = (double.NaN, HorizontalAlignment.Stretch, leagues.Count > 0);
        league.Child = box;
    }
}
