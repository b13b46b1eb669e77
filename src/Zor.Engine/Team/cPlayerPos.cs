namespace ME;

/// <summary>A player and a place for him.</summary>
public readonly record struct cPlayerPos(cPlayer player, v3d pos);
