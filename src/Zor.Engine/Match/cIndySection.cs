namespace ME;

/// <summary>From when on a person is busy with something of his own, such as a slide or a fall, and with what.</summary>
public readonly record struct cIndySection(float t, indyTypes type) : ITimeSection
{
    float ITimeSection.Start => t;
}
