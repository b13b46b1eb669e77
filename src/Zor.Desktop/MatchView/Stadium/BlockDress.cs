using System.Numerics;

namespace Zor.Desktop;

/// <summary>Seats, names and people of a block in the stands.</summary>
/// <param name="Seats">Their colour.</param>
/// <param name="Name">The band below the upper tier.</param>
/// <param name="IsAway">Whether the visitors' people sit there.</param>
public sealed record BlockDress(Vector3 Seats, Surface Name, Surface Crowd, bool IsAway = false);
