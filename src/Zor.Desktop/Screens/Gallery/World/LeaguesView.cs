using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Templates;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>Continents, their countries, the leagues of one, and the clubs of a league.</summary>
public sealed class LeaguesView : Grid
{
    private readonly ComboBox continents = new()
    {
        HorizontalAlignment = HorizontalAlignment.Stretch,
        ItemTemplate = new FuncDataTemplate<Place>((continent, _) => continent == null ? null : Line(WorldCells.Picture(new ContinentRecipe(continent.Id), 24, 24), continent)),
    };

    private readonly ComboBox leagues = new() { HorizontalAlignment = HorizontalAlignment.Stretch, ItemTemplate = new FuncDataTemplate<LeagueData>((league, _) => Pose.Text(league?.Name ?? "", "name")) };
    private readonly TextBlock count = Pose.Text("", "t2");
    private readonly ListBox countries = new() { Classes = { "dense" }, ItemTemplate = new FuncDataTemplate<Place>((country, _) => country == null ? null : Line(WorldCells.Flag(CountryData.GetCode(country.Id), 16), country)) };
    private readonly RecordTable<Club> clubs;
    private readonly SquadPanel squad;

    public LeaguesView(bool compact)
    {
        squad = new SquadPanel(compact);
        clubs = new RecordTable<Club>(
            [
                new("", 24, club => WorldCells.Badge(club)),
                new("Club", 0, club => WorldCells.Name(club.Name)),
                new("Ground", 176, club => WorldCells.Second(StadiumData.GetName(club.StadiumDataID)), InCompact: false),
                new("Seats", 52, club => WorldCells.Number(Club.GetStadiumSize(club.ID)), HorizontalAlignment.Right, InCompact: false),
                new("Manager", 132, club => WorldCells.Second(Game.managerData(club.ManagerID).Name), InCompact: false),
                new("Kits", 26, club => WorldCells.Shirt(club, KitKind.Home)),
                new("", 26, club => WorldCells.Shirt(club, KitKind.Away)),
                new("Rating", 42, club => new RatingHexagon { Rating = club.OrigAverageRating }, HorizontalAlignment.Center),
            ],
            compact,
            squad.Show);
        continents.ItemsSource = PlayableCountries().Select(CountryData.GetContinent).Distinct().Order()
            .Select(id => new Place(id, Game.GetInstance().g_CountryData.Values.First(country => country.ContinentId == id).ContinentName)).ToList();
        continents.SelectionChanged += (_, _) => ShowCountries();
        countries.SelectionChanged += (_, _) => ShowLeagues();
        leagues.SelectionChanged += (_, _) => ShowClubs();

        ColumnSpacing = 16;
        ColumnDefinitions = new ColumnDefinitions(compact ? "208,*,560" : "236,*,700");
        Add(0, Stack(continents, countries));
        count.VerticalAlignment = VerticalAlignment.Center;
        count.Margin = new Thickness(16, 0, 0, 0);
        DockPanel.SetDock(count, Dock.Right);
        Add(1, Stack(new DockPanel { Children = { count, leagues } }, clubs));
        Add(2, squad);
        continents.SelectedIndex = 0;
    }

    /// <summary>Opens the club with its league and country.</summary>
    public void Open(Club club)
    {
        int continent = CountryData.GetContinent(club.AssociationID);
        continents.SelectedItem = continents.Items.OfType<Place>().First(place => place.Id == continent);
        countries.SelectedItem = countries.Items.OfType<Place>().First(place => place.Id == club.AssociationID);
        leagues.SelectedItem = leagues.Items.OfType<LeagueData>().First(league => league.Id == club.LeagueID);
        clubs.Open(club);
        squad.Show(club);
    }

    private void ShowCountries()
    {
        if (continents.SelectedItem is not Place continent)
            return;
        var places = PlayableCountries()
            .Where(id => CountryData.GetContinent(id) == continent.Id)
            .Select(id => new Place(id, CountryData.GetName(id)))
            .OrderBy(country => country.Name, StringComparer.Create(AppState.Culture, true))
            .ToList();
        countries.ItemsSource = places;
        countries.SelectedItem = places.MaxBy(country => Association.Leagues(country.Id).Count);
    }

    private void ShowLeagues()
    {
        if (countries.SelectedItem is not Place country)
            return;
        leagues.ItemsSource = Association.Leagues(country.Id);
        leagues.SelectedIndex = 0;
    }

    private void ShowClubs()
    {
        if (leagues.SelectedItem is not LeagueData league)
            return;
        count.Text = $"{league.Clubs.Count} clubs";
        clubs.Show(league.Clubs.OrderByDescending(club => club.OrigAverageRating), openFirst: true);
    }

    private static IEnumerable<int> PlayableCountries() => Game.GetInstance().g_LeagueData.Values.Select(league => (int)league.AssociationID).Distinct();

    private void Add(int column, Control control)
    {
        SetColumn(control, column);
        Children.Add(control);
    }

    private static Border Stack(Control top, Control list)
    {
        top.Margin = new Thickness(12, 12, 12, 8);
        DockPanel.SetDock(top, Dock.Top);
        return new Border { Classes = { "panel" }, Child = new DockPanel { Children = { top, list } } };
    }

    private static StackPanel Line(Picture picture, Place place)
    {
        picture.VerticalAlignment = VerticalAlignment.Center;
        var name = WorldCells.Name(place.Name);
        name.VerticalAlignment = VerticalAlignment.Center;
        return Pose.Row(12, picture, name);
    }

    /// <summary>A continent or a country.</summary>
    private sealed record Place(int Id, string Name);
}
