namespace ME;

/// <summary>Between which limits a man's attributes bend the weight of an option.</summary>
public readonly record struct PersonalWeightFactors(
    float resultMin,
    float resultMax,
    float attributeMin,
    float attributeMedian,
    float attributeMax
);
