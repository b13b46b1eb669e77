namespace ME;

/// <summary>From when on a person acts on his own account, and in what way.</summary>
public readonly record struct cIndySection(float t, indyTypes type) : ITimeSection
{
    float ITimeSection.Start => t;
}
