namespace ME;

/// <summary>An order to go somewhere.</summary>
public record struct cTravel(float startTime, v3d dest, float speed);
