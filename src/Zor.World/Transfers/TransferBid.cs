namespace Zor.World;

/// <summary>A club's bid for a player, from the first offer to his signature.</summary>
public partial class TransferBid : TransferBase
{
    /// <summary>Others always want a player who is better than this.</summary>
    public const byte PlayerRatingTriggerCompetingBids = 80;

    /// <summary>Or who will be better than this.</summary>
    public const byte PlayerPotentialTriggerCompetingBids = 87;

    private const byte InjuryMaximumLength = 7;
    private const float NegotiationPercentage = 0.3f;
    private const int ChancePlayerWontAgreeTerms = 90;

    private static readonly TimeSpan ContractCompletionDeadline = TimeSpan.FromDays(21);

    public eBidStatus Processed { get; set; }

    /// <summary>How often the bidder has answered the price that the user asked for.</summary>
    public short NegotiationCount { get; set; }

    /// <summary>The terms that the player is offered, once there are any.</summary>
    public ContractInfo? ContractInfo { get; set; } = new();

    /// <summary>What the selling club would take, once it has said so.</summary>
    public int SuggestedAmount { get; set; }

    private static RNG Random => Game.GetInstance().Random;

    private static TransferBidManager Bids => Market.TransferBidManager;

    private TimeSpan Age => Game.GetInstance().CurrentDate - Date;

    public void CreateContractForPlayer()
    {
        var usual = new PlayerContract(playerData, ClubBidFromData!);
        ContractInfo ??= new();
        (ContractInfo.Wage, ContractInfo.ExpiryDate) = (usual.Wage, usual.ExpiryDate);
    }

    public void SetContractNegotiationType() => Type = playerData.HasClub ? eType.NewContract : eType.FreeAgent;

    /// <summary>A loan is over, and the borrower takes up his right to buy, whether the window is open or not.</summary>
    public void CreateLoanToBuyTransfer(TransferBase loanBase)
    {
        Copy(loanBase);
        Type = eType.Transfer;
        Date = Game.GetInstance().CurrentDate;
        CreateContractForPlayer();
        Processed = ManagedClubBalanceSufficient ? eBidStatus.Accepted : eBidStatus.InsufficientFunds;
        if (Processed == eBidStatus.Accepted)
            CompleteMoveWithUser();
    }
}
