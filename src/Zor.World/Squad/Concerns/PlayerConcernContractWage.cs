namespace Zor.World;

/// <summary>Whether a player earns what he would get if he signed today.</summary>
[Concern(ConcernType.ContractWage, RunEveryNDays = 365)]
public sealed class PlayerConcernContractWage : PlayerConcern
{
    private const sbyte DelightedWithWage = -1;
    private const sbyte IndifferentWithWage = 0;
    private const float MaxWageShortfall = 0.1f;
    private const float AboveExpectedWage = 1.1f;
    private const int MostLoyalty = 10;
    private const int SmallChange = 999;
    private const int DaysOfANewContract = 179;

    public override sbyte MinValue => DelightedWithWage;

    public override sbyte MaxValue => 3;

    public override EventTypes? Question => EventTypes.ConcernContractWage;

    public override TextKey GetReasonTextID(PlayerData player) =>
        Concern switch
        {
            -1 => "concern-wagehappy",
            1 => "concern-wageunhappy-1",
            2 => "concern-wageunhappy-2",
            3 => "concern-wageunhappy-3",
            _ => "",
        };

    public override void Process(PlayerData player)
    {
        if (player.IsTransferBanned)
            return;
        var happiness = RandomChanceToAdjustUnhappiness(player, GetHappinessWithWage(player));
        if (happiness != PlayerConcernSummary.Unhappy)
            UpdateConcern(player, happiness == PlayerConcernSummary.Happy ? DelightedWithWage : IndifferentWithWage);
        else if (!(player.IsAtUserClub && HasRecentlySignedContract(player)) && !IsConcernPaused(player))
            IncreaseConcern(player);
    }

    public override IEnumerable<ConcernFigure> GetFigures(PlayerData player)
    {
        int expected = GetExpectedWage(player);
        float acceptable = GetMinAcceptableWage(player, expected);
        yield return ConcernFigure.Mood("IsHappy", GetHappinessWithWage(player));
        yield return new(
            "CurrentWage",
            player.Contract.Wage,
            player.Contract.Wage >= expected * AboveExpectedWage ? ConcernFigure.Good
                : player.Contract.Wage >= acceptable ? ConcernFigure.Fair
                : ConcernFigure.Bad
        );
        yield return new("ExpectedWage", expected);
        yield return new("AcceptableWage", acceptable);
        yield return new("AboveExpectedWage", expected * AboveExpectedWage);
    }

    public static PlayerConcernSummary GetHappinessWithWage(PlayerData player)
    {
        int wage = player.Contract.Wage,
            expected = GetExpectedWage(player);
        return GetMinAcceptableWage(player, expected) > wage && expected - wage > SmallChange ? PlayerConcernSummary.Unhappy
            : wage >= expected * AboveExpectedWage ? PlayerConcernSummary.Happy
            : PlayerConcernSummary.Indifferent;
    }

    public static int GetExpectedWage(PlayerData player) => new PlayerContract(player, player.ClubData!).Wage;

    /// <summary>The least that he accepts. Loyal players accept a little less than expected if they are happy with their club.</summary>
    public static float GetMinAcceptableWage(PlayerData player, int expectedWage) =>
        player.Concerns.ClubStatus.IsHappy ? expectedWage * (1 - MaxWageShortfall * player.LoyaltyValue / MostLoyalty) : expectedWage;

    public static bool HasRecentlySignedContract(PlayerData player) =>
        !player.CanExtendContract
        || TransfersController
            .GetInstance()
            .TransferBidManager.HasRenewedSince(player.Id, Game.GetInstance().CurrentDate.AddDays(-DaysOfANewContract));

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -2 : 2;
}
