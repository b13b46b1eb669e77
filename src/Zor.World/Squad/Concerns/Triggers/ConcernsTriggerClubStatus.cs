namespace Zor.World;

/// <summary>The players of a club think about whether it is big enough for them.</summary>
public sealed class ConcernsTriggerClubStatus() : ConcernsTrigger(typeof(PlayerConcernClubStatus))
{
    public override void RunConcernChecks(short clubID)
    {
        var data = new ClubStatusConcernData(clubID);
        foreach (var player in GetPlayers(clubID))
            player.Concerns.ClubStatus.Process(player, data);
    }
}
