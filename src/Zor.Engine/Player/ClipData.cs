using System.Text.Json.Serialization;

namespace ME;

/// <summary>One clip: how long it is, how it carries the body, and when and where it meets the ball.</summary>
public sealed class ClipData
{
    [JsonInclude]
    public AnimationName animName { get; internal set; } = AnimationName.Unknown;

    [JsonInclude]
    public float length { get; internal set; }

    [JsonInclude]
    public float playBackSpeed { get; internal set; } = 1f;

    [JsonInclude]
    public bool makesContact { get; internal set; }

    /// <summary>When the body meets the ball, as a share of the clip.</summary>
    [JsonInclude]
    public float contactTime { get; internal set; }

    /// <summary>Where the body meets the ball: x to the right of the body, y the ball's height, z ahead.</summary>
    [JsonInclude]
    public float[] contactPos { get; internal set; } = new float[3];

    /// <summary>The turn at the contact, in degrees.</summary>
    [JsonInclude]
    public float[] contactRot { get; internal set; } = new float[3];

    /// <summary>How far the body has moved, as lists of share of the clip, x, y, z; axes as in <see cref="contactPos"/>.</summary>
    [JsonInclude]
    public float[][] position { get; internal set; } =
    [
        [0f, 0f, 0f, 0f],
    ];

    /// <summary>How far the body has turned, in degrees, listed in the same way.</summary>
    [JsonInclude]
    public float[][] rotation { get; internal set; } =
    [
        [0f, 0f, 0f, 0f],
    ];

    /// <summary>How strongly the clip shows over the running legs: pairs of share and weight.</summary>
    [JsonInclude]
    public float[][] blendCurve { get; internal set; } =
    [
        [0f, 0f],
        [0.2f, 1f],
        [0.8f, 1f],
        [1f, 0f],
    ];

    [JsonInclude]
    public float maxLayerWeight { get; internal set; } = 1f;

    /// <summary>Seconds from start to end as it is played.</summary>
    public float Duration => length / playBackSpeed;

    public v3d PositionAt(float time) => At(position, time);

    /// <summary>The blend weight at a share of the clip, eased between the points.</summary>
    public float BlendWeight(float time)
    {
        int i = 0;
        while (i < blendCurve.Length - 2 && blendCurve[i + 1][0] < time)
            i++;
        float[] from = blendCurve[i],
            to = blendCurve[i + 1];
        float t = Math.Clamp((time - from[0]) / (to[0] - from[0]), 0f, 1f);
        return from[1] + (to[1] - from[1]) * t * t * (3f - 2f * t);
    }

    private static v3d At(float[][] keys, float time)
    {
        int i = 0;
        while (i < keys.Length - 1 && keys[i + 1][0] < time)
            i++;
        float[] from = keys[i],
            to = keys[Math.Min(i + 1, keys.Length - 1)];
        float t = to[0] > from[0] ? Math.Clamp((time - from[0]) / (to[0] - from[0]), 0f, 1f) : 0f;
        return v3d.Lerp(new(from[1], from[2], from[3]), new(to[1], to[2], to[3]), t);
    }
}
