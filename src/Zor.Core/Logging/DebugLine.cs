using System.Numerics;

namespace Zor.Core;

/// <summary>A line between two places of the pitch, in metres from the centre spot: along the pitch, across it, and up.</summary>
public readonly record struct DebugLine(Vector3 Start, Vector3 End, Colour Colour);
