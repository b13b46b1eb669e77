namespace Zor.Desktop;

/// <summary>
/// A stand seen from the side: the rows that it has at a level, and the roof above them. Lengths are in metres from the wall at the pitch.
/// </summary>
sealed record StandProfile(IReadOnlyList<Tier> Tiers)
{
    private const float Passage = .8f,
        Parapet = 1.2f,
        Air = 1.8f,
        RoofSlope = .13f,
        RoofThickness = .5f;

    private static readonly int[][] Rows =
    [
        [],
        [5],
        [10],
        [16],
        [25],
        [20, 9],
        [20, 17],
        [20, 18, 9],
        [20, 18, 18],
    ];

    // The lowest rows are the same at every level, so that each camera stands above the people in front of it.
    private static readonly Tier[] Floors =
    [
        new(0, .9f, 1.9f, .84f, .46f),
        new(0, 18.4f, 13.4f, .86f, .62f),
        new(0, 33.6f, 26.9f, .84f, .7f),
    ];

    private static readonly StandProfile[] Levels =
    [
        .. Rows.Select(rows => new StandProfile([.. rows.Select((count, i) => Floors[i] with { Rows = count })])),
    ];

    /// <summary>Whether there is no stand.</summary>
    public bool IsEmpty => Tiers.Count == 0;

    public int RowCount => Tiers.Sum(tier => tier.Rows);

    /// <summary>How far back the outer wall is.</summary>
    public float End => IsEmpty ? 0 : Tiers[^1].BackOf(Tiers[^1].Rows) + Passage;

    /// <summary>The top of the outer wall.</summary>
    public float Top => IsEmpty ? 0 : Tiers[^1].FloorOf(Tiers[^1].Rows) + Parapet;

    public float RoofBack => Top + Air;

    /// <summary>How far back the front edge of the roof is.</summary>
    public float RoofEdge => End * .3f;

    public float RoofHeight => RoofBack + (End - RoofEdge) * RoofSlope;

    public float RoofTop => RoofHeight + RoofThickness;

    public static StandProfile Of(int level) => Levels[Math.Clamp(level, 0, Levels.Length - 1)];

    /// <summary>The lower part of the stand, with only this many rows.</summary>
    public StandProfile Cut(int rows)
    {
        var left = new List<Tier>();
        foreach (var tier in Tiers)
        {
            if (rows <= 0)
                break;
            left.Add(tier with { Rows = Math.Min(rows, tier.Rows) });
            rows -= tier.Rows;
        }
        return new(left);
    }
}
