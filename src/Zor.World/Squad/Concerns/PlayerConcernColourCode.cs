namespace Zor.World;

/// <summary>Whether a player is the kind of person who fits his club.</summary>
public sealed class PlayerConcernColourCode : PlayerConcern
{
    public override sbyte MinValue => -1;

    public override sbyte MaxValue => 1;

    public override ConcernType PlayerConcernType => ConcernType.ColourCode;

    public override string GetReasonTextID(PlayerData player) =>
        ConcernReasonFactory.Create(ConcernReasonType.ColourCode).GetTextID(Concern, player);

    public static PlayerConcernSummary GetHappinessFromColour(PlayerData player) =>
        player.Compatibility switch
        {
            RGYBCompatibility.High => PlayerConcernSummary.Happy,
            RGYBCompatibility.Low => PlayerConcernSummary.Unhappy,
            _ => PlayerConcernSummary.Indifferent,
        };

    public static PlayerConcernSummary GetColourCodeHappiness(PlayerData player) =>
        RandomChanceToAdjustUnhappiness(player, AdjustDecisionIfSpotlightPlayer(player, GetHappinessFromColour(player)));

    public void Process(PlayerData player)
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

    protected override int GetMoraleEffectMultiplier(PlayerData player, bool isConcerned) => isConcerned ? -2 : 1;
}
