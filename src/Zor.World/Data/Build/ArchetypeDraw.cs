namespace Zor.World;

/// <summary>Says what kind of club the best-known ones are.</summary>
public static class ArchetypeDraw
{
    private const int NewMoney = 0,
        Legends = 1,
        SleepingGiants = 2,
        DomesticSuperpower = 3,
        Developers = 4,
        HasBeens = 5,
        Founders = 6,
        BrandBuilders = 7;

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("archetypes");
        foreach (var league in world.PlayedLeagues.Where(l => l.Division == 1))
        {
            league.Members[0].Archetype = league.Rating > 86 ? Legends : DomesticSuperpower;
            league.Members[1].Archetype = chance.Pick([NewMoney, DomesticSuperpower, BrandBuilders]);
            league.Members[2].Archetype = chance.Pick([Developers, Legends, NewMoney]);
            league.Members[chance.Between(4, 8)].Archetype = chance.Pick([Developers, HasBeens]);
        }
        foreach (var league in world.PlayedLeagues.Where(l => l.Division == 2))
            league.Members[chance.Between(0, 3)].Archetype = chance.Pick([SleepingGiants, HasBeens]);
        foreach (var club in world.Clubs.Where(c => c.League.Played && c.Archetype == 8).OrderBy(c => c.Founded).Take(14))
            club.Archetype = Founders;
    }
}
