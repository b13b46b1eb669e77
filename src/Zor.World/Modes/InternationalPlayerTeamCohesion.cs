namespace Zor.World;

/// <summary>How well a player has settled in his national team.</summary>
public sealed class InternationalPlayerTeamCohesion : PlayerTeamCohesion;
