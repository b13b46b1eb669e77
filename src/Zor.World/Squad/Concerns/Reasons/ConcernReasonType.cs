namespace Zor.World;

/// <summary>The reasons that a concern can have.</summary>
public enum ConcernReasonType
{
    Null = 0,
    SquadStatusNotNeeded = 1,
    SquadStatusTransferListed = 2,
    SquadStatusLowForAge = 3,
    SquadStatusBelowExpected = 4,
    GameTimeHighForSquadStatus = 5,
    GameTimeLowForSquadStatus = 6,
    ClubStatusTooLow = 7,
    ContractWage = 8,
    ClubResults = 9,
    PlayerForm = 10,
    ColourCode = 11,
    ManagerFallOut = 12,
    MultipleBrokenPromises = 13,
    SquadStatusPromiseBroken = 14,
    GameTimePromiseBroken = 15,
    ClubStatusPromiseBroken = 16,
    TransferRequestPromiseBroken = 17,
    ContractWagePromiseBroken = 18,
}
