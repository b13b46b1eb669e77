using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// The camera of a scene. In scenes, x runs along the pitch, y up and z to the far side. The graphics card needs z the other way round, so
/// it is turned here and nowhere else.
/// </summary>
/// <param name="Angle">How much the camera sees from top to bottom, in degrees, in a picture of the usual format.</param>
public readonly record struct Camera(Vector3 Eye, Vector3 Target, float Angle)
{
    /// <summary>
    /// Nothing nearer is seen, and nothing beyond <see cref="Far"/>. The smaller this is, the worse the card can tell distant things apart.
    /// </summary>
    public float Near { get; init; } = 1;

    public float Far { get; init; } = 400;

    /// <summary>The format of the picture that angles are meant for: width by height.</summary>
    public const float UsualAspect = 16 / 9f;

    private static readonly Vector3 Flip = new(1, 1, -1);

    // The matrices of the runtime put depth between 0 and 1, but this card needs it between -1 and 1.
    internal static readonly Matrix4x4 Depth = new(1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 2, 0, 0, 0, -1, 1);

    /// <summary>Turns places in the scene into places in the picture.</summary>
    public Matrix4x4 Matrix(float aspect) => View(Eye, Target, Vector3.UnitY) * Lens(aspect) * Depth;

    /// <summary>How wide and how high a metre appears, before distance makes it smaller.</summary>
    public Vector2 Metre(float aspect) => new(Lens(aspect).M11, Lens(aspect).M22);

    /// <summary>The place on the ground that is seen at a point of the picture; null above the horizon.</summary>
    /// <param name="x">From 0 at the left edge to 1 at the right one. In the same way, <paramref name="y"/> runs from the top down.</param>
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
