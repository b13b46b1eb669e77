/*
 * Pins the limits at which wage offers, repeated bids and asking prices change their answer. The
 * wage cases need only a ContractInfo, while the refused-bid case moves the game date held by the
 * PlainWorld. xUnit builds a new instance, and so a new world, for each case and disposes it
 * afterwards. Sharing the ProcessWide collection keeps these tests from running in parallel with
 * others in it.
 */
namespace Zor.World.Tests;

/// <summary>How players and clubs answer offers of money.</summary>
[Collection(ProcessWide.Name)]
public sealed class ContractTalksTests : IDisposable
{
    private readonly PlainWorld world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Exactly half the demand still insults; 501 of 1000 is merely too low.
    /// </summary>
    [Theory]
    [InlineData(500, false, eContractRejectReason.Insulted)]
    [InlineData(501, false, eContractRejectReason.Wages)]
    [InlineData(1000, false, eContractRejectReason.Accepted)]
    // A player who wants to leave stays only for twice his demand.
    [InlineData(1500, true, eContractRejectReason.Wages)]
    [InlineData(2000, true, eContractRejectReason.Accepted)]
    public void AnOfferIsMeasuredByTheDemand(int wage, bool wantsAway, eContractRejectReason answer) =>
        Assert.Equal(answer, new ContractInfo { DemandedWages = 1000, Wage = wage }.WillAcceptWage(wantsAway));

    /// <summary>
    /// Insult is judged before patience, and a met demand is accepted even after nine offers.
    /// </summary>
    [Theory]
    [InlineData(999, 3, eContractRejectReason.Wages)]
    [InlineData(999, 4, eContractRejectReason.Negotiations)]
    [InlineData(500, 4, eContractRejectReason.Insulted)]
    [InlineData(1000, 9, eContractRejectReason.Accepted)]
    public void PatienceEnds(int wage, short offers, eContractRejectReason answer)
    {
        var terms = new ContractInfo
        {
            DemandedWages = 1000,
            Wage = wage,
            NegotiationCount = offers,
        };
        terms.ConsiderWage();
        Assert.Equal(answer, terms.RejectionReason);
    }

    [Fact]
    public void AfterARefusalOnlyATenthMoreIsWorthATry()
    {
        var refused = new RefusedBidList();
        refused.Add(7, 10_000_000);
        world.Game.CurrentDate = PlainWorld.Start.AddDays(3);
        // A lower refusal three days later must neither add a second entry nor change the first
        // one's amount or date.
        refused.Add(7, 9_000_000);
        Assert.Equal((10_000_000, PlainWorld.Start), (refused.BidsList[0].Amount, Assert.Single(refused.BidsList).date));
        // The bar is inclusive: 10,000,000 plus a tenth is 11,000,000. Zero passes despite being
        // lower, and 8 has no refusal recorded.
        Assert.Equal(
            [false, true, true, true],
            new[]
            {
                refused.ShouldAllowBid(7, 10_999_999),
                refused.ShouldAllowBid(7, 11_000_000),
                refused.ShouldAllowBid(7, 0),
                refused.ShouldAllowBid(8, 1),
            }
        );
    }

    [Fact]
    public void TheWishOfAClubIsARoundSumAndAlwaysTheSame()
    {
        float wish = TransferBid.GenerateRequiredBid(100_000);
        Assert.InRange(wish, 110_000, 120_000);
        // With the range above, only 110,000 or 120,000 can pass.
        Assert.Equal(0, wish % 10_000);
        Assert.Equal(wish, TransferBid.GenerateRequiredBid(100_000));
        Assert.Equal(1000, TransferBid.GenerateRequiredBid(0));
    }

    [Fact]
    public void OnlySomeStatesHaveNames()
    {
        Assert.Equal("LoanBidAccepted", TransferEnum.ProcessedString(eBidStatus.LoanBidAccepted));
        // A state without a name throws instead of yielding a fallback text.
        Assert.Throws<ArgumentOutOfRangeException>(() => TransferEnum.ProcessedString(eBidStatus.LoanBidRejectedPlayerBlacklisted));
    }
}
