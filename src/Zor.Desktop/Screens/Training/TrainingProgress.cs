namespace Zor.Desktop;

/// <summary>Where a player stands in training.</summary>
/// <param name="Rating">As precisely as training counts.</param>
/// <param name="Next">What it will be after the next session.</param>
/// <param name="Last">What the last session changed; null if he was not there.</param>
/// <param name="Gain">Only right after a session.</param>
public sealed record TrainingProgress(double Rating, double Next, float? Last, TrainingGain Gain)
{
    /// <summary>What his bar still has to grow by in front of the user.</summary>
    public double Growth { get; set; }

    public static TrainingProgress Of(PlayerData player, TrainingGain gain, bool grows = false)
    {
        double rating = player.DisplayRatingPrecise;
        var last = Game.GetInstance().g_trainingManager.PlayerChanges.LastOrDefault()?.PlayerChanges;
        return new TrainingProgress(
            rating,
            player.IsInjured ? rating : player.DisplayRatingAfterTraining,
            last != null && last.TryGetValue(player.Id, out float change) ? change : null,
            gain
        )
        {
            Growth = grows ? Math.Max(0, gain.Rating) : 0,
        };
    }
}
