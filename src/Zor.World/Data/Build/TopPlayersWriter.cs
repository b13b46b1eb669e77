namespace Zor.World;

/// <summary>Writes the data ids of the fifty best players, who decide a first season's award before there are any figures.</summary>
public sealed class TopPlayersWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        var best = world.Players.OrderByDescending(p => p.Rating).ThenByDescending(p => p.Potential).ThenBy(p => p.Id).Take(50).ToList();
        File.WriteAllText(Path.Combine(folder, "FirstSeasonTop50"), "[" + string.Join(',', best.Select(p => p.DataId)) + "]\n");
        return [new("FirstSeasonTop50", best.Count)];
    }
}
