using Avalonia;

namespace Zor.Desktop;

/// <summary>
/// The place of a scorer's face on the timeline of a match, with the stem that leads down to the minute, and his name if there is room.
/// </summary>
public readonly record struct GoalPlace(Rect Face, Rect Stem, Rect? Name)
{
    private const int Covered = 1000,
        Nameless = 100,
        Crossed = 1;

    /// <summary>How many arrangements are considered further after each goal.</summary>
    private const int MostWays = 100;

    /// <summary>The gap between a name and the next face, so that nobody takes it for that player's name.</summary>
    private const double Air = 7;

    /// <summary>One place for each goal of a side, so that as many as possible have a name and no stem runs through one.</summary>
    /// <param name="goals">The possible places of each goal, the best first.</param>
    /// <returns>The places, and how many names and faces don't fit.</returns>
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
