namespace Zor.World;

/// <summary>The concerns that only players of the user's club have, and what they remember of him.</summary>
public sealed class PlayerConcernsManagedClub
{
    public PlayerConcernPlayerFormExtra PlayerFormExtra { get; } = new();

    public PlayerConcernSquadStatusExtra ContractSquadStatusExtra { get; } = new();

    public PlayerConcernGameTime PlayerGameTime { get; } = new();

    public PlayerConcernManagerRelationship ManagerRelationship { get; } = new();

    /// <summary>Those that no rule asks for by name.</summary>
    public PlayerConcern[] Others { get; } = ConcernKinds.MakeUnnamed(onlyAtUserClub: true);

    /// <summary>Until when a concern rests, by its kind.</summary>
    public OrderedDictionary<int, DateTime> ConcernUnpauseDate { get; set; } = [];

    public List<EventMoraleModifier> MoraleModifiers { get; set; } = [];

    public PlayerMemory PlayerMemory { get; } = new();

    public List<IMoraleHandler> GetAll() =>
        [PlayerFormExtra, ContractSquadStatusExtra, PlayerGameTime, ManagerRelationship, .. Others, .. MoraleModifiers];

    /// <summary>What the concerns do to his morale together; memories count apart.</summary>
    public int GetMoraleEffect(PlayerData player) => GetAll().OfType<PlayerConcern>().Sum(concern => concern.GetMoraleEffect(player));

    /// <summary>The minimum date for a concern that was never put off.</summary>
    public DateTime GetConcernUnpauseDate(ConcernType type) => ConcernUnpauseDate.GetValueOrDefault((int)type);

    public void PauseConcernUntil(ConcernType type, DateTime until) => ConcernUnpauseDate[(int)type] = until;

    public void AddMoraleModifier(EventMoraleModifier modifier) => MoraleModifiers.Add(modifier);
}
