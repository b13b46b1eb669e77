using Avalonia;

namespace Zor.Desktop;

/// <summary>Where the face of a scorer stands over the line of a match, with the stem that leads to his minute and the name beside it, if there is room for one.</summary>
public readonly record struct GoalPlace(Rect Face, Rect Stem, Rect? Name)
{
    private const int Covered = 1000,
        Nameless = 100,
        Crossed = 1,
        MostSteps = 20_000;

    /// <summary>What is written beside one face must not seem to belong to the next.</summary>
    private const double Air = 7;

    /// <summary>One place for each goal of a side, so that as many as possible have a name and no stem runs through one.</summary>
    /// <param name="goals">The places that each could have, the best first.</param>
    public static GoalPlace[] Choose(IReadOnlyList<IReadOnlyList<GoalPlace>> goals)
    {
        var now = new GoalPlace[goals.Count];
        GoalPlace[] best = [.. goals.Select(places => places[0])];
        int least = int.MaxValue,
            steps = 0;
        Try(0, 0);
        return best;

        void Try(int goal, int cost)
        {
            if (cost >= least || steps++ > MostSteps)
                return;
            if (goal == goals.Count)
            {
                (least, best) = (cost, [.. now]);
                return;
            }
            foreach (var place in goals[goal])
            {
                now[goal] = place;
                Try(goal + 1, cost + (place.Name == null ? Nameless : 0) + now.Take(goal).Sum(place.CostBeside));
            }
        }
    }

    private int CostBeside(GoalPlace other) =>
        (Face.Intersects(other.Face) || Hides(other) || other.Hides(this) ? Covered : 0)
        + (Name?.Intersects(other.Stem) == true || other.Name?.Intersects(Stem) == true ? Crossed : 0);

    private bool Hides(GoalPlace other) =>
        Name?.Inflate(new Thickness(Air, 0)) is { } words
        && (words.Intersects(other.Face) || other.Name is { } name && words.Intersects(name));
}
