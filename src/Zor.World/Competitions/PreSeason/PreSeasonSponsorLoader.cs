using System.Text.Json;

namespace Zor.World;

/// <summary>Reads the sponsors of competitions before the season.</summary>
public sealed class PreSeasonSponsorLoader
{
    private const string AssetName = "PreSeasonSponsors";

    public PreSeasonSponsorsCollection sponsorCollection { get; private set; } = new();

    public PreSeasonSponsorsCollection LoadSponsors()
    {
        string text = Assets.Text(AssetName) ?? throw new WorldDataException(AssetName, "is missing");
        sponsorCollection = JsonSerializer.Deserialize<PreSeasonSponsorsCollection>(text) ?? new PreSeasonSponsorsCollection();
        return sponsorCollection.Sponsors.Length > 0 ? sponsorCollection : throw new WorldDataException(AssetName, "names no sponsor");
    }
}
