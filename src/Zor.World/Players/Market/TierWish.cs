namespace Zor.World;

/// <summary>
/// Which transfer tiers of clubs look for a player. Young players go up if they are as talented as the young players there, and otherwise
/// down. Old players go down. Between these ages the potential decides.
/// </summary>
public readonly struct TierWish(PlayerData player)
{
    private readonly int age = player.Age;
    private readonly int value = player.Value;
    private readonly int potential = player.SupposedPotential;

    /// <summary>The tier of his club, 0 without one.</summary>
    private readonly int ownTier = player.ClubData?.transferTier ?? 0;

    public bool Fits(TransferTier tier) =>
        potential >= tier.MinimumPotential
        && age switch
        {
            < 23 => value <= tier.Under23Value
                && potential >= TalentOf(tier)
                && (
                    ownTier == 0
                    || tier.Id <= ownTier
                    || potential < TalentOf(TransfersController.GetInstance().TransferTierList.Tier(ownTier))
                ),
            < 30 => potential >= tier.MaximumPotential - (tier.MaximumPotential - tier.MinimumPotential) / 2 && value <= tier.Under30Value,
            _ => value <= tier.Over29Value && (ownTier == 0 || tier.Id >= ownTier),
        };

    /// <summary>The usual potential of the tier's young players.</summary>
    private static int TalentOf(TransferTier tier) => (int)tier.SquadComposition.SquadU21Composition.Potential.Calculate;

    /// <summary>Whether the tier would borrow him. On loan a young player may also go down.</summary>
    public bool FitsOnLoan(TransferTier tier) => age < 23 ? potential >= tier.MinimumPotential && value <= tier.Under23Value : Fits(tier);
}
