namespace ME;

/// <summary>A player's record from a match time on: what he tried, what succeeded, and what comes on top.</summary>
public readonly record struct cFormSection(float t, float success, float tries, float addons) : ITimeSection
{
    float ITimeSection.Start => t;
}
