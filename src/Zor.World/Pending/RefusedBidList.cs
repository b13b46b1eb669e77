namespace Zor.World;

/// <summary>The highest bids of the user's club that were turned down in this window.</summary>
[Pending("Bids: none is ever turned down.")]
public sealed class RefusedBidList
{
    public List<RefusedBid> BidsList { get; set; } = [];

    public RefusedBid? FindBidForPlayer(int playerId) => null;

    public void NewSeason() => BidsList.Clear();
}
