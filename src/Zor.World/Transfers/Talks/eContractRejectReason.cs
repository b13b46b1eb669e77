namespace Zor.World;

/// <summary>A player's answer to a contract offer.</summary>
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
