namespace Zor.World;

/// <summary>A bid that a club has rejected. A lower one has no chance either.</summary>
public sealed class RefusedBid
{
    public int PlayerId { get; set; }

    public int Amount { get; set; }

    public DateTime date { get; set; }
}
