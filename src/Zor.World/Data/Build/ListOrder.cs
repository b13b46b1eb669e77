namespace Zor.World;

/// <summary>
/// In which order the clubs of a league stand in its list: the best first, as a rule. Where the groups of a cup are cut from
/// the lists, the best would all meet in one of them, and so they are dealt out.
/// </summary>
public static class ListOrder
{
    public static IEnumerable<SourceClub> Of(WorldSource world, SourceLeague league)
    {
        var cup = CompetitionRules.OfClubs.Select(rules => rules.Domestic).FirstOrDefault(cup => cup?.Leagues.Contains(league.Id) == true);
        if (cup == null)
            return league.Members;
        int before = cup.Leagues.TakeWhile(id => id != league.Id).Sum(id => world.Leagues.First(other => other.Id == id).Members.Count);
        // The last group is filled up by weaker clubs of the next league, so it has the first choice.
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
