namespace Zor.World;

/// <summary>Whether a player's personality suits his club.</summary>
[Concern(ConcernType.ColourCode, RunEveryNDays = 365)]
public sealed class PlayerConcernColourCode : PlayerConcern
{
    private static readonly TextKey[] happyReasons = ["concern-personalhappy-1", "concern-personalhappy-2"];

    public override sbyte MinValue => -1;

    public override sbyte MaxValue => 1;

    /// <summary>A happy player has one of several texts, which stays the same as long as he is at his club.</summary>
    public override TextKey GetReasonTextID(PlayerData player) =>
        IsHappy ? happyReasons[new RNG(player.ClubId + player.Id).GetRand() % happyReasons.Length]
        : IsConcerned ? "concern-personalunhappy-1"
        : "";

    public static PlayerConcernSummary GetHappinessFromColour(PlayerData player) =>
        player.Compatibility switch
        {
            RGYBCompatibility.High => PlayerConcernSummary.Happy,
            RGYBCompatibility.Low => PlayerConcernSummary.Unhappy,
            _ => PlayerConcernSummary.Indifferent,
        };

    public static PlayerConcernSummary GetColourCodeHappiness(PlayerData player) =>
        RandomChanceToAdjustUnhappiness(player, AdjustDecisionIfSpotlightPlayer(player, GetHappinessFromColour(player)));

    public override void Process(PlayerData player)
    {
        if (player.IsTransferBanned)
            return;
        UpdateConcern(
            player,
            GetColourCodeHappiness(player) switch
            {
                PlayerConcernSummary.Happy => -1,
                PlayerConcernSummary.Unhappy => 1,
                _ => 0,
            }
        );
    }

    public override IEnumerable<ConcernFigure> GetFigures(PlayerData player) =>
        [
            ConcernFigure.Mood("IsHappy", GetColourCodeHappiness(player)),
            ConcernFigure.Mood("HappinessAfterColourCode", GetHappinessFromColour(player)),
            ConcernFigure.Mood("HappinessAfterSpotlight", AdjustDecisionIfSpotlightPlayer(player, GetHappinessFromColour(player))),
        ];

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -2 : 1;
}
