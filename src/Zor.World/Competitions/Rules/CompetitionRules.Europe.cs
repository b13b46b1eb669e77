namespace Zor.World;

public sealed partial record CompetitionRules
{
    private const string TwoWaysIn = "qualifiers 24, qualifiers 12, groupstage 32, ";

    private static CompetitionRules[] InEurope =>
        [
            OfEurope(CompetitionID.UefaChampionsLeague) with
            {
                PackCode = 30,
                BeginsInSummer = true,
                LeadsPastFirstRounds = true,
                Begin = (competition, season) => competition.CreateChampionsLeagueQualifiers(season),
                Rounds = TwoWaysIn + "knockout 16, knockout 8, knockout 4, knockout 2",
                UnplannedKnockout = (1, 3),
                Places = PlacesIn(Constants.ChampionsLeagueQualifiers, Constants.ChampionsLeagueGroupQualifiers),
                UsualHolder = 198,
                StrongLeagues = [(28, 4), (89, 2), (51, 2), (36, 2), (39, 2), (74, 2), (78, 2)],
                Prizes = new(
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
                )
                {
                    OfAGoodSeason = ["GROUP", "GROUP_WIN", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
                },
            },
            Lower(CompetitionID.UefaEuropaLeague, above: CompetitionID.UefaChampionsLeague) with
            {
                PackCode = 94,
                Begin = (competition, season) =>
                {
                    competition.PopulateEuropaLeagueGroupStageAutomaticClubs(season);
                    competition.CreateEuropaLeagueQualifiers(season, Constants.EuropaLeagueQualifiers);
                },
                Places = PlacesIn(Constants.EuropaLeagueQualifiers, Constants.EuropaLeagueGroupStageQualifiers),
                PlacesTooMany = 1,
                UsualHolder = 186,
            },
            Lower(CompetitionID.UefaConferenceLeague, above: CompetitionID.UefaEuropaLeague) with
            {
                PackCode = 218,
                Begin = (competition, season) =>
                {
                    competition.PopulateEuropaConferenceLeagueGroupStageAutomaticClubs(season);
                    competition.CreateEuropaLeagueQualifiers(season, Constants.EuropaConferenceLeagueQualifiers);
                },
                Places = PlacesIn(Constants.EuropaConferenceLeagueQualifiers, Constants.EuropaConferenceLeagueGroupStageQualifiers),
                IsGreatTitle = false,
            },
            OfEurope(CompetitionID.UefaSuperCup) with
            {
                PackCode = 108,
                DefaultName = "continental-super-cup",
                IsForHolders = true,
                Begin = (competition, season) => competition.CreateEuropeanSuperCup(season),
                Prizes = new(("RUNNER_UP", 3_500_000), ("WINNER", 4_500_000)) { OfAGoodSeason = ["WINNER"] },
            },
        ];

    private static CompetitionRules OfEurope(CompetitionID id) =>
        new(id)
        {
            Continents = [Continent.Europe],
            Region = "Europe",
            GroupMonth = 9,
        };

    private static CompetitionRules Lower(CompetitionID id, CompetitionID above) =>
        OfEurope(id) with
        {
            DefaultName = "continental-shield",
            BeginsInSummer = true,
            LeadsPastFirstRounds = true,
            Above = above,
            Rounds = TwoWaysIn + "knockout 16, knockout 16, knockout 8, knockout 4, knockout 2",
            UnplannedKnockout = (1, 2),
            Prizes = new(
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
            )
            {
                OfAGoodSeason = ["GROUP", "ROUND_32", "ROUND_16", "QUARTER_FINAL", "SEMI_FINAL", "WINNER"],
            },
        };

    private static IEnumerable<KeyValuePair<string, int>> PlacesIn<T, U>(
        OrderedDictionary<T, string[]> qualifiers,
        OrderedDictionary<U, string[]> groups
    )
        where T : notnull
        where U : notnull => qualifiers.Values.Concat(groups.Values).SelectMany(codes => codes).CountBy(code => code);
}
