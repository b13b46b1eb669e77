namespace Zor.World;

/// <summary>
/// Gives each player the peak of his career. The game allows only so many of each age to reach each value from 85 on and
/// cuts the others down when a career begins, after moving every potential a little; the draw leaves room for that.
/// </summary>
public static class PotentialDraw
{
    private const int FirstGuided = PlayerPotentialManager.TopPlayerPotential;
    private const int MostGuided = 99;
    private const int AgeOfCalledUp = 19;
    private const int UsualPeak = 75;
    private const int Great = 95;
    private const int GreatMan = 91;
    private const int BestOfHisAge = 97;

    /// <summary>Few play on for longer, and boys would follow them all at once.</summary>
    private const int LastFullAge = 33;

    /// <summary>Whoever plays on after that was better than others once; a boy as gifted as he was follows him.</summary>
    private const int LostByVeterans = 4;

    private const int MostVeteransRaised = 30;

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("potentials");
        foreach (var club in world.Clubs)
        {
            foreach (var player in club.Players.Where(p => p.Age >= 22))
                SetGrown(player, chance);
            var peaks = club.Players.Where(p => p.Age >= 22).Select(p => p.Potential).ToList();
            foreach (var player in club.Players.Where(p => p.Age < 22))
                player.Potential = Math.Max(LowestFor(player), DrawFuture(player.Age, chance.Pick(peaks), chance));
        }
        foreach (var player in world.Players.Where(p => p.Club == null))
        {
            if (player.Age >= 22)
                SetGrown(player, chance);
            else
                player.Potential = player.Rating + chance.Between(3, 12);
        }
        foreach (var player in world.Players)
            player.Potential = Math.Min(player.Potential, Math.Max(player.Rating, HighestFor(player)));
        Thin(world);
        RememberGreatMen(world);
        NameTheBest(world);
        RaiseBoys(world, FirstGuided);
        RaiseBoys(world, 80);
        RaiseBoys(world, 70);
        LiftSurplus(world);
    }

    /// <summary>How many players of one age may reach a potential.</summary>
    public static int PlacesFor(int potential) =>
        PlayerPotentialManager.PlayerPotentialAllocationManager.PotentialAllocationGuide[potential];

    private static int LowestFor(SourcePlayer player) =>
        PlayerPotentialManager.GetMinimumPlayerPotential((byte)player.Age, (byte)player.Rating);

    /// <summary>The cap that a position sets, for somebody so young that nothing else does.</summary>
    private static int HighestFor(SourcePlayer player) => PlayerPotentialManager.GetMaximumPlayerPotential(0, (int)player.Position, 0);

    /// <summary>
    /// A boy's future is that of some man at the same club. Of the older ones some are called up in a hurry and have less talent;
    /// the younger ones follow men who retire, of whom no more are poor players than of all others.
    /// </summary>
    private static int DrawFuture(int age, int peak, Chance chance) =>
        peak
        + (
            peak >= UsualPeak ? chance.Between(-3, 1)
            : age >= AgeOfCalledUp ? chance.Between(-2, 1)
            : chance.Between(-3, 2)
        );

    private static void SetGrown(SourcePlayer player, Chance chance)
    {
        player.Potential =
            player.Rating
            + player.Age switch
            {
                22 => chance.Between(1, 5),
                23 => chance.Between(1, 4),
                24 => chance.Between(0, 3),
                25 or 26 => chance.Between(0, 2),
                27 or 28 => chance.Between(0, 1),
                _ => 0,
            };
        double faded = player.Age switch
        {
            < 29 => 0,
            29 => 0.1,
            30 => 0.25,
            31 => 0.45,
            32 => 0.65,
            _ => 0.95,
        };
        if (!chance.Happens(faded))
            return;
        player.InDecline = true;
        player.Potential =
            player.Rating + 1 + (int)(chance.Fraction() * (player.Age - 27)) + (player.Age > LastFullAge ? LostByVeterans : 0);
    }

    /// <summary>The younger, the further a potential may still move, so the emptier the top is left.</summary>
    private static double FillOf(int age) =>
        age switch
        {
            <= 19 => 0.55,
            20 => 0.68,
            21 => 0.78,
            <= 26 => 0.78,
            _ => 0.88,
        };

    /// <summary>A career moves every potential by some points, so that the very best come by themselves.</summary>
    private static double ShareOf(int potential) =>
        potential switch
        {
            >= 93 => 0.2,
            >= 90 => 0.75,
            _ => 1,
        };

    /// <summary>From the highest potential down: who cannot sink lower takes his place first, then the most gifted; the others sink by one.</summary>
    private static void Thin(WorldSource world)
    {
        foreach (var age in world.Players.Where(p => p.Potential >= FirstGuided).GroupBy(p => p.Age))
        {
            var waiting = age.ToList();
            for (int potential = MostGuided; potential > FirstGuided; potential--)
            {
                int places = (int)Math.Round(PlacesFor(potential) * FillOf(age.Key) * ShareOf(potential));
                var here = waiting
                    .Where(p => p.Potential >= potential)
                    .OrderByDescending(LowestFor)
                    .ThenByDescending(p => p.Potential)
                    .ToList();
                for (int i = 0; i < here.Count; i++)
                    if (i < places || LowestFor(here[i]) >= potential)
                    {
                        here[i].Potential = potential;
                        waiting.Remove(here[i]);
                    }
            }
            foreach (var player in waiting)
                player.Potential = FirstGuided;
        }
    }

    /// <summary>Where more men of an age are already that good than the game has places for, some have a little further to go.</summary>
    private static void LiftSurplus(WorldSource world)
    {
        for (int potential = FirstGuided; potential < MostGuided; potential++)
            foreach (var age in world.Players.Where(p => p.Potential == potential && p.Age < LastFullAge).GroupBy(p => p.Age))
            foreach (var player in age.OrderBy(HighestFor).Skip(PlacesFor(potential)).ToList())
                player.Potential++;
    }

    /// <summary>Great men play on the longest. If the old had not more of them than others, few great boys would come in the first years.</summary>
    private static void RememberGreatMen(WorldSource world)
    {
        foreach (var age in world.Players.Where(p => p.InDecline && p.Age >= LastFullAge).GroupBy(p => p.Age))
        foreach (
            var player in age.Where(p => p.Potential is >= FirstGuided and < GreatMan)
                .OrderByDescending(p => p.Potential)
                .Take(MostVeteransRaised)
        )
            player.Potential = GreatMan;
    }

    /// <summary>
    /// Each generation has one man above all others, or the world would be without any when it grows up. Of the old ones
    /// he is past his best, and hands his talent on to the boy who follows him.
    /// </summary>
    private static void NameTheBest(WorldSource world)
    {
        foreach (var age in world.Players.Where(p => p.Potential >= FirstGuided && p.Age <= LastFullAge).GroupBy(p => p.Age))
        {
            var best = age.Where(p => (p.Age < 22 || p.InDecline) && HighestFor(p) >= BestOfHisAge).MaxBy(p => p.Potential);
            if (best != null && age.All(p => p == best || p.Potential < Great))
                best.Potential = BestOfHisAge;
        }
    }

    /// <summary>
    /// Boys follow men who retire, and these leave a little more talent behind than the boys of today have: of those who
    /// would just miss a good potential every fourth reaches it.
    /// </summary>
    private static void RaiseBoys(WorldSource world, int potential)
    {
        foreach (
            var boy in world
                .Players.Where(p => p.Age < AgeOfCalledUp && p.Potential == potential - 1)
                .Index()
                .Where(row => row.Index % 4 == 0)
        )
            boy.Item.Potential = potential;
    }
}
