namespace Zor.World;

/// <summary>All loans: the players offered for loan, the bids for them, and the loans that are running.</summary>
/// <remarks>A player on loan is in the squad of the borrowing club, which pays him the wage that he would earn there.</remarks>
public sealed partial class LoanManager
{
    private static readonly TimeSpan OldLoanBids = TimeSpan.FromDays(90);

    /// <summary>The loan bids, answered ones too. While there is one, no other club can bid for the player.</summary>
    public List<LoanBid> loanBids { get; set; } = [];

    public LoanReturnManager ReturnManager { get; set; } = new();

    /// <summary>Players whom their clubs offer for loan.</summary>
    public PlayerIdList LoanList { get; set; } = new();

    private static TransfersController Market => TransfersController.GetInstance();

    public bool AddToLoanList(int playerId) => LoanList.Add(playerId, true);

    public bool RemovePlayerFromLoanList(int playerId) => LoanList.Remove(playerId);

    /// <summary>Takes each bid one step further, the latest first, and then ends loans that are over. Runs every day.</summary>
    public void Process(bool isLastDay)
    {
        short user = Game.GetCurrentUserClubID();
        for (int i = loanBids.Count - 1; i >= 0; i--)
        {
            if (i >= loanBids.Count)
                continue;
            var bid = loanBids[i];
            bool isDone = Game.GetInstance()
                .Do(
                    "loan bid",
                    () =>
                    {
                        // On the last day of a window clubs ask and give up in the same hour, so the user never saw such a bid.
                        if (!bid.Process(user, isLastDay))
                            WithdrawLoanBid(bid, bid.Date == Game.GetInstance().CurrentDate ? 2 : 1);
                    }
                );
            if (!isDone || bid.Processed == eBidStatus.LoanBidRejected)
                loanBids.Remove(bid);
        }
        ReturnManager.Process();
    }

    public void acceptLoanBid(LoanBid bid) => bid.Accept();

    public void RejectLoanBid(LoanBid bid)
    {
        bid.Reject();
        loanBids.Remove(bid);
    }

    public void RejectLoanBidForPlayerFromClub(int clubId, int playerId)
    {
        if (LoanBidFromClubForPlayer(clubId, playerId) is { } bid)
            RejectLoanBid(bid);
    }

    public void RejectAllLoanBidsForPlayer(int playerId)
    {
        while (UnprocessedLoanBid(playerId, -1) is { } bid)
            RejectLoanBid(bid);
    }

    /// <summary>Removes the open loan bids for a player who has been sold, without messages.</summary>
    public void ForgetOpenBidsForPlayer(int playerId) => loanBids.RemoveAll(bid => bid.IsUnprocessedForPlayerFromCLub(playerId, -1));

    public void WithdrawLoanBid(int playerId, short clubIdFrom, int msgType) =>
        WithdrawLoanBid(LoanBidFromClubForPlayer(clubIdFrom, playerId), msgType);

    /// <param name="msgType">See <see cref="LoanBid.Withdraw"/>.</param>
    public void WithdrawLoanBid(LoanBid? bid, int msgType)
    {
        if (bid == null)
            return;
        bid.Withdraw(msgType);
        loanBids.Remove(bid);
    }

    public void DeleteExpiredBids()
    {
        var oldest = Game.GetInstance().CurrentDate - OldLoanBids;
        loanBids.RemoveAll(bid => bid.Date <= oldest);
    }

    /// <summary>Before a season clubs decide again which players they offer for loan. Those of the user stay on the list.</summary>
    public void NewSeason()
    {
        foreach (var club in Game.GetInstance().g_ClubData.Values)
        {
            if (club.IsUserManaged)
                continue;
            LoanList.RemoveClubPlayers(club.squad.players);
            club.DecidePlayersToAddToLoanList();
        }
    }
}
