namespace Zor.World;

/// <summary>Draws a manager for every club, about as good as its tier expects, one for each national side, and some who wait for a call.</summary>
public static class ManagerDraw
{
    private const int Free = 150;

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("managers");
        foreach (var club in world.Clubs)
        {
            var abroad = world.Tuning.Imports[club.Country.Code].Split(' ').Where(world.Names.ContainsKey).Take(6).ToList();
            var country = chance.Happens(club.Reputation > 14 ? 0.55 : 0.82) ? club.Country : world.CountryByCode[chance.Pick(abroad)];
            int rating = Math.Clamp((int)Math.Round(world.Tiers[club.Tier].ManagerRating / 10.0) + chance.Between(-1, 1), 1, 10);
            club.Manager = new()
            {
                Club = club,
                Country = country,
                Rating = rating,
                Born = Birthday(),
                Formation = club.Formation,
            };
            world.Managers.Add(club.Manager);
        }
        var formations = world.Formations.ConvertAll(f => f.Popularity);
        var homes = world.Clubs.Select(c => c.Country).Distinct().ToList();
        for (int i = 0; i < Free; i++)
            world.Managers.Add(
                new()
                {
                    Country = chance.Pick(homes),
                    Rating = chance.Between(1, 8),
                    Born = Birthday(),
                    Formation = chance.PickWeighted(formations),
                }
            );
        // National sides play the formation that their manager likes, and the better the players, the better he is.
        double best = world.NationalTeams.Max(t => t.Players.Average(p => p.Rating));
        foreach (var side in world.NationalTeams)
        {
            int rating = Math.Clamp((int)Math.Round(10 - (best - side.Players.Average(p => p.Rating)) / 3) + chance.Between(-1, 0), 1, 10);
            side.Manager = new()
            {
                Country = side.Country,
                Rating = rating,
                Born = Birthday(),
                Formation = side.Formation,
            };
            world.Managers.Add(side.Manager);
        }
        chance.Shuffle(world.Managers);
        var dataIds = Enumerable.Range(5001, world.Managers.Count).ToList();
        chance.Shuffle(dataIds);
        for (int i = 0; i < world.Managers.Count; i++)
            (world.Managers[i].Id, world.Managers[i].DataId) = (i + 1, dataIds[i]);

        DateTime Birthday() => WorldSource.StartDate.AddDays(-(int)(365.25 * Math.Clamp(50 + chance.Bell() * 7.5, 35, 71)));
    }
}
