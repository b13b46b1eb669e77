/*
 * Turns the census of a career into text or JSON. PrintHead and Print both walk through Columns,
 * which keeps headings and cells aligned, and PrintEnd closes the table with messages, findings
 * and the fingerprint. Write puts the counts, findings and fingerprint into a file instead.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.RegularExpressions;
using Zor.World;

namespace Zor.Tools;

/// <summary>Prints the counts of players in a career, summer by summer, as a table or as JSON.</summary>
public static class PeopleFigures
{
    /// <summary>
    /// A new column needs only an entry here. The width is a minimum: PadLeft does not cut, so a
    /// longer cell pushes the rest of its row to the right.
    /// </summary>
    private static readonly (string Head, int Width, Func<PeopleCount, string> Cell)[] Columns =
    [
        ("date", 10, row => row.Date.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)),
        ("active", 6, row => Whole(row.Active)),
        ("free", 4, row => Whole(row.FreeAgents)),
        ("age", 4, row => Tenths(row.MeanAge)),
        ("< 21", 5, row => Percent(row.Under21)),
        ("30 +", 5, row => Percent(row.From30)),
        ("rating", 6, row => Tenths(row.MeanRating)),
        ("80 +", 5, row => Whole(row.Rated80)),
        ("85 +", 5, row => Whole(row.Rated85)),
        ("90 +", 4, row => Whole(row.Rated90)),
        ("95 +", 4, row => Whole(row.Rated95)),
        ("potential", 9, row => Tenths(row.MeanPotential)),
        ("< 19, 70-89", 11, row => Whole(Promising(row, 0))),
        ("< 22, 70-89", 11, row => Whole(Promising(row, 1))),
        ("wage", 6, row => Whole(row.MeanWage)),
        ("retired", 7, row => Whole(row.Retired)),
        ("new", 5, row => Whole(row.Made)),
        ("emergency", 9, row => Whole(row.Emergencies)),
        ("contracts ended", 15, row => Whole(row.ContractsEnded)),
        ("squads", 14, row => $"{row.SmallestSquad} {Tenths(row.MeanSquad)} {row.LargestSquad}"),
    ];

    /// <summary>
    /// Camel case applies to the properties of the rows too, so MeanAge is written as meanAge.
    /// Renaming a property of PeopleCount therefore changes the JSON.
    /// </summary>
    private static readonly JsonSerializerOptions Indented = new()
    {
        WriteIndented = true,
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
    };

    public static void PrintHead() => Console.WriteLine(string.Join("  ", Columns.Select(column => column.Head.PadLeft(column.Width))));

    public static void Print(PeopleCount row) =>
        Console.WriteLine(string.Join("  ", Columns.Select(column => column.Cell(row).PadLeft(column.Width))));

    /// <summary>
    /// Call this after the last row. Titles lose their colour tags, which a console would show as
    /// plain letters.
    /// </summary>
    public static void PrintEnd(PeopleRun run)
    {
        foreach (var message in run.Messages)
            Console.WriteLine($"{message.Date:yyyy-MM-dd} message: {Plain(message.title)}");
        run.Census.Findings.ForEach(Console.WriteLine);
        Console.WriteLine(run.Census.Findings.Count == 0 ? "no findings" : $"{run.Census.Findings.Count} findings");
        Console.WriteLine($"fingerprint {PeopleFingerprint.Of(run.Game)}");
    }

    /// <summary>
    /// Replaces a file that exists already. The messages are not written; only PrintEnd shows them.
    /// </summary>
    public static void Write(PeopleRun run, string file) =>
        File.WriteAllText(
            file,
            JsonSerializer.Serialize(
                new
                {
                    rows = run.Census.Counts,
                    findings = run.Census.Findings,
                    fingerprint = PeopleFingerprint.Of(run.Game),
                },
                Indented
            )
        );

    /// <summary>
    /// Adds up one age group over several rating bands. The columns use group 0 for the players
    /// under 19 and group 1 for those under 22.
    /// </summary>
    private static int Promising(PeopleCount row, int group) =>
        row.Talents.Skip((int)eRatingBand._70_79).Take((int)eRatingBand._85_89).Sum(groups => groups[group]);

    /// <summary>The text without the markup that colours names.</summary>
    private static string Plain(string title) => Regex.Replace(title, "</?color[^>]*>", "");

    /// <summary>
    /// Rounds and does not cut, so 24.6 becomes 25. Whole numbers pass through here as well,
    /// converted to double.
    /// </summary>
    private static string Whole(double value) => value.ToString("0", CultureInfo.InvariantCulture);

    /// <summary>
    /// Keeps the decimal even when it is zero, so 24.96 becomes 25.0.
    /// </summary>
    private static string Tenths(double value) => value.ToString("0.0", CultureInfo.InvariantCulture);

    /// <summary>
    /// The percent sign in the format multiplies by 100, so the value must be a share: 0.25 becomes
    /// 25 %.
    /// </summary>
    private static string Percent(double value) => value.ToString("0 %", CultureInfo.InvariantCulture);
}
