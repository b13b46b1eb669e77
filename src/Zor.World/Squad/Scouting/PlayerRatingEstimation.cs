namespace Zor.World;

/// <summary>
/// Guesses how good a player is and can become. The better the club's facility is, the more exact the estimate and the narrower its range.
/// </summary>
public abstract class PlayerRatingEstimation
{
    private const int Highest = 99;

    public abstract Facility FacilityID { get; }

    public abstract int MinRange { get; }

    public abstract int MaxRange { get; }

    public abstract int MinAccuracy { get; }

    public abstract int MaxAccuracy { get; }

    /// <summary>How far the facility is developed, from 0 to 1.</summary>
    public virtual double FacilityStrength => (double)Facilities.GetFacilityLevel(FacilityID) / Facilities.GetNumLevels(FacilityID);

    public int Range => Between(MaxRange, MinRange);

    public int Accuracy => Between(MaxAccuracy, MinAccuracy);

    /// <summary>Estimates a rating, with a small random error. The result is on the scale that users see.</summary>
    public int GenerateRatingPrediction(PlayerData player, double actualValue)
    {
        int error = Accuracy;
        return (int)player.MapRatingToDisplayRating(actualValue) + Game.RandomRange(0, 2 * error) - error;
    }

    public PlayerRatingEstimateRange GetCurrentRatingRangePrediction(PlayerData player)
    {
        int guess = GenerateRatingPrediction(player, player.Rating);
        double half = Range * .5;
        return new PlayerRatingEstimateRange(Math.Min((int)(guess - half), Highest), Math.Min((int)(guess + half), Highest));
    }

    /// <summary>The estimated range of his potential: not below his present rating, nor above what is possible at his age.</summary>
    public PlayerRatingEstimateRange GetPotentialRangePrediction(PlayerData player)
    {
        int guess = GenerateRatingPrediction(player, player.GeneratedPotential),
            now = player.DisplayRating;
        double half = Range * .5;
        int ceiling = Math.Min(Math.Max(Math.Max(guess, now), GetMaxPotentialForPlayer(player)), Highest);
        int low = Math.Min(Math.Max((int)(guess - half), now), ceiling),
            high = Math.Min((int)(guess + half), ceiling);
        return new PlayerRatingEstimateRange(low, high > low ? high : Math.Min(low + 1, Highest));
    }

    public static int GetMaxPotentialForPlayer(PlayerData player) =>
        Math.Min(
            (int)
                player.MapRatingToDisplayRating(
                    PlayerPotentialManager.GetMaxPotentialFromAge(player.Rating, (byte)player.Age, player.IsGoalKeeper)
                ),
            Highest
        );

    private int Between(int weakest, int strongest) => (int)Math.Round(weakest - FacilityStrength * (weakest - strongest));
}
