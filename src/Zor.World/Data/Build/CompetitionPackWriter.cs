namespace Zor.World;

/// <summary>Writes the two packs that name leagues, cups and grounds, in place of built-in names such as "England League 1".</summary>
public sealed class CompetitionPackWriter : IWorldFile
{
    public IEnumerable<BuiltFile> Write(WorldSource world, string folder)
    {
        var cups = world
            .Cups.Select(c => new { ID = c.Id, c.Name })
            .Concat(world.Competitions.Select(c => new { ID = c.PackId, c.Name }))
            .Concat(InternationalHonoursDraw.Cups.Select(c => new { ID = c.Id, c.Name }))
            .ToList();
        foreach (string name in new[] { "dfl_global_datapack", "dfl_datapack" })
            yield return PackWriter.Write(
                folder,
                name,
                ("LeagueData", world.Leagues.Select(l => new { ID = l.Id, l.Name })),
                ("CupData", cups),
                ("StadiumData", world.Stadiums.OrderBy(s => s.DataId).Select(s => new { ID = s.DataId, s.Name })),
                ("InternationalCupData", InternationalHonoursDraw.Cups.Select(c => new { ID = c.Id, c.Name }))
            );
    }
}
