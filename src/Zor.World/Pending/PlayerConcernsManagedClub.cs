/*
 * Groups four concerns with the morale modifiers, the memory and the resting dates of one player.
 * PlayerConcernsManager.GetAllConcerns reads All and puts these concerns after the player's own.
 */
namespace Zor.World;

/// <summary>The concerns that only players of the user's club have.</summary>
[Pending("Concerns: nobody is concerned at the user's club.")]
public sealed class PlayerConcernsManagedClub
{
    /// <summary>
    /// The number caps the level: with 3, IncreaseConcern climbs from 0 to 3 and stays there.
    /// </summary>
    public PlayerConcern PlayerFormExtra { get; } = new(ConcernType.PlayerForm, 3);
    public PlayerConcern ContractSquadStatusExtra { get; } = new(ConcernType.SquadStatus, 1);
    public PlayerConcern PlayerGameTime { get; } = new(ConcernType.GameTime, 3);
    public PlayerConcern ManagerRelationship { get; } = new(ConcernType.ManagerRelationship, 1);

    public List<EventMoraleModifier> MoraleModifiers { get; set; } = [];

    public PlayerMemory PlayerMemory { get; } = new();

    /// <summary>Until when a concern rests, by its kind.</summary>
    public OrderedDictionary<int, DateTime> ConcernUnpauseDate { get; set; } = [];

    /// <summary>
    /// A concern added above must be listed here too, or GetAllConcerns will miss it.
    /// </summary>
    public IEnumerable<IMoraleHandler> All => [PlayerFormExtra, ContractSquadStatusExtra, PlayerGameTime, ManagerRelationship];

    public void PauseConcernUntil(ConcernType type, DateTime until) => DebugZor.Log($"Concern {type} paused until {until:d}.");
}
