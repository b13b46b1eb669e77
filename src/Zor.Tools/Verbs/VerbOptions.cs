using System.ComponentModel;
using Spectre.Console.Cli;

namespace Zor.Tools;

/// <summary>What every verb understands.</summary>
public class VerbOptions : CommandSettings
{
    [CommandOption("--data <DIR>")]
    [Description("Folder for settings, logs and saves; a temporary one when left out")]
    public string? Data { get; init; }

    /// <summary>False where the work is done by a process of its own, which then needs the folder for itself.</summary>
    public virtual bool OpensData => true;
}
