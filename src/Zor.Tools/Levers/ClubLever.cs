namespace Zor.Tools;

/// <summary>Something with which the user can influence his club, such as a skill, a trait or a building.</summary>
/// <param name="Promised">The effect that the game promises, as a share or in points.</param>
/// <param name="Found">The effect in a test run; not a number if the club has nobody whom it affects.</param>
/// <param name="IsShare">Whether both are shares of the value without the lever.</param>
public sealed record ClubLever(string Name, double Promised, double Found, bool IsShare = true)
{
    private const double Tolerance = 1.0 / 3;

    public bool KeepsItsWord => double.IsNaN(Found) || Math.Abs(Found - Promised) <= Math.Abs(Promised) * Tolerance;
}
