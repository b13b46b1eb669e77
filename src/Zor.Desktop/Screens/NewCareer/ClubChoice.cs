namespace Zor.Desktop;

/// <summary>What a new career begins with: the countries that are played, and the club.</summary>
public sealed class ClubChoice
{
    /// <summary>The index of the chosen region of the world. There are three.</summary>
    public int Region { get; private set; }

    /// <summary>Every country of the region with a league, in the order in which they are shown.</summary>
    public IReadOnlyList<int> Offered { get; private set; } = [];

    /// <summary>The countries that the career will play.</summary>
    public IReadOnlyList<int> Countries { get; private set; } = [];

    public int Country { get; private set; }

    /// <summary>The leagues of the shown country.</summary>
    public IReadOnlyList<LeagueData> Leagues { get; private set; } = [];

    public int LeagueIndex { get; private set; }

    public LeagueData League => Leagues[LeagueIndex];

    /// <summary>The clubs of the shown league by name.</summary>
    public IReadOnlyList<Club> Clubs { get; private set; } = [];

    public Club Club { get; private set; } = null!;

    public static IReadOnlyList<string> CodesOf(int region) =>
        region switch
        {
            0 => ChosenCountriesManager.eu_countries_only,
            1 => ChosenCountriesManager.american_countries_only,
            _ => ChosenCountriesManager.asia_countries_only,
        };

    public static double StarsOf(Club club) => Helpers.calculateClubStarRatingNumber(club.GetTopFifteenTeamDisplayRating(Club.BestFifteen));

    /// <summary>Changes to a region with all of its countries, and shows the first league of the first one.</summary>
    public void SelectContinent(int region)
    {
        Region = region;
        Offered = CodesOf(region)
            .Select(CountryData.GetCountryIDFromCode)
            .Where(id => id > 0 && Association.Leagues(id).Exists(league => league.ClubIDs.Count > 0))
            .ToList();
        Confirm(Offered);
    }

    /// <returns>False for no country at all; nothing has changed then.</returns>
    public bool Confirm(IReadOnlyList<int> countries)
    {
        if (countries.Count == 0)
            return false;
        Countries = countries;
        SelectCountry(countries[0]);
        return true;
    }

    public void SelectCountry(int country)
    {
        Country = country;
        Leagues = Association.Leagues(country).FindAll(league => league.ClubIDs.Count > 0);
        ChangeLeague(0);
    }

    /// <summary>Shows a league of the country. After the last one comes the first.</summary>
    public void ChangeLeague(int index)
    {
        LeagueIndex =
            index >= Leagues.Count ? 0
            : index < 0 ? Leagues.Count - 1
            : index;
        Clubs = League
            .ClubIDs.Select(id => Game.clubData(id)!)
            .OrderBy(club => club.Name, StringComparer.Create(AppState.Culture, ignoreCase: false))
            .ToList();
        Club = Clubs[0];
    }

    public void SelectTeam(Club club) => Club = club;

    /// <summary>The place that a club should reach by its strength. Equal clubs share a place.</summary>
    public int CalculateExpectedPosition(Club club)
    {
        int own = club.GetTopFifteenTeamDisplayRating(Club.BestFifteen);
        return 1 + Clubs.Count(other => other.GetTopFifteenTeamDisplayRating(Club.BestFifteen) > own);
    }

    /// <summary>What the board hopes for. Of equally good clubs, only the first is asked for that much.</summary>
    public string Expectation => ClubAmbition.GetExpectedLeagueObjective(League, CalculateExpectedPosition(Club));

    public string Budget
    {
        get
        {
            double balance = Economy.GetDisplayStartBalance(Club);
            var (least, most) = (MonetaryHelpers.GetValueText(balance * .9, false), MonetaryHelpers.GetValueText(balance * 1.05, false));
            return least == most ? least : $"{least} - {most}";
        }
    }
}
