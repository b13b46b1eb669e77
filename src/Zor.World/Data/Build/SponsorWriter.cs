namespace Zor.World;

/// <summary>Writes the sponsors after whom summer tournaments are named.</summary>
public sealed class SponsorWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder) =>
        [
            PackWriter.Write(
                folder,
                "PreSeasonSponsors",
                ("Sponsors", world.Sponsors.Select((name, i) => new { PreSeasonSponsorName = name, imageID = i + 1 }))
            ),
        ];
}
