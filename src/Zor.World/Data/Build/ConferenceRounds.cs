namespace Zor.World;

/// <summary>
/// The season of the league with two conferences: everyone meets everyone once, and in the last weeks each club has six more
/// matches within its conference.
/// </summary>
public static class ConferenceRounds
{
    private const int LastRounds = 7;

    /// <summary>The round in which the western conference rests: its number of clubs is even, so it needs one round less.</summary>
    private const int WesternRest = 3;

    /// <summary>How many rounds must lie between two matches of the same clubs.</summary>
    private const int RoundsApart = 6;

    private const int Patience = 50_000;

    public static List<List<SlotMatch>> Draw(Chance chance)
    {
        List<int> east = [.. ChosenLeague.EasternSlots.Order()],
            west = [.. ChosenLeague.WesternSlots.Order()],
            all = [.. east, .. west];
        chance.Shuffle(east);
        chance.Shuffle(west);
        var eastern = RoundRobin.Leg(east, 0, false);
        var western = RoundRobin.Leg(west, 0, false);
        // One of fifteen clubs rests in each round. After seven rounds the first seven clubs have rested; without these matches the other
        // eight rest too.
        var left = new[] { (7, 8), (9, 10), (11, 12), (13, 14) }.Select(pair => (east[pair.Item1], east[pair.Item2])).ToHashSet();
        List<List<SlotMatch>> last =
        [
            .. Enumerable
                .Range(0, LastRounds)
                .Select(round => new List<SlotMatch>([
                    .. eastern[round].Where(m => !left.Contains((m.Home, m.Away)) && !left.Contains((m.Away, m.Home))),
                    .. round == WesternRest ? [] : western[round],
                ])),
        ];
        Spread(all, last, chance);
        List<List<SlotMatch>> season = [.. RoundRobin.Leg(all, 0, false), .. last];
        SettleVenues(season, chance);
        return season;
    }

    /// <summary>Swaps slots on the circle until clubs that meet in the last rounds have not met shortly before.</summary>
    private static void Spread(List<int> circle, List<List<SlotMatch>> last, Chance chance)
    {
        int faults = Faults();
        for (int i = 0; i < Patience && faults > 0; i++)
        {
            int one = chance.Between(0, circle.Count - 1),
                other = chance.Between(0, circle.Count - 1);
            (circle[one], circle[other]) = (circle[other], circle[one]);
            int now = Faults();
            if (now <= faults)
                faults = now;
            else
                (circle[one], circle[other]) = (circle[other], circle[one]);
        }

        int Faults()
        {
            int count = 0;
            var place = circle.Index().ToDictionary(slot => slot.Item, slot => slot.Index);
            for (int round = 0; round < last.Count; round++)
                foreach (var match in last[round])
                {
                    // Two clubs meet when the top of the circle is halfway between them.
                    int met = (place[match.Home] + place[match.Away]) * ((circle.Count + 1) / 2) % circle.Count;
                    count += circle.Count + round - met < RoundsApart ? 1 : 0;
                }
            return count;
        }
    }

    /// <summary>
    /// Swaps home and away in the last rounds until no club has three such matches in a row, and all have as many at home as away.
    /// </summary>
    private static void SettleVenues(List<List<SlotMatch>> season, Chance chance)
    {
        // Only the last rounds need a change, but the matches before them count for a row too.
        var last = season.GetRange(season.Count - LastRounds, LastRounds);
        var before = season.GetRange(season.Count - LastRounds - 3, 3);
        int slots = ChosenLeague.EasternSlots.Count + ChosenLeague.WesternSlots.Count;
        for (int i = 0; i < Patience; i++)
        {
            var unhappy = Enumerable.Range(0, slots).Where(slot => FaultsOf(slot) > 0).ToList();
            if (unhappy.Count == 0)
                return;
            int slot = chance.Pick(unhappy);
            var round = chance.Pick(last);
            int at = round.FindIndex(m => m.Home == slot || m.Away == slot);
            if (at < 0)
                continue;
            var match = round[at];
            int faults = FaultsOf(match.Home) + FaultsOf(match.Away);
            round[at] = new(match.Away, match.Home);
            // Now and then a change for the worse is kept, because it can lead out of a dead end.
            if (FaultsOf(match.Home) + FaultsOf(match.Away) > faults && !chance.Happens(0.02))
                round[at] = match;
        }
        throw new InvalidOperationException("No venues suit the conferences' last rounds.");

        int FaultsOf(int slot)
        {
            int row = 0,
                longRows = 0,
                balance = 0;
            foreach (int venue in before.Select(VenueOf))
                Count(venue);
            foreach (int venue in last.Select(VenueOf))
            {
                Count(venue);
                balance += venue;
            }
            return longRows * 2 + Math.Abs(balance) / 2;

            int VenueOf(List<SlotMatch> round) =>
                round.Exists(m => m.Home == slot) ? 1
                : round.Exists(m => m.Away == slot) ? -1
                : 0;

            void Count(int venue)
            {
                if (venue == 0)
                    return;
                row = Math.Sign(row) == venue ? row + venue : venue;
                if (Math.Abs(row) > 2)
                    longRows++;
            }
        }
    }
}
