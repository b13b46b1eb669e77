namespace Zor.World;

/// <summary>What is kept about a player of the user's national team.</summary>
public sealed class InternationalPlayerStatusInfo : PlayerStatusInfo
{
    public InternationalPlayerStatusInfo() => Cohesion = new InternationalPlayerTeamCohesion();

    public int PlayerId { get; set; }
}
