namespace Zor.World;

/// <summary>Several clubs compete for one player in a few quick rounds. There is one auction at a time.</summary>
public sealed partial class PlayerAuction
{
    private const float RealisticShare = 0.75f;

    public PlayerData playerData { get; private set; } = new();

    public InterestedUnmanagedClubsForPlayer interestedUnmanagedClubsForPlayer { get; } = new();

    public int BidRoundsCompleted { get; private set; }

    public AuctionBidList BidList { get; } = new();

    /// <summary>The fee that his club wants.</summary>
    public int RequiredBidAmount { get; private set; }

    public List<AuctionBid> Bids => BidList.Bids;

    public List<Club> InterestedClubsList => Bids.ConvertAll(bid => bid.ClubBidFromData!);

    public bool AreAllBidsWithdrawn => BidList.AreAllBidsWithdrawn;

    public bool OnlyBidLeft => BidList.OnlyBidLeft;

    /// <summary>The rounds in which clubs go higher; they fight longest for a player whom his club does not miss.</summary>
    public int MaxRounds =>
        playerData.SquadStatus switch
        {
            ePlayerSquadStatus.KeyPlayer or ePlayerSquadStatus.FirstTeam or ePlayerSquadStatus.HotProspect => 3,
            ePlayerSquadStatus.Rotation or ePlayerSquadStatus.Backup or ePlayerSquadStatus.Youngster => 4,
            _ => 5,
        };

    private static TransferBidManager Market => TransfersController.GetInstance().TransferBidManager;

    /// <summary>Opens an auction. Clubs that have a bid for him already come first, the latest of them at the top.</summary>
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

    /// <summary>The user looks at the bids that he has received.</summary>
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

    /// <summary>A round in which the user bids.</summary>
    public void DoNextRound(bool isLastRound)
    {
        if (AreAllBidsWithdrawn)
            return;
        NextBid(BidList.HighestBid?.Amount ?? 0, isLastRound);
        BidList.ClearAmountOfCancelledBids();
    }

    /// <summary>A round that the user has asked for as the seller.</summary>
    public void CreateNextRound(bool isLastRound)
    {
        BidList.ReopenUserRejectedBids();
        if (BidList.HighestBid is { } best)
            NextBid(best.Amount, isLastRound);
        OrderByAmountDescending();
    }

    /// <summary>After the last round the bids stand.</summary>
    public void NextBid(int currentBest, bool isLastRound)
    {
        Debug.Assert(BidRoundsCompleted <= MaxRounds, "The auction is over.");
        BidRoundsCompleted++;
        if (BidRoundsCompleted <= MaxRounds)
            BidList.NextBid(currentBest, isLastRound);
    }

    /// <summary>Who would like to go where; the rest is a mood that no career depends on.</summary>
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
