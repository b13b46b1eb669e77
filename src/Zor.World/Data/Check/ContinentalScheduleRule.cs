namespace Zor.World;

/// <summary>
/// The continental competitions have the rounds that their draws expect, and begin in time to take in clubs that leave another one.
/// </summary>
public sealed class ContinentalScheduleRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    private const string Qualifiers = "qualifiers",
        GroupStage = "groupstage",
        Knockout = "knockout";

    protected override void Test(Game game)
    {
        var book = new CalendarBook(game);
        foreach (var rules in CompetitionRules.OfClubs)
        {
            var rounds = book.RoundsOf(rules.ID);
            string found = string.Join(", ", rounds.Select(round => $"{round.compStage} {round.numTeams}"));
            Expect(found == rules.Rounds, NameOf(rules.ID), $"has the rounds '{found}' and not '{rules.Rounds}'");
            TestDates(rules, rounds, CalendarRegion.Of((int)rules.Continents[0]));
            TestSummer(rules.ID, book);
            if (rules is { GroupMonth: > 0 and var month } && DaysOf(book, rules.ID, GroupStage) is [var first, ..])
                Expect(first.Month == month, NameOf(rules.ID), $"does not start in month {month}");
            if (rules.Above is { } above)
            {
                TestOrder(book, above, rules.ID, Qualifiers);
                TestOrder(book, above, rules.ID, GroupStage);
            }
            if (rules.BeginsWithKnockoutOf is { } before)
                Expect(
                    DaysOf(book, rules.ID, Knockout) is [var start, ..] && DaysOf(book, before, GroupStage) is [.., var end] && start > end,
                    NameOf(rules.ID),
                    $"starts before the groups of competition {(int)before} are over, from which it gets clubs"
                );
        }
    }

    private void TestDates(CompetitionRules rules, List<ContinentalCompScheduleRec> rounds, CalendarRegion region)
    {
        foreach (var round in rounds)
        {
            int dates = round.BuildWeekList().Count,
                wanted = rules.Domestic is { } cup
                    ? round.compStage == GroupStage
                        ? cup.GroupSize - 1 + cup.GroupSize % 2
                        : 1
                    : round.compStage == GroupStage
                        ? 6
                        : round.numTeams == 2
                            ? 1
                            : 2;
            Expect(dates == wanted, $"{NameOf(rules.ID)} {round.roundName}", $"has {dates} dates and not {wanted}");
        }
        var days = rounds.SelectMany(round => round.BuildWeekList()).ToList();
        Expect(days.Zip(days.Skip(1)).All(pair => pair.First < pair.Second), NameOf(rules.ID), $"has dates in the wrong order");
        Expect(
            days.TrueForAll(day => day >= region.ModelStart && day < region.ModelEnd),
            NameOf(rules.ID),
            $"has dates outside the model season"
        );
        Expect(
            days.Count == 0
                || region.EndsInYearOf(days[^1], season => PastSeason.YearOf(season, CompetitionType.Continental, (int)rules.ID)),
            NameOf(rules.ID),
            $"has a final in another year than the one under which past seasons look for its winner"
        );
    }

    /// <summary>
    /// Tests the summer rounds. Clubs can only see the draw of their groups on the day after the play-offs, and only in August.
    /// </summary>
    private void TestSummer(CompetitionID id, CalendarBook book)
    {
        var qualifiers = DaysOf(book, id, Qualifiers);
        if (qualifiers.Count != 4)
            return;
        Expect(qualifiers.Take(2).All(day => day is { Month: 7, Day: >= 15 }), NameOf(id), $"does not begin in late July");
        for (int year = CalendarRegion.FirstSeason; year <= CalendarRegion.LastSeason; year++)
        {
            var last = CalendarRegion.Europe.Project(qualifiers[3], year);
            Expect(last is { Month: 8, Day: <= 24 }, NameOf(id), $"ends its play-offs on {last:yyyy-MM-dd}, not from 1 to 24 August");
        }
        Expect(DaysOf(book, id, Knockout) is [{ Month: 2 }, ..], NameOf(id), $"has a knockout that does not start in February");
    }

    private void TestOrder(CalendarBook book, CompetitionID higher, CompetitionID lower, string stage) =>
        Expect(
            DaysOf(book, higher, stage) is [.., var first] && DaysOf(book, lower, stage) is [.., var second] && (second - first).Days >= 2,
            NameOf(lower),
            $"ends its {stage} less than two days after competition {(int)higher}, whose losers it takes over"
        );

    private static List<DateTime> DaysOf(CalendarBook book, CompetitionID id, string stage) =>
        [.. book.RoundsOf(id).Where(round => round.compStage == stage).SelectMany(round => round.BuildWeekList())];

    private static string NameOf(CompetitionID id) => $"competition {(int)id}";
}
