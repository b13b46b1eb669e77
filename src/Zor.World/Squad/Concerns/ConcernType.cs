namespace Zor.World;

/// <summary>What a player can be concerned about, as far as other rules ask for it.</summary>
/// <remarks>The numbers stand in saves. 9 is free for the next concern, then 10 and so on; a number that a save knows is never given again.</remarks>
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
