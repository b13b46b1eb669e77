namespace Zor.World;

/// <summary>For how long a player has developed: by the calendar, or by what training has credited to him.</summary>
public readonly record struct DevelopmentDays(float Days, float DeclineDelay = 0, bool IsTrained = false)
{
    /// <param name="player">Who develops.</param>
    /// <param name="date">The day that counts.</param>
    /// <param name="withTrainingToCome">Whether to add what the training not yet applied will give.</param>
    public static DevelopmentDays Of(PlayerData player, DateTime date, bool withTrainingToCome)
    {
        var curve = player.RatingData;
        float calendar = (date - curve.Inputs.StartDate).Days;
        if (!Game.GetInstance().g_trainingManager.TrainingPlayer.TryGetValue(player.Id, out var training))
            return new DevelopmentDays(calendar);
        if (player.StartInDecline || date >= curve.DeclineDate)
        {
            float slowed = withTrainingToCome ? Training.GetTrainingIncrease(player, TrainingManager.GetIncreaseAmounts()) - TrainingConfig.IncreaseDaysAmount : 0;
            return new DevelopmentDays(Math.Max(calendar - (Math.Max(slowed, 0) + training.DeclineDecrease), 0), 0, true);
        }
        float increase = withTrainingToCome && player.Age < player.PotentialAge
            ? Training.GetTrainingIncrease(player, TrainingManager.GetIncreaseAmounts())
            : 0;
        return new DevelopmentDays(training.DaysIncrease + increase, training.DeclineDelay + increase, true);
    }
}
