using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>Finds the text keys that sources ask for: in GetText(…), Key(…) and [TextFamily(…)] of code, and in {ui:T …} of layouts.</summary>
public static partial class KeyScanner
{
    /// <summary>Every key that a file uses. A key put together at run time whose family the file does not declare comes with "…" at its end.</summary>
    public static IEnumerable<UsedKey> Scan(string file, string text) =>
        file.EndsWith(".axaml", StringComparison.Ordinal)
            ? Layout().Matches(text).Select(use => new UsedKey(use.Groups[1].Value, file, Line(text, use.Index)))
            : Code(file, text);

    /// <summary>Sentences whose key stands in the code, each with the names that it is given to fill in.</summary>
    public static IEnumerable<(UsedKey Sentence, string[] Names)> Sentences(string file, string text) =>
        from call in Call().Matches(text)
        let arguments = Argument(text, call.Index + call.Length, all: true).TrimStart()
        let key = Literal().Match(arguments)
        where key is { Success: true, Index: 0 }
        let names = Filled().Matches(arguments).Select(name => name.Groups[1].Value).ToArray()
        where names.Length > 0
        select (new UsedKey(Plain(key.Groups[2].Value), file, Line(text, call.Index)), names);

    private static IEnumerable<UsedKey> Code(string file, string text)
    {
        var families = new List<string>();
        foreach (Match family in Family().Matches(text))
        {
            var parts = Literal()
                .Matches(Argument(text, family.Index + family.Length, all: true))
                .Select(part => part.Groups[2].Value)
                .ToArray();
            if (parts.Length == 0)
                continue;
            families.Add(parts[0]);
            foreach (string end in parts.Skip(1).SelectMany(Numbers))
                yield return new UsedKey(parts[0] + end, file, Line(text, family.Index));
        }
        foreach (Match call in Call().Matches(text))
        {
            string asked = Argument(text, call.Index + call.Length, all: false);
            foreach (Match literal in Literal().Matches(asked))
            {
                string key = literal.Groups[2].Value,
                    before = asked[..literal.Index].TrimEnd(),
                    after = asked[(literal.Index + literal.Length)..].TrimStart();
                // Compared with, or chosen by: not itself a key.
                if (
                    before.EndsWith("==")
                    || before.EndsWith("!=")
                    || before.EndsWith(" is")
                    || after.StartsWith("=>")
                    || after.StartsWith("==")
                    || key == ""
                )
                    continue;
                int hole =
                    literal.Groups[1].Value.Contains('$') ? key.IndexOf('{')
                    : after.StartsWith('+') ? key.Length
                    : -1;
                if (hole < 0 && !before.EndsWith('+'))
                    yield return new UsedKey(Plain(key), file, Line(text, call.Index));
                else if (hole >= 0 && !families.Contains(key[..hole]))
                    yield return new UsedKey(key[..hole] + "…", file, Line(text, call.Index));
            }
        }
    }

    /// <summary>All from "01..20", with as many digits; anything else as it is.</summary>
    private static IEnumerable<string> Numbers(string end)
    {
        string[] limits = end.Split("..");
        if (limits.Length != 2)
            return [end];
        int first = int.Parse(limits[0], CultureInfo.InvariantCulture),
            last = int.Parse(limits[1], CultureInfo.InvariantCulture);
        string digits = $"D{limits[0].Length}";
        return Enumerable.Range(first, last - first + 1).Select(number => number.ToString(digits, CultureInfo.InvariantCulture));
    }

    private static string Plain(string key) => key.StartsWith("string-", StringComparison.Ordinal) ? key["string-".Length..] : key;

    private static int Line(string text, int index) => text.AsSpan(0, index).Count('\n') + 1;

    /// <summary>The first argument of a call whose bracket has just opened, or all of them.</summary>
    private static string Argument(string text, int from, bool all)
    {
        int depth = 0;
        for (int at = from; at < text.Length; at++)
        {
            char letter = text[at];
            if (letter == '"')
            {
                for (at++; at < text.Length && text[at] != '"'; at++)
                {
                    if (text[at] == '\\')
                        at++;
                }
            }
            else if (letter is '(' or '[' or '{')
                depth++;
            else if (letter is ')' or ']' or '}' && --depth < 0 || letter == ',' && depth == 0 && !all)
                return text[from..at];
        }
        return text[from..];
    }

    [GeneratedRegex(@"\bGetText\(|\bTranslation\.Key\(|(?<![\w.])Key\((?="")")]
    private static partial Regex Call();

    [GeneratedRegex(@"\[(?:\w+: ?)?TextFamily\(")]
    private static partial Regex Family();

    [GeneratedRegex("([$@]*)\"((?:[^\"\\\\]|\\\\.)*)\"")]
    private static partial Regex Literal();

    [GeneratedRegex("\\(\\s*\"([^\"{}]+)\",")]
    private static partial Regex Filled();

    [GeneratedRegex(@"\{ui:T ([^}\s]+)\}")]
    private static partial Regex Layout();
}
