namespace Zor.World;

/// <summary>What is done with all players of the world at once.</summary>
public static class PlayerList
{
    private const int SettledDays = 730;

    /// <summary>Top divisions of Europe that the news of the world leave out.</summary>
    private static readonly List<int> SmallerEuropeanLeagues =
    [
        225,
        193,
        17,
        20,
        53,
        56,
        57,
        160,
        168,
        182,
        190,
        192,
        211,
        208,
        231,
        181,
        87,
    ];

    private static Game Game => World.Game.GetInstance();

    /// <summary>The daily round. False: it never asks the calendar to stop.</summary>
    public static bool Process()
    {
        Game.g_injuredPlayers.Process();
        World.Game.CurrentUserClubData?.squad.Process();
        if (Game.ManagesInternationalTeam)
            Game.InternationalController.ManagedAssociation.Process();
        if (Game.CurrentDate.Day == 1)
            foreach (var player in Game.ActivePlayers.All)
                player.CheckIfContractExpired();
        return false;
    }

    public static void NewSeasonProcess() => RefreshPlayerCachedRatings();

    public static void RefreshPlayerCachedRatings()
    {
        foreach (var player in Game.ActivePlayers.All)
            player.RefreshCachedRating();
    }

    public static void InitHiddenAttributes()
    {
        foreach (var player in Game.g_PlayerData.Values)
            player.HiddenAttributes.Init(player);
    }

    public static void InitNationalityCounts()
    {
        foreach (var player in Game.g_PlayerData.Values)
            World.Game.countryData(player.CountryDataID)?.PlayerRespawned(player);
    }

    /// <summary>Most players suit their club, and important men who have stayed for years are never its opposite.</summary>
    public static void InitRGYBCodes()
    {
        foreach (var player in Game.g_PlayerData.Values)
        {
            if (World.Game.clubData(player.ParentClubId) is not { } club)
            {
                player.RGYBCode = RGYBCodeHelpers.GetRandomRGYBCode();
                continue;
            }
            player.RGYBCode = RGYBCodeHelpers.GetRandomWeightedRGYBCode(club.RGYBCode);
            if (
                player.RGYBCode == RGYBCodeHelpers.GetOppositeCode(club.RGYBCode)
                && PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.FirstTeam) >= 0
                && player.DaysAtClub > SettledDays
            )
                player.RGYBCode = RGYBCodeHelpers.GetNextCodeClockwise(player.RGYBCode);
        }
    }

    /// <summary>Whom a national team may pick, the best first; in need also those who cannot play now.</summary>
    public static List<PlayerData> AvailablePlayersForAssoc(int associationId, Fixture? nextFixture, bool ignoreAvailability)
    {
        return Game
            .ActivePlayers.OfNationality(associationId)
            .Where(player =>
                !InternationalController.Instance.PlayerController.IsRetired(player.Id)
                && (ignoreAvailability || !player.IsRetiring && player.AbsenceFromCountry(nextFixture) == null)
            )
            .OrderByDescending(player => player.RatingQuick)
            .ThenByDescending(player => player.SupposedPotential)
            .ToList();
    }

    /// <summary>The players of whom the news of the world tell.</summary>
    public static List<PlayerData> GetPlayersListForTopLoadedDivisions() =>
        CountryData.GetContinent(World.Game.CurrentUserClubAssociationID) == (int)Continent.Europe
            ? GetPlayersListForTopLoadedEuropeanLeagues()
            : GetPlayersListForTopLoadedLeagueDivisions();

    public static List<PlayerData> GetPlayersListForTopLoadedEuropeanLeagues() =>
        GetPlayersListForTopLoadedLeagueDivisions(SmallerEuropeanLeagues);

    public static List<PlayerData> GetPlayersListForTopLoadedLeagueDivisions(List<int>? omittedCountries = null) =>
        Game
            .ChosenCountries.Where(id => omittedCountries?.Contains(id) != true)
            .Select(Association.GetTopDivision)
            .OfType<LeagueData>()
            .SelectMany(PlayersOf)
            .ToList();

    public static List<PlayerData> GetPlayersListForManagedLeague() =>
        LeagueData.GetLeague(Club.GetLeagueDataId(World.Game.LastUserClub?.ClubID ?? Game.g_startClubID)) is { } league
            ? PlayersOf(league).ToList()
            : [];

    private static IEnumerable<PlayerData> PlayersOf(LeagueData league) => league.Clubs.SelectMany(club => club.squad.playerData);
}
