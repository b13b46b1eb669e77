namespace ME;

/// <summary>Someone whom a player could mark.</summary>
public record struct FormationMarking(
    cPlayer player,
    float distanceToRun,
    float distanceToFormation,
    float distanceToStart,
    PosPriority priority
);
