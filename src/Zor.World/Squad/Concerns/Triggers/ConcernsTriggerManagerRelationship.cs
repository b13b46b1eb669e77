namespace Zor.World;

/// <summary>Every day the user's players think about what he has done to them.</summary>
public sealed class ConcernsTriggerManagerRelationship : ConcernsTrigger
{
    protected override bool IsTriggerPoint => UserClub != 0;

    public override void RunConcernChecks(short clubID)
    {
        if (clubID != UserClub)
            return;
        foreach (var player in PlayersWithoutLoans(clubID))
            player.ConcernsManagedClub?.ManagerRelationship.Process(player);
    }

    protected override void ProcessTriggerPoint() => AddToPriorityQueue(UserClub, Today);
}
