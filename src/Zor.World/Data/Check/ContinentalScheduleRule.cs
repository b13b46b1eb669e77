namespace Zor.World;

/// <summary>The continental competitions have the rounds that their draws expect, at times when each can take over the losers of the other.</summary>
public sealed class ContinentalScheduleRule() : Rule(SQLiteDataService.StaticDatabaseFilename)
{
    private const string Qualifiers = "qualifiers",
        GroupStage = "groupstage",
        Knockout = "knockout";

    /// <summary>Stage and clubs of each round.</summary>
    // csharpier-ignore
    private static readonly Dictionary<CompetitionID, string> Expected = new()
    {
        [CompetitionID.UefaChampionsLeague] = "qualifiers 24, qualifiers 12, groupstage 32, knockout 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.UefaEuropaLeague] = "qualifiers 24, qualifiers 12, groupstage 32, knockout 16, knockout 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.UefaConferenceLeague] = "qualifiers 24, qualifiers 12, groupstage 32, knockout 16, knockout 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.CopaLibertadores] = "groupstage 32, knockout 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.AfcChampionsLeague] = "groupstage 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.NorthCentralAmerican] = "groupstage 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.CopaSudamerica] = "knockout 32, knockout 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.ScottishLeagueCup] = "groupstage 40, knockout 16, knockout 8, knockout 4, knockout 2",
        [CompetitionID.UefaSuperCup] = "",
        [CompetitionID.ClubWorldCup] = "",
    };

    /// <summary>Each hands its losers down to the next.</summary>
    private static readonly CompetitionID[] European =
    [
        CompetitionID.UefaChampionsLeague,
        CompetitionID.UefaEuropaLeague,
        CompetitionID.UefaConferenceLeague,
    ];

    protected override void Test(Game game)
    {
        var book = new CalendarBook(game);
        foreach (var (id, expected) in Expected)
        {
            var rounds = book.RoundsOf(id);
            string found = string.Join(", ", rounds.Select(round => $"{round.compStage} {round.numTeams}"));
            Expect(found == expected, NameOf(id), $"has the rounds '{found}' and not '{expected}'");
            TestDates(id, rounds, CalendarRegion.Of(game.g_competitions[(int)id].Continents[0]));
        }
        foreach (var id in European)
            TestSummer(id, book);
        TestOrder(book, Qualifiers);
        TestOrder(book, GroupStage);
        foreach (
            var (id, month) in new[]
            {
                (CompetitionID.CopaLibertadores, 3),
                (CompetitionID.NorthCentralAmerican, 3),
                (CompetitionID.AfcChampionsLeague, 4),
            }
        )
            Expect(DaysOf(book, id, GroupStage) is [var first, ..] && first.Month == month, NameOf(id), $"does not start in month {month}");
        Expect(
            DaysOf(book, CompetitionID.CopaSudamerica, Knockout) is [var start, ..]
                && DaysOf(book, CompetitionID.CopaLibertadores, GroupStage) is [.., var end]
                && start > end,
            NameOf(CompetitionID.CopaSudamerica),
            $"starts before the groups of competition 2 are over, from which it gets clubs"
        );
    }

    private void TestDates(CompetitionID id, List<ContinentalCompScheduleRec> rounds, CalendarRegion region)
    {
        foreach (var round in rounds)
        {
            int dates = round.BuildWeekList().Count,
                wanted = id == CompetitionID.ScottishLeagueCup
                    ? round.compStage == GroupStage
                        ? 5
                        : 1
                    : round.compStage == GroupStage
                        ? 6
                        : round.numTeams == 2
                            ? 1
                            : 2;
            Expect(dates == wanted, $"{NameOf(id)} {round.roundName}", $"has {dates} dates and not {wanted}");
        }
        var days = rounds.SelectMany(round => round.BuildWeekList()).ToList();
        Expect(days.Zip(days.Skip(1)).All(pair => pair.First < pair.Second), NameOf(id), $"has dates in the wrong order");
        Expect(
            days.TrueForAll(day => day >= region.ModelStart && day < region.ModelEnd),
            NameOf(id),
            $"has dates outside the model season"
        );
    }

    /// <summary>Clubs see the draw of their groups only on the day after the play-offs, and only in August.</summary>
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
        Expect(DaysOf(book, id, GroupStage) is [{ Month: 9 }, ..], NameOf(id), $"has groups that do not start in September");
        Expect(DaysOf(book, id, Knockout) is [{ Month: 2 }, ..], NameOf(id), $"has a knockout that does not start in February");
    }

    private void TestOrder(CalendarBook book, string stage)
    {
        foreach (var (higher, lower) in European.Zip(European.Skip(1)))
            Expect(
                DaysOf(book, higher, stage) is [.., var first]
                    && DaysOf(book, lower, stage) is [.., var second]
                    && (second - first).Days >= 2,
                NameOf(lower),
                $"ends its {stage} less than two days after competition {(int)higher}, whose losers it takes over"
            );
    }

    private static List<DateTime> DaysOf(CalendarBook book, CompetitionID id, string stage) =>
        [.. book.RoundsOf(id).Where(round => round.compStage == stage).SelectMany(round => round.BuildWeekList())];

    private static string NameOf(CompetitionID id) => $"competition {(int)id}";
}
