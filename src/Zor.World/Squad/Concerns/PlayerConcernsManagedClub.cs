namespace Zor.World;

/// <summary>The concerns that only players of the user's club have, and what these players remember of him.</summary>
public sealed class PlayerConcernsManagedClub
{
    public PlayerConcernPlayerFormExtra PlayerFormExtra { get; } = new();

    public PlayerConcernSquadStatusExtra ContractSquadStatusExtra { get; } = new();

    public PlayerConcernGameTime PlayerGameTime { get; } = new();

    public PlayerConcernManagerRelationship ManagerRelationship { get; } = new();

    /// <summary>The concerns without a property of their own.</summary>
    public PlayerConcern[] Others { get; } = ConcernKinds.MakeUnnamed(onlyAtUserClub: true);

    /// <summary>Until when a concern is paused, by its number.</summary>
    public OrderedDictionary<int, DateTime> ConcernUnpauseDate { get; set; } = [];

    public List<EventMoraleModifier> MoraleModifiers { get; set; } = [];

    public PlayerMemory PlayerMemory { get; } = new();

    public List<IMoraleHandler> GetAll() =>
        [PlayerFormExtra, ContractSquadStatusExtra, PlayerGameTime, ManagerRelationship, .. Others, .. MoraleModifiers];

    /// <summary>The total effect of these concerns on his morale, without that of memories.</summary>
    public int GetMoraleEffect(PlayerData player) => GetAll().OfType<PlayerConcern>().Sum(concern => concern.GetMoraleEffect(player));

    /// <summary>Until when a concern is paused; the minimum date if it never was.</summary>
    public DateTime GetConcernUnpauseDate(ConcernType type) => ConcernUnpauseDate.GetValueOrDefault((int)type);

    public void PauseConcernUntil(ConcernType type, DateTime until) => ConcernUnpauseDate[(int)type] = until;

    public void AddMoraleModifier(EventMoraleModifier modifier) => MoraleModifiers.Add(modifier);
}
