namespace Zor.World;

/// <summary>Whether a player accepts his squad status.</summary>
[Concern(ConcernType.SquadStatus, RunEveryNDays = 30)]
public class PlayerConcernSquadStatus : PlayerConcern
{
    protected const int NotNeededMoraleMultiplier = -5;

    private const int TooLowMoraleMultiplier = -3;
    private const int GamesForGameTime = 10;

    public sealed override sbyte MinValue => 0;

    public sealed override sbyte MaxValue => 1;

    public override TextKey GetReasonTextID(PlayerData player) =>
        ConcernReasonFactory.GetTextID(
            IsPlayerNotNeeded(player) ? ConcernReasonType.SquadStatusNotNeeded : ConcernReasonType.SquadStatusLowForAge
        );

    public override void Process(PlayerData player)
    {
        if (HasSquadStatusConcern(player))
            IncreaseConcern(player);
        else
            ReduceConcern(player);
    }

    public sealed override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        yield return new("IsTransferBanned", player.IsTransferBanned, player.IsTransferBanned);
        bool needed = player.SquadStatus != ePlayerSquadStatus.NotNeeded;
        yield return new("IsNotNeeded", !needed, needed);
        bool accepts = IsPlayerHappyWithSquadStatusForStageOfCareer(player);
        yield return new("HappyWithSquadStatus", accepts, accepts);
        if (!player.IsAtUserClub || player.FindStatusInfo() is not { } info)
        {
            yield return new("SquadStatus", player.SquadStatus);
            yield break;
        }
        yield return new("SquadStatus", player.SquadStatus, player.SquadStatus == info.ExpectedSquadStatus);
        yield return new("Expected", info.ExpectedSquadStatus);
        bool plays = GameTimeConcernsCalculator.GetSeasonPotentialNumGamesSoFar(player) >= GamesForGameTime;
        bool tooMuch = plays && GameTimeConcernsCalculator.IsGameTimeTooHighForSquadStatus(player);
        yield return new("GameTimeTooHigh", tooMuch, !tooMuch);
        yield return new("ActualGameTime", GameTimeConcernsCalculator.GetSeasonActualGameTimeRatio(player));
        yield return new("MaxGameTime", GameTimeConcernsCalculator.GetMaxExpectedRatioOfMinutesForPlayer(player));
        yield return new("IsSpotlightSigning", info.IsInstantPurchase, info.IsInstantPurchase);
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
