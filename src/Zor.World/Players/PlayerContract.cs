namespace Zor.World;

/// <summary>The terms between a player and his club.</summary>
public partial class PlayerContract
{
    /// <summary>The minimum date when the contract has ended.</summary>
    public DateTime ExpiryDate { get; set; }

    /// <summary>A week's wage in the base currency.</summary>
    public int Wage { get; set; }

    public void Expire()
    {
        ExpiryDate = DateTime.MinValue;
        Wage = 0;
    }
}
