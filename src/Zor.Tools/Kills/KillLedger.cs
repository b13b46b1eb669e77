namespace Zor.Tools;

/// <summary>
/// Remembers for each thing the state that was stored last, and the one that was being stored when the process was killed. Afterwards it
/// must have one of these two.
/// </summary>
public sealed class KillLedger
{
    private readonly Dictionary<string, (string Stored, string? Begun)> things = [];

    /// <summary>The first thing that went wrong.</summary>
    public string? Fault { get; private set; }

    public void Read(string line)
    {
        if (line.Split('\t') is not [var word, var thing, var state] || !Enum.TryParse<KillLine>(word, out var kind))
            return;
        // For a thing that is new here, the first reported state counts as the stored one.
        var known = things.GetValueOrDefault(thing, (state, null));
        switch (kind)
        {
            case KillLine.Found
                when state == known.Stored || known.Begun != null && state.StartsWith(known.Begun, StringComparison.Ordinal):
            case KillLine.Stored:
                things[thing] = (state, null);
                break;
            case KillLine.Found:
                Fault ??= $"{thing} is {state}; it had been {known.Stored}, and was to become {known.Begun ?? "nothing else"}";
                break;
            case KillLine.Begun:
                things[thing] = (known.Stored, state);
                break;
            case KillLine.Fault:
                Fault ??= thing;
                break;
        }
    }
}
