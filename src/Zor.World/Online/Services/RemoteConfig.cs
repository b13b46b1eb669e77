using System.Text.Json.Nodes;

namespace Zor.World;

/// <summary>What the services beside the game are told to do, without a new version of the game.</summary>
public sealed class RemoteConfig
{
    private const string Asset = "RemoteConfigJson";

    public AdGlobalSettingsContainer AdGlobalSettings { get; set; } = new();

    public PromotionData PromotionObject { get; set; } = new();

    public RemoteModalData SaleModalObject { get; set; } = new();

    public RemoteModalData SpecialOfferModalObject { get; set; } = new();

    public RemoteModalData VIPModalObject { get; set; } = new();

    public RemoteModalData DiscordModalObject { get; set; } = new();

    /// <summary>After how many of a hundred purchases the next larger product is offered.</summary>
    public int UpSellOccurenceRate { get; set; }

    public ProductVariantConfig ProductVariantConfig { get; set; } = new();

    /// <summary>The values of the game, and over them those of a file in the user's folder, if he has put one there.</summary>
    public static RemoteConfig Fetch(string file)
    {
        if (!Path.Exists(file))
            return TuningFile.Read<RemoteConfig>(Asset);
        try
        {
            var values = JsonNode.Parse(Assets.Text(Asset) ?? "{}")!.AsObject();
            foreach (var (key, value) in StrictJson.Parse(file))
                values[key] = value?.DeepClone();
            return StrictJson.Read<RemoteConfig>(values);
        }
        // The user writes it by hand, and nothing that he writes there may keep the game from opening.
        catch (Exception fault) when (fault is not OutOfMemoryException)
        {
            DamagedFiles.PutAside(file, "practice-file-damaged", fault.Message);
            return TuningFile.Read<RemoteConfig>(Asset);
        }
    }
}
