namespace Zor.World;

/// <summary>The lines for one kind of action. Which one a draw finds depends on their order.</summary>
/// <param name="flags">The enumeration of what can be told of the action.</param>
/// <param name="written">Every line that somebody has written for it.</param>
public sealed class CommentaryTable(string name, Type flags, cEditCommentary[] written)
{
    public string Name => name;

    public IReadOnlyList<cEditCommentary> Written => written;

    /// <summary>Those that can be said, gathered by their conditions.</summary>
    public cNewComm[] Spoken { get; private set; } = Gather(written);

    /// <summary>All that a condition can speak of, by the bits that stand for it. One that some line asks for without a name goes by its number.</summary>
    public IEnumerable<(string Name, int Bit)> Conditions =>
        from place in Enumerable.Range(0, 31)
        let bit = 1 << place
        where bit == cMakeCommentary.OFF || Enum.IsDefined(flags, bit) || Array.Exists(written, line => (line.mask & bit) != 0)
        select (bit == cMakeCommentary.OFF ? nameof(cMakeCommentary.OFF) : Enum.ToObject(flags, bit).ToString()!, bit);

    /// <summary>The line of a text; nothing for a text that is none of these.</summary>
    public cEditCommentary? Find(string key) => Array.FindIndex(written, line => line.key == key) is >= 0 and var at ? written[at] : null;

    /// <summary>Gives a line another condition, which holds at once.</summary>
    public void Change(cEditCommentary line)
    {
        written[Array.FindIndex(written, known => known.key == line.key)] = line;
        Spoken = Gather(written);
    }

    /// <summary>The condition of a line as the tables write it.</summary>
    public string Write(cEditCommentary line)
    {
        var asked = Conditions.Where(flag => (line.mask & flag.Bit) != 0).ToLookup(flag => (line.flags & flag.Bit) != 0, flag => flag.Name);
        return line.mask == 0 ? cMakeCommentary.Always : string.Join(' ', asked[true].Concat(asked[false].Select(flag => $"!{flag}")));
    }

    private static cNewComm[] Gather(cEditCommentary[] lines) =>
        [
            .. lines
                .Where(line => (line.mask & cMakeCommentary.OFF) == 0)
                .GroupBy(line => (line.flags, line.mask), line => line.key)
                .Select(group => new cNewComm(group.Key.flags, group.Key.mask, [.. group])),
        ];
}
