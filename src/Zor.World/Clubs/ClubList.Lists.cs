namespace Zor.World;

public static partial class ClubList
{
    private static OrderedDictionary<short, Club>.ValueCollection AllClubs => Game.GetInstance().g_ClubData.Values;

    public static List<short> BuildGlobalPlayableClubList() => ClubsOf(_ => true);

    public static List<short> BuildSelectedCountriesClubList() =>
        ClubsOf(league => Game.GetInstance().ChosenCountries.Contains(league.AssociationID));

    public static List<short> GetAllPlayableClubsForContinent(Continent continent) =>
        ClubsOf(league => CountryData.GetContinent(league.AssociationID) == (int)continent);

    public static List<short> GetAllPlayableClubsFromUKAndIreland() =>
        ClubsOf(league => CountryData.UkAndIreland.Contains(league.AssociationID));

    /// <summary>The clubs whose leagues are not played, and those that are in no league at all.</summary>
    public static List<short> GetAllUnPlayableClubsForAssoc(int associd) =>
        IdsOf(club =>
            club.AssociationID == associd && (club.LeagueID == 0 || Game.GetInstance().g_UnplayableLeagueData.ContainsKey(club.LeagueID))
        );

    /// <summary>All clubs of a tier and of richer ones, but not the user's.</summary>
    public static List<short> GetAllClubsTransferTier(int minimumTransferTier) =>
        IdsOf(club => !club.IsUserManaged && club.transferTier <= minimumTransferTier);

    /// <summary>The league clubs of an association that want to buy players, in random order.</summary>
    public static List<short> GetAllLeagueClubsAssocWillBuyPlayers(short assocId, DateTime oneWeekAgo)
    {
        var buyers = IdsOf(club =>
            club.AssociationID == assocId
            && !club.IsUserManaged
            && club.WillBuyPlayers(oneWeekAgo)
            && Game.GetInstance().g_LeagueData.ContainsKey(club.LeagueID)
        );
        buyers.Shuffle();
        return buyers;
    }

    /// <summary>
    /// Players below a rating who are for sale at clubs that the user does not manage. A player whose name is still a number can't be
    /// shown.
    /// </summary>
    public static List<int> BuildNonManagedClubsTransferList(int maxRating) =>
        AllClubs
            .Where(club => !club.IsUserManaged)
            .SelectMany(club => club.transferlist)
            .Distinct()
            .Where(id =>
                Game.playerData(id) is var player
                && player.GetRating() < maxRating
                && !int.TryParse(player.ShortName, CultureInfo.InvariantCulture, out _)
            )
            .ToList();

    /// <summary>Club ids by the id that data packs use.</summary>
    public static Dictionary<short, short> GetClubInGameAndVardoIDs() => AllClubs.ToDictionary(club => club.ClubDataID, club => club.ID);

    private static List<short> IdsOf(Func<Club, bool> wanted) => AllClubs.Where(wanted).Select(club => club.ID).ToList();

    private static List<short> ClubsOf(Predicate<LeagueData> wanted) =>
        Game.GetInstance().g_LeagueData.Values.Where(league => wanted(league)).SelectMany(league => league.ClubIDs).ToList();
}
