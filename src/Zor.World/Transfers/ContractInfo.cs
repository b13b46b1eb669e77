namespace Zor.World;

/// <summary>The contract that a player is offered, and what he says to it.</summary>
public partial class ContractInfo : PlayerContract
{
    private const byte UsualLength = 3;
    private const int NoDemand = -1;

    public ContractInfo() => Initialise();

    /// <summary>In years.</summary>
    public byte ContractLength { get; set; }

    public int SigningFee { get; set; }

    /// <summary>The weekly wage that he asks for, -1 before he has said it.</summary>
    public int DemandedWages { get; set; }

    /// <summary>Offers that he has refused.</summary>
    public short NegotiationCount { get; set; }

    public ePlayerSquadStatus SquadStatus { get; set; }

    public eContractRejectReason RejectionReason { get; set; }

    public void Initialise()
    {
        Expire();
        ContractLength = UsualLength;
        SigningFee = 0;
        DemandedWages = NoDemand;
        NegotiationCount = 0;
        SquadStatus = ePlayerSquadStatus.None;
        RejectionReason = eContractRejectReason.Accepted;
    }

    /// <summary>The terms of a club that the user does not manage.</summary>
    public void GenerateContractFromUnmanagedClub(TransferBase transferBase)
    {
        var player = transferBase.playerData;
        int length = GenerateNewLengthForUnmanagedClub(2, player.Age);
        Generate(player, transferBase.ClubBidFromData!, length);
        SquadStatus = ePlayerSquadStatus.None;
    }

    /// <summary>One more offer of the user.</summary>
    public void AddNegotiation(Negotiation negotiation)
    {
        NegotiationCount++;
        Wage = negotiation.WagesPerWeek;
        SigningFee = negotiation.SigningFee;
        ContractLength = (byte)negotiation.ContractLength;
        SquadStatus = negotiation.SquadStatus;
        ExpiryDate = negotiation.ContractExpiry;
    }
}
