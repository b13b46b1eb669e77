namespace Zor.World;

/// <summary>Each cup has rounds that add up, and time for a draw between them.</summary>
public sealed class CupScheduleRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    /// <summary>How many days must lie between two rounds, because draws are only made on Sundays and Thursdays.</summary>
    private const int DaysBetweenRounds = 10;

    private const int FewestRounds = 5,
        MostRounds = 9;

    protected override void Test(Game game)
    {
        foreach (var cup in game.g_CupData.Values)
        {
            string name = $"cup {cup.CupDataID} ({cup.Name})";
            var rounds = game.StaticTables.cupScheduleTbl.ReadForCup(cup.CupDataID);
            if (CompetitionRules.OfCup(cup.CupDataID) != null)
                Expect(rounds.Count == 0, name, $"has rounds of its own");
            else if (cup.SubType == CupTypeID.CommunityShield)
                Expect(rounds.Count == 1 && rounds[0].numteams == 2, name, $"is not one match between two clubs");
            else
                Expect(
                    rounds.Count is >= FewestRounds and <= MostRounds,
                    name,
                    $"has {rounds.Count} rounds and not {FewestRounds} to {MostRounds}"
                );
            if (rounds.Count > 0)
                TestRounds(game, cup, name, rounds);
        }
        foreach (
            int cup in game
                .StaticTables.cupScheduleTbl.GetItems()
                .Select(round => (int)round.cupdataid)
                .Distinct()
                .Where(id => !game.g_CupData.ContainsKey(id))
        )
            Expect(false, $"cup {cup}", $"has rounds and does not exist");
    }

    private void TestRounds(Game game, CupData cup, string name, List<CupScheduleRec> rounds)
    {
        int association = CountryData.GetCountryIDFromCode(cup.CountryCode),
            through = 0;
        var region = CalendarRegion.Of(CountryData.GetContinent(association));
        foreach (var round in rounds)
        {
            string record = $"{name} round {round.roundname}";
            int playing = round.numteams - round.byenumteams;
            Expect(
                round.numteams == through + round.newTeams,
                record,
                $"has {round.numteams} clubs, but {through} are through and {round.newTeams} enter"
            );
            Expect(
                playing % 2 == 0 && (playing >= 4 || round == rounds[^1]),
                record,
                $"is played by {playing} clubs; two are taken for a final"
            );
            Expect(
                round.legs is 1 or 2 && CalendarBook.DaysOf(round).Count == round.legs,
                record,
                $"has not one date for each of its {round.legs} legs"
            );
            through = playing / 2 + round.byenumteams;
        }
        Expect(through == 1, name, $"ends with {through} winners");
        Expect(!rounds[0].continental && rounds[0].legs == 1, name, $"begins with clubs of continental competitions, or with two legs");
        int all = rounds.Sum(round => round.newTeams),
            clubs = Association.GetClubList(association).Count;
        Expect(all <= clubs, name, $"wants {all} clubs, and the country has {clubs}");
        foreach (var round in rounds.Where(round => round.continental))
        {
            int entrants = ContinentalClubs(game, association);
            Expect(
                round.newTeams <= entrants,
                name,
                $"waits for {round.newTeams} clubs of continental competitions, and there are {entrants}"
            );
        }
        var days = rounds.SelectMany(CalendarBook.DaysOf).ToList();
        Expect(
            days.Zip(days.Skip(1)).All(pair => (pair.Second - pair.First).Days >= DaysBetweenRounds),
            name,
            $"has dates less than {DaysBetweenRounds} days apart, or in the wrong order"
        );
        Expect(days.TrueForAll(day => day >= region.ModelStart && day < region.ModelEnd), name, $"has dates outside the model season");
        Expect(
            region.EndsInYearOf(days[^1], season => PastSeason.YearOf(season, CompetitionType.Cup, cup.CupDataID)),
            name,
            $"has a final in another year than the one under which past seasons look for its winner"
        );
    }

    /// <summary>How many clubs of an association can enter its cups late because they play in continental competitions.</summary>
    private static int ContinentalClubs(Game game, int association) =>
        CompetitionRules
            .ThatLeadPastFirstRounds(association)
            .Select(rules => game.g_competitions[(int)rules.ID])
            .SelectMany(competition => competition.Qualifiers.InCup.Concat(competition.ClubIDs))
            .Distinct()
            .Count(club => game.g_ClubData[club].AssociationID == association);
}
