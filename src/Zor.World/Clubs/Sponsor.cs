namespace Zor.World;

/// <summary>A deal over the name on the user's shirts.</summary>
public partial class Sponsor
{
    /// <summary>Offers in each round.</summary>
    public const byte TotalSponsors = 4;
    public const int OneSeasonMultiplierMinimum = 75;
    public const int OneSeasonMultiplierMaximum = 80;
    public const int TwoSeasonMultiplierMinimum = 80;
    public const int TwoSeasonMultiplierMaximum = 85;

    public enum PaymentType
    {
        Weekly = 0,
        Monthly = 1,
        Annual = 2,
    }

    /// <summary>0 when there is no deal.</summary>
    public int ID { get; set; }

    public int PerSeasonAmount { get; set; }

    /// <summary>1 or 2.</summary>
    public int Seasons { get; set; }

    public PaymentType PaymentMethod { get; set; }
}
