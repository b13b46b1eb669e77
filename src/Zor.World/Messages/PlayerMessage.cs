namespace Zor.World;

/// <summary>What a message says about a player.</summary>
public sealed class PlayerMessage
{
    public int PlayerId { get; set; }

    public short ClubID { get; set; }

    public short ClubID2 { get; set; }

    public float Value { get; set; }

    public bool IsConcernType { get; set; }

    public bool IsEventType { get; set; }

    public int EventID { get; set; }

    public short ClubFromID { get; set; }

    public short ClubToID { get; set; }
}
