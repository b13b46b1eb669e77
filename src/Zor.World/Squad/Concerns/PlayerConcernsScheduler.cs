namespace Zor.World;

/// <summary>Decides when players think about what concerns them: some after a match, some once a year, and hardly ever all on one day.</summary>
public sealed class PlayerConcernsScheduler
{
    /// <summary>In the order in which they are gone through.</summary>
    private readonly OrderedDictionary<ConcernType, ConcernsTrigger> triggers;

    public PlayerConcernsScheduler() =>
        triggers = new()
        {
            [ConcernType.SquadStatus] = concernsTriggerSquadStatus,
            [ConcernType.GameTime] = concernsTriggerGameTime,
            [ConcernType.ClubStatus] = concernsTriggerClubStatus,
            [ConcernType.ContractWage] = concernsTriggerContractWage,
            [ConcernType.ClubResults] = concernsTriggerClubResults,
            [ConcernType.PlayerForm] = concernsTriggerPlayerForm,
            [ConcernType.ColourCode] = concernsTriggerColourCode,
            [ConcernType.ManagerRelationship] = new ConcernsTriggerManagerRelationship(),
        };

    public static PlayerConcernsScheduler Instance => Game.GetInstance().playerConcernsScheduler;

    public ConcernsTriggerSquadStatus concernsTriggerSquadStatus { get; } = new();

    public ConcernsTriggerGameTime concernsTriggerGameTime { get; } = new();

    public ConcernsTriggerClubStatus concernsTriggerClubStatus { get; } = new();

    public ConcernsTriggerContractWage concernsTriggerContractWage { get; } = new();

    public ConcernsTriggerClubResults concernsTriggerClubResults { get; } = new();

    public ConcernsTriggerPlayerForm concernsTriggerPlayerForm { get; } = new();

    public ConcernsTriggerColourCode concernsTriggerColourCode { get; } = new();

    /// <summary>A day's checks.</summary>
    public void Process()
    {
        foreach (var trigger in triggers.Values)
            trigger.IfTriggerPointThenProcess();
        foreach (var trigger in triggers.Values)
        {
            trigger.ProcessPriorityQueue();
            trigger.ProcessQueue();
        }
    }

    /// <summary>Asks the players of some clubs now, whose turn comes all the same.</summary>
    public void ForceConcernCheckForClubs(ConcernType type, List<short> clubIDs) => clubIDs.ForEach(triggers[type].RunConcernChecks);

    /// <summary>Asks everybody now.</summary>
    public void ForceFullConcernsCheckNow(ConcernType type) => triggers[type].ForceConcernsCheck();

    /// <summary>Asks the players of a club on the next day, or on a later one.</summary>
    public void AddToPriorityQueue(ConcernType type, short clubID, DateTime runDate = default)
    {
        if (!triggers.TryGetValue(type, out var trigger))
            throw new ArgumentException($"PlayerConcernsManager.AddToPriorityQueue() does not support {type}");
        trigger.AddToPriorityQueue(clubID, runDate);
    }
}
