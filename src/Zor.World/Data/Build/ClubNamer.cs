namespace Zor.World;

/// <summary>Joins a town with an epithet that none of its clubs bears, in this world or the real one.</summary>
public sealed class ClubNamer(NameGuard guard, ClubStyle style, Chance chance)
{
    private const int ShortLength = 15;

    private readonly HashSet<string> taken = [];
    private readonly Dictionary<string, int> used = [];

    public (string Name, string Short) Next(SourceTown town)
    {
        // The epithets used least so far come first, so that a league has more than one kind of club.
        var patterns = style.ClubNames.Select(p => (Pattern: p, Order: used.GetValueOrDefault(p) + chance.Fraction() * 2.5)).OrderBy(p => p.Order);
        foreach (var (pattern, _) in patterns)
        {
            string name = pattern.Replace("{}", town.Name);
            if (guard.IsReal(name) || !taken.Add(name))
                continue;
            used[pattern] = used.GetValueOrDefault(pattern) + 1;
            string initialled = Initialled(pattern, town);
            return (name, taken.Add(town.Name) ? town.Name : name.Length <= ShortLength || !taken.Add(initialled) ? name : initialled);
        }
        throw new WorldSourceException([$"clubs: no epithet is left for another club of {town.Name}"]);
    }

    /// <summary>"Manchester Rovers" becomes "M. Rovers", "Sporting de Rosario" "S. Rosario".</summary>
    private static string Initialled(string pattern, SourceTown town) =>
        pattern.StartsWith("{}", StringComparison.Ordinal) ? town.Name[0] + "." + pattern[2..] : pattern[0] + ". " + town.Name;
}
