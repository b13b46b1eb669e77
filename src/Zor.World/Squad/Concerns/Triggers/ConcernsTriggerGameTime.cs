namespace Zor.World;

/// <summary>The user's players think about how much they play, unless they could not.</summary>
public sealed class ConcernsTriggerGameTime() : ConcernsTrigger(typeof(PlayerConcernGameTime))
{
    private const int MaxClubIncreases = 2;

    public override void RunConcernChecks(short clubID) => Ask(GetPlayers(clubID).FindAll(player => !player.IsInjured), MaxClubIncreases);
}
