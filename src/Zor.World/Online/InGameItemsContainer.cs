namespace Zor.World;

/// <summary>What the shop sells for credits, by product.</summary>
public sealed class InGameItemsContainer
{
    public OrderedDictionary<string, ZorCash> Cash { get; set; } = [];

    public OrderedDictionary<string, ZorBoost> Boosts { get; set; } = [];

    /// <summary>What a store would sell for money.</summary>
    public OrderedDictionary<string, StoreProduct> Store { get; set; } = [];

    public OrderedDictionary<string, ZorBundle> Bundles { get; set; } = [];

    /// <summary>The bundle of this id at today's price; null when it is not sold.</summary>
    public ZorBundle? Find(string productID)
    {
        if (Boosts.TryGetValue(productID, out var pack))
            return new ZorBundle { Boosts = pack.Boosts, Cost = pack.Cost };
        if (
            productID.EndsWith(SpecialOffer.Ending, StringComparison.Ordinal)
            && SpecialOffer.Of(productID[..^SpecialOffer.Ending.Length]) is { } offer
        )
            return new ZorBundle
            {
                Boosts = offer.Bundle.Boosts,
                Cash = offer.Bundle.Cash,
                Cost = offer.Cost,
            };
        return Bundles.GetValueOrDefault(productID);
    }

    /// <summary>The smallest pack of boosts that is enough, or the smallest of all.</summary>
    public string GetRecommendedBoostItem(int boostsNeeded) =>
        Boosts.FirstOrDefault(pack => pack.Value.Boosts >= boostsNeeded, Boosts.First()).Key;

    /// <summary>The smallest pack of money that covers what the club lacks, or the smallest of all.</summary>
    public string GetRecommendedCashItem(double amountNeeded) =>
        Cash.FirstOrDefault(pack => Shop.GetCashAmount(pack.Value.Cash) >= amountNeeded, Cash.First()).Key;

    /// <summary>The largest pack of money that the user can pay, if it covers what the club lacks; null when there is none.</summary>
    public string? GetRecommendedCashProduct(double amountNeeded) =>
        Cash.LastOrDefault(pack =>
            CustomerDataController.HasEnoughCredits(pack.Value.Cost) && Shop.GetCashAmount(pack.Value.Cash) >= amountNeeded
        ).Key;
}
