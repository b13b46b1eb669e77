namespace Zor.World;

/// <summary>The templates of messages, as far as rules name them.</summary>
public enum MessageID
{
    None = 0,
    Unmanaged_Transfer_Bid_Rejected = 81,
}
