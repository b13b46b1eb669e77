namespace Zor.World;

/// <summary>The lines for one kind of action. Their order affects which line a random number selects.</summary>
/// <param name="flags">The enumeration of the details that conditions can ask for.</param>
/// <param name="written">All lines written for this kind of action.</param>
public sealed class CommentaryTable(string name, Type flags, cEditCommentary[] written)
{
    public string Name => name;

    public IReadOnlyList<cEditCommentary> Written => written;

    /// <summary>The lines in use, grouped by their conditions.</summary>
    public cNewComm[] Spoken { get; private set; } = Gather(written);

    /// <summary>The details that conditions can ask for, with their bits. A bit without a name is shown as a number.</summary>
    public IEnumerable<(string Name, int Bit)> Conditions =>
        from place in Enumerable.Range(0, 31)
        let bit = 1 << place
        where bit == cMakeCommentary.OFF || Enum.IsDefined(flags, bit) || Array.Exists(written, line => (line.mask & bit) != 0)
        select (bit == cMakeCommentary.OFF ? nameof(cMakeCommentary.OFF) : Enum.ToObject(flags, bit).ToString()!, bit);

    /// <summary>The line with a text key; null when it is not in this table.</summary>
    public cEditCommentary? Find(string key) => Array.FindIndex(written, line => line.key == key) is >= 0 and var at ? written[at] : null;

    /// <summary>Changes the condition of a line. The change applies at once.</summary>
    public void Change(cEditCommentary line)
    {
        written[Array.FindIndex(written, known => known.key == line.key)] = line;
        Spoken = Gather(written);
    }

    /// <summary>The condition of a line, in the notation of the tables.</summary>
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
