namespace Zor.World;

/// <summary>The bids of clubs that compete for one of the user's players.</summary>
[Pending("The transfer market: nobody competes.")]
public sealed class PlayerAuction
{
    public List<TransferBid> Bids { get; } = [];

    public void CreateInterestedUnmanagedClubsForPlayer(PlayerData playerData)
    {
    }
}
