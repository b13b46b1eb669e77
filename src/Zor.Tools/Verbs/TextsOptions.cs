using System.ComponentModel;
using Spectre.Console.Cli;

namespace Zor.Tools;

public sealed class TextsOptions : VerbOptions
{
    [CommandArgument(0, "[LANGUAGE]")]
    [Description("Tells everything about one language, such as de_DE; of the others only the beginning is told")]
    public string? Language { get; init; }
}
