namespace Zor.World;

/// <summary>A player's move between clubs, planned or done.</summary>
public partial class TransferBase
{
    public eType Type { get; set; }

    public DateTime Date { get; set; }

    public int PlayerId { get; set; }

    /// <summary>The club that takes the player; 0 for a release.</summary>
    public short ClubBidFromId { get; set; }

    /// <summary>The club that gives him up; 0 for a free agent.</summary>
    public short ClubBidToId { get; set; }

    public int Amount { get; set; }

    public bool IsUndisclosed { get; set; }
}
