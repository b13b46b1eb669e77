using ME;

namespace Zor.World;

/// <summary>How often a player or the ball was near each place of the pitch.</summary>
public sealed class HeatmapData
{
    public const int heatmapWidth = 416;
    public const int heatmapHeight = 312;

    /// <summary>The radius around a place that counts as near, in cells. Four cells make a metre.</summary>
    private const int radius = 20;

    /// <summary>From this share of the highest value on, a place gets the hottest colour.</summary>
    private const float Saturated = .9f;

    private static readonly (int X, int Y, float Weight)[] disc = CalculateRadius();

    private readonly float[,] data = new float[heatmapWidth, heatmapHeight];
    private float highestVal;

    public HeatmapData(IEnumerable<v3d> positions)
    {
        foreach (var position in positions)
            AddDataPoint(position);
    }

    /// <summary>The heat of a cell, from 0 to 1.</summary>
    public float this[int x, int y] => highestVal == 0f ? 0f : MathF.Min(1f, data[x, y] / (Saturated * highestVal));

    /// <summary>Adds a place. If it is outside the pitch, the nearest place inside counts.</summary>
    private void AddDataPoint(v3d position)
    {
        int x = Cell(position.vx, cSoccerEngine.pitchHalfLength, heatmapWidth),
            y = Cell(position.vy, cSoccerEngine.pitchHalfWidth, heatmapHeight);
        foreach (var (dx, dy, weight) in disc)
        {
            if ((uint)(x + dx) >= heatmapWidth || (uint)(y + dy) >= heatmapHeight)
                continue;
            ref float cell = ref data[x + dx, y + dy];
            cell += weight;
            highestVal = MathF.Max(highestVal, cell);
        }
    }

    private static int Cell(float place, float half, int cells) => Math.Clamp((int)((place + half) / (2f * half) * cells), 0, cells - 1);

    private static (int, int, float)[] CalculateRadius()
    {
        var cells = new List<(int, int, float)>();
        for (int x = -radius; x < radius; x++)
        for (int y = -radius; y < radius; y++)
            if (radius - MathF.Sqrt(x * x + y * y) is > 0f and var left)
                cells.Add((x, y, left / radius));
        return [.. cells];
    }
}
