namespace Zor.World;

/// <summary>A move that has been agreed for a later day.</summary>
public sealed class PendingTransfer : TransferBase
{
    public PendingTransfer() { }

    /// <summary>The player's contract lasts until he goes.</summary>
    public PendingTransfer(TransferBase transferBase, ContractInfo? contract)
    {
        Copy(transferBase);
        contractInfo = contract;
        playerData.Contract.EnsureNotExpireBefore(Date);
    }

    public ContractInfo? contractInfo { get; set; } = new();

    /// <summary>Whether the day has come and the matter is settled, one way or the other.</summary>
    public bool Process()
    {
        if (Date > Game.GetInstance().CurrentDate)
            return false;
        if (IsManagedClubBidFrom)
            TransferToManagedClub();
        else if (Type != eType.Loan)
            TransferToUnmanagedClub();
        return true;
    }

    /// <summary>The user pays now, or never.</summary>
    private void TransferToManagedClub()
    {
        var terms = contractInfo ?? new();
        var deal = new TransferPlayer(this, terms);
        if (Game.CurrentUserClub!.Balance - ((double)Amount + terms.SigningFee) <= 0 || !deal.CanComplete)
        {
            MessageManager.PendingTransferFallenThrough(this);
            return;
        }
        MessageManager.PendingTransferCompleted(this);
        deal.CompletePaidDeal(true);
    }

    private void TransferToUnmanagedClub()
    {
        if (!new TransferPlayer(this, contractInfo ?? new()).CompletePaidDeal(false))
            return;
        Market.PendingTransferList.AddToRefreshList(ClubBidFromId);
        Market.PendingTransferList.AddToRefreshList(ClubBidToId);
        playerData.LoanParentClubId = 0;
    }
}
