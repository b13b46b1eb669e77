namespace Zor.World;

/// <summary>A sponsor whose name a competition before the season carries.</summary>
public sealed class PreSeasonSponsor
{
    public string PreSeasonSponsorName { get; set; } = "";

    public int imageID { get; set; }
}
