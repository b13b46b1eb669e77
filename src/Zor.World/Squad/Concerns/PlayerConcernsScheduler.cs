namespace Zor.World;

/// <summary>
/// Decides when players' concerns are worked out again: some after a match, some once a year, and hardly ever for all players on one day.
/// </summary>
public sealed class PlayerConcernsScheduler
{
    /// <summary>The triggers in the order in which they run.</summary>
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

    /// <summary>The triggers of concerns without a property of their own.</summary>
    public ConcernsTrigger[] Others { get; } = [.. ConcernKinds.Unnamed.Select(concern => new ConcernsTrigger(concern))];

    /// <summary>Runs the checks of one day.</summary>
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

    /// <summary>Checks the players of some clubs now. Their regular turn comes as well.</summary>
    public void ForceConcernCheckForClubs(ConcernType type, List<short> clubIDs) => clubIDs.ForEach(triggers[type].RunConcernChecks);

    /// <summary>Checks the players of all clubs now.</summary>
    public void ForceFullConcernsCheckNow(ConcernType type) => triggers[type].ForceConcernsCheck();

    /// <summary>Checks the user's players after a match for all concerns that it may have changed.</summary>
    public void AskAfterMatch(short clubID)
    {
        foreach (var trigger in triggers.Values.Where(trigger => trigger.AfterMatch))
            trigger.AddToPriorityQueue(clubID, default);
    }

    /// <summary>Checks the players of a club on the next day, or on a given later one.</summary>
    public void AddToPriorityQueue(ConcernType type, short clubID, DateTime runDate = default)
    {
        if (!triggers.TryGetValue(type, out var trigger))
            throw new ArgumentException($"PlayerConcernsManager.AddToPriorityQueue() does not support {type}");
        trigger.AddToPriorityQueue(clubID, runDate);
    }
}
