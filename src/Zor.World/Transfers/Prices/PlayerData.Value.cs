namespace Zor.World;

public partial class PlayerData
{
    /// <summary>The market value in the base currency.</summary>
    public int Value
    {
        get
        {
            var (gameTime, form) = SeasonRecord;
            return MarketValue.Calculate(Age, RatingQuick, SupposedPotential, InDecline, gameTime, form, Morale);
        }
    }

    public float ValueForShop => Value;
}
