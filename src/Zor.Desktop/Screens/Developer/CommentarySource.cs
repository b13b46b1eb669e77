using System.Text.RegularExpressions;

namespace Zor.Desktop;

/// <summary>
/// Reads and changes the tables of the commentary in the game's sources. Each row has a condition and the keys of its lines.
/// </summary>
public static partial class CommentarySource
{
    private const int Widest = 140;

    /// <summary>The indentation of a row, and of the lines in which a long row continues.</summary>
    private const string Indent = "        ",
        Further = Indent + "    ";

    /// <returns>What went wrong; null when the change has been written.</returns>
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

    /// <summary>
    /// Moves one key into a row of its own with another condition. The order of the keys stays, because it decides which line is said.
    /// </summary>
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

    /// <summary>Matches a row: its condition, its keys and the lines in which it continues.</summary>
    [GeneratedRegex("""^ {8}(\w[\w !]*|![\w !]*): ([^"\n]*\n(?: {12}[^"\n]*\n)*)""", RegexOptions.Multiline)]
    private static partial Regex Row();
}
