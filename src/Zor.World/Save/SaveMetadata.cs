namespace Zor.World;

/// <summary>What the list of slots shows about a career without opening it.</summary>
public sealed class SaveMetadata
{
    /// <summary>The user's club.</summary>
    public string Name { get; set; } = "";

    public string ClubBadge { get; set; } = "";

    public DateTime GameDate { get; set; }

    /// <summary>The user's own time.</summary>
    public DateTime SaveDate { get; set; }

    /// <summary>The game's version that wrote the save.</summary>
    public string BuildVersion { get; set; } = "";

    /// <summary>Stays the same for the whole career.</summary>
    public string SaveUID { get; set; } = "";

    public long Balance { get; set; }

    public short LeaguePosition { get; set; }

    public short ClubID { get; set; }

    public short ClubDataID { get; set; }

    /// <summary>The data pack with which the career began.</summary>
    public int DataPackID { get; set; }

    /// <summary>Whether the user made the club himself.</summary>
    public bool CreateAClubSave { get; set; }
}
