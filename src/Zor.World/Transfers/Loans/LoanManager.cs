namespace Zor.World;

/// <summary>The loans of the football world: whom clubs offer, who wants whom, and who is away.</summary>
/// <remarks>Who borrows a player has him in his squad, and pays him like his own men.</remarks>
public sealed partial class LoanManager
{
    private static readonly TimeSpan OldLoanBids = TimeSpan.FromDays(90);

    /// <summary>With those that have been answered: while one is kept, nobody else can bid for the player.</summary>
    public List<LoanBid> loanBids { get; set; } = [];

    public LoanReturnManager ReturnManager { get; set; } = new();

    /// <summary>Players whom their clubs offer for loan.</summary>
    public PlayerIdList LoanList { get; set; } = new();

    private static TransfersController Market => TransfersController.GetInstance();

    public bool AddToLoanList(int playerId) => LoanList.Add(playerId, true);

    public bool RemovePlayerFromLoanList(int playerId) => LoanList.Remove(playerId);

    /// <summary>The daily round, the latest bid first; then loans end.</summary>
    public void Process(bool isLastDay)
    {
        short user = Game.GetCurrentUserClubID();
        for (int i = loanBids.Count - 1; i >= 0; i--)
        {
            if (i >= loanBids.Count)
                continue;
            var bid = loanBids[i];
            if (!bid.Process(user, isLastDay))
                WithdrawLoanBid(bid, 1);
            else if (bid.Processed == eBidStatus.LoanBidRejected)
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

    /// <summary>He is sold, and nobody needs to be told that his loan has come to nothing.</summary>
    public void ForgetOpenBidsForPlayer(int playerId) => loanBids.RemoveAll(bid => bid.IsUnprocessedForPlayerFromCLub(playerId, -1));

    public void WithdrawLoanBid(int playerId, short clubIdFrom, int msgType) =>
        WithdrawLoanBid(LoanBidFromClubForPlayer(clubIdFrom, playerId), msgType);

    /// <param name="msgType">As <see cref="LoanBid.Withdraw"/> has it.</param>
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

    /// <summary>Before a season clubs think anew about whom they lend. The user's players stay on the list.</summary>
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
