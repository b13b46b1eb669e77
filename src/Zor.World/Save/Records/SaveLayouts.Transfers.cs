namespace Zor.World;

/// <remarks>
/// The transfer market. All transfers begin with the same six values. Whether a fee is public is decided when the transfer is completed,
/// and stored in the history.
/// </remarks>
internal static partial class SaveLayouts
{
    private static void AddTransfers()
    {
        Record<TransfersController>()
            .Rows(t => t.TransferBidManager.TransferBids, t => t.LoanManager.loanBids, t => t.LoanManager.ReturnManager.ReturnDates)
            .Rows(t => t.TransferListManager.TransferList.List, t => t.LoanManager.LoanList.List)
            .Rows(t => t.HistoryManager.TransferHistory, t => t.HistoryManager.LoanDealManager.loanHistory, t => t.PendingTransferList.list)
            .Rows(
                t => t.BigPlayers.PlayersList.List,
                t => t.BigPlayers.PlayersYear,
                t => t.RefusedBidHistoryList.BidsList,
                t => t.Boosts.Boosts
            )
            .Gone<Dictionary<int, FreeAgent>>(5)
            .Since(19, t => t.UnattachedPlayerManager.freeAgentManager.allFreeAgentsList, t => t.TransferBidManager.TransferBlackList)
            .Since(19, t => t.PendingTransferList.clubsToRefresh, t => t.PlayerDataClubsInterested)
            // The transfer market works these out each day.
            .Forgets(t => t.TransferBidManager.BidsForManagedPlayersThisTurn, t => t.LastDateTransfersProcessed)
            .Forgets(t => t.PlayersSuitableForClub, t => t.SellingClubs)
            .ForgetsHidden<TransfersController>("activeClubs", "searchedInVain")
            .ForgetsHidden<BigPlayers>("interested")
            // These are in the shipped data.
            .Forgets(t => t.TransferTierList, t => t.TransferWindowHandler)
            // An auction is only needed until the user leaves its page.
            .Forgets(t => t.PlayerAuction)
            // Only developers look at the weekly counts, and only their tools close the market.
            .Forgets(t => t.TransferTransactions, t => t.IsClosed);
        Record<TransferBid>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.Processed, t => t.NegotiationCount)
            .Optional(t => t.ContractInfo)
            .Rows(t => t.SuggestedAmount)
            .Forgets(t => t.IsUndisclosed);
        Record<LoanBid>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.Processed, t => t.Duration)
            .Optional(t => t.Contract)
            .Forgets(t => t.IsUndisclosed);
        Record<PendingTransfer>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Optional(t => t.contractInfo)
            .Forgets(t => t.IsUndisclosed);
        Record<Transfer>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.SeasonId)
            .Forgets(t => t.IsUndisclosed);
        Record<LoanDeal>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Forgets(t => t.IsUndisclosed);
        Record<LoanReturn>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.ReturnDate)
            .Forgets(t => t.IsUndisclosed);
        Record<ContractInfo>()
            .Rows(
                c => c.Wage,
                c => c.SigningFee,
                c => c.DemandedWages,
                c => c.NegotiationCount,
                c => c.ContractLength,
                c => c.ExpiryDate,
                c => c.SquadStatus
            )
            // This is only needed during talks.
            .Forgets(c => c.RejectionReason);
        Record<RefusedBid>().Rows(r => r.PlayerId, r => r.Amount, r => r.date);
        Record<FreeAgent>().Rows(f => f.PlayerId, f => f.Rating, f => f.AssocId, f => f.DateAdded);
        Record<TransferProfileData>()
            .Known(t => t.averageAge)
            .Rows(t => t.NumPlayers, t => t.NumberPlayersLoanedIn, t => t.NumberPlayersLoanedOut)
            .Known(t => t.FirstTeamProfile, t => t.SquadProfile, t => t.Top25Profile)
            .Known(
                t => t.RatingBandingGroup.ratingBandings[0],
                t => t.RatingBandingGroup.ratingBandings[1],
                t => t.RatingBandingGroup.ratingBandings[2],
                t => t.RatingBandingGroup.ratingBandings[3],
                t => t.RatingBandingGroup.ratingBandings[4],
                t => t.RatingBandingGroup.ratingBandings[5]
            );
        Record<TransferProfileItem>().Known(t => t.AverageTotalAge, t => t.AverageTotalPotential, t => t.AverageTotalRating);
        Record<RatingBanding>().Rows(r => r.numKeepers, r => r.numDefenders, r => r.numMidfielders, r => r.numForwards, r => r.averageAge);
    }
}
