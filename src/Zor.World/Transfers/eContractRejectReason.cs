namespace Zor.World;

/// <summary>What a player says to a contract that he is offered.</summary>
public enum eContractRejectReason
{
    ContractTooLong = 0,
    ContractTooShort = 1,
    Wages = 2,
    Bonuses = 3,
    SquadStatus = 4,
    SigningFee = 5,
    Negotiations = 6,
    Insulted = 7,
    OtherOffer = 8,
    TookTooLong = 9,
    Accepted = 10,
}
