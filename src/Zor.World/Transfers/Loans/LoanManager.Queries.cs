namespace Zor.World;

/// <remarks>Finding loan bids.</remarks>
public sealed partial class LoanManager
{
    public bool IsPlayerOnLoanList(PlayerData playerData) => LoanList.Contains(playerData.Id);

    public List<int> LoanListByValue() => LoanList.ByValue();

    public bool HasMadeLoanBid(int playerId, int clubId) => LoanBidFromClubForPlayer(clubId, playerId) != null;

    /// <summary>A borrower's bid for a player that has not been answered yet.</summary>
    public LoanBid? LoanBidFromClubForPlayer(int clubId, int playerId) =>
        loanBids.Find(bid => bid.PlayerId == playerId && bid.ClubBidFromId == clubId && bid.Processed == eBidStatus.Unprocessed);

    /// <summary>A bid for a player that his club has not answered yet.</summary>
    public LoanBid? LoanBidToClubForPlayer(int clubId, int playerId) =>
        loanBids.Find(bid => bid.PlayerId == playerId && bid.ClubBidToId == clubId && bid.Processed == eBidStatus.Unprocessed);

    /// <param name="clubIdFrom">The borrowing or the lending club; -1 for any.</param>
    public LoanBid? UnprocessedLoanBid(int playerId, int clubIdFrom) =>
        loanBids.Find(bid => bid.IsUnprocessedForPlayerFromCLub(playerId, clubIdFrom));

    public int getUnprocessedLoanBidCountForPlayer(int playerId) => loanBids.Count(bid => bid.IsUnprocessedForPlayerFromCLub(playerId, -1));

    public int GetNumberActiveLoanInBids(int clubId) =>
        loanBids.Count(bid =>
            bid.ClubBidFromId == clubId
            && bid.Processed is eBidStatus.Unprocessed or eBidStatus.AcceptedTransferSoon or eBidStatus.LoanBidAccepted
        );

    public int GetWaitingLoanBidCountFromClub(int clubId) =>
        loanBids.Count(bid => bid.ClubBidToId == clubId && bid.Processed == eBidStatus.Unprocessed);

    public bool AnyBidsForPlayer(int playerId) => FirstBidFor(playerId) != null;

    public bool HasOptionToBuy(int playerId) => AnyBidsForPlayer(playerId);

    public int OptionToBuyFee(int playerId) => FirstBidFor(playerId)?.Amount ?? 0;

    /// <summary>What the user pays a week for a player whom he has borrowed; null for other loans.</summary>
    public int? AgreedWage(PlayerData player) =>
        loanBids
            .FindLast(bid =>
                bid.PlayerId == player.Id
                && bid.ClubBidFromId == player.ClubId
                && bid is { Processed: eBidStatus.AcceptedFinalised, Contract.Wage: > 0 }
            )
            ?.Contract!.Wage;

    /// <summary>Adds the ids of all players for whom there is a loan bid, even an answered one.</summary>
    public void AddTransfersInProgress(HashSet<int> playerIds)
    {
        foreach (var bid in loanBids)
            playerIds.Add(bid.PlayerId);
    }

    private LoanBid? FirstBidFor(int playerId)
    {
        foreach (var bid in loanBids)
            if (bid.PlayerId == playerId)
                return bid;
        return null;
    }
}
