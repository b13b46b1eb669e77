namespace Zor.World;

public partial class TransfersController
{
    private const int LeastBid = 1000;

    /// <summary>Rounds a fee; higher fees are rounded more. A fee exactly between two steps goes to the even one.</summary>
    public static int RoundedBidAmount(float bidAmount) =>
        Math.Max(MonetaryHelpers.toNearest(bidAmount, RoundedBidStepSize(bidAmount)), LeastBid);

    /// <summary>By how much a bid must be raised at least. Higher bids have larger steps.</summary>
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
