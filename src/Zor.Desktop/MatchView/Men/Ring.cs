using System.Numerics;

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

    private Vector3 Place => new(X, Y, Z);

    private Vector3 Size => new(Wide, Deep, 0);

    /// <summary>A share of the way between two of them, on a smooth curve through their neighbours.</summary>
    public static Ring Between(in Ring before, in Ring from, in Ring to, in Ring after, float part)
    {
        Vector3 place = Shape.Curve(before.Place, from.Place, to.Place, after.Place, part),
            size = Vector3.Max(Shape.Curve(before.Size, from.Size, to.Size, after.Size, part), default);
        return new(float.Lerp(from.Joint, to.Joint, part), place.X, place.Y, place.Z, size.X, size.Y)
        {
            Lean = float.Lerp(from.Lean, to.Lean, part),
            Taper = float.Lerp(from.Taper, to.Taper, part),
            Sag = float.Lerp(from.Sag, to.Sag, part),
        };
    }
}
