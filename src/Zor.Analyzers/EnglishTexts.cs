using System.Globalization;
using System.Text.RegularExpressions;

namespace Zor.Analyzers;

/// <summary>
/// The English texts by key. An analyser cannot load a JSON library, so the file is read line by line: each has one text.
/// </summary>
internal sealed class EnglishTexts(string file)
{
    private static readonly Regex Line = new("^\\s*\"([^\"]+)\": \"(.*)\",?\\r?$", RegexOptions.Multiline),
        Gap = new(@"\{([^{}:]+)"),
        Range = new(@"^(.*?)(\d+)\.\.(\d+)$");

    private readonly Dictionary<string, string> texts = Line.Matches(file)
        .Cast<Match>()
        .ToDictionary(line => line.Groups[1].Value, line => line.Groups[2].Value);

    public bool Has(string key) => texts.ContainsKey(key);

    /// <summary>The names of the placeholders in a text.</summary>
    public IEnumerable<string> Gaps(string key) =>
        texts.TryGetValue(key, out string text) ? Gap.Matches(text).Cast<Match>().Select(gap => gap.Groups[1].Value) : [];

    /// <summary>All names of a range such as "01..20" or "word-1..9", with as many digits; any other text as it is.</summary>
    public static IEnumerable<string> Numbers(string end)
    {
        if (Range.Match(end) is not { Success: true, Groups: var parts })
            return [end];
        int first = int.Parse(parts[2].Value, CultureInfo.InvariantCulture),
            last = int.Parse(parts[3].Value, CultureInfo.InvariantCulture);
        return Enumerable
            .Range(first, last - first + 1)
            .Select(number => parts[1].Value + number.ToString($"D{parts[2].Length}", CultureInfo.InvariantCulture));
    }
}
