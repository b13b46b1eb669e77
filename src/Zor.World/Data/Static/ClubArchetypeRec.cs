using SQLite;

namespace Zor.World;

/// <summary>The character of a club.</summary>
public sealed class ClubArchetypeRec
{
    [PrimaryKey]
    public int ClubDataId { get; set; }

    /// <summary>A value of <see cref="ClubArchetype"/>.</summary>
    public int ArchetypeId { get; set; }

    /// <summary>For the people who write the table; the game does not read it.</summary>
    public string ClubName { get; set; } = "";
}
