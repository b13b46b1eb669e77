namespace Zor.World;

/// <summary>Which variant of a product is sold, where there are several.</summary>
public sealed class ProductVariantConfig
{
    public List<ProductCatalogue> ProductCatalogue { get; set; } = [];

    /// <summary>The variant that is sold: "A", "B", or anything else for the plain product.</summary>
    public string GetVariant(string productID, ProductType type) =>
        ProductCatalogue.Find(group => group.Type == type.ToString())?.Products.Find(product => product.ProductID == productID)?.Variant
        ?? "";
}
