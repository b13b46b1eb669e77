namespace Zor.World;

/// <summary>The variant of one product.</summary>
public sealed class ProductVariant
{
    public string ProductID { get; set; } = "";

    public string Variant { get; set; } = "";
}
