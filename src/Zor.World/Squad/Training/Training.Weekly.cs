namespace Zor.World;

/// <remarks>Injuries, and what happens to players who do not take part in a session.</remarks>
public sealed partial class Training
{
    /// <summary>The share of his chemistry that a player loses each week, as long as anything is left of what drills have brought.</summary>
    public const float CohesionWeeklyDecrease = 0.01f;

    /// <summary>How likely a player is injured, in percent, on a day on which injuries are possible.</summary>
    public static double GetTrainingInjuryPronePercentage()
    {
        double chance = UserManagerProfileController.ApplyAttributeModifier(
            ManagerAttributes.InjuryPrevention,
            100 - TrainingConfig.InjuryChance
        );
        return chance - Facilities.GetClubzoneInjuryPrevention() * chance / 100;
    }

    public static void ApplyTeamChemistryDecreaseWeekly(PlayerData player)
    {
        if (player.TeamCohesion is { } cohesion)
            cohesion.AlterTrainingCohesion(-CohesionWeeklyDecrease * cohesion.Total);
    }

    /// <summary>Lets a player on loan develop by one day each day.</summary>
    public static void ApplyLoanedOutPlayerIncrease(PlayerData player)
    {
        AddTrainingPlayer(player);
        Manager.TrainingPlayer[player.Id].DaysIncrease += DaysBetweenTraining;
    }

    /// <summary>Does the same for former players of the user, after they or he have changed clubs.</summary>
    public static void ApplyFormerPlayersIncrease()
    {
        int club = Game.GetCurrentUserClubID();
        foreach (var (id, record) in Manager.TrainingPlayer)
            if (Game.playerData(id) is { IsAtUserClub: false } player && !player.IsLoanedFromClub(club))
                record.DaysIncrease += DaysBetweenTraining;
    }
}
