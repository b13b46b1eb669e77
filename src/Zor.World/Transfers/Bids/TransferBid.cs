namespace Zor.World;

/// <summary>A club's bid for a player, from the first offer to the signed contract.</summary>
public partial class TransferBid : TransferBase
{
    /// <summary>For players with a higher rating there are always rival bids.</summary>
    public const byte PlayerRatingTriggerCompetingBids = 80;

    /// <summary>For players with a higher potential there are always rival bids too.</summary>
    public const byte PlayerPotentialTriggerCompetingBids = 87;

    private const byte InjuryMaximumLength = 7;
    private const float NegotiationPercentage = 0.3f;
    private const int ChancePlayerWontAgreeTerms = 90;
    private const int TookTooLongDays = 7;

    private static readonly TimeSpan ContractCompletionDeadline = TimeSpan.FromDays(21);

    public eBidStatus Processed { get; set; }

    /// <summary>How often the bidding club has answered the user's price.</summary>
    public short NegotiationCount { get; set; }

    /// <summary>The contract terms that the player is offered; null before that.</summary>
    public ContractInfo? ContractInfo { get; set; } = new();

    /// <summary>The price that the selling club has asked for; 0 if it has named none.</summary>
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

    /// <summary>After a loan, buys the player for the agreed price. That is possible outside the transfer windows too.</summary>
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
