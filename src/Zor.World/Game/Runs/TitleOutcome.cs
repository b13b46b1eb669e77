namespace Zor.World;

/// <summary>Who won a continental competition, and against whom.</summary>
public sealed record TitleOutcome(int Competition, string Season, short Winner, short RunnerUp);
