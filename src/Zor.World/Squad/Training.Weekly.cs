namespace Zor.World;

public static partial class Training
{
    private const int DaysOfWeek = 7;
    private const float WeeklyChemistryLoss = 0.01f;

    /// <summary>How likely a player is hurt on a day on which that can happen.</summary>
    public static double GetTrainingInjuryPronePercentage() =>
        UserManagerProfileController.ApplyAttributeModifier(ManagerAttributes.InjuryPrevention, 100 - TrainingConfig.InjuryChance);

    public static void ApplyTeamChemistryDecreaseWeekly(PlayerData player)
    {
        if (player.TeamCohesion is { } cohesion)
            cohesion.AlterTrainingCohesion(-WeeklyChemistryLoss * cohesion.Total);
    }

    /// <summary>Who is out on loan grows as if he had trained.</summary>
    public static void ApplyLoanedOutPlayerIncrease(PlayerData player)
    {
        var trained = Game.GetInstance().g_trainingManager.TrainingPlayer;
        if (!trained.TryGetValue(player.Id, out var progress))
            trained[player.Id] = progress = new TrainingPlayer();
        progress.DaysIncrease += DaysOfWeek;
    }
}
