namespace Zor.World;

/// <summary>What the list of slots shows about a career without opening it.</summary>
public sealed class SaveMetadata
{
    /// <summary>The name of the user's club.</summary>
    public string Name { get; set; } = "";

    public string ClubBadge { get; set; } = "";

    public DateTime GameDate { get; set; }

    /// <summary>When it was saved, in the user's local time.</summary>
    public DateTime SaveDate { get; set; }

    /// <summary>The version of the game that wrote the save.</summary>
    public string BuildVersion { get; set; } = "";

    /// <summary>The career's id, which never changes.</summary>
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
