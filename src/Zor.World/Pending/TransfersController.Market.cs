namespace Zor.World;

public partial class TransfersController
{
    /// <summary>Nobody sells before there is a market.</summary>
    public int TryBuyAPlayer(Club biddingClubData, PlayerPosition playerPosition) => 0;
}
