namespace Zor.World;

/// <summary>A transfer that is agreed and takes place on a later day.</summary>
public sealed class PendingTransfer : TransferBase
{
    public PendingTransfer() { }

    /// <summary>Plans the transfer. The player's present contract is lengthened if it would end before.</summary>
    public PendingTransfer(TransferBase transferBase, ContractInfo? contract)
    {
        Copy(transferBase);
        contractInfo = contract;
        playerData.Contract.EnsureNotExpireBefore(Date);
    }

    public ContractInfo? contractInfo { get; set; } = new();

    /// <summary>Carries the transfer out if its day has come; true when it is done or has failed.</summary>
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

    /// <summary>Completes the transfer if the user's club can pay for it today. Otherwise it fails.</summary>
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
