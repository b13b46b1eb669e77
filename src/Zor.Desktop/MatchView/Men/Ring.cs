using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// A cross-section of a limb or the trunk, for a person who stands with his arms down. All measures are in metres from the middle of his
/// hips.
/// </summary>
/// <param name="Joint">The bone that the ring follows, counted along the limb. Between two whole numbers, it follows both bones.</param>
/// <param name="X">The distance from the middle of the body, for limbs that come in pairs.</param>
/// <param name="Wide">Half the width from side to side.</param>
/// <param name="Deep">Half the depth from front to back.</param>
readonly record struct Ring(float Joint, float X, float Y, float Z, float Wide, float Deep)
{
    /// <summary>
    /// How steep the ring is, in degrees: 0 lies flat, 90 stands upright and faces outwards, as at the upper end of an arm.
    /// </summary>
    public float Lean { get; init; }

    /// <summary>How much broader the front is than the back.</summary>
    public float Taper { get; init; }

    /// <summary>How much lower a hem hangs at the front and the back than at the sides.</summary>
    public float Sag { get; init; }

    private Vector3 Place => new(X, Y, Z);

    private Vector3 Size => new(Wide, Deep, 0);

    /// <summary>A ring between two others, on a smooth curve that also follows their neighbours.</summary>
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
