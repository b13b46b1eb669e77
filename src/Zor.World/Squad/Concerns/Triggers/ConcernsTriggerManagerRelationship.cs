namespace Zor.World;

/// <summary>Checks every day whether the user's players still trust him.</summary>
public sealed class ConcernsTriggerManagerRelationship() : ConcernsTrigger(typeof(PlayerConcernManagerRelationship))
{
    protected override bool IsTriggerPoint => Game.CurrentUserClub != null;

    protected override void ProcessTriggerPoint() => AddToPriorityQueue(Game.GetCurrentUserClubID(), Today);
}
