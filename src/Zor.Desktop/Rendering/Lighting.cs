using System.Numerics;

namespace Zor.Desktop;

/// <summary>What a scene is lit by, and what the weather does to it.</summary>
public sealed record Lighting
{
    /// <summary>The most lamps that the shaders can deal with.</summary>
    public const int MostLamps = 4;

    /// <summary>The colour of the background, where nothing stands.</summary>
    public required Vector3 Sky { get; init; }

    /// <summary>The light that comes from all sides.</summary>
    public required Vector3 Around { get; init; }

    public required IReadOnlyList<Lamp> Lamps { get; init; }

    /// <summary>How much of the light reaches the last rows of the stands.</summary>
    public float Stands { get; init; } = 1;

    /// <summary>From 0 to 1, how much darker the ground is away from its middle, where the floodlights are aimed.</summary>
    public float Pool { get; init; }

    /// <summary>How much of the grass is white.</summary>
    public float Snow { get; init; }

    /// <summary>How far across the pitch the shadow of the near stand reaches; null unless the sun is behind that stand.</summary>
    public float? Shade { get; init; }

    /// <summary>A single sun, for scenes without a time of day.</summary>
    public static Lighting Plain { get; } =
        new()
        {
            Sky = new(.018f, .032f, .042f),
            Around = new(.55f),
            Lamps = [new(new(-.42f, .78f, -.46f), new(.52f), .42f)],
            Stands = .4f,
            Pool = 1,
        };
}
