namespace Zor.World;

/// <remarks>How clubs bid for loans.</remarks>
public sealed partial class LoanManager
{
    private const int LargestBorrowingSquad = 31;

    /// <summary>By how many points, at least and at most, a borrowed player must be better than the one whom he replaces.</summary>
    private const int LeastGain = 1;
    private const int LargestGain = 11;

    public bool TryPlaceLoanBid(LoanBid loanBid, PlayerData playerData) => PlaceLoanBid(loanBid, playerData);

    public bool TryPlaceLoanBid(short clubFromId, PlayerData playerData, int optionToBuyFee, short duration, ContractInfo? contract) =>
        PlaceLoanBid(
            new LoanBid
            {
                ClubBidFromId = clubFromId,
                ClubBidToId = playerData.ClubId,
                PlayerId = playerData.Id,
                Amount = optionToBuyFee,
                Duration = duration,
                Contract = contract,
                Date = Game.GetInstance().CurrentDate,
            },
            playerData
        );

    /// <summary>
    /// Lets a club borrow a player who is better than its weakest first-team player. It asks for the first suitable one on the loan list
    /// for whom there is no bid. So whoever has just come home from the user's club is still there when the user wants to buy him.
    /// </summary>
    public void MakeLoanBidsForClub(Club clubData)
    {
        var squad = clubData.squad;
        if (squad.Count is 0 or > LargestBorrowingSquad || !squad.CanLoanInPlayers || squad.WeakestOfFirstTeam is not { } weakest)
            return;
        int rating = weakest.CacheRating;
        var player = LoanList
            .ForAssociationPositionRatingRange(
                (short)clubData.AssociationID,
                (PlayerPosition)weakest.PositionMask,
                (byte)(rating + LeastGain),
                (byte)(rating + LargestGain),
                true
            )
            .FirstOrDefault(player => !AnyBidsForPlayer(player.Id));
        if (player != null && player.ClubId != clubData.ID)
            unmanagedClubMakeLoanApproach(player, clubData.ID);
    }

    /// <summary>Lets clubs bid for players whom the user offers for loan.</summary>
    public void BidForUnmanagedClubListedPlayers()
    {
        foreach (var player in Game.CurrentUserClubData?.squad.playerData ?? [])
            if (
                IsPlayerOnLoanList(player)
                && player.IsSuitableForLoan
                && player.GetInterestedUnmanagedClubsLoanPlayer(player.ClubId, null) is [var club, ..]
            )
                TryPlaceLoanBid(club.ID, player, 0, 3, null);
    }

    private bool PlaceLoanBid(LoanBid bid, PlayerData playerData)
    {
        var borrower = bid.ClubBidFromData!;
        if (!borrower.Association.TakesLoans || !playerData.IsEligibleForLoanBidFromClub(borrower))
            return false;
        bid.Type = eType.Loan;
        loanBids.Add(bid);
        if (bid.IsManagedClubBidFrom)
        {
            (bid.Contract ??= new()).Wage = playerData.GetLoanWage(borrower);
            MessageManager.LoanBidSent(playerData.Id, bid);
            playerData.AddToShortList();
        }
        else if (bid.IsManagedClubBidTo)
        {
            Market.BidForManagedPlayer();
            playerData.setLastBidDate(Game.GetInstance().CurrentDate);
            MessageManager.LoanBidRecieved(borrower.ID, playerData.Id, bid);
        }
        Market.AddClubToPlayerInterestedList(playerData.Id, borrower.ID);
        return true;
    }

    /// <summary>Asks the owner for a loan. The user gets a bid that he can answer; other clubs agree at once.</summary>
    private bool unmanagedClubMakeLoanApproach(PlayerData player, short approachingClubId)
    {
        if (
            Market.TransferBidManager.HasUnprocessedBid(player.Id)
            || player.PendingTransferExists
            || player.IsOnLoan
            || player.ClubId == approachingClubId
            || player.YearsToRetirement < 2
        )
            return false;
        if (player.IsAtUserClub)
        {
            if (!Game.clubData(approachingClubId)!.CanBidForPlayer(player))
                return false;
            TryPlaceLoanBid(approachingClubId, player, 0, 2, null);
            return true;
        }
        var deal = new TransferPlayer
        {
            Type = eType.Loan,
            PlayerId = player.Id,
            ClubBidFromId = approachingClubId,
            ClubBidToId = player.ClubId,
        };
        ReturnManager.Begin(new LoanReturn(deal));
        deal.CompleteDeal(true);
        return true;
    }
}
