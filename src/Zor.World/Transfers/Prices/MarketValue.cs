namespace Zor.World;

/// <summary>What a player is worth on the transfer market.</summary>
public static class MarketValue
{
    private const int LastAge = 36;
    private const double Minimum = 1000;

    /// <summary>
    /// The last age without a loss of value. After it each year may be a player's last good one, so he gets cheaper every year.
    /// </summary>
    public const int LastAgeOfFullPrice = 30;

    private const double KeptEachYear = 0.7;

    /// <summary>
    /// Works out the value from age, rating and potential, the share of the season's playing time in percent, form and morale.
    /// </summary>
    public static int Calculate(double age, double rating, int potential, bool inDecline, double gameTime, double form, float morale)
    {
        age = Math.Min(age, LastAge);
        double youth = (37 * 37 - Math.Pow(age, 2)) / 18 * Math.Pow(KeptEachYear, Math.Max(age - LastAgeOfFullPrice, 0));
        double worth = Worth(rating - 55);
        if (!inDecline)
            worth = 0.8 * worth + 0.2 * Worth(Math.Max(potential, rating) - 57);
        double season = worth * (Math.Pow(gameTime / 200, 2) - 1 + 0.85);
        double performance = gameTime * (worth * 0.2 * Math.Pow(form / 10, 2)) / 100 - 0.1 * worth;
        float mood = morale * 0.02f + 0.8f;
        return (int)Math.Max((worth + season + performance) * mood, Minimum);

        double Worth(double points) => Math.Pow(points, 8) * 50 * youth / 150_000_000;
    }
}
