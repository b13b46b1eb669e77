namespace Zor.World;

/// <summary>Whether a player of the user's club accepts his squad status, and why he does not.</summary>
public sealed class PlayerConcernSquadStatusExtra : PlayerConcernSquadStatus
{
    private const int HighGameTimeMoraleMultiplier = -2;

    /// <summary>The reason for the last concern, which stays here even when the concern is over.</summary>
    public ConcernReasonType ConcernReason { get; set; }

    public override EventTypes? Question =>
        ConcernReason switch
        {
            ConcernReasonType.GameTimeHighForSquadStatus => EventTypes.ConcernGameTimeTooHigh,
            ConcernReasonType.SquadStatusLowForAge => EventTypes.ConcernSquadStatusTooLow,
            ConcernReasonType.SquadStatusNotNeeded => EventTypes.ConcernNotNeeded,
            _ => null,
        };

    public override TextKey GetReasonTextID(PlayerData player) => ConcernReasonFactory.GetTextID(ConcernReason);

    public override void Process(PlayerData player)
    {
        if (HasSquadStatusConcern(player) && !IsInstantPurchase(player) && !RandomChanceToAvoidConcern(player))
            IncreaseConcern(player);
        else
            ReduceConcern(player);
    }

    public override void Reset()
    {
        base.Reset();
        ConcernReason = ConcernReasonType.Null;
    }

    protected override bool HasSquadStatusConcern(PlayerData player)
    {
        if (FindReason(player) is not { } reason)
            return false;
        ConcernReason = reason;
        return true;
    }

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) =>
        !isConcerned ? 0
        : ConcernReason == ConcernReasonType.GameTimeHighForSquadStatus ? HighGameTimeMoraleMultiplier
        : ConcernReason == ConcernReasonType.SquadStatusTransferListed ? NotNeededMoraleMultiplier
        : base.GetMoraleEffectMultiplier(player, isConcerned);

    private static ConcernReasonType? FindReason(PlayerData player)
    {
        if (IsPlayerNotNeeded(player))
            return ConcernReasonType.SquadStatusNotNeeded;
        if (
            player.IsTransferBanned
            && player.FindStatusInfo() is { } info
            && PlayerSquadStatus.Compare(player.SquadStatus, info.ExpectedSquadStatus) >= 0
        )
            return null;
        if (!IsPlayerHappyWithSquadStatusForStageOfCareer(player))
            return ConcernReasonType.SquadStatusLowForAge;
        if (
            PlayerSquadStatus.Compare(player.SquadStatus, ePlayerSquadStatus.Rotation) < 0
            && GameTimeConcernsCalculator.IsGameTimeTooHighForSquadStatus(player)
            && GameTimeConcernsCalculator.EnoughGamesForTooMuchGameTime(player)
        )
            return ConcernReasonType.GameTimeHighForSquadStatus;
        return IsForSaleAgainstHisWill(player) ? ConcernReasonType.SquadStatusTransferListed : null;
    }

    /// <summary>Whether he is on the transfer list and has not asked to leave.</summary>
    private static bool IsForSaleAgainstHisWill(PlayerData player) =>
        player.IsOnTransferList && !new Moment { Player = player }.HasWantedToLeave;
}
