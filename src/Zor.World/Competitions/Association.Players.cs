namespace Zor.World;

public partial class Association
{
    private const int YoungestRetiredInternational = 32;
    private const int LastHopeOfFreeAgents = 31;

    /// <summary>Whose contract ended in spring, before a season that begins then, has been passed over in two markets by October.</summary>
    private const int MonthsOfHope = 7;
    private const int MostWithoutClub = 50;
    private const double FullWorld = 0.997;

    /// <summary>The active players whom an association's clubs own and use; for the association of nobody those without a club.</summary>
    public static List<PlayerData> GetAllPlayerList(int assocID) => Game.GetInstance().ActivePlayers.OfAssociation(assocID);

    /// <summary>The players of an association's clubs, club by club.</summary>
    public static List<int> GetPlayerList(int assocID) =>
        assocID == Club.NoClubAssociationID
            ? GetAllPlayerList(assocID).ConvertAll(player => player.Id)
            : GetClubList(assocID).SelectMany(id => Game.clubData(id)!.squad.players).ToList();

    /// <summary>The next first of the month on which the old of an association retire.</summary>
    public static DateTime NextFarewell(int associationID)
    {
        var today = Game.GetInstance().CurrentDate.Date;
        var day = new DateTime(today.Year, GetTopDivision(associationID)?.SeasonOneStart ?? today.Month, 1);
        return day > today ? day : day.AddYears(1);
    }

    /// <summary>The yearly farewell: whoever is due retires, and a new player follows each of them.</summary>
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

    /// <summary>Whose contract ends before what would be his last season retires with it; the ambitious look for another club, unless they have told the user that they retire.</summary>
    /// <returns>Whether he did.</returns>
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

    /// <summary>Who has signed with another club plays there first. A free agent whom nobody has wanted for months gives up at any age, an old one as soon as the summer is over.</summary>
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

    /// <summary>Who leaves no place in a squad needs no successor while others wait for one themselves.</summary>
    private static void Retire(PlayerData player)
    {
        bool leavesPlace = player.HasClub;
        player.Retire();
        // A country that needed him at once has already replaced him.
        if (player.IsRespawned || !leavesPlace && IsWorldFull)
            return;
        var newcomer = PlayerRespawnController.RespawnRetiredPlayer(player);
        if (!PlayerRespawnController.PickClubForRespawn(newcomer))
            FreeAgents.Add(newcomer, 0);
    }

    /// <summary>Squads grow a little smaller than those with which the world began, so that it needs a few players fewer.</summary>
    private static bool IsWorldFull =>
        FreeAgents.allFreeAgentsList.Count > MostWithoutClub
        && Game.GetInstance() is var game
        && game.ActivePlayers.Count > FullWorld * game.g_player_respawnprofile.firstRespawnPlayerId;

    private static FreeAgentManager FreeAgents => TransfersController.GetInstance().UnattachedPlayerManager.freeAgentManager;

    private static bool HasComeHome(short countryId) => !Game.GetInternationalTeam(countryId)!.IsStillInTournament;

    private static bool PlaysTournament(short countryId) => Game.TryGetInternationalTeam(countryId, out var team) && team.CurrentlyInComp();
}
