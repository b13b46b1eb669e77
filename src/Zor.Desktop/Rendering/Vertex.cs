using System.Numerics;

namespace Zor.Desktop;

/// <summary>
/// A corner of a triangle: where it is, which way its surface looks, its place on the picture, and the bone that moves it.
/// </summary>
public readonly record struct Vertex(Vector3 Place, Vector3 Normal, Vector2 At, float Bone = 0);
