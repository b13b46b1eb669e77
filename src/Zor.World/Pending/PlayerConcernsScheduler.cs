/*
 * Holds one trigger for each of seven kinds of concern, on an object that the running game owns.
 * Process, the priority queue and the forced checks have empty bodies, so calling them changes no
 * trigger and no player.
 */
namespace Zor.World;

/// <summary>Decides when players think about what concerns them.</summary>
[Pending("Concerns: no check is ever made.")]
public sealed class PlayerConcernsScheduler
{
    /// <summary>
    /// Asks the game at each access, so a reference kept elsewhere may belong to an earlier game.
    /// </summary>
    public static PlayerConcernsScheduler Instance => Game.GetInstance().playerConcernsScheduler;

    public ConcernsTrigger concernsTriggerClubResults { get; } = new();

    public ConcernsTrigger concernsTriggerClubStatus { get; } = new();

    public ConcernsTrigger concernsTriggerColourCode { get; } = new();

    public ConcernsTrigger concernsTriggerContractWage { get; } = new();

    public ConcernsTrigger concernsTriggerGameTime { get; } = new();

    public ConcernsTrigger concernsTriggerPlayerForm { get; } = new();

    public ConcernsTrigger concernsTriggerSquadStatus { get; } = new();

    public void Process()
    {
    }

    public void AddToPriorityQueue(ConcernType type, short clubID)
    {
    }

    public void ForceConcernCheckForClubs(ConcernType type, List<short> clubIds)
    {
    }

    public void ForceFullConcernsCheckNow(ConcernType type)
    {
    }
}
