namespace Zor.World;

/// <summary>
/// Who plays whom in a group where everyone meets everyone: round by round, match by match, the place of the home club in
/// the group and that of the away club. The order of rounds, and of matches in a round, decides every group's calendar.
/// </summary>
public static class FixtureData
{
    // csharpier-ignore
    private static readonly int[][][] FiveClubs =
    [
        [[0, 1], [2, 3]],
        [[3, 0], [4, 2]],
        [[4, 0], [1, 3]],
        [[0, 2], [1, 4]],
        [[2, 1], [3, 4]],
    ];

    public static readonly int[][][] g_fixturedata2_2 = Legs(2, BaseLeg(2));
    public static readonly int[][][] g_fixturedata4_1 = BaseLeg(4);
    public static readonly int[][][] g_fixturedata5_1 = FiveClubs;
    public static readonly int[][][] g_fixturedata4_2 = Legs(2, BaseLeg(4));
    public static readonly int[][][] g_fixturedata5_2 = Legs(2, FiveClubs);
    public static readonly int[][][] g_fixturedata8_2 = Legs(2, MainLeg(8));
    public static readonly int[][][] g_fixturedata8_4 = Legs(4, MainLeg(8));
    public static readonly int[][][] g_fixturedata10_2 = Legs(2, MainLeg(10));
    public static readonly int[][][] g_fixturedata12_2 = Legs(2, MainLeg(12));
    public static readonly int[][][] g_fixturedata14_2 = Legs(2, MainLeg(14));
    public static readonly int[][][] g_fixturedata16_2 = Legs(2, MainLeg(16));
    public static readonly int[][][] g_fixturedata18_2 = Legs(2, MainLeg(18));
    public static readonly int[][][] g_fixturedata20_2 = Legs(2, MainLeg(20));
    public static readonly int[][][] g_fixturedata22_2 = BergerLegs();
    public static readonly int[][][] g_fixturedata24_2 = Legs(2, MainLeg(24));
    public static readonly int[][][] g_fixturedata10_3 = Legs(3, MainLeg(10));
    public static readonly int[][][] g_fixturedata12_3 = Legs(3, MainLeg(12));
    public static readonly int[][][] g_fixturedata10_4 = Legs(4, MainLeg(10));

    /// <summary>The shared table for so many clubs that meet so many times; not to be changed.</summary>
    public static int[][][] GetFixtureArray(int numteams, int numrounds) =>
        (numrounds, numteams) switch
        {
            (1, 4) => g_fixturedata4_1,
            (1, 5) => g_fixturedata5_1,
            (2, 2) => g_fixturedata2_2,
            (2, 4) => g_fixturedata4_2,
            (2, 5) => g_fixturedata5_2,
            (2, 8) => g_fixturedata8_2,
            (2, 10) => g_fixturedata10_2,
            (2, 12) => g_fixturedata12_2,
            (2, 14) => g_fixturedata14_2,
            (2, 16) => g_fixturedata16_2,
            (2, 18) => g_fixturedata18_2,
            (2, 20) => g_fixturedata20_2,
            (2, 22) => g_fixturedata22_2,
            (2, 24) => g_fixturedata24_2,
            (3, 10) => g_fixturedata10_3,
            (3, 12) => g_fixturedata12_3,
            (4, 8) => g_fixturedata8_4,
            (4, 10) => g_fixturedata10_4,
            _ => Unserved(numteams, numrounds),
        };

    private static int[][][] Unserved(int numteams, int numrounds)
    {
        DebugZor.LogError($"getfixturearray() - could not get a valid fixture data for {numteams} teams playing {numrounds} rounds!");
        return numrounds switch
        {
            1 => g_fixturedata4_1,
            3 => g_fixturedata10_3,
            4 => g_fixturedata10_4,
            _ => g_fixturedata20_2,
        };
    }

    /// <summary>
    /// One match between each pair. All places but the last stand on a circle; a round pairs those equally far from its
    /// centre, and the centre meets the last place, which is at home in every other round.
    /// </summary>
    private static int[][][] BaseLeg(int clubs)
    {
        int circle = clubs - 1;
        var leg = new int[circle][][];
        for (int round = 0; round < circle; round++)
        {
            int centre = (round + circle - 1) % circle;
            var matches = new List<int[]> { new[] { circle, centre } };
            for (int step = 2; step < clubs; step += 2)
                matches.Add([(centre - step + circle) % circle, (centre + step) % circle]);
            if (round % 2 == 0)
            {
                matches[0] = [centre, circle];
                matches.Reverse();
            }
            leg[round] = [.. matches];
        }
        return leg;
    }

    /// <summary>The base leg with its first two rounds exchanged.</summary>
    private static int[][][] MainLeg(int clubs)
    {
        var leg = BaseLeg(clubs);
        (leg[0], leg[1]) = (leg[1], leg[0]);
        return leg;
    }

    /// <summary>Every second leg is the first one with the venues exchanged.</summary>
    private static int[][][] Legs(int count, int[][][] first)
    {
        int[][][] mirrored = [.. first.Select(Mirror)];
        return [.. Enumerable.Range(0, count).SelectMany(leg => leg % 2 == 0 ? first : mirrored)];
    }

    /// <summary>Twenty-two clubs follow the tables of Berger, and their second leg runs backwards.</summary>
    private static int[][][] BergerLegs()
    {
        const int circle = 21,
            half = 11;
        var leg = new int[circle][][];
        for (int round = 0; round < circle; round++)
        {
            int centre = round * half % circle;
            leg[round] = new int[half][];
            leg[round][0] = round % 2 == 0 ? [centre, circle] : [circle, centre];
            for (int step = 1; step < half; step++)
                leg[round][step] = [(centre + step) % circle, (centre - step + circle) % circle];
        }
        return [.. leg, .. leg.Reverse().Select(Mirror)];
    }

    private static int[][] Mirror(int[][] round) => [.. round.Select(match => new[] { match[1], match[0] })];
}
