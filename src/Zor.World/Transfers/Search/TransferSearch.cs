namespace Zor.World;

/// <summary>Finds transfers in the history: those of a club, of a player, and the most expensive of this season.</summary>
public sealed class TransferSearch
{
    /// <summary>The transfers to search, the oldest first.</summary>
    public List<Transfer> History { get; private set; } = [];

    private static TransferHistoryManager Moves => TransfersController.GetInstance().HistoryManager;

    /// <summary>This season's purchases, the most expensive first.</summary>
    public static List<Transfer> PaidTransfers() =>
        [
            .. Moves
                .SeasonHistory()
                .Where(move => move.IsPaidTransfer && move.SeasonId == Season.GetCurrentSeasonID())
                .OrderByDescending(move => move.Amount),
        ];

    public static List<Transfer> TopPaidTransfers() => PaidTransfers().FindAll(move => move.PlayerId != 0);

    /// <summary>Purchases of players who play in a country now, the latest first.</summary>
    public static List<Transfer> SearchByCountry(int countryID) => Latest(player => player.HasClub && player.AssociationID == countryID);

    /// <summary>Purchases of players who play in a league now, the latest first.</summary>
    public static List<Transfer> SearchByLeague(int leagueID) => Latest(player => Club.GetLeagueDataId(player.ClubId) == leagueID);

    public static List<Transfer> SearchByPlayer(int playerId) => Moves.HistoryForPlayer(playerId);

    /// <summary>Reads the transfers of one club.</summary>
    public void RebuildHistory(short clubId) => History = [.. Moves.HistoryForClub(clubId)];

    public IEnumerable<Transfer> SearchByClubTransfersIn(int clubId) =>
        History.Where(move =>
            move.ClubBidFromId == clubId && move.Type is (eType.Transfer or eType.FreeAgent or eType.PreContractAgreement)
        );

    public IEnumerable<Transfer> SearchByClubLoansIn(int clubId) =>
        History.Where(move => move.ClubBidFromId == clubId && move.Type == eType.LoanReturn);

    /// <summary>The players who left a club for good. Loans are left out; the history contains them twice, as loan and as return.</summary>
    public IEnumerable<Transfer> SearchByClubTransfersOut(int clubId) =>
        History.Where(move => move.ClubBidToId == clubId && move.Type is not (eType.Loan or eType.LoanReturn));

    public IEnumerable<Transfer> SearchByClubLoansOut(int clubId) =>
        History.Where(move => move.ClubBidToId == clubId && move.Type == eType.LoanReturn);

    private static List<Transfer> Latest(Predicate<PlayerData> fits) =>
        [
            .. PaidTransfers()
                .Where(move => Game.GetInstance().g_PlayerData.TryGetValue(move.PlayerId, out var player) && fits(player))
                .OrderByDescending(move => move.Date),
        ];
}
