using System.Text.RegularExpressions;

namespace Zor.Tools;

/// <summary>Finds the text keys that layouts use in {ui:T …}. Keys in the code are checked by the compiler.</summary>
public static partial class KeyScanner
{
    public static IEnumerable<UsedKey> Scan(string file, string text) =>
        Layout().Matches(text).Select(use => new UsedKey(use.Groups[1].Value, file, text.AsSpan(0, use.Index).Count('\n') + 1));

    [GeneratedRegex(@"\{ui:T ([^}\s]+)\}")]
    private static partial Regex Layout();
}
