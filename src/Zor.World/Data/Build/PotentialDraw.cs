namespace Zor.World;

/// <summary>
/// Gives each player the peak of his career. When a career begins, it moves every potential a little. From 85 on, it then allows only so
/// many players of each age to have each value, and lowers the others. The draw leaves room for that.
/// </summary>
public static class PotentialDraw
{
    private const int FirstGuided = PlayerPotentialManager.TopPlayerPotential;
    private const int MostGuided = 99;
    private const int AgeOfCalledUp = 19;
    private const int UsualPeak = 75;
    private const int GreatTalent = 90;
    private const int Great = 95;
    private const int GreatMan = 91;
    private const int BestOfHisAge = 97;

    /// <summary>Few players are older than this. If there were more, they would retire, and boys follow them, all at once.</summary>
    private const int LastFullAge = 33;

    /// <summary>
    /// How many more points the oldest players have lost since their peak. Only good players play on for so long, and a boy as gifted as
    /// they were follows them.
    /// </summary>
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
        RaiseBoys(world, GreatTalent);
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

    /// <summary>The highest potential that a player's position allows, without the limits that come with age.</summary>
    private static int HighestFor(SourcePlayer player) => PlayerPotentialManager.GetMaximumPlayerPotential(0, (int)player.Position, 0);

    /// <summary>Draws a boy's potential near the peak of a grown player at his club.</summary>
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

    /// <summary>
    /// What share of the places for great potentials is filled. The younger players are, the more their potentials may still change, so
    /// more places stay free.
    /// </summary>
    private static double FillOf(int age) =>
        age switch
        {
            <= 19 => 0.55,
            20 => 0.68,
            21 => 0.78,
            <= 26 => 0.78,
            _ => 0.88,
        };

    /// <summary>
    /// What share of the places for one potential is filled. A career changes every potential by some points, which brings some players to
    /// the very top.
    /// </summary>
    private static double ShareOf(int potential) =>
        potential switch
        {
            >= 93 => 0.2,
            >= 90 => 0.75,
            _ => 1,
        };

    /// <summary>
    /// Makes great potentials rare enough, from the highest down. Players whose rating does not allow a lower one keep it first, then the
    /// most gifted; all others lose a point.
    /// </summary>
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

    /// <summary>Where more players of one age have a potential than a career has places for, raises some of them by a point.</summary>
    private static void LiftSurplus(WorldSource world)
    {
        for (int potential = FirstGuided; potential < MostGuided; potential++)
            foreach (var age in world.Players.Where(p => p.Potential == potential && p.Age < LastFullAge).GroupBy(p => p.Age))
            foreach (var player in age.OrderBy(HighestFor).Skip(PlacesFor(potential)).ToList())
                player.Potential++;
    }

    /// <summary>
    /// Gives some of the oldest players a great potential. Boys inherit it when they retire; otherwise few great boys would come in the
    /// first years.
    /// </summary>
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
    /// Gives each generation one outstanding player, so that the world is never without one. Among older players he is past his peak, and
    /// the boy who follows him inherits his talent.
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
    /// Raises every fourth boy who would just miss a good potential. The boys who follow retired players later are a little more gifted
    /// than today's, and this makes up for it.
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
