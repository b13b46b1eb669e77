namespace Zor.World;

/// <summary>The terms of a contract that a player is offered, and his answer.</summary>
public partial class ContractInfo : PlayerContract
{
    private const byte UsualLength = 3;
    private const int NoDemand = -1;

    public ContractInfo() => Initialise();

    /// <summary>The length in years.</summary>
    public byte ContractLength { get; set; }

    public int SigningFee { get; set; }

    /// <summary>The weekly wage that he demands; -1 before he has named it.</summary>
    public int DemandedWages { get; set; }

    /// <summary>How many offers he has refused.</summary>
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

    /// <summary>Works out the terms that a club offers if the user does not manage it.</summary>
    public void GenerateContractFromUnmanagedClub(TransferBase transferBase)
    {
        var player = transferBase.playerData;
        int length = GenerateNewLengthForUnmanagedClub(2, player.Age);
        Generate(player, transferBase.ClubBidFromData!, length);
        SquadStatus = ePlayerSquadStatus.None;
    }

    /// <summary>Takes over the terms of the user's latest offer.</summary>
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
