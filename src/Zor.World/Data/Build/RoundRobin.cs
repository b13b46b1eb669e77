namespace Zor.World;

/// <summary>Who meets whom in which round when all clubs meet each other, and no club plays at home or away three times in a row.</summary>
public static class RoundRobin
{
    private const int LongestRow = 2;

    public static List<List<SlotMatch>> Draw(int clubs, int meetings, Chance chance)
    {
        var slots = Enumerable.Range(0, clubs).ToList();
        chance.Shuffle(slots);
        int length = clubs - 1 + clubs % 2;
        var season = Leg(slots, 0, false);
        int start = 0;
        for (int leg = 1; leg < meetings; leg++)
        {
            // The place on the circle where the next leg begins decides whether a club has three such matches in a row. The nearer it is to
            // the last leg's, the longer it takes until two clubs meet again.
            var venues = season.TakeLast(LongestRow + 1).ToList();
            start = Enumerable.Range(start, length).First(next => IsVaried([.. venues, .. Leg(slots, next, leg % 2 == 1)])) % length;
            season.AddRange(Leg(slots, start, leg % 2 == 1));
        }
        return season;
    }

    /// <summary>
    /// One match between each pair. The clubs stand on a circle that turns by one place a round, and each meets the one opposite. A club
    /// that is an even number of places past the top plays at home, so that home and away matches alternate. If the number of clubs is
    /// even, one stands outside the circle and meets the one at the top.
    /// </summary>
    public static List<List<SlotMatch>> Leg(IReadOnlyList<int> slots, int start, bool reversed)
    {
        int circle = slots.Count - 1 + slots.Count % 2;
        var rounds = new List<List<SlotMatch>>();
        for (int i = 0; i < circle; i++)
        {
            int top = (start + i) % circle;
            var round = new List<SlotMatch>();
            if (circle < slots.Count)
                round.Add(Match(slots[top], slots[circle], top % 2 == 0));
            for (int step = 1; step <= circle / 2; step++)
                round.Add(Match(slots[(top + step) % circle], slots[(top - step + circle) % circle], step % 2 == 0));
            rounds.Add(round);
        }
        return rounds;

        SlotMatch Match(int one, int other, bool atHome) => atHome != reversed ? new(one, other) : new(other, one);
    }

    /// <summary>Whether no slot has three matches in a row at home or away.</summary>
    public static bool IsVaried(IReadOnlyList<IReadOnlyList<SlotMatch>> rounds)
    {
        var rows = new Dictionary<int, int>();
        foreach (var match in rounds.SelectMany(round => round))
        {
            int home = rows[match.Home] = Math.Max(rows.GetValueOrDefault(match.Home), 0) + 1;
            int away = rows[match.Away] = Math.Min(rows.GetValueOrDefault(match.Away), 0) - 1;
            if (home > LongestRow || away < -LongestRow)
                return false;
        }
        return true;
    }
}
