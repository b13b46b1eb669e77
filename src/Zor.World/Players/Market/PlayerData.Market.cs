namespace Zor.World;

public partial class PlayerData
{
    private const int DaysBetweenMoves = 274;

    private static TransfersController Market => TransfersController.GetInstance();

    public bool IsOnTransferList => Market.TransferListManager.IsOnTransferList(this);

    /// <summary>Whether his club really lets him go: nobody sells his best players and talents, whatever the list says.</summary>
    public bool IsTransferListed => HasClub && (IsAtUserClub
        ? IsOnTransferList
        : ClubData!.transferlist.Contains(Id)
            && RatingQuick < TransferListMaximumRating
            && (RatingQuick < TransferListMaximumRatingForYoungPlayers || Age > BandingsPlayerYoungAge));

    public bool IsOnLoanList => Market.LoanManager.IsPlayerOnLoanList(this);
    public bool IsTransferBanned => !IsOnLoan && HasBeenTransferedRecently;
    public bool HasBeenTransferedRecently => Game.GetInstance().CurrentDate - LastTransferDate < TimeSpan.FromDays(DaysBetweenMoves);
}
