using System.Numerics;

namespace Zor.Desktop;

/// <summary>A place in the stands for a person who has a shape of his own, such as somebody with a flag.</summary>
/// <param name="Heading">The direction that he faces.</param>
/// <param name="IsInFront">Whether it is in the first row of its tier.</param>
/// <param name="IsAway">Whether it belongs to the visiting supporters.</param>
readonly record struct CrowdSeat(Vector3 Place, float Heading, bool IsInFront, bool IsAway);
