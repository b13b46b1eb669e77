namespace Zor.World;

/// <summary>For how long a player has developed: by the calendar, or by what training has credited to him.</summary>
/// <param name="Growth">The days that have made him better.</param>
/// <param name="Decline">The days that wear him out; training takes some off.</param>
/// <param name="IsTrained">Whether training decides how good he has become.</param>
public readonly record struct DevelopmentDays(float Growth, float Decline, float DeclineDelay = 0, bool IsTrained = false)
{
    /// <param name="player">The player who develops.</param>
    /// <param name="date">The day up to which he has developed.</param>
    /// <param name="withTrainingToCome">Whether to include the gain of the current training, which has not been credited yet.</param>
    public static DevelopmentDays Of(PlayerData player, DateTime date, bool withTrainingToCome)
    {
        var game = Game.GetInstance();
        var curve = player.RatingData;
        float calendar = (date - curve.Inputs.StartDate).Days;
        if (!game.g_trainingManager.TrainingPlayer.TryGetValue(player.Id, out var training))
            return new DevelopmentDays(calendar, calendar);
        // Training is only known up to today; for other days it is assumed to have given one day of growth each day.
        float grown = Math.Max(training.DaysIncrease + (date - game.CurrentDate).Days, 0);
        if (player.StartInDecline || date >= curve.DeclineDate)
        {
            float slowed = withTrainingToCome
                ? Training.GetTrainingIncrease(player, TrainingManager.GetIncreaseAmounts()) - TrainingConfig.DeclineDecreaseAmount
                : 0;
            return new DevelopmentDays(grown, Math.Max(calendar - (Math.Max(slowed, 0) + training.DeclineDecrease), 0), 0, true);
        }
        float increase =
            withTrainingToCome && player.Age < player.PotentialAge
                ? Training.GetTrainingIncrease(player, TrainingManager.GetIncreaseAmounts())
                : 0;
        return new DevelopmentDays(grown + increase, grown + increase, training.DeclineDelay + increase, true);
    }
}
