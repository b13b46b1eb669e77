namespace Zor.Desktop;

/// <summary>A cross-section of a limb or the trunk of a man who stands with his arms down. All measures are in metres from the middle of his hips.</summary>
/// <param name="Joint">Which bone it follows, counted along the limb; between two whole numbers it follows both.</param>
/// <param name="X">Away from the middle of the man, for what comes in pairs.</param>
/// <param name="Wide">Half its width from side to side.</param>
/// <param name="Deep">Half its depth from front to back.</param>
readonly record struct Ring(float Joint, float X, float Y, float Z, float Wide, float Deep)
{
    /// <summary>In degrees: 0 lies flat, 90 stands upright and looks outwards, as the root of an arm does.</summary>
    public float Lean { get; init; }

    /// <summary>How much broader its front is than its back.</summary>
    public float Taper { get; init; }

    /// <summary>How far a hem hangs lower in front and behind than at the sides.</summary>
    public float Sag { get; init; }

    /// <summary>A share of the way to another one on a smooth curve through their neighbours.</summary>
    public static Ring Between(in Ring before, in Ring from, in Ring to, in Ring after, float part) =>
        new(
            float.Lerp(from.Joint, to.Joint, part),
            Curve(before.X, from.X, to.X, after.X, part),
            Curve(before.Y, from.Y, to.Y, after.Y, part),
            Curve(before.Z, from.Z, to.Z, after.Z, part),
            MathF.Max(0, Curve(before.Wide, from.Wide, to.Wide, after.Wide, part)),
            MathF.Max(0, Curve(before.Deep, from.Deep, to.Deep, after.Deep, part))
        )
        {
            Lean = float.Lerp(from.Lean, to.Lean, part),
            Taper = float.Lerp(from.Taper, to.Taper, part),
            Sag = float.Lerp(from.Sag, to.Sag, part),
        };

    private static float Curve(float before, float from, float to, float after, float part) =>
        .5f
        * (
            2 * from
            + (to - before) * part
            + (2 * before - 5 * from + 4 * to - after) * part * part
            + (3 * from - before - 3 * to + after) * part * part * part
        );
}
