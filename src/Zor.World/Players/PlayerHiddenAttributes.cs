namespace Zor.World;

/// <summary>The traits of character that the user only sees as low, medium or high.</summary>
public partial class PlayerHiddenAttributes
{
    public byte _ambitionValue;
    public byte _handlingPressureValue;
    public byte _loyaltyValue;

    /// <summary>The loyalty that the shipped data give, from which the real one is drawn.</summary>
    public byte rawLoyalty;
}
