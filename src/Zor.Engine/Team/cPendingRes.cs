namespace ME;

/// <summary>A waiting change, tested: who goes off and comes on, and who changes places, by player number.</summary>
public sealed class cPendingRes
{
    public bool success;
    public bool hasChanges;
    public cTestRes swapResult;
    public cTestRes instResult;

    /// <summary>[0] the men going off, [1] those coming on for them.</summary>
    public List<int>[] subs =
    [
        [],
        [],
    ];

    /// <summary>[0] the men who change places, [1] the men who have those places now.</summary>
    public List<int>[] swaps =
    [
        [],
        [],
    ];
    public List<int> lineUp = [];

    /// <summary>The formation asked for when the instructions change, else -1.</summary>
    public int instChanges = -1;
}
