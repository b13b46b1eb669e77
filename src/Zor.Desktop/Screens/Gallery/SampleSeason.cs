namespace Zor.Desktop;

/// <summary>An invented season for pages that show tables, matches and lists of the best.</summary>
public static class SampleSeason
{
    private static readonly DateTime Today = new(2026, 11, 14, 17, 30, 0);

    private static IReadOnlyList<ClubLook> Clubs => SampleClubs.League;

    private static int Own => SampleSquad.Club.Id;

    /// <summary>The results of some clubs in the order of the table.</summary>
    // csharpier-ignore
    private static readonly (int Club, int Won, int Drawn, int Lost, int For, int Against, int Climbed, string Form)[] Results =
    [
        (4, 9, 0, 2, 25, 7, 0, "WWWWWW"), (1, 8, 1, 2, 23, 11, 1, "LDWWWW"), (8, 7, 3, 1, 18, 9, 1, "WDDDWW"), (2, 7, 2, 2, 23, 11, -2, "WDDWWL"), (5, 5, 4, 2, 20, 10, 0, "WDDWWL"),
        (7, 6, 1, 4, 15, 17, 0, "LWWLLW"), (18, 5, 3, 3, 17, 14, 0, "DLLLWW"), (9, 5, 2, 4, 13, 13, 2, "LLWDLW"), (3, 5, 1, 5, 9, 12, 1, "LLDWWW"), (20, 5, 0, 6, 18, 19, -2, "WWLWLL"),
        (14, 4, 2, 5, 14, 17, -1, "LWLDLD"), (16, 3, 4, 4, 10, 15, 1, "DWDLDW"), (13, 4, 1, 6, 9, 14, 3, "LLLWWW"), (6, 3, 3, 5, 14, 15, -1, "WLWLLL"), (17, 3, 3, 5, 11, 13, 1, "WDLLDW"),
        (19, 3, 3, 5, 13, 17, -2, "WWDLDL"), (11, 3, 2, 6, 9, 16, -3, "LWWDLL"), (12, 2, 3, 6, 12, 19, 0, "WDLWLL"), (10, 1, 5, 5, 11, 17, 0, "LLDDLL"), (15, 0, 1, 10, 2, 20, 0, "LLLLLL"),
    ];

    public static IReadOnlyList<StandingView> Table { get; } =
    [
        .. Results.Select(
            (row, i) =>
                new StandingView(
                    i + 1,
                    Clubs[row.Club - 1],
                    row.Won,
                    row.Drawn,
                    row.Lost,
                    row.For,
                    row.Against,
                    row.Won * 3 + row.Drawn,
                    row.Form,
                    row.Climbed,
                    i switch
                    {
                        0 => TableZone.Champions,
                        < 4 => TableZone.Continental,
                        < 6 => TableZone.LowerContinental,
                        6 => TableZone.PlayOff,
                        > 16 => TableZone.Relegation,
                        _ => TableZone.None,
                    }
                )
        ),
    ];

    /// <summary>
    /// A match to come, a played one, one over two legs, one decided by penalties, and one of which only the round is known.
    /// </summary>
    public static IReadOnlyList<FixtureView> Fixtures { get; } =
    [
        Match(1, 2, 0, "Crown Division"),
        Match(9, 1, 7, "Crown Division"),
        Match(1, 16, -4, "Crown Division", new MatchScore(3, 1)),
        Match(12, 1, -8, "League cup", new MatchScore(2, 2)) with
        {
            ShootOut = new MatchScore(4, 5),
        },
        Match(1, 5, -11, "Continental shield", new MatchScore(0, 1)) with
        {
            Aggregate = new MatchScore(3, 2),
        },
        Match(1, 4, 15, "National cup") with
        {
            Away = null,
            Date = null,
        },
    ];

    public static IReadOnlyList<WinnerView> Winners { get; } =
    [
        new("2025/26", Clubs[3], "84 points"),
        new("2024/25", Clubs[0], "91 points"),
        new("2023/24", Clubs[7], "79 points"),
        new("2022/23", new ClubLook(99, "Wolferlow and Upper Sapeyhampton Wanderers", "#5B2BB5", "#FFFFFF"), "77 points"),
        new("2021/22", null),
        new("2020/21", Clubs[0], "88 points"),
        new("2019/20", Clubs[4], "80 points"),
        new("2018/19", Clubs[3], "93 points"),
        new("2017/18", Clubs[1], "82 points"),
        new("2016/17", Clubs[6], "75 points"),
        new("2015/16", Clubs[3], "90 points"),
    ];

    /// <summary>The best players by one statistic, eight at most.</summary>
    public static IReadOnlyList<StatsView> Best(int count, StatType statistic = StatType.Goal) =>
        [
            .. new[]
            {
                new StatsView(SampleSquad.Of(9), 11, 940, 9, 2, 1, 0, 5, 8.2f),
                new StatsView(SampleSquad.LongName, 10, 450, 4, 5, 4, 1, 3, 8.04f),
                new StatsView(SampleSquad.Of(7), 11, 871, 3, 3, 2, 0, 2, 7.7f),
                new StatsView(SampleSquad.FreeAgent, 11, 990, 0, 0, 1, 0, 1, 7.6f),
                new StatsView(SampleSquad.Of(11), 9, 610, 2, 1, 0, 0, 1, 7.31f),
                new StatsView(SampleSquad.Of(10), 11, 960, 4, 5, 2, 0, 4, 8.0f),
                new StatsView(SampleSquad.Of(4), 11, 990, 1, 0, 5, 1, 1, 7.4f),
                new StatsView(SampleSquad.Of(6), 10, 812, 1, 2, 6, 2, 0, 7.2f),
            }
                .OrderByDescending(man =>
                    statistic switch
                    {
                        StatType.Assist => man.Assists,
                        StatType.AveragePerformance => man.Average,
                        StatType.ManOfTheMatch => man.ManOfTheMatch,
                        StatType.Yellows => man.Yellows,
                        StatType.Reds => man.Reds,
                        _ => man.Goals,
                    }
                )
                .Take(count),
        ];

    private static FixtureView Match(int home, int away, int days, string competition, MatchScore? score = null) =>
        new()
        {
            Home = Clubs[home - 1],
            Away = Clubs[away - 1],
            Date = Today.AddDays(days),
            Competition = competition,
            Score = score,
            Own = Own,
        };
}
