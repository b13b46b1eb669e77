namespace Zor.World;

/// <summary>What a session has done for a player.</summary>
/// <param name="Rating">By how much his displayed rating has risen.</param>
public readonly record struct TrainingGain(float Rating, int Fitness, int Chemistry);
