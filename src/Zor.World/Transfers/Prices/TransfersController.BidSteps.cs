namespace Zor.World;

public partial class TransfersController
{
    private const int LeastBid = 1000;

    /// <summary>Fees are round sums, the rounder the higher they are; halves go to the even step.</summary>
    public static int RoundedBidAmount(float bidAmount) =>
        Math.Max(MonetaryHelpers.toNearest(bidAmount, RoundedBidStepSize(bidAmount)), LeastBid);

    /// <summary>By how much a bid is raised at least; dearer players have larger steps.</summary>
    public static int RoundedBidStepSize(float bidAmount) =>
        bidAmount switch
        {
            <= 100_000 => 1000,
            <= 1_000_000 => 10_000,
            <= 5_000_000 => 100_000,
            _ => 1_000_000,
        };

    public static int RoundedBidSteps(float bidAmount, int howMany) => howMany * RoundedBidStepSize(bidAmount);
}
