namespace ME;

/// <summary>A kind of injury: its name, for how many days it keeps a man out, how bad it is (1 to 5) and what can cause it.</summary>
public sealed record cInjuredPart(
    string id,
    int minDays,
    int maxDays,
    int severity,
    InjuryCause cause,
    InjuryHeight height,
    InjuryDirection direction
);
