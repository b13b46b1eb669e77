namespace Zor.World;

/// <summary>
/// Reconstructs the kicks of a shoot-out from its result. The number of kicks follows from the score, and the misses are drawn so that the
/// last kick decides. The same match always gives the same kicks.
/// </summary>
public sealed class PenaltyShootout
{
    private const int RegularKicks = 5,
        MostTries = 200;

    private readonly RNG random;

    private PenaltyShootout(int seed) => random = new RNG(seed);

    /// <param name="homeTakers">In the order in which they kick.</param>
    /// <returns>Null for a result with which no shoot-out of the quick simulator ends.</returns>
    public static List<PenaltyKick>? Tell(
        int homeGoals,
        int awayGoals,
        IReadOnlyList<int> homeTakers,
        IReadOnlyList<int> awayTakers,
        int seed
    )
    {
        if (homeTakers.Count == 0 || awayTakers.Count == 0)
            return null;
        var shootout = new PenaltyShootout(seed);
        bool homeWins = homeGoals > awayGoals;
        var score = (Math.Max(homeGoals, awayGoals), Math.Min(homeGoals, awayGoals));
        if (getPenNumShots(score, shootout.random.GetRand(100)) is not { } shots)
            return null;
        for (int tries = 0; tries < MostTries; tries++)
        {
            var (rows, winnerFirst) = shootout.getPenScoreMissPositions(score, shots);
            if (runShootout(rows) is not { } kicks)
                continue;
            bool homeFirst = winnerFirst == homeWins;
            var told = new List<PenaltyKick>();
            int home = 0,
                away = 0;
            foreach (var (index, (isFirst, scored)) in kicks.Index())
            {
                bool isHome = isFirst == homeFirst;
                (home, away) = (home + (scored && isHome ? 1 : 0), away + (scored && !isHome ? 1 : 0));
                var takers = isHome ? homeTakers : awayTakers;
                told.Add(new PenaltyKick(isHome, takers[index / 2 % takers.Count], scored, home, away));
            }
            return told;
        }
        return null;
    }

    /// <summary>Who has won the shoot-out after some kicks: 1 for the first side, 2 for the second, 0 while it is undecided.</summary>
    public static int isShootoutWinner(int firstScore, int secondScore, int firstTaken, int secondTaken)
    {
        int kicks = firstTaken <= RegularKicks ? RegularKicks : firstTaken;
        return firstScore + kicks - firstTaken < secondScore ? 2
            : secondScore + kicks - secondTaken < firstScore ? 1
            : 0;
    }

    /// <summary>How many kicks each side takes, starting with the side that kicks first.</summary>
    /// <param name="rand0to100">A random number that decides between several possible numbers of kicks.</param>
    public static (int First, int Second)? getPenNumShots((int Winner, int Loser) penScore, int rand0to100) =>
        penScore switch
        {
            (1, 0) or (2, 1) or (3, 2) => (5, 5),
            (3, 0) => rand0to100 <= 66 ? (3, 3) : (4, 3),
            (3, 1) => rand0to100 <= 66 ? (4, 4) : (5, 4),
            (4, 1) => (4, 3),
            (4, 2) => rand0to100 <= 82 ? (4, 4) : (5, 4),
            (4, 3) => rand0to100 <= 29 ? (5, 4)
            : rand0to100 <= 84 ? (5, 5)
            : (6, 6),
            (5, 3) => (5, 4),
            (5, 4) => rand0to100 <= 69 ? (5, 5) : (6, 6),
            (6, 5) => rand0to100 <= 79 ? (6, 6) : (7, 7),
            _ => null,
        };

    /// <summary>For each round, whether the two sides score. If the first kick decides the shoot-out, the second is null.</summary>
    private (List<(bool First, bool? Second)> Rows, bool WinnerFirst) getPenScoreMissPositions(
        (int Winner, int Loser) score,
        (int First, int Second) shots
    )
    {
        bool isClear = score.Winner - score.Loser >= 2,
            endsEarly = shots.First > shots.Second,
            winnerFirst = endsEarly ? isClear : random.GetRand(2) == 0;
        var (first, second) = winnerFirst ? (score.Winner, score.Loser) : (score.Loser, score.Winner);
        (bool, bool?) last = endsEarly ? (isClear, null) : (winnerFirst, !winnerFirst);
        (first, second) = (first - (last.Item1 ? 1 : 0), second - (last.Item2 == true ? 1 : 0));
        int left = shots.First - 1;
        var sudden = new List<(bool, bool?)>();
        // After five kicks for each side, both score or both miss in every round but the last.
        for (; left > RegularKicks; left--)
        {
            bool scores = first > 0 && second > 0 && (first == left || random.GetRand(2) == 1);
            sudden.Add((scores, scores));
            if (scores)
                (first, second) = (first - 1, second - 1);
        }
        var rows = new List<(bool, bool?)>();
        for (; left > 0; left--)
            rows.Add((Kick(ref first, left), Kick(ref second, left)));
        return ([.. rows, .. sudden, last], winnerFirst);
    }

    private bool Kick(ref int goals, int left)
    {
        bool scores = goals > 0 && (left <= goals || random.GetRand(2) == 1);
        goals -= scores ? 1 : 0;
        return scores;
    }

    /// <summary>The kicks in their order; nothing when the shoot-out would have been decided before the last of them.</summary>
    private static List<(bool IsFirst, bool Scored)>? runShootout(List<(bool First, bool? Second)> rows)
    {
        var kicks = new List<(bool, bool)>();
        int first = 0,
            second = 0;
        foreach (var (turn, row) in rows.Index())
        {
            bool isLast = turn == rows.Count - 1;
            first += row.First ? 1 : 0;
            kicks.Add((true, row.First));
            bool isOver = isShootoutWinner(first, second, turn + 1, turn) != 0;
            if (row.Second is not { } scored)
                return isOver && isLast ? kicks : null;
            if (isOver)
                return null;
            second += scored ? 1 : 0;
            kicks.Add((false, scored));
            if (isShootoutWinner(first, second, turn + 1, turn + 1) != 0 != isLast)
                return null;
        }
        return kicks;
    }
}
