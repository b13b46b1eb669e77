namespace Zor.World;

public partial class Association
{
    private const int YoungestRetiredInternational = 32;
    private const int LastHopeOfFreeAgents = 31;

    /// <summary>
    /// How many months a free agent hopes for a new club. A player whose contract ended in spring has by October been passed over in two
    /// transfer windows.
    /// </summary>
    private const int MonthsOfHope = 7;
    private const int MostWithoutClub = 50;
    private const double FullWorld = 0.997;

    /// <summary>
    /// The active players of an association's clubs; for <see cref="Club.NoClubAssociationID"/> the players without a club.
    /// </summary>
    public static List<PlayerData> GetAllPlayerList(int assocID) => Game.GetInstance().ActivePlayers.OfAssociation(assocID);

    /// <summary>The players of an association's clubs, club by club.</summary>
    public static List<int> GetPlayerList(int assocID) =>
        assocID == Club.NoClubAssociationID
            ? GetAllPlayerList(assocID).ConvertAll(player => player.Id)
            : GetClubList(assocID).SelectMany(id => Game.clubData(id)!.squad.players).ToList();

    /// <summary>The next day on which old players of an association retire, always the first of a month.</summary>
    public static DateTime NextFarewell(int associationID)
    {
        var today = Game.GetInstance().CurrentDate.Date;
        var day = new DateTime(today.Year, GetTopDivision(associationID)?.SeasonOneStart ?? today.Month, 1);
        return day > today ? day : day.AddYears(1);
    }

    /// <summary>Retires the players of an association who are due, once a year. A new player follows each of them.</summary>
    public static void RetireAssoc(int associationID)
    {
        var game = Game.GetInstance();
        int seed = game.Random.GetSeed();
        game.Random.SetSeed((int)((associationID + game.Seed + game.CurrentDate.GetEpochSecondsLong()) % Constants.MAX_SEED));
        foreach (var player in GetAllPlayerList(associationID))
            if (IsDue(player))
                Retire(player);
        game.Random.SetSeed(seed);
    }

    /// <summary>
    /// A player whose contract ends before his last season retires with it. An ambitious player looks for another club instead, unless he
    /// has told the user that he retires.
    /// </summary>
    /// <returns>Whether he has retired.</returns>
    public static bool TryRetireWithContract(PlayerData player)
    {
        bool hasSaidSo = player.FindStatusInfo()?.RetirementWarned == true;
        if (
            !player.WillRetireSoon
            || !hasSaidSo && player.Ambition == AttributeDiscreteValue.High
            || player.IsOnLoan
            || player.PendingTransferExists
            || player.IsInInternationalSquad && !(hasSaidSo && HasComeHome(player.CountryDataID))
        )
            return false;
        Retire(player);
        return true;
    }

    /// <summary>
    /// Whether this is a player's last day at his club: contracts end on the first of a month, and careers on the day that a season begins.
    /// </summary>
    public static bool LeavesToday(PlayerData player)
    {
        var today = Game.GetInstance().CurrentDate;
        return today.Day == 1
            && (player.Contract.RemainingDays < 1 || GetTopDivision(player.AssociationID)?.SeasonOneStart == today.Month && IsDue(player));
    }

    /// <summary>
    /// Whether a player retires now. One who has signed with another club plays there first. A free agent whom no club has wanted for
    /// months retires at any age, an old one at once.
    /// </summary>
    private static bool IsDue(PlayerData player)
    {
        if (player.IsOnLoan)
            return false;
        bool isYoungEnough = player.Age < player.RetirementAge;
        if (
            player.HasClub
                ? isYoungEnough || player.IsTransferBanned || player.PendingTransferExists
                : isYoungEnough && HasHope(player) && player.Age < LastHopeOfFreeAgents
        )
            return false;
        return !IsNeededByCountry(player);
    }

    private static bool HasHope(PlayerData player) =>
        TransfersController.GetInstance().UnattachedPlayerManager.FreeSince(player.Id).AddMonths(MonthsOfHope)
        > Game.GetInstance().CurrentDate;

    private static bool IsNeededByCountry(PlayerData player) =>
        player.IsInInternationalSquad && (player.Age < YoungestRetiredInternational || PlaysTournament(player.CountryDataID));

    /// <summary>Retires a player. When he has no club and many others look for one, no new player follows him.</summary>
    private static void Retire(PlayerData player)
    {
        bool leavesPlace = player.HasClub;
        player.Retire();
        // A player whom his country needed has already been replaced.
        if (player.IsRespawned || !leavesPlace && IsWorldFull)
            return;
        var newcomer = PlayerRespawnController.RespawnRetiredPlayer(player);
        if (!PlayerRespawnController.PickClubForRespawn(newcomer))
            FreeAgents.Add(newcomer, 0);
    }

    /// <summary>
    /// Whether there are enough players. The world needs slightly fewer than it began with, because squads become a little smaller.
    /// </summary>
    private static bool IsWorldFull =>
        FreeAgents.allFreeAgentsList.Count > MostWithoutClub
        && Game.GetInstance() is var game
        && game.ActivePlayers.Count > FullWorld * game.g_player_respawnprofile.firstRespawnPlayerId;

    private static FreeAgentManager FreeAgents => TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager;

    private static bool HasComeHome(short countryId) => !Game.GetInternationalTeam(countryId)!.HasMatchesLeft;

    private static bool PlaysTournament(short countryId) => Game.TryGetInternationalTeam(countryId, out var team) && team.CurrentlyInComp();
}
