namespace Zor.World;

/// <summary>Names the people and the grounds; no two bear the same full name while a country has others left.</summary>
public static class NameDraw
{
    /// <summary>What share of the children of families from abroad have a forename of their new country.</summary>
    private const double NamedAsAtHome = 0.4;

    public static void Run(WorldSource world)
    {
        var pools = world.Names.ToDictionary(
            n => n.Key,
            n => (Forenames: NamePool.Split(n.Value.Forenames), Surnames: NamePool.Split(n.Value.Surnames))
        );
        var decks = pools.Keys.ToDictionary(code => code, _ => new Stack<string>());
        var taken = new HashSet<string>();
        var chance = world.Chance("names");
        foreach (var player in world.Players)
            (player.Forename, player.Surname) = Next(player.Country.Code, player.Roots, chance);
        foreach (var manager in world.Managers)
            (manager.Forename, manager.Surname) = Next(manager.Country.Code, manager.Country.Code, chance);
        NameStadiums(world);

        (string, string) Next(string code, string roots, Chance from)
        {
            var surnames = pools[roots].Surnames;
            for (int attempt = 0; ; attempt++)
            {
                string forename = NextForename(from.Happens(NamedAsAtHome) ? code : roots, from),
                    surname = from.Pick(surnames),
                    name = forename + " " + surname;
                if (attempt > 200 || !world.Guard.IsReal(name) && taken.Add(name))
                    return (forename, surname);
            }
        }

        // Players who join later are named after those who exist, so a name that is drawn too often would spread. Each forename is used
        // once before any comes again.
        string NextForename(string code, Chance from)
        {
            if (decks[code].Count == 0)
            {
                string[] forenames = [.. pools[code].Forenames];
                from.Shuffle(forenames);
                decks[code] = new Stack<string>(forenames);
            }
            return decks[code].Pop();
        }

        void NameStadiums(WorldSource source)
        {
            var names = source.Chance("stadium names");
            foreach (var stadium in source.Stadiums.Where(s => s.Town.Length > 0))
            {
                var style = source.ClubStyles[stadium.Country.Code];
                string[] patrons = NamePool.Split(style.Patrons),
                    surnames = pools[stadium.Country.Code].Surnames;
                for (int attempt = 0; stadium.Name.Length == 0; attempt++)
                {
                    string name = names.Pick(style.StadiumNames).Replace("{p}", names.Pick(style.Places));
                    if (name.Contains('{'))
                    {
                        string person = names.Pick(patrons) + " " + DutchSurnames.AfterForename(names.Pick(surnames), stadium.Country.Id);
                        name = name.Replace("{n}", person).Replace("{h}", person.Replace(' ', '-'));
                    }
                    if (attempt > 60)
                        name = stadium.Town + " " + name;
                    if (taken.Add(name))
                        stadium.Name = name;
                }
            }
            foreach (var stadium in source.Stadiums.Where(s => s.Name.Length == 0))
            {
                var (forenames, surnames) = pools[stadium.Country.Code];
                string person = names.Pick(forenames) + " " + names.Pick(surnames);
                stadium.Name =
                    names.Happens(0.6) && !source.Guard.IsReal(person)
                        ? $"{person} Stadium"
                        : $"National Stadium of {stadium.Country.Name}";
            }
        }
    }

    /// <summary>A name for a person who joins the world later; nobody else has it.</summary>
    public static (string Forename, string Surname) Next(WorldSource world, SourcePlayer player, HashSet<string> taken, Chance chance)
    {
        string[] forenames = NamePool.Split(world.Names[player.Roots].Forenames),
            surnames = NamePool.Split(world.Names[player.Roots].Surnames);
        while (true)
        {
            var (forename, surname) = (chance.Pick(forenames), chance.Pick(surnames));
            string name = forename + " " + surname;
            if (!world.Guard.IsReal(name) && taken.Add(name))
                return (forename, surname);
        }
    }
}
