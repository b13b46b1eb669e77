namespace Zor.World;

/// <summary>A bid that a club has turned down; a lower one need not be tried.</summary>
public sealed class RefusedBid
{
    public int PlayerId { get; set; }

    public int Amount { get; set; }

    public DateTime date { get; set; }
}
