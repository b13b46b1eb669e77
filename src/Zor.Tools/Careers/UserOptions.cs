using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.World;

namespace Zor.Tools;

/// <summary>The options for the career of a simulated user.</summary>
public sealed class UserOptions : VerbOptions
{
    [CommandOption("--club <NAME>")]
    [Description("The club's name, or its id; the code of a country is enough for a club that is founded")]
    [DefaultValue("London Rovers")]
    public string Club { get; init; } = "";

    [CommandOption("--seasons <NUMBER>")]
    [Description("After how many seasons the run ends")]
    [DefaultValue(5)]
    public int Seasons { get; init; }

    [CommandOption("--seed <SEED>")]
    [Description("Where the career's chance begins")]
    [DefaultValue(7)]
    public int Seed { get; init; }

    [CommandOption("--idle")]
    [Description("Nobody leads the club: the user only continues")]
    public bool Idle { get; init; }

    [CommandOption("--reckless")]
    [Description("The user spends more than the club earns; one that he has founded is ruined by that")]
    public bool Reckless { get; init; }

    [CommandOption("--eager")]
    [Description("The user spends all money and credits as soon as he has them, and only just keeps out of debt")]
    public bool Eager { get; init; }

    [CommandOption("--leave-out <NUMBER>")]
    [Description("The user never plays so many of his best men: his results are worse than his squad")]
    public int LeaveOut { get; init; }

    [CommandOption("--moves")]
    [Description("The user applies each summer for the posts of stronger clubs, and goes where he is wanted")]
    public bool Moves { get; init; }

    [CommandOption("--watch")]
    [Description(
        "The match engine plays the user's matches, with the tactics of a computer's side; otherwise they are drawn quickly like all others"
    )]
    public bool Watch { get; init; }

    [CommandOption("--poorest")]
    [Description("Play nothing: list the poorest club of each league on the club's continent, and what a season leaves it")]
    public bool Poorest { get; init; }

    [CommandOption("--deals")]
    [Description("Print every deal and building")]
    public bool Deals { get; init; }

    [CommandOption("--found <NAME>")]
    [Description("Found a club of this name in the place of the other one")]
    public string Found { get; init; } = "";

    [CommandOption("--save")]
    [Description("Save the career into the folder of --data after its last season, in place of the one in its first slot")]
    public bool Save { get; init; }

    /// <returns>Null for a club that does not exist or plays in no league.</returns>
    public CareerPlan? FindPlan() =>
        World.Club.Find(Club) is { } club && LeagueData.GetLeague(club.LeagueID) != null
            ? new CareerPlan(CountryData.GetCode(club.AssociationID), club.ID, Seed, "").WithFounded(Found)
        : Found != "" && CountryData.GetCountryIDFromCode(Club) > 0 ? new CareerPlan(Club, 0, Seed, "").WithFounded(Found)
        : null;
}
