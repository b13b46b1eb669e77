namespace Zor.World;

/// <summary>Whether a player of the user's club still trusts him. Lost trust does not return.</summary>
[Concern(ConcernType.ManagerRelationship, OnlyAtUserClub = true)]
public sealed class PlayerConcernManagerRelationship : PlayerConcern
{
    private const int MostBrokenPromises = 3;
    private const int MostRefusals = 7;

    public override sbyte MinValue => 0;

    public override sbyte MaxValue => 1;

    public override EventTypes? Question => EventTypes.ConcernTransferRequest;

    public override TextKey GetReasonTextID(PlayerData player) => IsConcerned ? "concern-managerunhappy-1" : "";

    public override void Process(PlayerData player)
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
