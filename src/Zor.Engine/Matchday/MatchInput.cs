using Zor.Core;

namespace ME;

/// <summary>Everything that a match depends on: the same input gives the same match.</summary>
public sealed class MatchInput
{
    public required int seed { get; init; }

    public required SeFixtureInfoData fixture { get; init; }

    /// <summary>By formation id the cells of its eleven places, the goalkeeper's first.</summary>
    public required IReadOnlyDictionary<int, FormationPosData[]> formations { get; init; }

    public required IClipTable clips { get; init; }

    public cMatchSetup setup { get; init; } = new();

    /// <summary>The substitutions that each side may make.</summary>
    public int subsPermitted { get; init; } = cMatchSetup.NUM_SUBS_PERMITTED;
}
