namespace Zor.World;

public partial class TransfersController
{
    private const int LeastBid = 1000;

    public ClubTransferTierBoostList Boosts { get; set; } = new();

    public PlayerIdList FreeAgents => UnattachedPlayerManager.freeAgentManager.AvailablePlayersList;

    /// <summary>Fees are round sums, the rounder the higher they are; halves go to the even step.</summary>
    public static int RoundedBidAmount(float bidAmount)
    {
        int step = bidAmount <= 1_000_000 ? 10_000 : bidAmount <= 5_000_000 ? 100_000 : 1_000_000;
        return Math.Max(MonetaryHelpers.toNearest(bidAmount, step), LeastBid);
    }

    /// <summary>By how much a bid is raised in so many steps; dearer players have larger ones.</summary>
    public static int RoundedBidSteps(float amount, int howMany) => howMany * amount switch
    {
        <= 100_000 => 1000,
        <= 1_000_000 => 10_000,
        <= 5_000_000 => 100_000,
        _ => 1_000_000,
    };
}
