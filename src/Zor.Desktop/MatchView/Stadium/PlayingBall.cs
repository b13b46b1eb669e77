using System.Numerics;
using ME;

namespace Zor.Desktop;

/// <summary>A ball that is kicked about for ever: it flies, bounces, rolls out, and goes off again.</summary>
sealed class PlayingBall
{
    /// <summary>A little larger than life, or nobody would find it from the stands.</summary>
    private const float Radius = .14f;

    private const float Longest = 6, Slow = 1.2f, Spin = .45f;

    private static readonly v3d[] Targets = [new(38f, 4f), new(24f, -12f), new(33f, 16f), new(14f, 3f), new(40f, -8f)];

    private readonly Practice practice = new();
    private Quaternion turned = Quaternion.Identity;
    private float time, kickedAt;
    private int next;

    public PlayingBall() => Kick(new(20f, 10f), 52f);

    /// <summary>On the pitch, as the match has it.</summary>
    public v3d Place => practice.Ball.getPositionAbs(time);

    public SceneModel Model { get; } = new(new Shape().Ball(Radius), Copy.Of(new(1.1f), .25f)) { Surface = new Surface(BallSheet.Draw), CastsShadow = true };

    public void Advance(double seconds)
    {
        var before = Place;
        time += (float)seconds;
        if (time - kickedAt > Longest || v3d.length(practice.Ball.getVelocityAbs(time)) < Slow)
            Kick(Place, 48f);
        var way = Place.ToScene() - before.ToScene();
        // It turns over its own way, as if it rolled there.
        var axis = Vector3.Cross(Vector3.UnitY, way);
        if (axis.LengthSquared() > 1e-8f)
            turned = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), axis.Length() / Radius * Spin) * turned);
        Model.Place = Matrix4x4.CreateFromQuaternion(turned) * Matrix4x4.CreateTranslation(Place.ToScene() + new Vector3(0, Radius, 0));
    }

    /// <summary>Sends it into the goal.</summary>
    public void Shoot() => Kick(Place, new v3d(52f, next++ % 2 == 0 ? 2.6f : -2.6f) - Place, 27f, 9f);

    private void Kick(v3d from, float degrees)
    {
        v3d way = Targets[next++ % Targets.Length] - from;
        Kick(from, way, MathF.Min(15f, 5f + v3d.length(way) * .35f), degrees);
    }

    private void Kick(v3d from, v3d way, float speed, float degrees)
    {
        kickedAt = time;
        practice.Kick(from, v3d.rotateZ(v3d.normScale(v3d.flattenZ(way), speed), degrees * MathF.PI / 180f), time);
    }
}
