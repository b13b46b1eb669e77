namespace Zor.Desktop;

/// <summary>Where a player stands in training.</summary>
/// <param name="Rating">As precisely as training counts.</param>
/// <param name="Next">What it will be after the next session.</param>
/// <param name="Last">What the last session changed; null if he was not there.</param>
/// <param name="Gain">Only right after a session.</param>
public sealed record TrainingProgress(double Rating, double Next, float? Last, TrainingGain Gain)
{
    public static TrainingProgress Of(PlayerData player, TrainingGain gain)
    {
        double rating = player.DisplayRatingPrecise;
        var last = Game.GetInstance().g_trainingManager.PlayerChanges.LastOrDefault()?.PlayerChanges;
        return new TrainingProgress(
            rating,
            player.IsInjured ? rating : player.DisplayRatingAfterTraining,
            last != null && last.TryGetValue(player.Id, out float change) ? change : null,
            gain
        );
    }
}
