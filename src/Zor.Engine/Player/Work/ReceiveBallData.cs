namespace ME;

/// <summary>When a pass arrives, and where the receiver starts from.</summary>
public readonly record struct ReceiveBallData(float t, v3d playerPos, v3d vel);
