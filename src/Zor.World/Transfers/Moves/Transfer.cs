namespace Zor.World;

/// <summary>A completed transfer, as it is stored in the history.</summary>
public partial class Transfer : TransferBase
{
    public Transfer() { }

    public Transfer(TransferBase move) => Copy(move);

    public Transfer(TransferHistoryRec row)
    {
        Type = (eType)row.TransferType;
        Date = row.Date;
        PlayerId = row.PlayerId;
        (ClubBidFromId, ClubBidToId) = (row.ToClubId, row.FromClubId);
        Amount = row.Amount;
        IsUndisclosed = row.FromAssociationId == TransferHistoryRec.Undisclosed;
        SeasonId = row.SeasonId;
    }

    public string SeasonId { get; set; } = "";

    public bool IsPaidTransfer => Amount >= 1 && Type == eType.Transfer;

    /// <summary>Whether it is a loan or a purchase, and not a move without a fee.</summary>
    public bool IsTransfer => Type == eType.Loan || IsPaidTransfer;

    /// <summary>Sets today's date for the transfer and the player, and notes the transfer at both clubs.</summary>
    public void Create()
    {
        if (Amount > 0)
            SeasonId = Season.GetCurrentSeasonID();
        var today = Game.GetInstance().CurrentDate;
        // New players and players back from a loan do not count as signings, after which a club waits before it buys again.
        if (Type is not (eType.LoanReturn or eType.Respawn))
        {
            // A transfer that takes place at once has no date yet.
            var agreed = Date == DateTime.MinValue ? today : Date;
            var (taker, giver) = (ClubBidFromData, ClubBidToData);
            taker?.LastTransferInDate = agreed;
            giver?.LastTransferOutDate = agreed;
            if (Type == eType.Loan)
            {
                taker?.LastLoanInDate = agreed;
                giver?.LastLoanOutDate = agreed;
            }
        }
        Date = playerData.LastTransferDate = today;
    }
}
