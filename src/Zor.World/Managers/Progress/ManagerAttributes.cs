namespace Zor.World;

/// <summary>What a manager can be good at.</summary>
public enum ManagerAttributes
{
    TrainingGK = 0,
    TrainingDef = 1,
    TrainingMid = 2,
    TrainingAtt = 3,
    TrainingYth = 4,
    ManManagement = 5,
    Physiotherapy = 6,
    InjuryPrevention = 7,
    TransferNegotiator = 8,
    WageNegotiator = 9,
    Sponsorship = 10,
    Merchandise = 11,
    Conditioning = 12,
}
