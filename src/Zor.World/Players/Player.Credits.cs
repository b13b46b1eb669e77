namespace Zor.World;

public static partial class Player
{
    private const int BestClubRating = 100;
    private const double ValueOfACredit = 60_000;
    private const double SpotlightDiscount = 0.75;
    private const int Step = 5;
    private const int CreditsOfAPoint = 15;

    public static int GetCreditPlayerValue(double passedValue) => GetNewCreditPlayerValue(passedValue);

    /// <summary>What it costs in credits to buy a player at once; the better the user's club, the less.</summary>
    public static int GetNewCreditPlayerValue(double passedValue) => ToStep(Math.Max(Credits(passedValue), 10));

    public static int GetCreditPlayerValueSpotlight(double passedValue)
    {
        int price = ToStep(Math.Max(Credits(passedValue) * SpotlightDiscount, Step));
        return price == 10 ? Step : price;
    }

    /// <summary>The least price in credits for a player who improves the team by so many points of rating.</summary>
    public static int GetCreditsOfGain(int points, bool discount) =>
        ToStep(Math.Max(points * CreditsOfAPoint * (discount ? SpotlightDiscount : 1), Step));

    private static double Credits(double value) =>
        RemoteConfig.Now.PlayerCreditCostMultiplier
        * Math.Pow(BestClubRating / (double)Game.CurrentUserClubData!.AverageRating, 4)
        * value
        / ValueOfACredit;

    private static int ToStep(double credits) => (int)Math.Round(credits / Step) * Step;
}
