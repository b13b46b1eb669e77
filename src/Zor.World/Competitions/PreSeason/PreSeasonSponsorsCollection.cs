namespace Zor.World;

/// <summary>The sponsors of competitions before the season.</summary>
public sealed class PreSeasonSponsorsCollection
{
    public PreSeasonSponsor[] Sponsors { get; set; } = [];
}
