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

    /// <summary>The smallest pack of boosts that is enough, or the largest.</summary>
    public string GetRecommendedBoostProduct(int boostsNeeded) =>
        Boosts.FirstOrDefault(pack => pack.Value.Boosts >= boostsNeeded, Boosts.Last()).Key;

    /// <summary>The smallest pack of money that covers what the club lacks and that the user can pay; null when there is none.</summary>
    public string? GetRecommendedCashProduct(double amountNeeded) =>
        Cash.FirstOrDefault(pack =>
            CustomerDataController.HasEnoughCredits(pack.Value.Cost) && Shop.GetCashAmount(pack.Value.Cash) >= amountNeeded
        ).Key;
}
