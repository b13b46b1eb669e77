namespace Zor.World;

/// <summary>
/// In which order the clubs of a league stand in its list: the best first, as a rule. Some cups form their groups by the order of the list.
/// There the best clubs are spread over the list, so that they do not all meet in one group.
/// </summary>
public static class ListOrder
{
    public static IEnumerable<SourceClub> Of(WorldSource world, SourceLeague league)
    {
        var cup = CompetitionRules.OfClubs.Select(rules => rules.Domestic).FirstOrDefault(cup => cup?.Leagues.Contains(league.Id) == true);
        if (cup == null)
            return league.Members;
        int before = cup.Leagues.TakeWhile(id => id != league.Id).Sum(id => world.Leagues.First(other => other.Id == id).Members.Count);
        // The last group also gets weaker clubs of the next league, so it gets the best club of this one.
        var groups = Enumerable
            .Range(0, league.Members.Count)
            .GroupBy(place => (before + place) / cup.GroupSize)
            .Select(places => new Queue<int>(places))
            .Reverse()
            .ToList();
        var list = new SourceClub[league.Members.Count];
        for (int next = 0; next < list.Length; groups.Reverse())
            foreach (var places in groups.Where(places => places.Count > 0))
                list[places.Dequeue()] = league.Members[next++];
        return list;
    }
}
