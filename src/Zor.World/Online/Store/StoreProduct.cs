using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>What a store sells for money, and what is in it.</summary>
public sealed class StoreProduct
{
    [JsonConverter(typeof(JsonStringEnumConverter<ProductType>))]
    public ProductType Type { get; set; }

    public double Price { get; set; }

    public int Credits { get; set; }

    public int Boosts { get; set; }

    public int SaveSlots { get; set; }

    /// <summary>Ready-made looks of clubs, by their ids.</summary>
    public List<string> Looks { get; set; } = [];
}
