using Zor.World.Tests;

[assembly: AssemblyFixture(typeof(RealWorld))]

namespace Zor.World.Tests;

/// <summary>The repository's own world, built once for all tests; they load it and don't change its files.</summary>
public sealed class RealWorld : IDisposable
{
    private static readonly string[] FewCountries = ["ENG", "NED"];

    private readonly Lazy<(string All, string Few)> files = new(Write);

    public string Files => files.Value.All;

    /// <summary>The same world with the players of two countries alone, so that careers begin sooner.</summary>
    public string FilesOfFew => files.Value.Few;

    public void Dispose()
    {
        if (files.IsValueCreated)
            Directory.Delete(Path.GetDirectoryName(files.Value.All)!, recursive: true);
    }

    private static (string All, string Few) Write()
    {
        string folder = Directory.CreateTempSubdirectory("zor24-real-").FullName;
        string all = Path.Combine(folder, "all"),
            few = Path.Combine(folder, "few");
        var world = WorldBuilder.Draw(WorldFolders.Sources!);
        WorldBuilder.Write(world, all);
        WorldBuilder.Write(world, few);
        // Only the players are written again: the tables of the transfer market come from the squads of all countries.
        world.Players.RemoveAll(player => !IsKept(player.Club) && !IsKept(player.LoanClub));
        var kept = world.Players.ToHashSet();
        world.NationalTeams.ForEach(team => team.Players.RemoveAll(player => !kept.Contains(player)));
        foreach (var people in new IWorldFile[] { new DataFileWriter(), new DefaultPackWriter() })
            _ = people.Write(world, few).ToList();
        return (all, few);
    }

    private static bool IsKept(SourceClub? club) => club != null && FewCountries.Contains(club.Country.Code);
}
