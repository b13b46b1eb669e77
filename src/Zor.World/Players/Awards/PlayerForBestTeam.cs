namespace Zor.World;

/// <summary>A player of a best eleven.</summary>
public sealed class PlayerForBestTeam
{
    public int playerId { get; set; }

    public float playerAvg { get; set; }

    public short clubId { get; set; }

    public int goals { get; set; }
}
