using System.Numerics;

namespace Zor.Desktop;

/// <summary>A place in the stands for somebody who is seen by himself.</summary>
/// <param name="Heading">How whoever stands there is turned.</param>
/// <param name="IsInFront">Nobody of the same tier sits before it.</param>
readonly record struct CrowdSeat(Vector3 Place, float Heading, bool IsInFront);
