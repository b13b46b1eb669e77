namespace Zor.World;

/// <summary>A problem that can be seen on the pitch: what somebody did there, or whose ball it was in one third of it.</summary>
/// <param name="Marks">As they stood when the assistant spoke of them.</param>
/// <param name="Third">From 0, the third at the home side's goal, to 2.</param>
/// <param name="Share">The user's share of the ball there, in percent.</param>
public sealed record PitchIssue(IReadOnlyList<StatsMark> Marks, int? Third = null, int Share = 0);
