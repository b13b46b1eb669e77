using System.Numerics;

namespace Zor.Desktop;

/// <summary>The seats, the name and the people of a block in the stands.</summary>
/// <param name="Seats">The colour of the seats.</param>
/// <param name="Name">The band with the club's name below the upper tier.</param>
/// <param name="IsAway">Whether the visiting supporters sit there.</param>
public sealed record BlockDress(Vector3 Seats, Surface Name, Surface Crowd, bool IsAway = false);
