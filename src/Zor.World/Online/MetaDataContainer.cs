using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>The account's rewards and prices.</summary>
public sealed class MetaDataContainer
{
    public InGameItemsContainer InGameItems { get; set; } = new();

    /// <summary>The calendar's rewards, by the number of days in a month on which the user was here.</summary>
    [JsonPropertyName("DailyLoginRewards")]
    public OrderedDictionary<string, DailyLoginRewardsContents> DailyLoginRewardsDict { get; set; } = [];

    public int HoursBetweenFreePacks { get; set; } = 4;

    public List<FreePack> FreePacks { get; set; } = [];

    /// <summary>The packs that the user can get for watching an advert.</summary>
    public List<FreePack> AdvertPacks { get; set; } = [];

    /// <summary>By how much the offer of the day is cheaper.</summary>
    public int DailyOfferPercent { get; set; }

    /// <summary>Credits for predicting a match day correctly.</summary>
    public int PredictionPrize { get; set; }

    /// <summary>Credits for an objective of the board.</summary>
    public int ObjectiveCredits { get; set; }

    /// <summary>Rewards that are given once, by their codes.</summary>
    public Dictionary<string, DailyLoginRewardsContents> InGameRewards { get; set; } = [];
}
