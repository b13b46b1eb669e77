namespace Zor.World;

/// <summary>What the rules of players ask of all clubs. Each member goes when the list's own rule comes.</summary>
public static partial class ClubList
{
    public static List<short> GetAllPlayableClubsFromUKAndIreland() => ClubsOf(league => CountryData.UkAndIreland.Contains(league.AssociationID));

    public static List<short> GetAllPlayableClubsForContinent(Continent continent) =>
        ClubsOf(league => CountryData.GetContinent(league.AssociationID) == (int)continent);

    public static List<short> GetAllClubsTransferTier(int minimumTransferTier) => [];

    public static List<short> GetAllUnPlayableClubsForAssoc(int associd) => [];

    public static void InitRGYBCodes()
    {
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            club.RGYBCode = RGYBCodeHelpers.GetRandomRGYBCode();
    }

    public static void NewSeasonProcess()
    {
        foreach (var club in Game.GetInstance().g_ClubData.Values)
            club.squad.Sort();
        PlayerSquad.SquadStatusManager.RefreshAllClubs();
    }

    private static List<short> ClubsOf(Predicate<LeagueData> wanted) =>
        Game.GetInstance().g_LeagueData.Values.Where(league => wanted(league)).SelectMany(league => league.ClubIDs).ToList();
}
