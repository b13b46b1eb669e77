namespace Zor.World;

/// <summary>A player's move between clubs, planned or completed.</summary>
public partial class TransferBase
{
    public eType Type { get; set; }

    public DateTime Date { get; set; }

    public int PlayerId { get; set; }

    /// <summary>The id of the club that gets the player; 0 for a release.</summary>
    public short ClubBidFromId { get; set; }

    /// <summary>The id of the club that he leaves; 0 for a player without a club.</summary>
    public short ClubBidToId { get; set; }

    public int Amount { get; set; }

    public bool IsUndisclosed { get; set; }
}
