namespace Zor.World;

/// <summary>The basic value of a player's ability, on which his wage is built.</summary>
public static class PlayerWorth
{
    private const int Power = 21;
    private const double OfTheBest = 600_000;
    private const double ShareOfPromise = 0.1;

    public static double Of(byte rating, bool isPeaked, byte potential) =>
        isPeaked ? Of(rating) : (1 - ShareOfPromise) * Of(rating) + ShareOfPromise * Of(potential);

    private static double Of(byte rating) => Math.Pow(rating, Power) / Math.Pow(Constants.CONST_PLAYER_MAX_RATING, Power) * OfTheBest;
}
