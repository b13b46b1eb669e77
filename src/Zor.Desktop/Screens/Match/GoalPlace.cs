using Avalonia;

namespace Zor.Desktop;

/// <summary>Where the face of a scorer stands over the line of a match, with the stem that leads to his minute and the name beside it, if there is room for one.</summary>
public readonly record struct GoalPlace(Rect Face, Rect Stem, Rect? Name)
{
    private const int Covered = 1000,
        Nameless = 100,
        Crossed = 1;

    /// <summary>Worth going on with after each goal.</summary>
    private const int MostWays = 100;

    /// <summary>What is written beside one face must not seem to belong to the next.</summary>
    private const double Air = 7;

    /// <summary>One place for each goal of a side, so that as many as possible have a name and no stem runs through one.</summary>
    /// <param name="goals">The places that each could have, the best first.</param>
    /// <returns>The places, and how many names and faces are lost.</returns>
    public static (GoalPlace[] Places, int Lost) Choose(IEnumerable<IReadOnlyList<GoalPlace>> goals)
    {
        List<(GoalPlace[] Places, int Cost)> ways = [([], 0)];
        foreach (var places in goals)
            ways =
            [
                .. ways.SelectMany(way =>
                        places.Select(place => ((GoalPlace[])[.. way.Places, place], way.Cost + place.CostAfter(way.Places)))
                    )
                    .OrderBy(way => way.Item2)
                    .Take(MostWays),
            ];
        return (ways[0].Places, ways[0].Cost / Nameless);
    }

    private int CostAfter(GoalPlace[] others) => (Name == null ? Nameless : 0) + others.Sum(CostBeside);

    private int CostBeside(GoalPlace other) =>
        (Face.Intersects(other.Face) || Hides(other) || other.Hides(this) ? Covered : 0)
        + (Name?.Intersects(other.Stem) == true || other.Name?.Intersects(Stem) == true ? Crossed : 0);

    private bool Hides(GoalPlace other) =>
        Name?.Inflate(new Thickness(Air, 0)) is { } words
        && (words.Intersects(other.Face) || other.Name is { } name && words.Intersects(name));
}
