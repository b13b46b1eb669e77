namespace Zor.World;

/// <summary>
/// Writes the data ids of the fifty best players. They decide an award of the first season, for which there are no statistics yet.
/// </summary>
public sealed class TopPlayersWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        var best = world.Players.OrderByDescending(p => p.Rating).ThenByDescending(p => p.Potential).ThenBy(p => p.Id).Take(50).ToList();
        File.WriteAllText(Path.Combine(folder, "FirstSeasonTop50"), "[" + string.Join(',', best.Select(p => p.DataId)) + "]\n");
        return [new("FirstSeasonTop50", best.Count)];
    }
}
