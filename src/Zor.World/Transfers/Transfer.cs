namespace Zor.World;

/// <summary>A completed move, as the history keeps it.</summary>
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

    /// <summary>Loans and purchases, but no free moves.</summary>
    public bool IsTransfer => Type == eType.Loan || IsPaidTransfer;

    /// <summary>Stamps a new entry, and the player and both clubs with it.</summary>
    public void Create()
    {
        if (Amount > 0)
            SeasonId = Season.GetCurrentSeasonID();
        var today = Game.GetInstance().CurrentDate;
        // Newcomers do not keep a club from buying.
        if (Type is not (eType.LoanReturn or eType.Respawn))
        {
            // A deal that is made at once has no day of its own yet.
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
