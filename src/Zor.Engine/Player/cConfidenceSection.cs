namespace ME;

/// <summary>A deviation of a player's confidence that starts at a match time and fades.</summary>
public readonly record struct cConfidenceSection(float t, float level, int sign) : ITimeSection
{
    float ITimeSection.Start => t;
}
