namespace Zor.World;

/// <summary>
/// Puts the strongest players into the places that suit them, except those who should rest. Places that stay empty are filled with the
/// players who are left.
/// </summary>
internal sealed class LineupPicker
{
    private const int BenchKeeper = Team.Starters;

    /// <summary>For the positions that suit a place, those that are accepted there: the same, then the whole line, then the next lines.</summary>
    private static readonly Func<int, int>[] Acceptable = [wanted => wanted, LineOf, NextLinesOf];

    private readonly List<PlayerData> candidates;
    private readonly byte[] strengths;
    private readonly bool[] isPlaced;
    private readonly int[] wanted;
    private readonly int[] lineup;
    private readonly byte[] ratings;

    /// <param name="formationPositions">The positions that suit each place of the formation.</param>
    public LineupPicker(List<PlayerData> candidates, int[] formationPositions, int[] lineup, byte[] ratings)
    {
        // The weakest player comes first. Of equally good players the older one comes first.
        candidates.StableSort(
            (a, b) => a.CacheRating != b.CacheRating ? a.CacheRating - b.CacheRating : a.DateOfBirth.Year - b.DateOfBirth.Year
        );
        this.candidates = candidates;
        this.lineup = lineup;
        this.ratings = ratings;
        strengths = new byte[candidates.Count];
        for (int i = 0; i < strengths.Length; i++)
            strengths[i] = candidates[i].CacheRating;
        isPlaced = new bool[candidates.Count];
        wanted = new int[Math.Min(lineup.Length, candidates.Count)];
        for (int place = 0; place < wanted.Length; place++)
            wanted[place] = place switch
            {
                0 or BenchKeeper => (int)PlayerPosition.GK,
                < BenchKeeper => formationPositions[place],
                _ => (int)(
                    place % 3 == 0 ? PlayerPosition.Def
                    : place % 3 == 1 ? PlayerPosition.AnyMid
                    : PlayerPosition.AnyFwd
                ),
            };
    }

    public void Pick(int strength, bool restKeeper, List<int> unfit)
    {
        PlaceStrongest(strength, restKeeper, unfit);
        FillInPosition();
        FillEmpty((place, player) => player.IsGoalKeeper == (place == 0));
        SpareForwards();
        FillWithAnybody();
        Check();
    }

    /// <summary>Fills empty places with players of the same position, then of the same line, then of the next lines.</summary>
    private void FillInPosition()
    {
        foreach (var inPosition in Acceptable)
            if (lineup.Contains(0))
                FillInPosition(inPosition);
    }

    private void FillInPosition(Func<int, int> inPosition)
    {
        BringInFromBench(inPosition);
        FillEmpty((place, player) => (inPosition(wanted[place]) & player.Position) != 0);
    }

    /// <summary>Places the players from the strongest down. The weakest candidate is never placed here.</summary>
    private void PlaceStrongest(int strength, bool restKeeper, List<int> unfit)
    {
        var (toRest, oneIn) = strength switch
        {
            Team.PickNormal => (3, 5),
            Team.PickRest => (5, 3),
            Team.PickRestAll => (14, 1),
            _ => (0, 0),
        };
        var game = Game.GetInstance();
        game.Random.SetSeed(game.CurrentDate.DayOfYear);
        int placed = 0;
        for (int i = candidates.Count - 1; i > 0 && placed < wanted.Length; i--)
        {
            var player = candidates[i];
            if (player.IsGoalKeeper)
            {
                if (restKeeper)
                {
                    restKeeper = false;
                    continue;
                }
            }
            else
            {
                // Chance decides who rests.
                if (toRest > 0 && game.Random.GetRand() % oneIn == 0)
                {
                    toRest--;
                    continue;
                }
                if (unfit.Contains(player.Id))
                    continue;
            }
            int place = FindPlace(player);
            if (place < 0)
                continue;
            Put(i, place);
            placed++;
        }
    }

    /// <summary>
    /// The first free place that suits the player best, or else the first where he can play. Only players who prefer to play in goal are
    /// put there.
    /// </summary>
    private int FindPlace(PlayerData player)
    {
        int possible = -1;
        for (int place = 0; place < wanted.Length; place++)
        {
            if (lineup[place] != 0 || (wanted[place] & player.Position) == 0)
                continue;
            if (player.PreferredPosition == 0 || (wanted[place] & player.PreferredPosition) != 0)
                return place;
            if (possible < 0 && place != 0)
                possible = place;
        }
        return possible;
    }

    /// <summary>
    /// Fills empty places among the starters with substitutes who can play there, before players from other lines are considered.
    /// </summary>
    /// <param name="inPosition">For the positions that suit a place, the positions that are accepted there.</param>
    private void BringInFromBench(Func<int, int> inPosition)
    {
        for (int place = 0; place < Math.Min(wanted.Length, BenchKeeper); place++)
        {
            if (lineup[place] != 0)
                continue;
            int best = -1;
            for (int bench = BenchKeeper; bench < wanted.Length; bench++)
                if (
                    lineup[bench] != 0
                    && (best < 0 || ratings[bench] > ratings[best])
                    && (Game.playerData(lineup[bench]).Position & inPosition(wanted[place])) != 0
                )
                    best = bench;
            if (best < 0)
                continue;
            (lineup[place], ratings[place]) = (lineup[best], ratings[best]);
            (lineup[best], ratings[best]) = (0, 0);
        }
    }

    /// <summary>All positions of the rearmost line among some positions. Goalkeepers are a line of their own.</summary>
    private static int LineOf(int positions)
    {
        ReadOnlySpan<PlayerPosition> lines = [PlayerPosition.GK, PlayerPosition.Def, PlayerPosition.AnyMid, PlayerPosition.AnyFwd];
        foreach (var line in lines)
            if (((int)line & positions) != 0)
                return (int)line;
        return 0;
    }

    /// <summary>All positions of that line and of the lines next to it, whose players are the next best choice.</summary>
    private static int NextLinesOf(int positions) =>
        LineOf(positions) switch
        {
            (int)PlayerPosition.Def => (int)(PlayerPosition.Def | PlayerPosition.AnyMid),
            (int)PlayerPosition.AnyMid => (int)(PlayerPosition.Def | PlayerPosition.AnyMid | PlayerPosition.AnyFwd),
            (int)PlayerPosition.AnyFwd => (int)(PlayerPosition.AnyMid | PlayerPosition.AnyFwd),
            var keeper => keeper,
        };

    /// <summary>If a forward had to be put into the defence, a midfielder takes that place and the forward moves to midfield.</summary>
    private void SpareForwards()
    {
        int last = Math.Min(wanted.Length, BenchKeeper);
        for (int place = 1; place < last; place++)
        {
            if (lineup[place] == 0 || LineOf(wanted[place]) != (int)PlayerPosition.Def || !IsForward(place))
                continue;
            for (int other = 1; other < last; other++)
            {
                if (lineup[other] == 0 || LineOf(wanted[other]) != (int)PlayerPosition.AnyMid || IsForward(other))
                    continue;
                (lineup[place], lineup[other]) = (lineup[other], lineup[place]);
                (ratings[place], ratings[other]) = (ratings[other], ratings[place]);
                break;
            }
        }

        bool IsForward(int place) => LineOf(Game.playerData(lineup[place]).Position) == (int)PlayerPosition.AnyFwd;
    }

    /// <summary>Fills the empty places with the strongest remaining players who can play there.</summary>
    private void FillEmpty(Func<int, PlayerData, bool> canPlay)
    {
        for (int place = 0; place < wanted.Length; place++)
        {
            if (lineup[place] != 0)
                continue;
            for (int i = candidates.Count - 1; i >= 0; i--)
            {
                var player = candidates[i];
                if (isPlaced[i] || !canPlay(place, player))
                    continue;
                Put(i, place);
                break;
            }
        }
    }

    private void FillWithAnybody()
    {
        int next = candidates.Count - 1;
        for (int place = lineup.Length - 1; place >= 0; place--)
        {
            if (lineup[place] != 0)
                continue;
            while (next >= 0 && isPlaced[next])
                next--;
            if (next < 0)
                return;
            Put(next, place);
        }
    }

    private void Put(int candidate, int place)
    {
        isPlaced[candidate] = true;
        lineup[place] = candidates[candidate].Id;
        ratings[place] = strengths[candidate];
    }

    /// <summary>Reports errors in the line-up. Gaps on the bench are no error when there are too few players.</summary>
    private void Check()
    {
        for (int place = 0; place < Math.Min(wanted.Length, Team.Starters); place++)
        {
            if (lineup[place] == 0 || Game.playerData(lineup[place]).IsGoalKeeper != (place == 0))
                Debug.Assert(false, $"Place {place} of a line-up has gone to {lineup[place]}");
        }
        if (lineup.Contains(0) && isPlaced.Contains(false))
            Debug.Assert(false, $"{isPlaced.Count(placed => !placed)} players are left over while the line-up has gaps");
    }
}
