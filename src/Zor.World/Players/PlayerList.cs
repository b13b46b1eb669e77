namespace Zor.World;

/// <summary>Work that concerns all players of the world at once.</summary>
public static class PlayerList
{
    private const int SettledDays = 730;

    /// <summary>European top divisions that world news leaves out.</summary>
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

    /// <summary>Runs every day.</summary>
    public static void Process()
    {
        Game.g_injuredPlayers.Process();
        World.Game.CurrentUserClubData?.squad.Process();
        if (Game.ManagesInternationalTeam)
            Game.InternationalController.ManagedAssociation.Process();
        if (Game.CurrentDate.Day != 1)
            return;
        foreach (var player in Game.ActivePlayers.All)
            player.CheckIfContractExpired();
        // Other clubs sign players without a club two hours later. The calendar stops before, so that the user can ask him first.
        if (
            World.Game.CurrentUserClub?.messages.Find(message =>
                message.TemplateID == MessageID.Player_Leaves_Free_Agent && message.Date == Game.CurrentDate
            ) is
            { } letter
        )
            GameLoopController.Instance.PauseGameLoopForResponseMessage(letter.Id);
    }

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

    /// <summary>
    /// Draws the players' personality colours. Most suit their club, and important players who have been there for years never have the
    /// opposite one.
    /// </summary>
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

    /// <summary>
    /// The players whom a national team may pick, the best first. If there are too few, those who cannot play now are included.
    /// </summary>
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

    /// <summary>The players that world news reports on.</summary>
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
