namespace ME;

/// <summary>Where a player starts a state, where he is at the moment asked for, and where the state leaves him.</summary>
public record struct cMatchGatheredPlayerData(v3d stateStartPos, v3d stateIntervalPos, v3d stateEndPos);
