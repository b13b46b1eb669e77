namespace Zor.World;

/// <summary>What the stages of one continental competition are worth, by the code of the stage.</summary>
internal sealed class ContinentalPrizes(params (string Code, double Amount)[] stages)
{
    private static readonly ContinentalPrizes ThreeContinents = new(
        ("GROUP", 77_000),
        ("GROUP_DRAW", 7_700),
        ("GROUP_WIN", 38_500),
        ("QUARTER_FINAL", 115_500),
        ("SEMI_FINAL", 192_500),
        ("RUNNER_UP", 1_540_000),
        ("WINNER", 3_080_000)
    );

    private static readonly ContinentalPrizes SecondOfEurope = new(
        ("QUALIFIER_LOSE", 206_800),
        ("PLAYOFF_LOSE", 264_000),
        ("GROUP", 2_569_600),
        ("GROUP_DRAW", 167_200),
        ("GROUP_WIN", 501_600),
        ("GROUP_RUNNER_UP", 440_000),
        ("GROUP_WINNER", 880_000),
        ("ROUND_32", 440_000),
        ("ROUND_16", 968_000),
        ("QUARTER_FINAL", 1_320_000),
        ("SEMI_FINAL", 2_112_000),
        ("RUNNER_UP", 3_960_000),
        ("WINNER", 7_480_000)
    );

    private static readonly Dictionary<CompetitionID, ContinentalPrizes> Tables = new()
    {
        [CompetitionID.UefaChampionsLeague] = new(
            ("QUALIFIER_LOSE", 246_400),
            ("PLAYOFF_LOSE", 422_400),
            ("GROUP", 1_342_000),
            ("GROUP_DRAW", 792_000),
            ("GROUP_WIN", 2_376_000),
            ("ROUND_16", 8_360_000),
            ("QUARTER_FINAL", 9_240_000),
            ("SEMI_FINAL", 10_560_000),
            ("RUNNER_UP", 13_200_000),
            ("WINNER", 16_720_000)
        ),
        [CompetitionID.UefaEuropaLeague] = SecondOfEurope,
        [CompetitionID.CopaLibertadores] = new(
            ("GROUP", 462_000),
            ("ROUND_16", 577_500),
            ("QUARTER_FINAL", 731_500),
            ("SEMI_FINAL", 1_039_500),
            ("RUNNER_UP", 2_310_000),
            ("WINNER", 4_620_000)
        ),
        [CompetitionID.AfcChampionsLeague] = ThreeContinents,
        [CompetitionID.CopaSudamerica] = new(
            ("QUALIFIED", 308_000),
            ("ROUND_32", 69_300),
            ("ROUND_16", 69_300),
            ("QUARTER_FINAL", 69_300),
            ("SEMI_FINAL", 69_300),
            ("RUNNER_UP", 69_300),
            ("WINNER", 385_000)
        ),
        [CompetitionID.UefaSuperCup] = new(("RUNNER_UP", 3_500_000), ("WINNER", 4_500_000)),
        [CompetitionID.NorthCentralAmerican] = ThreeContinents,
        [CompetitionID.ClubWorldCup] = new(
            ("QUARTER_FINAL", 2_000_000),
            ("SEMI_FINAL", 2_500_000),
            ("RUNNER_UP", 4_000_000),
            ("WINNER", 5_000_000)
        ),
        // One country's cup: winning it is worth less than the title of its second division.
        [CompetitionID.ScottishLeagueCup] = new(
            ("GROUP", 10_000),
            ("GROUP_DRAW", 1_000),
            ("GROUP_WIN", 3_000),
            ("QUARTER_FINAL", 25_000),
            ("SEMI_FINAL", 50_000),
            ("RUNNER_UP", 100_000),
            ("WINNER", 200_000)
        ),
        [CompetitionID.UefaConferenceLeague] = SecondOfEurope,
    };

    /// <summary>Null for tournaments of national teams.</summary>
    public static ContinentalPrizes? Of(int compid) => Tables.GetValueOrDefault((CompetitionID)compid);

    /// <summary>0 where nothing is paid.</summary>
    public double this[int index] => stages.ElementAtOrDefault(index).Amount;

    /// <summary>-1 for a stage that is not paid.</summary>
    public int IndexOf(string code) => Array.FindIndex(stages, stage => stage.Code == code);
}
