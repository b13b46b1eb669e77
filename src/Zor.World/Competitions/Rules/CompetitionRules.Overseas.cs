namespace Zor.World;

public sealed partial record CompetitionRules
{
    private const string FourGroups = "groupstage 16, knockout 8, knockout 4, knockout 2";

    private static CompetitionRules[] Overseas =>
        [
            new(CompetitionID.CopaLibertadores)
            {
                PackCode = 28,
                Continents = [Continent.SouthAmerica, Continent.NorthAmerica],
                Region = "South America",
                StartMonth = 2,
                Begin = (competition, season) =>
                {
                    competition.PopulateCopaLibGroupClubs(season);
                    competition.CreateGroupStage(season, 8);
                },
                Rounds = "groupstage 32, knockout 16, knockout 8, knockout 4, knockout 2",
                GroupMonth = 3,
                UnplannedKnockout = (0, 7),
                Places = Constants.CONST_COPA_LIB_GROUPS,
                DrawsMissingClubs = true,
                LeadsPastFirstRounds = true,
                UsualHolder = 628,
                StrongLeagues = [(14, 4), (2, 4), (17, 2), (19, 2), (99, 2)],
                // The prize is for the whole group stage, not for each match.
                Prizes = new(
                    ("GROUP", 462_000),
                    ("ROUND_16", 577_500),
                    ("QUARTER_FINAL", 731_500),
                    ("SEMI_FINAL", 1_039_500),
                    ("RUNNER_UP", 2_310_000),
                    ("WINNER", 4_620_000)
                )
                {
                    OfAGoodSeason = ["GROUP", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "RUNNER_UP", "WINNER"],
                },
            },
            new(CompetitionID.CopaSudamerica)
            {
                PackCode = 78,
                DefaultName = "continental-shield",
                Continents = [Continent.SouthAmerica, Continent.NorthAmerica],
                Region = "Americas",
                StartMonth = 6,
                BeginsWithKnockoutOf = CompetitionID.CopaLibertadores,
                Begin = (competition, season) => competition.CreateCopaSudamericanaStage(season),
                Rounds = "knockout 32, knockout 16, knockout 8, knockout 4, knockout 2",
                Places = Constants.CONST_COPA_SUB_GROUPS,
                DrawsMissingClubs = true,
                LeadsPastFirstRounds = true,
                UsualHolder = 462,
                Prizes = new(
                    ("QUALIFIED", 308_000),
                    ("ROUND_32", 69_300),
                    ("ROUND_16", 69_300),
                    ("QUARTER_FINAL", 69_300),
                    ("SEMI_FINAL", 69_300),
                    ("RUNNER_UP", 69_300),
                    ("WINNER", 385_000)
                )
                {
                    PaysEarlyRounds = false,
                    OfAGoodSeason = ["QUALIFIED", "ROUND_32", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
                },
            },
            WithFourGroups(CompetitionID.AfcChampionsLeague, Constants.CONST_ASIAN_CHAMP_GROUPS) with
            {
                PackCode = 34,
                Continents = [Continent.Asia, Continent.Australia],
                Region = "Asia",
                StartMonth = 4,
                GroupMonth = 4,
                UnplannedKnockout = (0, 8),
                StrongLeagues = [(18, 2), (55, 2), (58, 2), (5, 2)],
            },
            WithFourGroups(CompetitionID.NorthCentralAmerican, Constants.CONST_NORTH_AMERICAN_CHAMP_GROUPS) with
            {
                PackCode = 168,
                Continents = [Continent.SouthAmerica, Continent.NorthAmerica],
                StartMonth = 2,
                GroupMonth = 3,
                StrongLeagues = [(98, 4), (62, 4)],
            },
            new(CompetitionID.ClubWorldCup)
            {
                PackCode = 10,
                DefaultName = "world-cup-name",
                Continents = [Continent.Europe, Continent.NorthAmerica, Continent.SouthAmerica, Continent.Asia],
                WaitsForWinners = true,
                IsForHolders = true,
                Begin = (competition, season) => competition.CreateClubWorldCup(season),
                Prizes = new(("QUARTER_FINAL", 2_000_000), ("SEMI_FINAL", 2_500_000), ("RUNNER_UP", 4_000_000), ("WINNER", 5_000_000))
                {
                    OfAGoodSeason = ["WINNER"],
                },
            },
        ];

    private static CompetitionRules WithFourGroups(CompetitionID id, OrderedDictionary<string, int> places) =>
        new(id)
        {
            Begin = (competition, season) =>
            {
                competition.PopulateGroupStageTeams(season);
                competition.CreateGroupStage(season, 4);
            },
            Rounds = FourGroups,
            Places = places,
            GivesLastPlaceToHolder = true,
            Prizes = new(
                ("GROUP", 77_000),
                ("GROUP_DRAW", 7_700),
                ("GROUP_WIN", 38_500),
                ("QUARTER_FINAL", 115_500),
                ("SEMI_FINAL", 192_500),
                ("RUNNER_UP", 1_540_000),
                ("WINNER", 3_080_000)
            )
            {
                OfAGoodSeason = ["GROUP", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
            },
        };
}
