namespace Zor.World;

/// <summary>
/// A kind of injury. Severity runs from 1 to 5. Cause: 0 any, 1 a challenge, 2 running. Height: 0 none, 1 foot, 2 lower leg,
/// 3 upper leg, 4 body, 5 head. Direction: 0 any, 1 front, 2 back.
/// </summary>
public sealed record InjuryType(TextKey NameKey, int MinDays, int MaxDays, int Severity, int Cause = 0, int Height = 0, int Direction = 0);
