using System.ComponentModel;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>The league whose model season is meant.</summary>
public class LeagueOptions : VerbOptions
{
    [CommandArgument(0, "<LEAGUE>")]
    [Description("The league's id")]
    public int League { get; init; }

    /// <summary>Where derived seasons go.</summary>
    public static string Folder => Assets.World ?? throw new WorldDataException(GenericFixtureTemplate.BaseFolder, "is missing");
}
