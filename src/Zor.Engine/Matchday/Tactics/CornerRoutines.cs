namespace ME;

/// <summary>The corner routines of attackers and the zones of defenders.</summary>
public static class CornerRoutines
{
    private const int TakerLeft = 7;
    private const int TakerRight = 11;

    /// <summary>
    /// The places of the formation whose players stay behind when the tall men go forward: the outer defenders and a midfielder.
    /// </summary>
    public static ReadOnlySpan<int> Guards => [2, 5, 8];

    /// <summary>By routine and slot (2 to 11) the three layouts, each as x, y, reference point and direction of y.</summary>
    // csharpier-ignore
    private static readonly sbyte[,,,] routines =
    {
        {
            { { 0, 5, 0, 0 }, { 0, 6, 0, 0 }, { 0, 5, 0, 0 } },
            { { 0, -5, 1, -1 }, { 0, -6, 1, -1 }, { -5, -3, 1, -1 } },
            { { 0, -8, 1, -1 }, { 0, -4, 1, -1 }, { -4, 0, 1, -1 } },
            { { 0, 5, 0, 2 }, { 0, 6, 0, 2 }, { 0, 5, 0, 2 } },
            { { 10, -8, 1, -1 }, { 10, -4, 1, -1 }, { 10, -1, 1, -1 } },
            { { 4, 5, 1, 1 }, { -1, -2, 1, -1 }, { 1, 1, 2, -1 } },
            { { -15, 2, 0, 1 }, { -10, 1, 0, 1 }, { -10, 2, 0, 1 } },
            { { -7, 1, 1, -1 }, { 0, 2, 1, -1 }, { -6, 8, 1, -1 } },
            { { 8, -2, 2, 3 }, { 5, 2, 2, 3 }, { 2, 4, 2, 3 } },
            { { -10, -4, 1, -1 }, { -10, -4, 1, -1 }, { -8, 3, 1, 3 } },
        },
        {
            { { 0, 5, 0, 0 }, { 0, 7, 0, 0 }, { 0, 5, 0, 0 } },
            { { 0, -5, 1, -1 }, { 1, -6, 1, -1 }, { -5, -3, 1, -1 } },
            { { 0, -8, 1, -1 }, { 0, -4, 1, -1 }, { -4, 0, 1, -1 } },
            { { 0, 5, 0, 2 }, { 0, 7, 0, 2 }, { 0, 5, 0, 2 } },
            { { 10, -8, 1, -1 }, { 10, -4, 1, -1 }, { 10, -6, 1, -1 } },
            { { 4, 5, 1, 1 }, { -1, -2, 1, -1 }, { 1, 1, 2, -1 } },
            { { -15, 2, 0, 1 }, { -10, 1, 0, 1 }, { -11, 0, 0, 1 } },
            { { -7, 1, 1, -1 }, { 0, 2, 1, -1 }, { -6, 8, 1, -1 } },
            { { 8, -2, 2, 3 }, { 5, 2, 2, 3 }, { 2, 4, 2, 3 } },
            { { -10, -5, 1, -1 }, { -10, -4, 1, -1 }, { -8, 3, 1, 3 } },
        },
        {
            { { 0, 5, 0, 0 }, { 0, 6, 0, 0 }, { 0, 5, 0, 0 } },
            { { 0, -5, 1, -1 }, { 0, -7, 1, -1 }, { -5, -3, 1, -1 } },
            { { 0, -8, 1, -1 }, { 0, -4, 1, -1 }, { -4, 0, 1, -1 } },
            { { 0, 5, 0, 2 }, { 0, 6, 0, 2 }, { 0, 5, 0, 2 } },
            { { 10, -8, 1, -1 }, { 10, -4, 1, -1 }, { 10, -1, 1, -1 } },
            { { 4, 5, 1, 1 }, { -1, -2, 1, -1 }, { 1, 1, 2, -1 } },
            { { -15, 2, 0, 1 }, { -10, 3, 0, 1 }, { -10, 1, 0, 1 } },
            { { -7, 1, 1, -1 }, { 0, 2, 1, -1 }, { -6, 8, 1, -1 } },
            { { 8, -2, 2, 3 }, { 5, 2, 2, 3 }, { 2, 4, 2, 3 } },
            { { -10, -5, 1, -1 }, { -10, -4, 1, -1 }, { -8, 3, 1, 3 } },
        },
    };

    /// <summary>The zones in the order in which they are handed out.</summary>
    // csharpier-ignore
    private static readonly cCornerPos[] zones =
    [
        new(0.5f, 0.25f, 2, 3),
        new(2f, 3f, 1, 3),
        new(0.5f, 0.25f, 3, 3),
        new(-5f, 1f, 1, 3),
        new(-5f, 1f, 1, 1),
        new(-5f, 1f, 1, 1),
        new(0f, 5f, 1, 3),
        new(1f, 4f, 1, 3),
        new(2f, 5f, 1, 3),
        new(0f, 6f, 1, 3),
        new(-2f, 3f, 0, 0),
    ];

    public static List<cCorner> CreateAttacking()
    {
        var corners = new List<cCorner>();
        for (int routine = 0; routine < routines.GetLength(0); routine++)
        {
            var players = new List<cCornerPlayer>();
            for (int slot = 0; slot < routines.GetLength(1); slot++)
            {
                var layouts = new cCornerPos[routines.GetLength(2)];
                for (int k = 0; k < layouts.Length; k++)
                    layouts[k] = new(
                        routines[routine, slot, k, 0],
                        routines[routine, slot, k, 1],
                        routines[routine, slot, k, 2],
                        routines[routine, slot, k, 3]
                    );
                players.Add(new(slot + 2, layouts));
            }
            corners.Add(new(TakerLeft, TakerRight, players));
        }
        return corners;
    }

    /// <summary>Every zone with its three layouts, which are alike.</summary>
    public static List<cCornerPos[]> CreateDefending() => [.. zones.Select(zone => new[] { zone, zone, zone })];
}
