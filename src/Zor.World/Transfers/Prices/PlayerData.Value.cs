namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The market value in the base currency.</summary>
    public int Value =>
        MarketValue.Calculate(Age, RatingQuick, SupposedPotential, InDecline, SeasonGameTimePercentage(), SeasonForm, Morale);

    public float ValueForShop => Value;
}
