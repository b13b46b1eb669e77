using System.ComponentModel;
using Spectre.Console;
using Spectre.Console.Cli;
using Zor.Core;

namespace Zor.Tools;

/// <summary>What every verb understands.</summary>
public class VerbOptions : CommandSettings
{
    [CommandOption("--data <DIR>")]
    [Description("Folder for settings, logs and saves; a temporary one when left out")]
    public string? Data { get; init; }

    [CommandOption("--language <NAME>")]
    [Description("Speak a language, such as de_DE, or a made-up one: longer, arabic, thai, japanese or greek")]
    public string? Spoken { get; init; }

    /// <summary>False where the work is done by a process of its own, which then needs the folder for itself.</summary>
    public virtual bool OpensData => true;

    public override ValidationResult Validate() =>
        Spoken == null || MadeUpLanguage.Find(Spoken) != null || Translation.HasTexts(Spoken)
            ? ValidationResult.Success()
            : ValidationResult.Error($"{Spoken} has no texts.");
}
