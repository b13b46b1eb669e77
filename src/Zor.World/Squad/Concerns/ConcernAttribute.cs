namespace Zor.World;

/// <summary>Makes a class one of the things about which players are glad or unhappy; nothing else has to know of it.</summary>
/// <param name="type">Stands in saves. A concern that no other rule asks for needs no name there, only the next free number.</param>
/// <remarks>
/// A save keeps how strongly players feel and until when a concern rests. One that remembers more gets a property beside the others
/// in <see cref="PlayerConcernsManager"/> or <see cref="PlayerConcernsManagedClub"/>, and rows in the save's layouts.
/// </remarks>
[AttributeUsage(AttributeTargets.Class)]
public sealed class ConcernAttribute(ConcernType type) : Attribute
{
    public ConcernType Type => type;

    /// <summary>Whether only the players of the user's club think about it.</summary>
    public bool OnlyAtUserClub { get; init; }

    /// <summary>How often everybody is asked; 0 when the calendar does not ask.</summary>
    public int RunEveryNDays { get; init; }

    /// <summary>Whether the user's players are asked on the day after each of his matches.</summary>
    public bool AfterMatch { get; init; }
}
