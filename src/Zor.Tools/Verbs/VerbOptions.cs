using System.ComponentModel;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>The options that all commands have.</summary>
public class VerbOptions : CommandSettings
{
    [CommandOption("--data <DIR>")]
    [Description("Folder for settings, logs and saves; a temporary one when left out")]
    public string? Data { get; init; }

    [CommandOption("--language <NAME>")]
    [Description("Speak a language, such as de_DE, or a made-up one: longer, arabic, thai, japanese or greek")]
    public string? Spoken { get; init; }

    /// <summary>
    /// Whether the command itself uses the data folder. It does not if another process does the work, which then needs the folder.
    /// </summary>
    public virtual bool OpensData => true;

    public override ValidationResult Validate() =>
        Spoken == null || MadeUpLanguage.Find(Spoken) != null || Translation.HasTexts(Spoken)
            ? ValidationResult.Success()
            : ValidationResult.Error($"{Spoken} has no texts.");
}
