namespace Zor.World;

/// <summary>Joins a town with an epithet that none of its clubs bears, in this world or the real one.</summary>
public sealed class ClubNamer(NameGuard guard, ClubStyle style, Chance chance)
{
    private const int ShortLength = 15;

    private readonly HashSet<string> taken = [];
    private readonly Dictionary<string, int> used = [];

    public (string Name, string Short) Next(SourceTown town)
    {
        // Epithets that are rare so far come first, so that a league has more than one kind of club.
        var patterns = style
            .ClubNames.Select(p => (Pattern: p, Order: used.GetValueOrDefault(p) + chance.Fraction() * 2.5))
            .OrderBy(p => p.Order);
        foreach (var (pattern, _) in patterns)
        {
            string name = pattern.Replace("{}", town.Name).Replace("{of}", town.Of != "" ? town.Of : "de " + town.Name);
            if (IsEcho(town.Name, pattern) || guard.IsReal(name) || !taken.Add(name))
                continue;
            used[pattern] = used.GetValueOrDefault(pattern) + 1;
            return (name, ShortNameOf(town, pattern, name));
        }
        throw new WorldSourceException([$"clubs: no epithet is left for another club of {town.Name}"]);
    }

    /// <summary>Whether the epithet repeats the end of the town's name, as in "Peterborough Borough".</summary>
    private static bool IsEcho(string town, string pattern) => town.EndsWith(pattern.Split(' ')[^1], StringComparison.OrdinalIgnoreCase);

    /// <summary>The first club of a town goes by the town's name; "Manchester Borough" becomes "Manchester Bor.", "Sportivo de Rosario" "Spo. Rosario".</summary>
    private string ShortNameOf(SourceTown town, string pattern, string name)
    {
        if (taken.Add(town.Name))
            return town.Name;
        if (name.Length <= ShortLength)
            return name;
        string shortened = pattern.StartsWith("{}", StringComparison.Ordinal)
            ? town.Name + " " + Cut(pattern[3..])
            : Cut(pattern.Split(' ')[0]) + " " + town.Name;
        return taken.Add(shortened) ? shortened : name;
    }

    private static string Cut(string word) => word.Length <= 4 ? word : word[..3] + ".";
}
