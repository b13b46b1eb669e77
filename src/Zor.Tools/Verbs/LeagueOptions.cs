using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>The options that name a league and its model season.</summary>
public class LeagueOptions : VerbOptions
{
    [CommandArgument(0, "<LEAGUE>")]
    [Description("The league's id")]
    public int League { get; init; }

    /// <summary>The folder to which model seasons are written.</summary>
    public static string Folder => Assets.World ?? throw new WorldDataException(GenericFixtureTemplate.BaseFolder, "is missing");
}
