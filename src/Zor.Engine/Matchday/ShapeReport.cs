namespace ME;

/// <summary>Where a team stood on average: its defenders and forwards in metres from its own goal line, and how wide it was.</summary>
public readonly record struct ShapeReport(float backLine, float frontLine, float width);
