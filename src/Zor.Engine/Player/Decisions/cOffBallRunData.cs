namespace ME;

/// <summary>How long a run without the ball lasts.</summary>
public readonly record struct cOffBallRunData(float duration, float endTime);
