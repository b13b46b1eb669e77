namespace Zor.World;

/// <summary>
/// Deals out the ages. A retired player is followed by a sixteen-year-old, so a world that lacks a generation now
/// lacks it for decades: over all squads each year of age gets its exact share.
/// </summary>
public static class AgeDraw
{
    public const int Youngest = 16;

    /// <summary>
    /// In what share of the clubs a boy is good enough for the first team, and what share of these boys are only seventeen.
    /// </summary>
    private const double ReadyBoys = 0.6,
        ReadyBoysOfSeventeen = 0.07;

    /// <summary>The highest rating of such a boy at eighteen, and how much it rises with each further year.</summary>
    private const double BestAtEighteen = 87.5,
        GainOfAYear = 5;

    /// <summary>
    /// How many days before the world's first of July careers begin on other continents, and up to which age players are old enough for
    /// that.
    /// </summary>
    private const int DaysBefore = 170,
        LastOfBoys = 20;

    /// <summary>
    /// Shares of the ages from 16 on, in per cent. They are nearly equal up to the age at which players begin to retire, so that each year
    /// as many players retire, and are followed by boys, as grow up. Clubs that lack a player take one of eighteen.
    /// </summary>
    // csharpier-ignore
    private static readonly double[] Shares = [5.2, 5.2, 5.5, 6.0, 6.0, 6.0, 5.5, 5.5, 5.5, 5.5, 5.5, 5.5, 5.5, 5.5, 5.5, 5.8, 6.1, 4.0, 0.8, 0.15, 0.05];

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("ages");
        double step = 0;
        foreach (var club in world.Clubs)
        {
            // The ages of each squad lie at even steps along the shares, from another starting point for each squad.
            step = (step + 0.6180339887498949) % 1;
            var ages = Enumerable.Range(0, club.Players.Count).Select(i => AgeAt((i + step) / club.Players.Count)).ToList();
            DealOut(club, ages, chance);
        }
        SpreadStars(world, chance);
        foreach (var player in world.Players.Where(p => p.Club == null))
            player.Age = AgeAt(chance.Fraction());
        foreach (var player in world.Players)
            player.Born = BirthdayOf(player.Age, chance);
    }

    private static int AgeAt(double quantile)
    {
        double at = quantile * Shares.Sum();
        int age = Youngest;
        foreach (double share in Shares)
        {
            if (at < share)
                break;
            at -= share;
            age++;
        }
        return Math.Min(age, Youngest + Shares.Length - 1);
    }

    private static void DealOut(SourceClub club, List<int> ages, Chance chance)
    {
        // The better a boy is, the older he is made.
        var youngsters = club.Players.Where(p => p.Role == SquadRole.Youngster).OrderBy(p => p.Rating).ToList();
        for (int i = 0; i < youngsters.Count; i++)
            youngsters[i].Age = ages[i];
        // The eleven best players mostly get the best ages, and goalkeepers often the highest.
        var grown = ages.Skip(youngsters.Count).OrderBy(a => Math.Abs(a - 27) + chance.Between(0.0, 7.0)).ToList();
        var players = club
            .Players.Where(p => p.Role == SquadRole.Eleven)
            .Concat(club.Players.Where(p => p.Role == SquadRole.Substitute))
            .ToList();
        for (int i = 0; i < players.Count; i++)
            players[i].Age = grown[i];
        var keeper = players.First(p => p.IsKeeper);
        var oldest = players.MaxBy(p => p.Age)!;
        if (chance.Happens(0.45))
            (keeper.Age, oldest.Age) = (oldest.Age, keeper.Age);
        if (chance.Happens(ReadyBoys))
            PromoteBoy(club, players, youngsters, chance);
    }

    /// <summary>Makes one of the good players a boy, usually of eighteen or more, by swapping his age with that of a youngster.</summary>
    private static void PromoteBoy(SourceClub club, List<SourcePlayer> players, List<SourcePlayer> youngsters, Chance chance)
    {
        int age = chance.Happens(ReadyBoysOfSeventeen) ? 17 : chance.Between(18, 20);
        double limit = Math.Min(club.Rating + 1, BestAtEighteen + (age - 18) * GainOfAYear);
        var men = players.Where(p => !p.IsKeeper && p.Age is > 21 and < 26 && p.Rating < limit).ToList();
        if (youngsters.Find(p => p.Age == age) is { } boy && men.Count > 0)
        {
            var man = chance.Pick(men);
            (boy.Age, man.Age) = (man.Age, boy.Age);
        }
    }

    /// <summary>
    /// A career has room for only so many great players of each age. Those beyond that swap ages with weaker players of their club.
    /// </summary>
    private static void SpreadStars(WorldSource world, Chance chance)
    {
        var places = new Dictionary<(int Age, int Rating), int>();
        foreach (
            var star in world.Players.Where(p => p.Rating >= PlayerPotentialManager.TopPlayerPotential + 2).OrderByDescending(p => p.Rating)
        )
        {
            var others = star.Club!.Players.Where(p =>
                    p.Age is >= 22 and <= 33 && p.Rating < star.Rating - 1 && PlacesFor(p.Age, star.Rating) > 0
                )
                .ToList();
            if (PlacesFor(star.Age, star.Rating) <= 0 && others.Count > 0)
            {
                var other = chance.Pick(others);
                (star.Age, other.Age) = (other.Age, star.Age);
            }
            places[(star.Age, star.Rating)] = PlacesFor(star.Age, star.Rating) - 1;
        }

        // Boys and old men are seldom the best of all.
        int PlacesFor(int age, int rating) =>
            places.TryGetValue((age, rating), out int left)
                ? left
                : (int)
                    Math.Ceiling(
                        PotentialDraw.PlacesFor(rating)
                            * (
                                age < 20 ? 0.05
                                : age < 22 ? 0.15
                                : age <= 32 ? 0.67
                                : 0.1
                            )
                    );
    }

    /// <summary>
    /// A birthday for this age. Boys are born early in the year, so that they are old enough where careers begin earlier.
    /// </summary>
    private static DateTime BirthdayOf(int age, Chance chance) =>
        WorldSource.StartDate.AddYears(-age).AddDays(-chance.Between(age <= LastOfBoys ? DaysBefore : 0, 364));
}
