using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.World;

namespace Zor.Tools;

/// <summary>The options for the career to run and its length.</summary>
public class CareerOptions : VerbOptions
{
    private CareerPlan? plan;

    [CommandOption("--country <CODE>")]
    [Description("The country in which the career begins")]
    [DefaultValue("ENG")]
    public string Country { get; init; } = "";

    [CommandOption("--club <ID>")]
    [Description("The club that the user manages; without it the first of the top division")]
    public short Club { get; init; }

    [CommandOption("--nation <CODE>")]
    [Description("A national team that the user leads beside his club, such as GER")]
    [DefaultValue("")]
    public string Nation { get; init; } = "";

    [CommandOption("--to <DATE>")]
    [Description("The day with whose beginning the run ends, such as 2024-07-02; without it a usual one")]
    public string? To { get; init; }

    [CommandOption("--seed <SEED>")]
    [Description("Where the career's chance begins")]
    [DefaultValue(7)]
    public int Seed { get; init; }

    [CommandOption("--json <FILE>")]
    [Description("Write the results as JSON")]
    public string? Json { get; init; }

    [CommandOption("--found <NAME>")]
    [Description("Found a club of this name in the lowest league; --club makes room for it, or one that is drawn by lot")]
    public string Found { get; init; } = "";

    /// <summary>The date on which the run ends if none is given. The first season is over then.</summary>
    protected virtual string UsualEnd => "2024-07-02";

    public CareerPlan Plan => plan ??= (new CareerPlan(Country, Club, Seed, To ?? UsualEnd) { Nation = Nation }).WithFounded(Found);

    /// <returns>Null when the career can be run and its results can be written.</returns>
    public virtual string? FindFault() => Plan.FindFault() ?? (Json == null ? null : FindFault(Json));

    /// <summary>Checks that a file can be written, without changing one that exists.</summary>
    private static string? FindFault(string file)
    {
        try
        {
            bool isNew = !File.Exists(file);
            File.Open(file, FileMode.OpenOrCreate, FileAccess.Write).Dispose();
            if (isNew)
                File.Delete(file);
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            return $"{file} cannot be written: {fault.Message.ReplaceLineEndings(" ")}";
        }
    }
}
