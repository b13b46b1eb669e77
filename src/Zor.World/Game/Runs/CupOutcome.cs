namespace Zor.World;

/// <summary>Who won the final of a cup, and against whom.</summary>
public sealed record CupOutcome(int Cup, short Winner, short RunnerUp);
