namespace Zor.World;

public sealed partial record CompetitionRules
{
    private static CompetitionRules[] InOneCountry =>
        [
            new(CompetitionID.ScottishLeagueCup)
            {
                Continents = [Continent.Europe],
                BeginsInSummer = true,
                Domestic = new(Association.ScotlandID, CupDataID: 105, Leagues: [80, 81, 82, 83], Clubs: 42, Groups: 8, GroupSize: 5),
                Begin = (cup, _) => cup.CreateScottishLeagueCup(),
                Rounds = "groupstage 40, knockout 16, knockout 8, knockout 4, knockout 2",
                // Winning the cup earns less than the title of the second division.
                Prizes = new(
                    ("GROUP", 10_000),
                    ("GROUP_DRAW", 1_000),
                    ("GROUP_WIN", 3_000),
                    ("QUARTER_FINAL", 25_000),
                    ("SEMI_FINAL", 50_000),
                    ("RUNNER_UP", 100_000),
                    ("WINNER", 200_000)
                ),
            },
        ];
}
