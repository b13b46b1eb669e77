namespace ME;

/// <summary>What decides which injury a challenge leaves.</summary>
/// <param name="height">how high above the ground the contact was</param>
public readonly record struct cInjuryProps(int teamPos, float playerHeight, float height, float danger);
