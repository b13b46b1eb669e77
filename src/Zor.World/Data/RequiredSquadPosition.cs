namespace Zor.World;

/// <summary>How many players of a squad should be able to play in one of some positions.</summary>
public sealed record RequiredSquadPosition(PlayerPosition Position, int Count);
