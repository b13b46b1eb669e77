namespace Zor.World;

/// <summary>The user bids for another club's player against other clubs: three rounds at most, and each of his offers plays one.</summary>
public sealed class LiveBidController
{
    public const int RoundLimit = 3;

    private const double RealisticShare = 0.75;

    private readonly short user = Game.GetCurrentUserClubID();

    public LiveBidController(PlayerData player)
    {
        PlayerData = player;
        SigningFee = (int)player.CalculateTotalSigningFee(user);
        AgentFee = player.CalculateAgentFee();
        // Whoever closes the auction and opens it again meets the same clubs.
        Game.GetInstance().Undisturbed(() => Auction.CreateInterestedUnmanagedClubsForPlayer(player));
        InterestedClubs = [.. Auction.interestedUnmanagedClubsForPlayer.ClubsInterested];
    }

    public PlayerData PlayerData { get; }

    /// <summary>What the player wants on top of the fee.</summary>
    public int SigningFee { get; }

    /// <summary>In credits, with the first offer.</summary>
    public int AgentFee { get; }

    public bool IsAgentPaid { get; private set; }

    public IReadOnlyList<Club> InterestedClubs { get; }

    /// <summary>0 before the user's first offer.</summary>
    public int Round { get; private set; }

    public int PreviousOffer { get; private set; }

    /// <summary>The bids as they stand; none are shown before the user has made his.</summary>
    public IReadOnlyList<AuctionBid> Bids => Round == 0 ? [] : Auction.Bids;

    /// <summary>The bids as the hammer fell.</summary>
    public IReadOnlyList<AuctionBid> Outcome { get; private set; } = [];

    /// <summary>The least that is no insult to the selling club.</summary>
    public int LeastRealistic => (int)(Auction.RequiredBidAmount * RealisticShare);

    /// <summary>What the club can pay beside the signing-on fee.</summary>
    public int HighestOffer => (int)Math.Max(0, Math.Min(Game.CurrentUserClub!.Balance, int.MaxValue - (double)SigningFee) - SigningFee);

    public bool HasEnded { get; private set; }

    public bool HasWithdrawn { get; private set; }

    /// <summary>Null while the auction runs, and when no bid was good enough.</summary>
    public AuctionBid? Winner { get; private set; }

    /// <summary>Why the best bid did not do; <see cref="eBidStatus.Unprocessed"/> when there is none, or somebody has won.</summary>
    public eBidStatus Refusal { get; private set; }

    public bool UserHasWon => Winner?.ClubBidFromId == user;

    private static PlayerAuction Auction => TransfersController.GetInstance().PlayerAuction;

    private bool IsDecided => Round >= RoundLimit || Auction.AreAllBidsWithdrawn || Auction.HasAuctionBeenWon;

    public bool IsRealistic(int amount) => Auction.IsBidRealistic(amount);

    /// <summary>Nobody talks before the agent has his fee, which he keeps however the auction ends.</summary>
    public void PayAgent(Action paid)
    {
        if (IsAgentPaid)
            paid();
        else
            CustomerDataController.ConsumeItem(
                0,
                AgentFee,
                "submitBid",
                () =>
                {
                    IsAgentPaid = true;
                    AnalyticsController.LogEvent(
                        "liveBidEntered",
                        ("valueCash", Auction.RequiredBidAmount),
                        ("agentFee", AgentFee),
                        EventParam.GameMode,
                        EventParam.LeagueName,
                        ("playerID", PlayerData.Id),
                        ("playerRating", PlayerData.DisplayRating),
                        EventParam.ClubBalance,
                        ("SaveID", EventParam.SaveID.Value)
                    );
                    paid();
                }
            );
    }

    /// <summary>Makes or raises the user's bid; the others answer.</summary>
    public void Submit(int amount)
    {
        if (HasEnded || amount <= PreviousOffer || amount > HighestOffer || !IsRealistic(amount))
            return;
        Auction.UpdateUsersBid(amount, PreviousOffer == 0 ? new AuctionBid(PlayerData, user, amount) : null);
        PreviousOffer = amount;
        PlayRound();
    }

    /// <summary>The others go on without the user.</summary>
    public void Withdraw()
    {
        HasWithdrawn = true;
        Auction.BidList.WithdrawUserBid();
        while (!HasEnded && !IsDecided)
            PlayRound();
        if (!HasEnded)
            End();
    }

    private void PlayRound()
    {
        Round++;
        // In the first round the other clubs stay with what they opened with.
        if (Round > 1)
            Auction.DoNextRound(Round >= RoundLimit);
        Auction.OrderByAmountDescending();
        if (IsDecided)
            End();
    }

    private void End()
    {
        HasEnded = true;
        Winner = Auction.AnswerHighestBid();
        if (Winner != null)
        {
            Winner.WonAuction();
            if (UserHasWon)
            {
                TransferTrackingManager.TransferBidAccepted(Winner);
                TransferTrackingManager.TransferContractNegotiations(PlayerData.Id, Winner);
            }
        }
        else if (Auction.BidList.HighestBid is { } best)
        {
            Refusal = best.Processed;
            // Rivals sell at no price, so that no price was refused that others would have to beat.
            if (!HasWithdrawn && Refusal != eBidStatus.ClubRejectedSellToRivals)
                TransfersController.GetInstance().RefusedBidHistoryList.Add(PlayerData.Id, PreviousOffer);
        }
        Outcome = [.. Auction.Bids];
        if (UserHasWon)
            AnalyticsController.LogEvent(
                "liveBidWon",
                ("rounds", Round),
                ("playerID", PlayerData.Id),
                EventParam.GameMode,
                EventParam.LeagueName,
                EventParam.ClubName,
                ("valueCash", Winner!.Amount),
                ("valueDiff", Winner.Amount - Auction.RequiredBidAmount)
            );
        else
            AnalyticsController.LogEvent(
                "liveBidLost",
                ("rounds", Round),
                ("playerID", PlayerData.Id),
                EventParam.GameMode,
                EventParam.LeagueName,
                EventParam.ClubName,
                ("winningBid", Winner?.Amount ?? 0),
                EventParam.ClubBalance
            );
        Auction.EndAuction(UserHasWon);
    }
}
