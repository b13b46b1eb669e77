/*
 * Reads the properties of RemoteConfig by reflection and compares two instances, a newly
 * constructed one and one from Fetch. Without a name each described property becomes a row of
 * shortened JSON; with a name that value alone is printed whole and the loop ends early.
 */
using System.ComponentModel;
using System.Reflection;
using System.Text.Json;
using Spectre.Console.Cli;
using Zor.Core;
using Zor.World;

namespace Zor.Tools;

/// <summary>Prints the table of settings that online services can change.</summary>
public sealed class RemoteVerb : Command<RemoteOptions>
{
    /// <summary>
    /// This is also the width of both value columns, so a cut value fits exactly.
    /// </summary>
    private const int MostLetters = 24;

    /// <summary>
    /// Properties without a setter are left out of the JSON. Whole copies this setting and adds the
    /// indentation.
    /// </summary>
    private static readonly JsonSerializerOptions Short = new() { IgnoreReadOnlyProperties = true };
    private static readonly JsonSerializerOptions Whole = new(Short) { WriteIndented = true };

    public override int Execute(CommandContext context, RemoteOptions options, CancellationToken cancellation)
    {
        RemoteConfig usual = new(),
            practice = RemoteConfig.Fetch("");
        Write("Value", "By itself", "In the practice store", "What it does");
        foreach (var value in typeof(RemoteConfig).GetProperties())
        {
            // A property without a description is neither listed nor found by its name.
            if (value.GetCustomAttribute<DescriptionAttribute>() is not { Description: var meaning })
                continue;
            if (value.Name == options.Value)
            {
                Console.WriteLine($"{meaning}.\n\nBy itself:\n{Read(usual, Whole)}\n\nIn the practice store:\n{Read(practice, Whole)}");
                return ExitCodes.Success;
            }
            string byItself = Read(usual, Short),
                inPractice = Read(practice, Short);
            // The whole texts are compared, not the cut ones, so a difference after the 24th
            // letter still fills the third column.
            Write(value.Name, Cut(byItself), inPractice == byItself ? "" : Cut(inPractice), meaning);

            string Read(RemoteConfig config, JsonSerializerOptions form) => JsonSerializer.Serialize(value.GetValue(config), form);
        }
        // A name gets this far only if no described property has it. Upper and lower case count.
        if (options.Value != null)
        {
            Console.Error.WriteLine($"{options.Value} is no such value; the command alone lists them.");
            return ExitCodes.WrongUse;
        }
        return ExitCodes.Success;
    }

    private static void Write(string name, string byItself, string inPractice, string meaning) =>
        Console.WriteLine($"{name, -35} {byItself, -MostLetters} {inPractice, -MostLetters} {meaning}");

    /// <summary>
    /// 24 letters stay as they are; of 25 the first 23 are kept and the ellipsis makes 24.
    /// </summary>
    private static string Cut(string json) => json.Length > MostLetters ? json[..(MostLetters - 1)] + "…" : json;
}
