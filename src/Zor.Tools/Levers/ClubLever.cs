namespace Zor.Tools;

/// <summary>Something that the user can pull at his club.</summary>
/// <param name="Promised">What the game says that it brings, as a share or in points.</param>
/// <param name="Found">What it brings when it is played; no number where the club has nobody whom it is for.</param>
/// <param name="IsShare">Whether both are shares of what there is without it.</param>
public sealed record ClubLever(string Name, double Promised, double Found, bool IsShare = true)
{
    private const double Tolerance = 1.0 / 3;

    public bool KeepsItsWord => double.IsNaN(Found) || Math.Abs(Found - Promised) <= Math.Abs(Promised) * Tolerance;
}
