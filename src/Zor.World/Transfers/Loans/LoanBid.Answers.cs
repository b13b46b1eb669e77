namespace Zor.World;

/// <remarks>Answers to the user's loan bids, and the loan itself.</remarks>
public sealed partial class LoanBid
{
    /// <summary>Whether the loan is still possible: the player may have moved since the bid was made.</summary>
    private bool CanBeMade => playerData.ClubId == ClubBidToId && !Market.LoanManager.ReturnManager.DoesReturnDateForPlayerExist(PlayerId);

    /// <summary>Answers a loan bid of the user. The club decides first, then the player.</summary>
    private void ConsiderBidFromUserClub()
    {
        var player = playerData;
        var answer =
            !CanBeMade || Market.TransferBidManager.UnprocessedBidCountForPlayer(PlayerId) > 0
                ? eBidStatus.LoanBidRejected
                : ClubBidToData!.ConsiderLoanBid(player, ClubBidFromId);
        if (answer == eBidStatus.LoanBidAccepted)
            answer =
                IsLoanToBuyBid && !player.IsLoanOptionToBuyCandidate
                    ? eBidStatus.LoanBidToBuyRejected
                    : player.ConsiderLoanBid(ClubBidFromId);
        if (answer == eBidStatus.LoanBidAccepted)
            AcceptBid();
        else
            RejectBid(answer);
    }

    private void RejectBid(eBidStatus reason)
    {
        Processed = reason;
        if (IsLoanToBuyBid)
            MessageManager.LoanToBuyRejected(this);
        else
            MessageManager.LoanBidRejected(this);
    }

    /// <summary>Accepts the user's bid. The player joins him at once.</summary>
    private void AcceptBid()
    {
        Contract ??= new();
        Processed = eBidStatus.AcceptedFinalised;
        DebugZor.Log($"AI Accepting Loan Bid From {ClubBidFromId} to {ClubBidToId} For Player {PlayerId}");
        AddLoanReturn();
        new TransferPlayer(this, Contract).CompleteDeal(true);
        if (IsLoanToBuyBid)
            MessageManager.LoanToBuyBidAccepted(this);
        else
            MessageManager.LoanBidAccepted(this);
    }

    private void AcceptContractOffer()
    {
        var player = playerData;
        if (!CanBeMade)
        {
            DebugZor.LogError("Tried to loan out a former player who has left the club, or player is already on loan");
            Processed = eBidStatus.LoanBidRejected;
            return;
        }
        AddLoanReturn();
        new TransferPlayer(this, Contract ?? new()).CompleteDeal(true);
        MessageManager.LoanContractAccepted(this);
        if (IsManagedClubBidTo)
            Game.CurrentUserClub!.PlayerGoOnLoan(player);
        else if (IsManagedClubBidFrom)
            Game.CurrentUserClub!.PlayerInOnLoan(Contract ?? new());
        Processed = eBidStatus.AcceptedFinalised;
    }

    private void AddLoanReturn()
    {
        Debug.Assert(ClubBidFromId != ClubBidToId, "Trying to loan player from the same club");
        var loan = new LoanReturn();
        loan.UserToNonClubLoanCreate(this);
        Market.LoanManager.ReturnManager.Begin(loan);
    }
}
