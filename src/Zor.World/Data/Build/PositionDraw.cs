/*
 * Two tables keyed by a player's preferred position drive everything here. Next rolls for each
 * neighbouring position and joins the hits to the preferred one as flags, while TypeOf picks one
 * code from the position's list. Draws looks the other way, from a type code to whether some
 * position lists it. Both lookups need a single position as key, so a combined value such as Next
 * returns would throw.
 */
using static Zor.Core.PlayerPosition;

namespace Zor.World;

/// <summary>Which other places a player can fill beside his own, and what type of player he is.</summary>
public static class PositionDraw
{
    // csharpier-ignore
    private static readonly Dictionary<PlayerPosition, (PlayerPosition Also, double Chance)[]> Neighbours = new()
    {
        [GK] = [],
        [DL] = [(DML, 0.35), (DC, 0.15), (ML, 0.15), (DR, 0.06)],
        [DR] = [(DMR, 0.35), (DC, 0.15), (MR, 0.15), (DL, 0.06)],
        [DC] = [(DMC, 0.14), (DR, 0.12), (DL, 0.12)],
        [DML] = [(DL, 0.75), (ML, 0.45)],
        [DMR] = [(DR, 0.75), (MR, 0.45)],
        [DMC] = [(MC, 0.7), (DC, 0.18)],
        [ML] = [(AML, 0.6), (DML, 0.15), (MC, 0.15), (MR, 0.12)],
        [MR] = [(AMR, 0.6), (DMR, 0.15), (MC, 0.15), (ML, 0.12)],
        [MC] = [(DMC, 0.45), (AMC, 0.3)],
        [AML] = [(ML, 0.45), (FL, 0.5), (AMR, 0.25), (AMC, 0.2)],
        [AMR] = [(MR, 0.45), (FR, 0.5), (AML, 0.25), (AMC, 0.2)],
        [AMC] = [(MC, 0.45), (FC, 0.22), (AML, 0.12), (AMR, 0.12)],
        [FL] = [(AML, 0.6), (FC, 0.35), (FR, 0.2)],
        [FR] = [(AMR, 0.6), (FC, 0.35), (FL, 0.2)],
        [FC] = [(AMC, 0.15), (FL, 0.14), (FR, 0.14)],
    };

    /// <summary>The codes of player types for each position; common types are listed more than once.</summary>
    // csharpier-ignore
    private static readonly Dictionary<PlayerPosition, int[]> Types = new()
    {
        [GK] = [1],
        [DL] = [13, 13, 13, 14, 14, 11],
        [DR] = [13, 13, 13, 14, 14, 11],
        [DC] = [10, 10, 10, 11, 11, 12, 12],
        [DML] = [14],
        [DMR] = [14],
        [DMC] = [20, 20, 20, 21, 21],
        [ML] = [25, 25, 27],
        [MR] = [25, 25, 27],
        [MC] = [22, 22, 23, 23, 24, 21, 20],
        [AML] = [27],
        [AMR] = [27],
        [AMC] = [28, 28, 24],
        [FL] = [42],
        [FR] = [42],
        [FC] = [40, 40, 41, 41, 41, 43, 44],
    };

    public static PlayerPosition Next(PlayerPosition preferred, Chance chance)
    {
        var positions = preferred;
        // Each neighbour has its own roll, so a player may gain several or none. A DML gets DL and
        // ML together in 0.75 × 0.45, about 34% of cases, and neither in 0.25 × 0.55, about 14%. A
        // GK has no neighbours and stays a GK.
        foreach (var (also, probability) in Neighbours[preferred])
            if (chance.Happens(probability))
                positions |= also;
        return positions;
    }

    /// <summary>Whether any player of the world can be of this type.</summary>
    public static bool Draws(int type) => Types.Values.Any(types => types.Contains(type));

    /// <summary>
    /// Repeats in the list act as weights: a DC is type 10 in three of seven cases, while an AML is
    /// always 27.
    /// </summary>
    public static int TypeOf(PlayerPosition preferred, Chance chance) => chance.Pick(Types[preferred]);
}
