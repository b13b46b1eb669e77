/*
 * Fills world.Players and each club's own list with drawn players. Run takes the clubs in order:
 * DrawEleven deals eleven ratings, SparesFor chooses the other positions, and DrawSquad makes
 * players of both. Free agents, who have no club, follow from a separate chance, and a last pass
 * gives every player a type. Each club needs its ElevenSum and Formation before this runs.
 */
namespace Zor.World;

/// <summary>Draws 28 players for each club: an eleven for its formation, substitutes a little weaker, and youngsters with room to grow.</summary>
public static class SquadDraw
{
    /// <summary>
    /// The wanted numbers in SparesFor add up to this same 28, so both must change together.
    /// </summary>
    public const int SquadSize = 28;
    public const int LowestRating = 60;
    public const int HighestRating = 97;

    private const int Youngsters = 8;
    private const int FreeAgents = 150;

    /// <summary>
    /// Indexed by line, so the rows must keep the order of the BasicPosition values that SparesFor
    /// compares with.
    /// </summary>
    private static readonly PlayerPosition[][] Spares =
    [
        [PlayerPosition.GK],
        [PlayerPosition.DC, PlayerPosition.DR, PlayerPosition.DL, PlayerPosition.DMC],
        [PlayerPosition.MC, PlayerPosition.AMC, PlayerPosition.ML, PlayerPosition.MR],
        [PlayerPosition.FC],
    ];

    public static void Run(WorldSource world)
    {
        var chance = world.Chance("squads");
        foreach (var club in world.Clubs)
            DrawSquad(world, club, chance);
        var free = world.Chance("free agents");
        for (int i = 0; i < FreeAgents; i++)
        {
            int line = free.PickWeighted([1, 3, 3, 2]);
            var position = free.Pick(Spares[line]);
            // The product of two fractions leans towards low ratings: 0.5 and 0.5 give 60 + 4 =
            // 64.
            int rating = LowestRating + (int)(free.Fraction() * free.Fraction() * 18);
            world.Players.Add(
                new()
                {
                    Club = null,
                    Preferred = position,
                    Position = PositionDraw.Next(position, free),
                    Role = SquadRole.Substitute,
                    Rating = rating,
                }
            );
        }
        foreach (var player in world.Players)
            player.Type = PositionDraw.TypeOf(player.Preferred, chance);
    }

    private static void DrawSquad(WorldSource world, SourceClub club, Chance chance)
    {
        var eleven = DrawEleven(club, chance);
        var places = world.Formations[club.Formation].Places.ConvertAll(p => SourceFormation.PositionOf(p[0], p[1]));
        // The best are not always the forwards: the ratings are dealt out at random over the places.
        chance.Shuffle(eleven);
        for (int i = 0; i < places.Count; i++)
            Add(places[i], SquadRole.Eleven, eleven[i]);

        var spares = SparesFor(places, chance);
        // No spare player may be rated above the weakest starter, or ElevenSum would no longer be
        // the sum of the eleven best.
        int weakest = eleven.Min();
        for (int i = 0; i < spares.Count; i++)
        {
            // SparesFor puts the youngsters last, so the index alone tells them apart.
            bool young = i >= spares.Count - Youngsters;
            double gap = young ? chance.Between(8.0, 15.0) : chance.Between(2.0, 5.0);
            Add(
                spares[i],
                young ? SquadRole.Youngster : SquadRole.Substitute,
                Math.Clamp((int)Math.Round(club.Rating - gap), LowestRating, weakest)
            );
        }

        void Add(PlayerPosition position, SquadRole role, int rating)
        {
            var player = new SourcePlayer
            {
                Club = club,
                Preferred = position,
                Position = PositionDraw.Next(position, chance),
                Role = role,
                Rating = rating,
            };
            club.Players.Add(player);
            world.Players.Add(player);
        }
    }

    /// <summary>Eleven ratings near the club's own, with exactly the sum that the club must have.</summary>
    private static List<int> DrawEleven(SourceClub club, Chance chance)
    {
        double mean = club.Rating;
        // An ElevenSum of 825 has the mean 75, so ratings stay within 72 to 80.
        int low = Math.Max(LowestRating, (int)Math.Round(mean - 3)),
            high = Math.Min(HighestRating, (int)Math.Round(mean + 5));
        var ratings = Enumerable.Range(0, 11).Select(_ => Math.Clamp((int)Math.Round(mean + chance.Bell() * 1.7), low, high)).ToList();
        int missing = club.ElevenSum - ratings.Sum();
        // Moves random ratings by one point until the sum fits: 822 instead of 825 takes three
        // steps up. It can only end if the bounds allow the sum, as they do for an ElevenSum from
        // 660 to 1067.
        while (missing != 0)
        {
            int i = chance.Between(0, 10),
                step = Math.Sign(missing);
            if (ratings[i] + step < low || ratings[i] + step > high)
                continue;
            ratings[i] += step;
            missing -= step;
        }
        return ratings;
    }

    /// <summary>
    /// The positions of the other players. The squad gets 3 keepers, 9 or 10 defenders, 10 midfielders and for the rest forwards, beginning
    /// with a second player for each place.
    /// </summary>
    private static List<PlayerPosition> SparesFor(List<PlayerPosition> places, Chance chance)
    {
        int defenders = chance.Between(9, 10);
        int[] wanted = [3, defenders, 10, 15 - defenders];
        var substitutes = new List<PlayerPosition>();
        var youngsters = new List<PlayerPosition>();
        for (int line = 0; line < 4; line++)
        {
            var started = places.Where(p => (int)Helpers.GetPlayerBasicPosition((int)p) == line).ToList();
            var order = started.Distinct().ToList();
            chance.Shuffle(order);
            // Positions used by the eleven stay in front, so they get their second player first.
            order.AddRange(Spares[line].Where(p => !order.Contains(p)));
            // With 9 defenders wanted and 4 started, 5 are open: three substitutes, then two
            // youngsters.
            int open = wanted[line] - started.Count;
            for (int i = 0; i < open; i++)
                // About half of each line's spare players are ready to play, the others are youngsters.
                (i < (open + 1) / 2 ? substitutes : youngsters).Add(order[i % order.Count]);
        }
        while (youngsters.Count > Youngsters)
        {
            substitutes.Add(youngsters[0]);
            youngsters.RemoveAt(0);
        }
        // Odd counts favour substitutes: 2, 5, 5 and 5 open give only 1 + 2 + 2 + 2 = 7
        // youngsters, so the last substitute becomes the eighth.
        while (youngsters.Count < Youngsters)
        {
            youngsters.Insert(0, substitutes[^1]);
            substitutes.RemoveAt(substitutes.Count - 1);
        }
        return [.. substitutes, .. youngsters];
    }
}
