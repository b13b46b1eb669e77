namespace Zor.World;

/// <summary>The user's record with national teams.</summary>
public sealed class ManagedInternationalTeamProfile : ManagedTeamProfile;
