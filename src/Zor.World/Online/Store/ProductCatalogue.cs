namespace Zor.World;

/// <summary>The variants of one kind of products.</summary>
public sealed class ProductCatalogue
{
    /// <summary>The name of a <see cref="ProductType"/>.</summary>
    public string Type { get; set; } = "";

    public List<ProductVariant> Products { get; set; } = [];
}
