namespace Zor.World;

/// <summary>The concerns that other code refers to.</summary>
/// <remarks>Saves contain these numbers, so none may be used again for another concern. The next free one is 9.</remarks>
public enum ConcernType
{
    SquadStatus = 0,
    GameTime = 1,
    ContractWage = 2,
    ClubStatus = 3,
    ClubResults = 4,
    PlayerForm = 5,
    ManagerRelationship = 6,
    ColourCode = 7,
    PlayerPromise = 8,
}
