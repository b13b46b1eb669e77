/*
 * Takes the name of one value; without it Value is null and RemoteVerb lists all.
 */
using System.ComponentModel;
using Spectre.Console.Cli;

namespace Zor.Tools;

public sealed class RemoteOptions : VerbOptions
{
    [CommandArgument(0, "[VALUE]")]
    [Description("Prints one value whole, such as GoldScreenConfig")]
    public string? Value { get; init; }
}
