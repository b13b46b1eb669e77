using System.Numerics;

namespace Zor.Desktop;

/// <summary>An eye in a scene. Scenes have x along the pitch, y up and z to the far side, which is left-handed; the graphics card wants it the other way, so z turns round here and nowhere else.</summary>
/// <param name="Angle">How much it sees from top to bottom, in degrees, in a picture of the usual form.</param>
public readonly record struct Camera(Vector3 Eye, Vector3 Target, float Angle)
{
    /// <summary>Nothing nearer is seen, and nothing beyond <see cref="Far"/>. The smaller this is, the less the card tells apart far away.</summary>
    public float Near { get; init; } = 1;

    public float Far { get; init; } = 400;

    /// <summary>The form of the picture that angles are meant for: width by height.</summary>
    public const float UsualAspect = 16 / 9f;

    private static readonly Vector3 Flip = new(1, 1, -1);

    // The toolkit's matrices put depth between 0 and 1, this card between -1 and 1.
    internal static readonly Matrix4x4 Depth = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    /// <summary>From the scene to the picture.</summary>
    public Matrix4x4 Matrix(float aspect) => View(Eye, Target, Vector3.UnitY) * Lens(aspect) * Depth;

    /// <summary>How wide and how high a metre appears, before distance makes it smaller.</summary>
    public Vector2 Metre(float aspect) => new(Lens(aspect).M11, Lens(aspect).M22);

    /// <summary>The place on the ground that is seen at a point of the picture; nothing above the horizon.</summary>
    /// <param name="x">From 0 at the left edge to 1 at the right one, as <paramref name="y"/> is from the top.</param>
    public Vector3? GroundAt(float x, float y, float aspect)
    {
        var ahead = Vector3.Normalize(Target - Eye);
        var right = Vector3.Normalize(Vector3.Cross(Vector3.UnitY, ahead));
        var metre = Metre(aspect);
        var way = ahead + right * ((2 * x - 1) / metre.X) + Vector3.Cross(ahead, right) * ((1 - 2 * y) / metre.Y);
        return way.Y < 0 ? Eye - way * (Eye.Y / way.Y) : null;
    }

    internal static Matrix4x4 View(Vector3 eye, Vector3 target, Vector3 up) =>
        Matrix4x4.CreateScale(Flip) * Matrix4x4.CreateLookAt(eye * Flip, target * Flip, up * Flip);

    // A narrower picture shows more above and below, so that nothing is lost at its sides.
    private Matrix4x4 Lens(float aspect)
    {
        float half = MathF.Tan(Angle * MathF.PI / 360) * MathF.Max(1, UsualAspect / aspect);
        return Matrix4x4.CreatePerspectiveFieldOfView(2 * MathF.Atan(half), aspect, Near, Far);
    }
}
