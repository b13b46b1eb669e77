using System.Numerics;

namespace Zor.Desktop;

/// <summary>A place in the stands for somebody who is seen by himself.</summary>
/// <param name="Heading">How whoever stands there is turned.</param>
/// <param name="IsInFront">Nobody of the same tier sits before it.</param>
/// <param name="IsAway">It is one of the visitors'.</param>
readonly record struct CrowdSeat(Vector3 Place, float Heading, bool IsInFront, bool IsAway);
