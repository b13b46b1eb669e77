namespace Zor.World;

/// <summary>A problem that can be shown on the pitch: what players did there, or who had the ball in a third of it.</summary>
/// <param name="Marks">The players' actions at the time of the remark.</param>
/// <param name="Third">From 0, the third at the home side's goal, to 2.</param>
/// <param name="Share">The user's share of the ball there, in percent.</param>
public sealed record PitchIssue(IReadOnlyList<StatsMark> Marks, int? Third = null, int Share = 0);
