namespace Zor.World;

/// <summary>Whether a player of the user's club still speaks to him. Once lost, his trust does not return.</summary>
public sealed class PlayerConcernManagerRelationship : PlayerConcern
{
    private const int MostBrokenPromises = 3;
    private const int MostRefusals = 7;

    public override sbyte MinValue => 0;

    public override sbyte MaxValue => 1;

    public override ConcernType PlayerConcernType => ConcernType.ManagerRelationship;

    public override string GetReasonTextID(PlayerData player) =>
        ConcernReasonFactory.Create(ConcernReasonType.ManagerFallOut).GetTextID(Concern, player);

    public void Process(PlayerData player)
    {
        if (
            !IsConcerned
            && player.FindStatusInfo()?.Concerns.PlayerMemory is { } memory
            && (memory.BrokenPromiseCount > MostBrokenPromises || memory.RefusalCount > MostRefusals)
        )
            IncreaseConcern(player);
    }

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -6 : 0;
}
