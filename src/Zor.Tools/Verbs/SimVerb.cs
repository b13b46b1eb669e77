using System.ComponentModel;
using System.Globalization;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Lets years pass in a new career without a window, and counts its people every summer.</summary>
public sealed class SimVerb : Command<SimVerb.Options>
{
    private const string DateFormat = "yyyy-MM-dd";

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

        [CommandOption("--look")]
        [Description("Read once a week all that screens show of some clubs; the career must not depend on it")]
        public bool Look { get; init; }

        [CommandOption("--json <FILE>")]
        [Description("Write rows, findings and fingerprint as JSON")]
        public string? Json { get; init; }

        public DateTime? End => DateTime.TryParseExact(To, DateFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date) ? date : null;

        public override ValidationResult Validate() =>
            !PeopleOnly ? ValidationResult.Error("Careers with matches cannot be run yet: add --people-only.")
            : End == null ? ValidationResult.Error($"'{To}' is no date: write it like 2033-07-31.")
            : ValidationResult.Success();
    }

    public override int Execute(CommandContext context, Options options, CancellationToken cancellation)
    {
        var game = WorldLoader.Load();
        if (FindFault(options, game) is { } fault)
        {
            Console.Error.WriteLine(fault);
            return ExitCodes.WrongUse;
        }
        var run = new PeopleRun(game, CountryData.GetCountryIDFromCode(options.Country), options.Club, options.Seed)
        {
            Looks = options.Look,
            Counted = PeopleFigures.Print,
        };
        PeopleFigures.PrintHead();
        PeopleFigures.Print(run.Census.Counts[0]);
        run.To(options.End!.Value);
        PeopleFigures.PrintEnd(run);
        if (options.Json != null)
            PeopleFigures.Write(run, options.Json);
        return run.Census.Findings.Count == 0 ? ExitCodes.Success : ExitCodes.Findings;
    }

    /// <summary>Everything is checked before years of work begin.</summary>
    private static string? FindFault(Options options, Game game)
    {
        int country = CountryData.GetCountryIDFromCode(options.Country);
        if (country < 0)
            return $"There is no country {options.Country}.";
        if (Association.GetTopDivision(country) == null)
            return $"No league of {options.Country} can be played.";
        if (options.Club != 0 && Game.clubData(options.Club) == null)
            return $"There is no club {options.Club}.";
        if (options.Club != 0 && Game.clubData(options.Club)!.AssociationID != country)
            return $"Club {options.Club} does not play in {options.Country}.";
        var start = Association.GetFirstSeasonDetails(country).StartDate;
        if (options.End < start)
            return $"A career in {options.Country} begins on {start.ToString(DateFormat, CultureInfo.InvariantCulture)}, after {options.To}.";
        return options.Json == null ? null : FindFault(options.Json);
    }

    private static string? FindFault(string file)
    {
        try
        {
            File.WriteAllText(file, "");
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            return $"{file} cannot be written: {fault.Message}";
        }
    }
}
