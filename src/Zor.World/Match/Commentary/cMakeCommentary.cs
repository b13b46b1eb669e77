namespace Zor.World;

/// <summary>
/// Every line that has been written for the six kinds of action. In the tables a name stands for what must have happened, one after a "!"
/// for what must not; lines that are OFF are kept for another day.
/// </summary>
public static partial class cMakeCommentary
{
    /// <summary>No action has this bit.</summary>
    public const int OFF = 1;

    /// <summary>Stands in the tables where nothing is asked for.</summary>
    public const string Always = "always";

    /// <summary>Sources may have been checked out with either kind of line ends.</summary>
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
