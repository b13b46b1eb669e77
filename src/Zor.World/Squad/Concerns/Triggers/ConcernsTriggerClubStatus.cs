namespace Zor.World;

/// <summary>Checks whether players find their club big enough.</summary>
public sealed class ConcernsTriggerClubStatus() : ConcernsTrigger(typeof(PlayerConcernClubStatus))
{
    public override void RunConcernChecks(short clubID)
    {
        var data = new ClubStatusConcernData(clubID);
        foreach (var player in GetPlayers(clubID))
            player.Concerns.ClubStatus.Process(player, data);
    }
}
