namespace Zor.World;

/// <summary>Decides when players think about what concerns them: some after a match, some once a year, and hardly ever all on one day.</summary>
public sealed class PlayerConcernsScheduler
{
    /// <summary>In the order in which they are gone through.</summary>
    private readonly OrderedDictionary<ConcernType, ConcernsTrigger> triggers;

    public PlayerConcernsScheduler()
    {
        List<ConcernsTrigger> inOrder =
        [
            concernsTriggerSquadStatus,
            concernsTriggerGameTime,
            concernsTriggerClubStatus,
            concernsTriggerContractWage,
            concernsTriggerClubResults,
            concernsTriggerPlayerForm,
            concernsTriggerColourCode,
            new ConcernsTriggerManagerRelationship(),
            .. Others,
        ];
        triggers = new(inOrder.Select(trigger => KeyValuePair.Create(trigger.PlayerConcernType, trigger)));
    }

    public static PlayerConcernsScheduler Instance => Game.GetInstance().playerConcernsScheduler;

    public ConcernsTriggerSquadStatus concernsTriggerSquadStatus { get; } = new();

    public ConcernsTriggerGameTime concernsTriggerGameTime { get; } = new();

    public ConcernsTriggerClubStatus concernsTriggerClubStatus { get; } = new();

    public ConcernsTriggerContractWage concernsTriggerContractWage { get; } = new();

    public ConcernsTriggerClubResults concernsTriggerClubResults { get; } = new();

    public ConcernsTriggerPlayerForm concernsTriggerPlayerForm { get; } = new();

    public ConcernsTriggerColourCode concernsTriggerColourCode { get; } = new();

    /// <summary>Those of the concerns that no rule asks for by name.</summary>
    public ConcernsTrigger[] Others { get; } = [.. ConcernKinds.Unnamed.Select(concern => new ConcernsTrigger(concern))];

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

    /// <summary>After a match of the user's his players think about all that may have changed with it.</summary>
    public void AskAfterMatch(short clubID)
    {
        foreach (var trigger in triggers.Values.Where(trigger => trigger.AfterMatch))
            trigger.AddToPriorityQueue(clubID, default);
    }

    /// <summary>Asks the players of a club on the next day, or on a later one.</summary>
    public void AddToPriorityQueue(ConcernType type, short clubID, DateTime runDate = default)
    {
        if (!triggers.TryGetValue(type, out var trigger))
            throw new ArgumentException($"PlayerConcernsManager.AddToPriorityQueue() does not support {type}");
        trigger.AddToPriorityQueue(clubID, runDate);
    }
}
