namespace Zor.World;

/// <summary>A country's badge and kits.</summary>
public sealed class ClubStoreItem
{
    public string ProductID { get; set; } = "";

    public bool OnSale { get; set; }
}
