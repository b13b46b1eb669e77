using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>What the account gives and asks for.</summary>
public sealed class MetaDataContainer
{
    public InGameItemsContainer InGameItems { get; set; } = new();

    /// <summary>By the number of days in a month.</summary>
    [JsonPropertyName("DailyLoginRewards")]
    public OrderedDictionary<string, DailyLoginRewardsContents> DailyLoginRewardsDict { get; set; } = [];

    public int HoursBetweenFreePacks { get; set; } = 4;

    public List<FreePack> FreePacks { get; set; } = [];

    /// <summary>Rewards that are given once, by their codes.</summary>
    public Dictionary<string, DailyLoginRewardsContents> InGameRewards { get; set; } = [];
}
