namespace Zor.World;

/// <summary>
/// All lines for the six kinds of action. In the tables, a name stands for something that must have happened, and a name after "!" for
/// something that must not. Lines marked OFF are not used at present.
/// </summary>
public static partial class cMakeCommentary
{
    /// <summary>A bit that no action has, so that lines with it are never chosen.</summary>
    public const int OFF = 1;

    /// <summary>The word in the tables for a line without a condition.</summary>
    public const string Always = "always";

    /// <summary>Reads a table. Line ends may be of either kind, depending on how the source files were checked out.</summary>
    internal static cEditCommentary[] Read<T>(string prefix, string table)
        where T : struct, Enum
    {
        var lines = new List<cEditCommentary>();
        int flags = 0,
            mask = 0;
        foreach (string row in table.Split('\n', StringSplitOptions.TrimEntries))
        {
            string[] parts = row.Split(':');
            if (parts.Length == 2)
                (flags, mask) = Condition<T>(parts[0]);
            foreach (string key in parts[^1].Split(' ', StringSplitOptions.RemoveEmptyEntries))
                lines.Add(new cEditCommentary(flags, mask, prefix + key));
        }
        return [.. lines];
    }

    private static (int Flags, int Mask) Condition<T>(string text)
        where T : struct, Enum
    {
        int flags = 0,
            mask = 0;
        foreach (string word in text.Split(' '))
        {
            if (word == Always)
                continue;
            string name = word.TrimStart('!');
            int value = name == nameof(OFF) ? OFF : Convert.ToInt32(Enum.Parse<T>(name), CultureInfo.InvariantCulture);
            mask |= value;
            if (name == word)
                flags |= value;
        }
        return (flags, mask);
    }
}
