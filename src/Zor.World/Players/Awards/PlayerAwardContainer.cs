namespace Zor.World;

/// <summary>An award as screens show it.</summary>
public sealed class PlayerAwardContainer
{
    public int playerId { get; set; }

    public short clubId { get; set; }

    public AwardType awardType { get; set; }

    public int month { get; set; }

    public string seasonID { get; set; } = "";

    public int compType { get; set; }

    public int compId { get; set; }
}
