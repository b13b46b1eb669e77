namespace Zor.World;

/// <summary>The ways in which a player changes clubs or terms.</summary>
public enum eType
{
    Transfer = 0,
    Loan = 1,
    LoanReturn = 2,
    Respawn = 3,
    Retired = 4,
    NewContract = 5,
    FreeAgent = 6,
    PreContractAgreement = 7,
}
