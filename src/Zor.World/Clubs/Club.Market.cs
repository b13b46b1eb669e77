namespace Zor.World;

public partial class Club
{
    private const int LargestBuyingSquad = 34;

    /// <summary>During the season, a club that has signed a player waits this much longer before it signs another.</summary>
    private const int MoreDaysInSeason = 60;

    /// <summary>By how many percent of the squad a club may have more foreigners than is usual in its league.</summary>
    private const int MoreForeigners = 3;

    private bool areDecisionsDue;

    public bool WillSellPlayers => squad.Count > PlayerSquad.MinSquadSize;

    /// <param name="oneWeekAgo">A club that has signed a player after this day does not buy.</param>
    public bool WillBuyPlayers(DateTime oneWeekAgo) =>
        LastTransferInDate <= oneWeekAgo
        && squad.Count <= LargestBuyingSquad
        && (LastTransferInDate <= oneWeekAgo.AddDays(-MoreDaysInSeason) || Association.IsPreSeasonWindow);

    /// <summary>
    /// Whether the club would sign a player from his country. A club that has as many foreigners as is usual in its league looks at home.
    /// </summary>
    public bool HasRoomFor(PlayerData player) =>
        player.CountryDataID == AssociationID || 100 * squad.ForeignersCount < (League.Foreigners + MoreForeigners) * squad.Count;

    /// <summary>The transfer budget less what the club's open bids may cost, since several of them can succeed on one day.</summary>
    public long FreeTransferBudget => TransferBudget - Market.TransferBidManager.PromisedBy(ID);

    /// <summary>Always true for the user's players, because their price is negotiated. The user himself pays from his balance.</summary>
    public bool CanAffordToBuyPlayer(PlayerData playerData) =>
        playerData.IsAtUserClub || CanPay(playerData, TransfersController.RoundedBidAmount(playerData.RequiredTransferBidAmount(true)));

    /// <summary>Whether the club can pay this price besides what it has promised for other players.</summary>
    public bool CanPay(PlayerData playerData, int price) =>
        IsUserManaged
            ? price <= Game.CurrentUserClub!.Balance
            : price <= TransferBudget && price <= TransferBudget - Market.TransferBidManager.PromisedBy(ID, playerData.Id);

    /// <summary>Whether the club can bid for a player. Nobody bids for a player who has already agreed to move somewhere else.</summary>
    public bool CanBidForPlayer(PlayerData playerData) =>
        !playerData.PendingTransferExists
        && CanAffordToBuyPlayer(playerData)
        && !Market.TransferBidManager.HasUnprocessedBid(playerData.Id)
        && !(playerData.IsAtUserClub && !Market.ManagedClubCanReceiveBid)
        && !Market.TransferBidManager.ClubHasFailedBidForPlayer(playerData.Id, ID);

    public eBidStatus ConsiderLoanBid(PlayerData playerData, short clubToId)
    {
        if (Market.PlayerOnBlackList(playerData.Id))
            return eBidStatus.LoanBidRejectedPlayerBlacklisted;
        return AreBitterRivals(clubToId) ? eBidStatus.LoanBidRejectedBitterRivals : eBidStatus.LoanBidAccepted;
    }

    /// <summary>The answer of the club, and after it that of the player, to the user who wants to borrow him.</summary>
    public eBidStatus IsWillingToLoanPlayer(PlayerData playerData)
    {
        if (!playerData.IsOnLoanList && !playerData.CanBeLent)
            return eBidStatus.LoanBidRejected;
        short user = Game.GetCurrentUserClubID();
        var answer = ConsiderLoanBid(playerData, user);
        return answer == eBidStatus.LoanBidAccepted ? playerData.ConsiderLoanBid(user) : answer;
    }

    public void AddTransferDecision(ClubTransferRequirementsRec clubTransferRequirementsRec) =>
        TransferDecisions.AddRequirement(clubTransferRequirementsRec);

    /// <summary>The squad has changed, so the club has to plan its transfers again.</summary>
    public void RebuildTransferDecisions() => areDecisionsDue = true;
}
