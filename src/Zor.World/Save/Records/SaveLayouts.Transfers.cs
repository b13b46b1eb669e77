namespace Zor.World;

/// <remarks>The transfer market. All moves begin with the same six values.</remarks>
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
            .Since(19, t => t.PendingTransferList.clubsToRefresh, t => t.PlayerDataClubsInterested);
        Record<TransferBid>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.Processed, t => t.NegotiationCount)
            .Optional(t => t.ContractInfo)
            .Rows(t => t.SuggestedAmount);
        Record<LoanBid>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.Processed, t => t.Duration)
            .Optional(t => t.Contract);
        Record<PendingTransfer>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Optional(t => t.contractInfo);
        Record<Transfer>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.SeasonId);
        Record<LoanDeal>().Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount);
        Record<LoanReturn>()
            .Rows(t => t.Type, t => t.Date, t => t.PlayerId, t => t.ClubBidFromId, t => t.ClubBidToId, t => t.Amount)
            .Rows(t => t.ReturnDate);
        Record<ContractInfo>()
            .Rows(
                c => c.Wage,
                c => c.SigningFee,
                c => c.DemandedWages,
                c => c.NegotiationCount,
                c => c.ContractLength,
                c => c.ExpiryDate,
                c => c.SquadStatus
            );
        Record<RefusedBid>().Rows(r => r.PlayerId, r => r.Amount, r => r.date);
        Record<FreeAgent>().Rows(f => f.PlayerId, f => f.Rating, f => f.AssocId, f => f.DateAdded);
        Record<TransferProfileData>()
            .Rows(t => t.averageAge, t => t.NumPlayers, t => t.NumberPlayersLoanedIn, t => t.NumberPlayersLoanedOut)
            .Rows(t => t.FirstTeamProfile, t => t.SquadProfile, t => t.Top25Profile)
            .Rows(
                t => t.RatingBandingGroup.ratingBandings[0],
                t => t.RatingBandingGroup.ratingBandings[1],
                t => t.RatingBandingGroup.ratingBandings[2],
                t => t.RatingBandingGroup.ratingBandings[3],
                t => t.RatingBandingGroup.ratingBandings[4],
                t => t.RatingBandingGroup.ratingBandings[5]
            );
        Record<TransferProfileItem>().Rows(t => t.AverageTotalAge, t => t.AverageTotalPotential, t => t.AverageTotalRating);
        Record<RatingBanding>().Rows(r => r.numKeepers, r => r.numDefenders, r => r.numMidfielders, r => r.numForwards, r => r.averageAge);
    }
}
