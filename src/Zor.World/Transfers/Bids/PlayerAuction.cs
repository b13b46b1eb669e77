namespace Zor.World;

/// <summary>Several clubs compete for one player in a few quick rounds. There is one auction at a time.</summary>
public sealed partial class PlayerAuction
{
    private const float RealisticShare = 0.75f;

    public PlayerData playerData { get; private set; } = new();

    public InterestedUnmanagedClubsForPlayer interestedUnmanagedClubsForPlayer { get; } = new();

    public int BidRoundsCompleted { get; private set; }

    public AuctionBidList BidList { get; } = new();

    /// <summary>The fee that the selling club wants.</summary>
    public int RequiredBidAmount { get; private set; }

    public List<AuctionBid> Bids => BidList.Bids;

    public List<Club> InterestedClubsList => Bids.ConvertAll(bid => bid.ClubBidFromData!);

    public bool AreAllBidsWithdrawn => BidList.AreAllBidsWithdrawn;

    public bool OnlyBidLeft => BidList.OnlyBidLeft;

    /// <summary>In how many rounds clubs can raise their bids. There are more for players whom their club can do without.</summary>
    public int MaxRounds =>
        playerData.SquadStatus switch
        {
            ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam or ePlayerSquadStatus.HotProspect => 3,
            ePlayerSquadStatus.Rotation or ePlayerSquadStatus.Backup or ePlayerSquadStatus.Youngster => 4,
            _ => 5,
        };

    private static TransferBidManager Market => TransfersController.GetInstance().TransferBidManager;

    /// <summary>Opens an auction. Clubs that have already bid for the player come first, the latest at the top.</summary>
    public void CreateInterestedUnmanagedClubsForPlayer(PlayerData playerData)
    {
        InitialisePlayer(playerData);
        interestedUnmanagedClubsForPlayer.Process(playerData, RequiredBidAmount, false, null);
        InitialiseBids(interestedUnmanagedClubsForPlayer.ClubsInterested);
        foreach (var open in Market.UnprocessedBidForPlayer(playerData.Id))
        {
            if (BidList.HasBidFrom(open.ClubBidFromId))
                continue;
            interestedUnmanagedClubsForPlayer.ClubsInterested.Insert(0, open.ClubBidFromData!);
            Bids.Insert(0, new AuctionBid(open));
        }
    }

    public void InitialisePlayer(PlayerData playerData1)
    {
        playerData = playerData1;
        RequiredBidAmount = playerData.RequiredTransferBidAmount(true);
    }

    public void InitialiseBids(List<Club> interestedClubs)
    {
        BidRoundsCompleted = 0;
        BidList.Create(playerData, interestedClubs, RequiredBidAmount);
    }

    /// <summary>Opens an auction with bids that the user has received for his player.</summary>
    public void Initialise(PlayerData playerData1, IEnumerable<AuctionBid> bids)
    {
        InitialisePlayer(playerData1);
        BidList.Create(bids);
        SetupBidsAppealToPlayer();
        BidList.ReopenUserRejectedBids();
        OrderByAmountDescending();
    }

    public bool IsBidRealistic(int amount) => RequiredBidAmount * RealisticShare <= amount;

    public void UpdateUsersBid(int amount, AuctionBid? usersBid) => BidList.UpdateUsersBid(amount, usersBid);

    public void OrderByAmountDescending() => BidList.OrderByAmountDescending();

    /// <summary>Plays a round of an auction in which the user bids.</summary>
    public void DoNextRound(bool isLastRound)
    {
        if (AreAllBidsWithdrawn)
            return;
        NextBid(BidList.HighestBid?.Amount ?? 0, isLastRound);
        BidList.ClearAmountOfCancelledBids();
    }

    /// <summary>Plays another round when the user, as the seller, has asked for more money.</summary>
    public void CreateNextRound(bool isLastRound)
    {
        BidList.ReopenUserRejectedBids();
        if (BidList.HighestBid is { } best)
            NextBid(best.Amount, isLastRound);
        OrderByAmountDescending();
    }

    /// <summary>Lets the other clubs raise their bids, until the last round is over.</summary>
    public void NextBid(int currentBest, bool isLastRound)
    {
        Debug.Assert(BidRoundsCompleted <= MaxRounds, "The auction is over.");
        BidRoundsCompleted++;
        if (BidRoundsCompleted <= MaxRounds)
            BidList.NextBid(currentBest, isLastRound);
    }

    /// <summary>
    /// Works out how much the player likes each club. The random part is only for show, so it does not use the career's random numbers.
    /// </summary>
    private void SetupBidsAppealToPlayer()
    {
        var preferred = playerData.GetPreferredBid(Bids.FindAll(bid => !bid.IsCancelled));
        foreach (var bid in Bids)
        {
            if (bid == preferred)
            {
                bid.AppealToPlayer = 1;
                continue;
            }
            if (playerData.IsWillingToTransferToClub(bid.ClubBidFromId))
                bid.AppealToPlayer += 0.5f;
            bid.AppealToPlayer += 0.25f * (Game.Rand.GetRand() % 3);
        }
    }
}
