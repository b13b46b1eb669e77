namespace ME;

/// <summary>The limits within which a man's attributes change the weight of an option.</summary>
public readonly record struct PersonalWeightFactors(
    float resultMin,
    float resultMax,
    float attributeMin,
    float attributeMedian,
    float attributeMax
);
