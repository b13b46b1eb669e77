namespace Zor.World;

/// <remarks>What a scout does on an assignment.</remarks>
public sealed partial class Scout
{
    private const int DaysOfMonth = 30;
    private const int NoHighestAge = 99;

    /// <summary>Ends the assignment with a report.</summary>
    public void ProcessAssignment()
    {
        if (GetCurrentSearch() is { } search)
            Report(search, Look(search));
    }

    /// <summary>The players that he would name if the search ended now.</summary>
    public List<ScoutSearchPlayer> Look(ScoutSearch search)
    {
        CalculateClubRatingBoundaries();
        return search.Kind == ScoutAssignmentTypes.Player ? [AnalysePlayer(Game.playerData(search.id[0]))] : FindPlayers(search);
    }

    /// <summary>Ends a search with the players found.</summary>
    public static void Report(ScoutSearch search, List<ScoutSearchPlayer> found)
    {
        search.results = found;
        search.dateend = Game.GetInstance().CurrentDate;
        foreach (var player in found)
            Store.g_PlayersScouted[player.playerid] = new ScoutedAttributesPlayer { date = search.dateend, attributeEffect = 1 };
        TasklistManager.CreateTask(TaskType.ScoutReturned, true, Constants.SCOUT_REPORTS_SCREEN);
    }

    /// <summary>Whether a rating is near the level of the user's club.</summary>
    public static bool IsPlayerInRatingRange(int clubAverage, int rating) => rating > clubAverage - 5 && rating < clubAverage + 10;

    /// <summary>All players in the countries of the search, in random order.</summary>
    public static List<int> GetPlayerList(ScoutSearch search, int associationId)
    {
        var players = CountriesOf(search, associationId).SelectMany(Association.GetPlayerList).ToList();
        players.Shuffle();
        return players;
    }

    public static bool PlayerIsMatchForReport(PlayerData player, ScoutSearch search)
    {
        short user = Game.GetCurrentUserClubID();
        var owner = player.IsOnLoan ? player.LoanParentClubData : player.ClubData;
        return !Scouting.HasPlayerBeenScouted(player.Id)
            && !player.IsOwnedByManagedClub
            && !IsLetGoByUser(player)
            && (search.positions == 0 || (player.Position & search.positions) != 0)
            && (search.roleID == 0 || player.Description == search.roleID)
            && (search.age[0] == 0 || player.Age >= search.age[0] && player.Age <= search.age[1])
            && (search.value[1] == 0 || player.Value is var value && value >= search.value[0] && value <= search.value[1])
            && (search.contractLength == 0 || player.HasClub && (int)player.Contract.RemainingDays / DaysOfMonth <= search.contractLength)
            && (
                search.countries.Count == 0
                || owner != null && (search.league == 0 ? search.countries.Contains(owner.AssociationID) : owner.LeagueID == search.league)
            )
            && (search.nationality == 0 || player.CountryDataID == search.nationality)
            && HasStatus(player, (ScoutTransferStatus)search.transferStatus)
            && player.CanGoToClub(user);
    }

    /// <summary>
    /// The countries of a search. If none are chosen, it covers the major countries of the user's continent and players without a club.
    /// </summary>
    private static List<int> CountriesOf(ScoutSearch search, int associationId)
    {
        if (search.countries.Count > 0)
            return search.countries;
        int continent = CountryData.GetContinent(associationId);
        return
        [
            .. Game.GetInstance()
                .g_CountryData.Where(country => country.Value.Popular && country.Value.ContinentId == continent)
                .Select(country => country.Key),
            Club.NoClubAssociationID,
        ];
    }

    /// <summary>
    /// Whether a player without a club has left the user's while he led it. Nobody needs a scout to find him, unlike the men of the club
    /// whose place a founder has taken.
    /// </summary>
    private static bool IsLetGoByUser(PlayerData player) =>
        player.PreviousClub?.ID == Game.GetCurrentUserClubID()
        && TransfersController.GetInstance().UnattachedPlayerManager.FreeSince(player.Id)
            > ManagerList.GetCurrentJobStartDate(ManagerController.UserManagerID);

    private static bool HasStatus(PlayerData player, ScoutTransferStatus status) =>
        status switch
        {
            ScoutTransferStatus.NOT_LISTED => player.HasClub && !player.IsTransferListed && !player.IsOnLoanList,
            ScoutTransferStatus.LOAN_LISTED => player.HasClub && player.IsOnLoanList,
            ScoutTransferStatus.TRANSFER_LISTED => player.HasClub && player.IsTransferListed,
            ScoutTransferStatus.FREE_AGENT => player.IsFreeAgent,
            _ => true,
        };

    private List<ScoutSearchPlayer> FindPlayers(ScoutSearch search)
    {
        var club = Game.CurrentUserClubData!;
        var found = new ScoutRecommendations(Scouting.GetResultsAmount(Facilities.GetFacilityLevel(Facility.Scouting)));
        if (search.age[1] == PlayerSearch.HighestAge)
            search.age[1] = NoHighestAge;
        int average = club.AverageRating;
        foreach (
            var player in GetPlayerList(search, club.AssociationID)
                .Select(Game.playerData)
                .Where(player => PlayerIsMatchForReport(player, search))
        )
        {
            bool isPerfect = search.league != 0 || IsPlayerInRatingRange(average, player.Rating);
            (isPerfect ? found.PlayerPerfectRecommendations : found.PlayerRecommendations).Add(AnalysePlayer(player));
            if (found.HasEnoughPerfectPlayers)
                break;
        }
        found.AddPlayersFromRecommendedList(found.PlayerPerfectRecommendations);
        found.AddPlayersFromRecommendedList(found.PlayerRecommendations);
        return found.FinalPlayerList;
    }
}
