namespace Zor.World;

/// <summary>
/// Which transfer tiers look for such a player: the young go up when they are no less gifted than the boys there, and else
/// down; the old go down, and in between promise counts.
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

    /// <summary>The usual potential of its boys.</summary>
    private static int TalentOf(TransferTier tier) => (int)tier.SquadComposition.SquadU21Composition.Potential.Calculate;

    /// <summary>For a loan a boy may also go down.</summary>
    public bool FitsOnLoan(TransferTier tier) => age < 23 ? potential >= tier.MinimumPotential && value <= tier.Under23Value : Fits(tier);
}
