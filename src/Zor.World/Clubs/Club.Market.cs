namespace Zor.World;

public partial class Club
{
    private const int LargestBuyingSquad = 34;

    /// <summary>In the middle of a season a club mends a gap. Whoever has signed somebody then waits for the summer.</summary>
    private const int MoreDaysInSeason = 60;

    /// <summary>In percent of a squad, by how much it may have more foreigners than is usual in its league.</summary>
    private const int MoreForeigners = 3;

    private bool areDecisionsDue;

    public bool WillSellPlayers => squad.Count > PlayerSquad.MinSquadSize;

    /// <param name="oneWeekAgo">Who has signed somebody after this day waits.</param>
    public bool WillBuyPlayers(DateTime oneWeekAgo) =>
        squad.Count <= LargestBuyingSquad
        && LastTransferInDate <= (Association.IsPreSeasonWindow ? oneWeekAgo : oneWeekAgo.AddDays(-MoreDaysInSeason));

    /// <summary>A club that has as many foreigners as its league is used to looks at home.</summary>
    public bool HasRoomFor(PlayerData player) =>
        player.CountryDataID == AssociationID || 100 * squad.ForeignersCount < (League.Foreigners + MoreForeigners) * squad.Count;

    /// <summary>Without what its open bids may cost: several of them come true on one day.</summary>
    public long FreeTransferBudget => TransferBudget - Market.TransferBidManager.PromisedBy(ID);

    /// <summary>The price of the user's players is a matter of talks, and the user himself pays from his balance.</summary>
    public bool CanAffordToBuyPlayer(PlayerData playerData) =>
        playerData.IsAtUserClub || CanPay(playerData, TransfersController.RoundedBidAmount(playerData.RequiredTransferBidAmount(true)));

    /// <summary>What it has promised for others is spent.</summary>
    public bool CanPay(PlayerData playerData, int price) =>
        IsUserManaged
            ? price <= Game.CurrentUserClub!.Balance
            : price <= TransferBudget && price <= TransferBudget - Market.TransferBidManager.PromisedBy(ID, playerData.Id);

    /// <summary>Who has agreed to go somewhere else later is not asked any more.</summary>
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

    /// <summary>Its squad has changed.</summary>
    public void RebuildTransferDecisions() => areDecisionsDue = true;
}
