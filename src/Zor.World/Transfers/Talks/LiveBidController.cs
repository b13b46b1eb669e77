namespace Zor.World;

/// <summary>
/// An auction in which the user bids for another club's player against other clubs. It has three rounds at most, one for each of his
/// offers.
/// </summary>
public sealed class LiveBidController
{
    public const int RoundLimit = 3;

    private const double RealisticShare = 0.75;

    private readonly short user = Game.GetCurrentUserClubID();

    /// <summary>To be called when the agent has earned his fee.</summary>
    private Action? agentDone;

    public LiveBidController(PlayerData player)
    {
        PlayerData = player;
        SigningFee = (int)player.CalculateTotalSigningFee(user);
        AgentFee = player.CalculateAgentFee();
        // The random numbers are restored afterwards, so that closing and reopening the auction gives the same clubs.
        Game.GetInstance().Undisturbed(() => Auction.CreateInterestedUnmanagedClubsForPlayer(player));
        InterestedClubs = [.. Auction.interestedUnmanagedClubsForPlayer.ClubsInterested];
    }

    public PlayerData PlayerData { get; }

    /// <summary>The signing fee for the player, which comes on top of the transfer fee.</summary>
    public int SigningFee { get; }

    /// <summary>The agent's fee in credits, to be paid with the first offer.</summary>
    public int AgentFee { get; }

    public bool IsAgentPaid { get; private set; }

    public IReadOnlyList<Club> InterestedClubs { get; }

    /// <summary>The number of the round; 0 before the user's first offer.</summary>
    public int Round { get; private set; }

    public int PreviousOffer { get; private set; }

    /// <summary>The present bids. They are hidden until the user has made his first one.</summary>
    public IReadOnlyList<AuctionBid> Bids => Round == 0 ? [] : Auction.Bids;

    /// <summary>All bids at the end of the auction.</summary>
    public IReadOnlyList<AuctionBid> Outcome { get; private set; } = [];

    /// <summary>The lowest bid that the selling club considers at all.</summary>
    public int LeastRealistic => (int)(Auction.RequiredBidAmount * RealisticShare);

    /// <summary>The highest transfer fee that the club can pay besides the signing fee.</summary>
    public int HighestOffer => (int)Math.Max(0, Math.Min(Game.CurrentUserClub!.Balance, int.MaxValue - (double)SigningFee) - SigningFee);

    public bool HasEnded { get; private set; }

    public bool HasWithdrawn { get; private set; }

    /// <summary>The winning bid; null while the auction is running, and when no bid was accepted.</summary>
    public AuctionBid? Winner { get; private set; }

    /// <summary>Why the best bid was rejected; <see cref="eBidStatus.Unprocessed"/> when there is none, or somebody has won.</summary>
    public eBidStatus Refusal { get; private set; }

    public bool UserHasWon => Winner?.ClubBidFromId == user;

    private static PlayerAuction Auction => TransfersController.GetInstance().PlayerAuction;

    private bool IsDecided => Round >= RoundLimit || Auction.AreAllBidsWithdrawn || Auction.HasAuctionBeenWon;

    public bool IsRealistic(int amount) => Auction.IsBidRealistic(amount);

    /// <summary>
    /// Pays the agent's fee before the first offer. He keeps it however the auction ends. Only a user who leaves the game before that gets
    /// it back, since no career remembers an auction.
    /// </summary>
    public void PayAgent(Action paid)
    {
        if (IsAgentPaid)
            paid();
        else
            CustomerDataController.PayAhead(
                AgentFee,
                "submitBid",
                done =>
                {
                    (IsAgentPaid, agentDone) = (true, done);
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

    /// <summary>To be called when the user goes away from an auction that has not ended. At the end it is not needed.</summary>
    public void DismissAgent()
    {
        agentDone?.Invoke();
        agentDone = null;
    }

    /// <summary>Makes or raises the user's bid, and lets the other clubs answer.</summary>
    public void Submit(int amount)
    {
        if (HasEnded || amount <= PreviousOffer || amount > HighestOffer || !IsRealistic(amount))
            return;
        Auction.UpdateUsersBid(amount, PreviousOffer == 0 ? new AuctionBid(PlayerData, user, amount) : null);
        PreviousOffer = amount;
        PlayRound();
    }

    /// <summary>Takes the user out of the auction. The other clubs finish it.</summary>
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
        // In the first round the other clubs keep their first bids.
        if (Round > 1)
            Auction.DoNextRound(Round >= RoundLimit);
        Auction.OrderByAmountDescending();
        if (IsDecided)
            End();
    }

    private void End()
    {
        HasEnded = true;
        DismissAgent();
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
            // The rejected bid is noted as one that others have to beat, but not if the club refuses to sell to the user at any price.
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
