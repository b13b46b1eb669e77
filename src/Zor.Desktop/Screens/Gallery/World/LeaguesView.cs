/*
 * Narrows the world down in a chain of selections: continent, country, league, club. Each list's
 * SelectionChanged handler fills the next list and selects an entry in it, so one change at the
 * top runs down to ShowClubs and the squad panel. The constructor attaches the handlers before it
 * fills the continents, which makes the first selection fill everything else. Open walks the same
 * chain for a given club, with the field wanted set to keep the steps between from showing squads.
 * Countries and continents are derived from the league data, so a country without a league does
 * not appear.
 */
using Avalonia;
using Avalonia.Controls;
using Avalonia.Controls.Primitives;
using Avalonia.Controls.Templates;
using Avalonia.Layout;

namespace Zor.Desktop;

/// <summary>The leagues of the world: a choice of continent, country and league, and the clubs of that league.</summary>
public sealed class LeaguesView : Grid
{
    private static readonly Column<Club>[] columns =
    [
        WorldColumns.Picture<Club>("Badge", 24, 24, club => Looks.Club(club.ID).Badge, 0),
        Columns.Of<Club, ClubLine>("Name", "club", 190, (cell, club) => cell.Show(club), 0, club => club.Name, HorizontalAlignment.Left),
        WorldColumns.Picture<Club>("HomeKit", 26, 26, club => new KitRecipe(Looks.Club(club.ID)), 1),
        WorldColumns.Picture<Club>("AwayKit", 26, 26, club => new KitRecipe(Looks.Club(club.ID), KitKind.Away), 2),
        WorldColumns.Rating<Club>(Strength),
    ];

    private readonly ComboBox continents = Choice<Place>(continent =>
        WorldColumns.Line(new Picture(new ContinentRecipe(continent.Id), 24), continent.Name)
    );
    private readonly ComboBox leagues = Choice<LeagueData>(league => Pose.Text(league.Name, "name"));
    private readonly TextBlock count = Pose.Text("", "t2");
    private readonly SelectingItemsControl countries;
    private readonly Table<Club> clubs = new(columns) { IsDense = true };
    private readonly SquadPanel squad = new();
    /// <summary>
    /// The club that Open is heading for, null at other times. While it is set, ShowClubs selects
    /// no row and the Chosen handler shows no squad.
    /// </summary>
    private Club? wanted;

    public LeaguesView(bool compact)
    {
        // In a narrow window the countries are a drop-down, because the squad needs the room.
        countries = compact ? new ComboBox { HorizontalAlignment = HorizontalAlignment.Stretch } : new ListBox { Classes = { "dense" } };
        countries.ItemTemplate = Template<Place>(country =>
            WorldColumns.Line(new Picture(new FlagRecipe(CountryData.GetCode(country.Id)), 24, 16), country.Name)
        );
        continents.SelectionChanged += (_, _) => ShowCountries();
        countries.SelectionChanged += (_, _) => ShowLeagues();
        leagues.SelectionChanged += (_, _) => ShowClubs();
        clubs.Chosen += club =>
        {
            if (club != null && wanted == null)
                squad.Show(club);
        };
        ColumnSpacing = compact ? 12 : 16;
        ColumnDefinitions = new ColumnDefinitions(compact ? "326,*" : "204,514,*");
        count.VerticalAlignment = VerticalAlignment.Center;
        count.Margin = new Thickness(16, 0, 0, 0);
        DockPanel.SetDock(count, Dock.Right);
        if (compact)
        {
            Add(0, Stack(Pose.Column(8, continents, countries, leagues), clubs));
        }
        else
        {
            Add(0, Stack(continents, countries));
            Add(1, Stack(new DockPanel { Children = { count, leagues } }, clubs));
        }
        // The squad takes the last column: index 1 of two when compact, otherwise index 2 of
        // three.
        Add(ColumnDefinitions.Count - 1, squad);
        // Continent IDs are made distinct and sorted by number; the name is taken from the first
        // country that has the ID.
        continents.ItemsSource = PlayableCountries()
            .Select(CountryData.GetContinent)
            .Distinct()
            .Order()
            .Select(id => new Place(id, Game.GetInstance().g_CountryData.Values.First(country => country.ContinentId == id).ContinentName))
            .ToList();
        continents.SelectedIndex = 0;
    }

    /// <summary>Opens the club with its league and country.</summary>
    public void Open(Club club)
    {
        // Choosing the league changes the lists above the club, and each change would otherwise open a squad of its own.
        wanted = club;
        int continent = CountryData.GetContinent(club.AssociationID);
        // The order of these three steps matters: the handler of the upper list has to fill the
        // lower one before First can search it. First needs a match, so the club's country and
        // league must be among those listed.
        continents.SelectedItem = continents.Items.OfType<Place>().First(place => place.Id == continent);
        countries.SelectedItem = countries.Items.OfType<Place>().First(place => place.Id == club.AssociationID);
        leagues.SelectedItem = leagues.Items.OfType<LeagueData>().First(league => league.Id == club.LeagueID);
        // Cleared before the row is selected, so the table's handler works normally again. The
        // squad is also shown directly, which covers a club whose row was already selected.
        wanted = null;
        clubs.Selected = club;
        squad.Show(club);
    }

    private void ShowCountries()
    {
        // A list that is being refilled can have no selection for a moment; the lists below then
        // stay as they are.
        if (continents.SelectedItem is not Place continent)
            return;
        var places = PlayableCountries()
            .Where(id => CountryData.GetContinent(id) == continent.Id)
            .Select(id => new Place(id, CountryData.GetName(id)))
            .OrderBy(country => country.Name, StringComparer.Create(AppState.Culture, true))
            .ToList();
        countries.ItemsSource = places;
        // Starts with the country that has the most leagues. On a tie the first by name wins,
        // since MaxBy keeps the first maximum of the sorted list.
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
        count.Text = $"{league.ClubIDs.Count} clubs";
        // Sorted by the same Strength that the rating column shows, strongest first.
        clubs.Items = league.Clubs.OrderByDescending(Strength).ToArray();
        if (wanted == null)
            clubs.Selected = clubs.Order[0];
    }

    /// <summary>How strong a club's team is, on the scale of players' ratings.</summary>
    private static float Strength(Club club) => club.GetTopFifteenTeamDisplayRating(11);

    /// <summary>
    /// Several leagues can share an association, so Distinct leaves one ID per country.
    /// </summary>
    private static IEnumerable<int> PlayableCountries() =>
        Game.GetInstance().g_LeagueData.Values.Select(league => (int)league.AssociationID).Distinct();

    private void Add(int column, Control control)
    {
        SetColumn(control, column);
        Children.Add(control);
    }

    private static Border Stack(Control top, Control list)
    {
        top.Margin = new Thickness(12, 12, 12, 8);
        DockPanel.SetDock(top, Dock.Top);
        return new Border
        {
            Classes = { "panel" },
            Child = new DockPanel { Children = { top, list } },
        };
    }

    private static ComboBox Choice<T>(Func<T, Control> make)
        where T : class => new() { HorizontalAlignment = HorizontalAlignment.Stretch, ItemTemplate = Template(make) };

    /// <summary>
    /// Returns no control for a null item, so make can rely on getting one.
    /// </summary>
    private static FuncDataTemplate<T> Template<T>(Func<T, Control> make)
        where T : class => new((item, _) => item == null ? null : make(item));

    /// <summary>A continent or a country.</summary>
    private sealed record Place(int Id, string Name);
}
