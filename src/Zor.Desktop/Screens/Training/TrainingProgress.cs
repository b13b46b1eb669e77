namespace Zor.Desktop;

/// <summary>Where a player stands in training.</summary>
/// <param name="Rating">His precise rating, with decimals.</param>
/// <param name="Next">His rating after the next session.</param>
/// <param name="Last">What the last session changed; null if he did not take part.</param>
/// <param name="Gain">What a session has just brought him; empty on later days.</param>
public sealed record TrainingProgress(double Rating, double Next, float? Last, TrainingGain Gain)
{
    /// <summary>How much his bar still has to grow in its animation.</summary>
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
