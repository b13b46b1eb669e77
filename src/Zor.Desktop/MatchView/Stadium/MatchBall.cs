using System.Numerics;

namespace Zor.Desktop;

/// <summary>The ball in a scene. It turns over the way that it makes.</summary>
sealed class MatchBall
{
    /// <summary>A little larger than life, or nobody would find it from the stands.</summary>
    private const float Radius = .14f;

    /// <summary>Less than it would roll, or its patches would be a blur.</summary>
    private const float Spin = .45f;

    private Quaternion turned = Quaternion.Identity;
    private Vector3 place;

    public SceneModel Model { get; } = new(new Shape().Ball(Radius), Copy.Of(new(1.1f), .25f)) { Surface = new Surface(BallSheet.Draw), CastsShadow = true };

    /// <param name="to">Where it touches the grass, or would.</param>
    public void Move(Vector3 to)
    {
        var way = to - place;
        place = to;
        var axis = Vector3.Cross(Vector3.UnitY, way);
        if (axis.LengthSquared() > 1e-8f)
            turned = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), axis.Length() / Radius * Spin) * turned);
        Model.Place = Matrix4x4.CreateFromQuaternion(turned) * Matrix4x4.CreateTranslation(place + new Vector3(0, Radius, 0));
    }
}
