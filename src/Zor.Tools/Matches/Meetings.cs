using Zor.World;

namespace Zor.Tools;

/// <summary>Pairs of clubs that play each other again and again, at home and away in turn. Each match has a seed of its own.</summary>
public sealed class Meetings(IReadOnlyList<(Club One, Club Other)> pairs, int firstSeed, int most)
{
    public IReadOnlyList<(Club One, Club Other)> Pairs => pairs;

    /// <summary>How often each pair can play.</summary>
    public int Most => most;

    public static Meetings Create(MatchOptions options, CareerSides sides) =>
        options.Season is { } name && sides.Find(name) is { } own
            ? new([.. sides.Rivals(own).Select(rival => (own, rival))], options.Seed, 2 * options.Number)
            : new(sides.DrawRivals(options.Rivals, options.Seed), options.Seed, Math.Max(options.Number, RivalsTable.MatchesOfOddPairs));

    public IEnumerable<int> Seeds => Enumerable.Range(firstSeed, pairs.Count * most);

    /// <summary>The formation in which a club begins, by its name.</summary>
    public static string Formation(Club club) => FormationData.Formations[Team.PlayedFormation(club)].Name;

    public int Seed(int pair, int match) => firstSeed + pair * most + match;

    public int PairOf(int seed) => (seed - firstSeed) / most;

    public (Club Home, Club Away) Clubs(int seed)
    {
        var (one, other) = pairs[PairOf(seed)];
        return (seed - firstSeed) % most % 2 == 0 ? (one, other) : (other, one);
    }
}
