using System.Numerics;

namespace Zor.Desktop;

/// <summary>A corner of a triangle: where it is, which way its surface looks, and its place on the picture.</summary>
public readonly record struct Vertex(Vector3 Place, Vector3 Normal, Vector2 At);
