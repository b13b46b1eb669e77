namespace Zor.World;

/// <summary>A player's attributes at a date, by the ids in <see cref="Attribs"/>.</summary>
public sealed class PlayerAttributes
{
    /// <summary>The attributes from 1 to 20, as the match engine uses them; 0 for those that the player's type does not have.</summary>
    public required double[] attrs { get; init; }

    public required float[] attrsDisplay { get; init; }

    /// <summary>By <see cref="GroupedGKAttributes"/> for a keeper, else by <see cref="GroupedOutfieldAttributes"/>.</summary>
    public required float[] groupedAttrs { get; init; }

    public List<(int Attribute, int Rank)>? orderedAttrsVotes { get; init; }

    /// <summary>The player type by which they were derived.</summary>
    public required int desc { get; init; }

    public required bool isKeeper { get; init; }
}
