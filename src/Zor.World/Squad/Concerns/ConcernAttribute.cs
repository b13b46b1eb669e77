namespace Zor.World;

/// <summary>
/// Marks a class as a concern: something about which players can be glad or unhappy. Nothing else has to be changed for a new class.
/// </summary>
/// <param name="type">
/// The number of the concern in saves. If no other code refers to the concern, the enumeration needs no name for it: the next free number
/// is enough.
/// </param>
/// <remarks>
/// For each concern a save keeps its level and until when it is paused. A concern with more data needs a property of its own in <see
/// cref="PlayerConcernsManager"/> or <see cref="PlayerConcernsManagedClub"/>, and rows in the layouts of saves.
/// </remarks>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ConcernAttribute(ConcernType type) : Attribute
{
    public ConcernType Type => type;

    /// <summary>Whether only players of the user's club have this concern.</summary>
    public bool OnlyAtUserClub { get; init; }

    /// <summary>After how many days all players are checked again; 0 when no regular check is needed.</summary>
    public int RunEveryNDays { get; init; }

    /// <summary>Whether the user's players are checked on the day after each of their matches.</summary>
    public bool AfterMatch { get; init; }
}
