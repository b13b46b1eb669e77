namespace Zor.World;

/// <summary>
/// Gives no country more players than its clubs can hold. A player who retires abroad is followed by a boy at home. With too many players
/// abroad, squads at home would grow from year to year, and those of the countries that import players would shrink.
/// </summary>
public sealed class HomeBalance
{
    /// <summary>
    /// By how much players may outnumber the places. Squads in unplayed leagues are filled up by themselves, so other countries take in
    /// slightly more players than they lose.
    /// </summary>
    private const double Tolerance = 1.02;

    private const int BritishIsles = 0;
    private const double LittleRoom = 0.01;

    private readonly Dictionary<SourceCountry, int> places;
    private readonly Dictionary<SourceCountry, int> sons;
    private readonly Dictionary<int, int> regionPlaces;
    private readonly Dictionary<int, int> regionSons;
    private readonly double overall;

    public HomeBalance(WorldSource world)
    {
        var played = world.Clubs.Where(club => club.League.Played).ToList();
        places = played.GroupBy(club => club.Country).ToDictionary(group => group.Key, group => group.Sum(club => club.Players.Count));
        sons = world.Players.CountBy(player => player.Country).ToDictionary();
        regionPlaces = places.GroupBy(row => RegionOf(row.Key)).ToDictionary(group => group.Key, group => group.Sum(row => row.Value));
        regionSons = sons.GroupBy(row => RegionOf(row.Key)).ToDictionary(group => group.Key, group => group.Sum(row => row.Value));
        overall = world.Players.Count / (double)places.Values.Sum() * Tolerance;
    }

    public bool HasTooMany(SourceCountry country) =>
        places.TryGetValue(country, out int room) && sons.GetValueOrDefault(country) > room * Tolerance || RegionHasTooMany(country);

    /// <summary>
    /// How many more players a country's clubs have room for, as a share of their places; little for a country without played leagues.
    /// </summary>
    public double RoomIn(SourceCountry country) =>
        HasTooMany(country) ? 0
        : places.TryGetValue(country, out int room) ? Math.Max(1 - sons.GetValueOrDefault(country) / (double)room, 0)
        : LittleRoom;

    /// <summary>Counts a player who changes his nationality.</summary>
    public void Move(SourceCountry from, SourceCountry to)
    {
        sons[from]--;
        regionSons[RegionOf(from)]--;
        sons[to] = sons.GetValueOrDefault(to) + 1;
        regionSons[RegionOf(to)] = regionSons.GetValueOrDefault(RegionOf(to)) + 1;
    }

    private bool RegionHasTooMany(SourceCountry country) =>
        regionSons.GetValueOrDefault(RegionOf(country)) > regionPlaces.GetValueOrDefault(RegionOf(country)) * overall;

    /// <summary>
    /// The region in which new players of a country look for a club when its leagues are not played. Africans go to Europe.
    /// </summary>
    private static int RegionOf(SourceCountry country) =>
        CountryData.UkAndIreland.Contains(country.Id) ? BritishIsles
        : country.Continent == (int)Continent.Africa ? (int)Continent.Europe
        : country.Continent;
}
