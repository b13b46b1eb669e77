using System.Text.RegularExpressions;

namespace Zor.Desktop;

/// <summary>The tables of the commentary as they lie in the game's sources: rows of a condition and the keys of its lines.</summary>
public static partial class CommentarySource
{
    private const int Widest = 140;

    /// <summary>Where the rows and those that they go on in begin.</summary>
    private const string Indent = "        ",
        Further = Indent + "    ";

    /// <returns>What went wrong; null when it is written.</returns>
    public static string? Write(CommentaryTable table, cEditCommentary line)
    {
        if (Assets.Repository is not { } repository)
            return "The game does not run from its sources.";
        string path = Path.Combine(repository, "src", "Zor.World", "Match", "Commentary", $"cMakeCommentary.{table.Name}.cs");
        try
        {
            File.WriteAllText(path, Change(File.ReadAllText(path), line.key, table.Write(line)));
            return null;
        }
        catch (Exception fault) when (fault is IOException or UnauthorizedAccessException)
        {
            return fault.Message;
        }
    }

    /// <summary>Gives one key a row of its own with another condition. Its neighbours stay in their order, which decides what is said.</summary>
    public static string Change(string source, string key, string condition)
    {
        string prefix = Prefix().Match(source).Groups[1].Value;
        return Row()
            .Replace(
                source,
                row =>
                {
                    string[] keys = row.Groups[2].Value.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);
                    int at = Array.FindIndex(keys, one => prefix + one == key);
                    return at < 0 || row.Groups[1].Value == condition
                        ? row.Value
                        : Rows(row.Groups[1].Value, keys[..at])
                            + Rows(condition, keys[at..(at + 1)])
                            + Rows(row.Groups[1].Value, keys[(at + 1)..]);
                }
            );
    }

    private static string Rows(string condition, string[] keys)
    {
        if (keys.Length == 0)
            return "";
        var rows = new List<string> { $"{Indent}{condition}:" };
        foreach (string key in keys)
        {
            if (rows[^1].Length + key.Length >= Widest)
                rows.Add(Further + key);
            else
                rows[^1] += $" {key}";
        }
        return string.Join('\n', rows) + "\n";
    }

    [GeneratedRegex("""Read<\w+>\(\s*"([^"]*)",""")]
    private static partial Regex Prefix();

    /// <summary>A condition with its keys, and the lines in which these go on.</summary>
    [GeneratedRegex("""^ {8}(\w[\w !]*|![\w !]*): ([^"\n]*\n(?: {12}[^"\n]*\n)*)""", RegexOptions.Multiline)]
    private static partial Regex Row();
}
