namespace Zor.World;

/// <summary>The lines that can be said, gathered by their conditions. Which one a draw finds depends on their order.</summary>
public static class cActionCommentary
{
    public static readonly cNewComm[] Save = Gather(cMakeCommentary.Save);
    public static readonly cNewComm[] Goal = Gather(cMakeCommentary.Goal);
    public static readonly cNewComm[] Shot = Gather(cMakeCommentary.Shot);
    public static readonly cNewComm[] Miss = Gather(cMakeCommentary.Miss);
    public static readonly cNewComm[] Pass = Gather(cMakeCommentary.Pass);
    public static readonly cNewComm[] Foul = Gather(cMakeCommentary.Foul);

    private static cNewComm[] Gather(cEditCommentary[] lines) =>
        [
            .. lines
                .Where(line => (line.mask & cMakeCommentary.OFF) == 0)
                .GroupBy(line => (line.flags, line.mask), line => Spoken(line.key))
                .Select(group => new cNewComm(group.Key.flags, group.Key.mask, [.. group])),
        ];

    /// <summary>The plainest of the misses shares its words with balls that nobody shot.</summary>
    private static string Spoken(string key) => key == "missc-LSP-8" ? "comm-wide-g-1" : key;
}
