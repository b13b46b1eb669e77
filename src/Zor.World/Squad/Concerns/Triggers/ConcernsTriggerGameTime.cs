namespace Zor.World;

/// <summary>Checks whether the user's players are content with how much they play, except those who could not play.</summary>
public sealed class ConcernsTriggerGameTime() : ConcernsTrigger(typeof(PlayerConcernGameTime))
{
    private const int MaxClubIncreases = 2;

    public override void RunConcernChecks(short clubID) => Ask(GetPlayers(clubID).FindAll(player => !player.IsInjured), MaxClubIncreases);
}
