using System.Numerics;

namespace Zor.Desktop;

/// <summary>The one light that throws shadows.</summary>
/// <param name="Towards">The way from the ground to it.</param>
/// <param name="Middle">Round this place there are shadows, as far as <paramref name="Reach"/>.</param>
public readonly record struct Sun(Vector3 Towards, Vector3 Middle, float Reach)
{
    private const float Away = 60f;

    /// <summary>From the scene to the picture that the sun has of it.</summary>
    public Matrix4x4 Matrix =>
        Camera.View(Middle + Vector3.Normalize(Towards) * Away, Middle, Vector3.UnitZ) * Matrix4x4.CreateOrthographic(Reach * 2, Reach * 2, 1, Away * 2) * Camera.Depth;
}
