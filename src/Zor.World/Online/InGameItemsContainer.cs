namespace Zor.World;

/// <summary>What the shop sells for credits, by product.</summary>
public sealed class InGameItemsContainer
{
    public OrderedDictionary<string, ZorCash> Cash { get; set; } = [];

    public OrderedDictionary<string, ZorBoost> Boosts { get; set; } = [];

    /// <summary>What a store would sell for money.</summary>
    public OrderedDictionary<string, StoreProduct> Store { get; set; } = [];

    public OrderedDictionary<string, ZorBundle> Bundles { get; set; } = [];

    /// <summary>What a product brings and costs now, if it is sold.</summary>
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

    /// <summary>The smallest pack of boosts that is enough, or the largest.</summary>
    public string GetRecommendedBoostProduct(int boostsNeeded) =>
        Boosts.FirstOrDefault(pack => pack.Value.Boosts >= boostsNeeded, Boosts.Last()).Key;

    /// <summary>The pack to offer to a user whose club lacks money: of those that he can pay the largest that is enough, or else the largest.</summary>
    public (string ProductID, ZorCash Product)? GetRecommendedCashProduct(double amountNeeded)
    {
        var affordable = Cash.Reverse().Where(pack => pack.Value.Cost <= CustomerDataController.Credits).ToList();
        var (id, product) = affordable.FirstOrDefault(pack => pack.Value.Cash >= amountNeeded, affordable.FirstOrDefault());
        return product == null ? null : (id, product);
    }
}
