namespace Zor.World;

/// <summary>A number by which a fan judges whether a football world is believable, even after many seasons.</summary>
/// <param name="Least">The lowest mean of many seasons that is believable.</param>
/// <param name="Chance">How far a single season may lie outside the range by chance; null for half the range.</param>
public sealed record WorldFigure(string Name, double Least, double Most, string Format = "0", double? Chance = null)
{
    public static readonly WorldFigure GreatBoys = new("rated 85 and more at 16 to 20", 30, 70);
    public static readonly WorldFigure GreatYoungMen = new("rated 85 and more at 21 to 25", 480, 650);

    // There are so few of them that chance halves the number in one year of ten.
    public static readonly WorldFigure GreatestMen = new("rated 95 and more", 3, 12, Chance: 3);
    public static readonly WorldFigure YoungInBestElevens = new("under 21 in the 50 best elevens", 5, 25);
    public static readonly WorldFigure AgeOfBestElevens = new("mean age of the 50 best elevens", 26.5, 27.8, "0.0");
    public static readonly WorldFigure FreeInSummer = new("without a club in July", 100, 200);
    public static readonly WorldFigure FreeInWinter = new("without a club in January", 30, 70);
    public static readonly WorldFigure DearVeterans = new("men of 33 and more sold for 10 million", 0, 3);

    /// <summary>By October all markets of Europe have closed.</summary>
    public static readonly WorldFigure OnLoan = new("men on loan in October", 450, 1000);

    public static readonly WorldFigure YoungEmigrants = new("under 24 of those sold to Europe, %", 50, 90);

    public static readonly WorldFigure AgeOfManagers = new("mean age of managers", 47, 60, "0.0");
    public static readonly WorldFigure OldestManager = new("age of the oldest manager", 68, 77);
    public static readonly WorldFigure ManagersWithoutWork = new("managers without work", 100, 400);

    public static readonly WorldFigure Champions = new("champions of a league in ten years", 2.5, 6, "0.0");

    // The tournaments of the world, of Europe and of Asia are played every four years.
    public static readonly WorldFigure Tournaments = new("tournaments of nations", 0.6, 0.8, "0.0", Chance: 0.6);

    public static readonly WorldFigure GoalsOfForwards = new("goals by forwards, %", 52, 60);
    public static readonly WorldFigure GoalsOfMidfielders = new("goals by midfielders, %", 28, 35);
    public static readonly WorldFigure GoalsOfDefenders = new("goals by defenders, %", 9, 15);
    public static readonly WorldFigure BestScorer = new("goals of a league's best scorer", 20, 34);

    // With five leagues, one such scorer in a season already makes 20 %, and a short run has only two seasons.
    public static readonly WorldFigure UnheardOfScorers = new("best scorers with 35 goals, %", 0, 3.3, "0.0", Chance: 24);

    // Five leagues buy and sell about forty players in a season, and fewer when their clubs are alike.
    public static readonly WorldFigure HatTricks = new("hat-tricks in 380 matches", 10, 15, Chance: 5);
    public static readonly WorldFigure ShortRests = new("matches after one free day, %", 0, 3, "0.0");

    public static readonly WorldFigure ShootOuts = new("extra times that end in penalties, %", 42, 55);

    /// <summary>All figures in the order of the printed table. Figures without values are left out there.</summary>
    public static IReadOnlyList<WorldFigure> All { get; } =
    [
        GreatBoys,
        GreatYoungMen,
        GreatestMen,
        YoungInBestElevens,
        AgeOfBestElevens,
        FreeInSummer,
        FreeInWinter,
        DearVeterans,
        OnLoan,
        YoungEmigrants,
        AgeOfManagers,
        OldestManager,
        ManagersWithoutWork,
        Champions,
        Tournaments,
        GoalsOfForwards,
        GoalsOfMidfielders,
        GoalsOfDefenders,
        BestScorer,
        UnheardOfScorers,
        HatTricks,
        ShortRests,
        ShootOuts,
    ];

    /// <summary>Whether a mean is believable. The fewer seasons it covers, the further it may lie outside the range by chance.</summary>
    public bool IsInRange(double mean, int seasons)
    {
        double slack = (Chance ?? (Most - Least) / 2) / Math.Sqrt(seasons);
        return mean >= Least - slack && mean <= Most + slack;
    }

    public string Text(double value) => value.ToString(Format, CultureInfo.InvariantCulture);
}
