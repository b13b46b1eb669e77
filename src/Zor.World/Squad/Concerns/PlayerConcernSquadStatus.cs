namespace Zor.World;

/// <summary>Whether a player accepts the part that he has in his squad.</summary>
public class PlayerConcernSquadStatus : PlayerConcern
{
    protected const int NotNeededMoraleMultiplier = -5;

    private const int TooLowMoraleMultiplier = -3;

    public sealed override sbyte MinValue => 0;

    public sealed override sbyte MaxValue => 1;

    public sealed override ConcernType PlayerConcernType => ConcernType.SquadStatus;

    public override string GetReasonTextID(PlayerData player) =>
        ConcernReasonFactory
            .Create(IsPlayerNotNeeded(player) ? ConcernReasonType.SquadStatusNotNeeded : ConcernReasonType.SquadStatusLowForAge)
            .GetTextID(Concern, player);

    public virtual void Process(PlayerData player)
    {
        if (HasSquadStatusConcern(player))
            IncreaseConcern(player);
        else
            ReduceConcern(player);
    }

    protected static bool IsPlayerNotNeeded(PlayerData player) =>
        player.SquadStatus is ePlayerSquadStatus.NotNeeded or ePlayerSquadStatus.None;

    protected static bool IsPlayerHappyWithSquadStatusForStageOfCareer(PlayerData player) =>
        player.WillAcceptSquadStatus(player.SquadStatus, player.ClubId) == eContractRejectReason.Accepted;

    protected virtual bool HasSquadStatusConcern(PlayerData player) =>
        IsPlayerNotNeeded(player) || !player.IsTransferBanned && !IsPlayerHappyWithSquadStatusForStageOfCareer(player);

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) =>
        !isConcerned ? 0
        : IsPlayerNotNeeded(player) ? NotNeededMoraleMultiplier
        : TooLowMoraleMultiplier;
}
