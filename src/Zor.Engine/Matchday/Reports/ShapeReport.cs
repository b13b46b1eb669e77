namespace ME;

/// <summary>
/// Where a team stood on average, in metres from its own goal line, and how wide it was: the defenders while the other side had the ball
/// in the middle of the pitch, the forwards and the keeper all the time.
/// </summary>
public readonly record struct ShapeReport(float backLine, float frontLine, float width, float keeper);
