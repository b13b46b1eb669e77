namespace Zor.World;

/// <summary>Every day the user's players think about what he has done to them.</summary>
public sealed class ConcernsTriggerManagerRelationship() : ConcernsTrigger(typeof(PlayerConcernManagerRelationship))
{
    protected override bool IsTriggerPoint => Game.CurrentUserClub != null;

    protected override void ProcessTriggerPoint() => AddToPriorityQueue(Game.GetCurrentUserClubID(), Today);
}
