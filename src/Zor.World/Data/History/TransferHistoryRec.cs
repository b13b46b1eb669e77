using SQLite;

namespace Zor.World;

/// <summary>A move with the names that people and clubs had then.</summary>
public sealed class TransferHistoryRec
{
    public const int Undisclosed = int.MaxValue;

    [PrimaryKey]
    [AutoIncrement]
    public int Id { get; set; }

    /// <summary>A value of <see cref="eType"/>.</summary>
    public int TransferType { get; set; }

    [Indexed]
    public string SeasonId { get; set; } = "";

    [Indexed]
    public DateTime Date { get; set; }

    [Indexed]
    public int PlayerId { get; set; }

    /// <summary>The association of the club that he left. <see cref="Undisclosed"/> marks a move whose fee is secret.</summary>
    public int FromAssociationId { get; set; }

    public int FromLeagueId { get; set; }

    [Indexed]
    public short FromClubId { get; set; }

    public string FromClubName { get; set; } = "";

    public string FromLeagueName { get; set; } = "";

    public string FromAssociationName { get; set; } = "";

    public int ToAssociationId { get; set; }

    public int ToLeagueId { get; set; }

    [Indexed]
    public short ToClubId { get; set; }

    public string ToClubName { get; set; } = "";

    public string ToLeagueName { get; set; } = "";

    public string ToAssociationName { get; set; } = "";

    public string PlayerName { get; set; } = "";

    public int PlayerRating { get; set; }

    /// <summary>A value of <see cref="ePlayerPosition"/>.</summary>
    public int PlayerPosition { get; set; }

    public int PlayerAge { get; set; }

    public int Amount { get; set; }

    public short TransferTierOld { get; set; }

    public short TransferTierNew { get; set; }
}
