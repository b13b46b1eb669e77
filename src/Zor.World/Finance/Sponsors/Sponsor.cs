namespace Zor.World;

/// <summary>A deal over the name on the user's shirts.</summary>
public partial class Sponsor
{
    /// <summary>How many sponsors make an offer at the same time.</summary>
    public const byte TotalSponsors = 4;
    public const int OneSeasonMultiplierMinimum = 75;
    public const int OneSeasonMultiplierMaximum = 80;
    public const int TwoSeasonMultiplierMinimum = 80;
    public const int TwoSeasonMultiplierMaximum = 85;
    private const float AnnualShare = 0.9f;

    public enum PaymentType
    {
        Weekly = 0,
        Monthly = 1,
        Annual = 2,
    }

    /// <summary>0 when there is no deal.</summary>
    public int ID { get; set; }

    public int PerSeasonAmount { get; set; }

    /// <summary>The length of the deal, one season or two.</summary>
    public int Seasons { get; set; }

    public PaymentType PaymentMethod { get; set; }

    /// <summary>Makes one of the four offers: the first two run for one season, the others for two.</summary>
    public void GenerateSponsor(int id)
    {
        ID = id;
        Seasons = id is < 3 or 5 or 6 ? 1 : 2;
        PerSeasonAmount = GenerateSeasonAmount(Seasons);
        PaymentMethod = id % 2 == 0 ? PaymentType.Monthly : PaymentType.Annual;
        // A sponsor that pays for a whole season at once pays less.
        if (PaymentMethod == PaymentType.Annual)
            PerSeasonAmount = (int)(PerSeasonAmount * AnnualShare);
    }

    public static int GenerateSeasonAmount(int Seasons)
    {
        int hundreds = Economy.CalcSponsorshipMoney(Game.CurrentUserClubData!) / 100;
        var random = Game.GetInstance().Random;
        int percent = Seasons switch
        {
            1 => random.GetRand(OneSeasonMultiplierMinimum, OneSeasonMultiplierMaximum),
            2 => random.GetRand(TwoSeasonMultiplierMinimum, TwoSeasonMultiplierMaximum),
            _ => 0,
        };
        return WithManager(hundreds * percent);
    }

    /// <summary>
    /// What the sponsor pays in a season. The manager's skill has already raised the offer, and raises the payment once more.
    /// </summary>
    public int GetPerSeasonAmount() => WithManager(PerSeasonAmount);

    private static int WithManager(int amount) =>
        (int)UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.Sponsorship, amount);
}
