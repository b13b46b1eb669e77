namespace Zor.World;

/// <remarks>What happens without a session.</remarks>
public sealed partial class Training
{
    private const float cohesionWeeklyDecreaseAmount = 0.01f;

    /// <summary>How likely a player is hurt on a day on which that can happen.</summary>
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
            cohesion.AlterTrainingCohesion(-cohesionWeeklyDecreaseAmount * cohesion.Total);
    }

    /// <summary>Who is out on loan grows by the calendar.</summary>
    public static void ApplyLoanedOutPlayerIncrease(PlayerData player)
    {
        AddTrainingPlayer(player);
        Manager.TrainingPlayer[player.Id].DaysIncrease += DaysBetweenTraining;
    }

    /// <summary>So does everybody whom the user has trained and does not lead any more, since either of them has left the club.</summary>
    public static void ApplyFormerPlayersIncrease()
    {
        int club = Game.GetCurrentUserClubID();
        foreach (var (id, record) in Manager.TrainingPlayer)
            if (Game.playerData(id) is { IsAtUserClub: false } player && !player.IsLoanedFromClub(club))
                record.DaysIncrease += DaysBetweenTraining;
    }
}
