namespace Zor.World;

/// <summary>Every day the user's players think about what he has done to them.</summary>
public sealed class ConcernsTriggerManagerRelationship() : ConcernsTrigger(typeof(PlayerConcernManagerRelationship))
{
    protected override bool IsTriggerPoint => UserClub != 0;

    protected override void ProcessTriggerPoint() => AddToPriorityQueue(UserClub, Today);
}
