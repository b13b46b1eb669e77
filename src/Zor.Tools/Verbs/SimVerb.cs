using System.ComponentModel;
using System.Globalization;
using System.Text.Json;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Lets years pass in a new career without a window, and counts its people every summer.</summary>
public sealed class SimVerb : Command<SimVerb.Options>
{
    private static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    public sealed class Options : VerbOptions
    {
        [CommandOption("--people-only")]
        [Description("Only the work on clubs and people: no matches, no transfers")]
        public bool PeopleOnly { get; init; }

        [CommandOption("--country <CODE>")]
        [Description("The country whose season sets the calendar")]
        [DefaultValue("ENG")]
        public string Country { get; init; } = "";

        [CommandOption("--club <ID>")]
        [Description("The club that the user manages; 0 for none")]
        public short Club { get; init; }

        [CommandOption("--to <DATE>")]
        [Description("The last day, such as 2033-07-31")]
        [DefaultValue("2033-07-31")]
        public string To { get; init; } = "";

        [CommandOption("--seed <SEED>")]
        [Description("Where the career's chance begins")]
        [DefaultValue(7)]
        public int Seed { get; init; }

        [CommandOption("--json <FILE>")]
        [Description("Write rows, findings and fingerprint as JSON")]
        public string? Json { get; init; }

        public override ValidationResult Validate() =>
            !PeopleOnly ? ValidationResult.Error("Only --people-only can be run so far")
            : !DateTime.TryParseExact(To, "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out _) ? ValidationResult.Error($"'{To}' is no date like 2033-07-31")
            : ValidationResult.Success();
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        int country = CountryData.GetCountryIDFromCode(options.Country);
        var end = DateTime.ParseExact(options.To, "yyyy-MM-dd", CultureInfo.InvariantCulture);
        NewCareer.Begin(game, country, options.Club, options.Seed);
        var census = new PeopleCensus(game);
        Print(census.Count());
        var calendar = new PeopleCalendar(game)
        {
            MonthBegun = () =>
            {
                if (game.CurrentDate.Month == 7)
                    Print(census.Count());
            },
        };
        while (game.CurrentDate.Date < end)
            calendar.PassDay();
        census.Findings.ForEach(Console.WriteLine);
        string fingerprint = PeopleFingerprint.Of(game);
        Console.WriteLine($"{census.Findings.Count} findings, fingerprint {fingerprint}");
        if (options.Json != null)
            File.WriteAllText(options.Json, JsonSerializer.Serialize(new { rows = census.Counts, findings = census.Findings, fingerprint }, Indented));
        return census.Findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    private static void Print(PeopleCount row) => Console.WriteLine(string.Create(
        CultureInfo.InvariantCulture,
        $"{row.Date:yyyy-MM-dd} {row.Active,6} {row.FreeAgents,5} {row.MeanAge,5:0.0} {row.Oldest,3} {row.Under21,6:P0} {row.From30,6:P0} {row.MeanRating,5:0.0} {row.Rated80,5} {row.Rated85,4} {row.Rated90,4} {row.MeanPotential,5:0.0} {row.MeanWage,7:0} {row.Retired,5} {row.Followed,6:P0} {row.Made,5} {row.Emergencies,5} {row.ContractsEnded,5} {row.SmallestSquad,3} {row.MeanSquad,5:0.0} {row.LargestSquad,3}"));
}
