namespace Zor.World;

/// <remarks>How much a session is worth to a player.</remarks>
public sealed partial class Training
{
    private const int GrownAge = 25;
    private const float LeastOfYouthTraining = 0.75f;
    private const float StepOfYouthTraining = 0.05f;
    private const int MostOverCapacity = 50;

    /// <summary>The development days that the next session gives a player.</summary>
    /// <param name="player">Of the user's squad.</param>
    /// <param name="drills">How often each drill counts.</param>
    public static float GetTrainingIncrease(PlayerData player, int[] drills)
    {
        double days = player.RatingState switch
        {
            PlayerRatingState.INCREASING => TrainingConfig.IncreaseDaysAmount,
            PlayerRatingState.PEAK => TrainingConfig.DeclineDelayAmount,
            _ => TrainingConfig.DeclineDecreaseAmount,
        };
        var (drill, skill) = player.BasicPosition switch
        {
            BasicPosition.Keeper => (TrainingSession.GOALKEEPING, ManagerAttributes.TrainingGK),
            BasicPosition.Defender => (TrainingSession.DEFENDING, ManagerAttributes.TrainingDef),
            BasicPosition.Midfielder => (TrainingSession.TECHNICAL, ManagerAttributes.TrainingMid),
            _ => (TrainingSession.ATTACKING, ManagerAttributes.TrainingAtt),
        };
        days *= Facilities.GetDrillIncrease(GetSessionConstant(drill)) * CountOf(drill, drills) / 100 + 1;
        days = UserManagerProfileController.ApplyAttributeModifier(skill, days);
        if (player.Morale <= TrainingConfig.MoraleLevelDecrease)
            days *= 1 - TrainingConfig.MoraleDecreasePerc / 100f;
        days *= Manager.CapacityPen;
        days *= GameTimeFactor(player);
        if (
            UserManagerProfileController.UserHasTrait(ManagerTraitArea.TrainingRate)
            && UserManagerProfileController.IsPlayerAffectedByTrait(ManagerTraitArea.TrainingRate, player.Id)
        )
            days = UserManagerProfileController.ApplyTrait(ManagerTraitArea.TrainingRate, days);
        return (float)days;
    }

    /// <summary>In percent, what everybody loses because the training ground is too small for the squad.</summary>
    public static float GetCapacityDecrease()
    {
        int room = Facilities.GetValueForNonStarUpgrade(
            FacilitiesConstants.TRAINING_CAPACITY,
            Facilities.GetFacilityLevel(Facility.Training)
        );
        int over = Game.CurrentUserClubData!.squad.Count - room;
        return over < 1 ? 0 : Math.Min(TrainingConfig.CapacityPenaltyPerc * over, MostOverCapacity);
    }

    /// <summary>The young learn most in matches, and from the academy's coaches; to who is grown neither makes a difference.</summary>
    private static float GameTimeFactor(PlayerData player)
    {
        if (player.Age >= GrownAge)
            return 1;
        if (Manager.DebugYouthTraining != 0)
            return Manager.DebugYouthTraining == 1 ? TrainingConfig.YouthGameTimeLowBoost : TrainingConfig.YouthGameTimeHighBoost;
        int total = Manager.TotalGameTime;
        if (total == 0)
            return 1;
        float share = player.HasCareerStats ? player.CareerStats.CurrentSeasonStats.GetStat(StatType.MinutesPlayed) * 100f / total : 0;
        float factor =
            share >= TrainingConfig.YouthGameTimeHighAmount ? TrainingConfig.YouthGameTimeHighBoost
            : share >= TrainingConfig.YouthGameTimeLowAmount ? TrainingConfig.YouthGameTimeLowBoost
            : 1;
        return factor * (LeastOfYouthTraining + StepOfYouthTraining * Facilities.GetUpgradeLevel(FacilitiesConstants.YOUTH_TRAINING));
    }

    private static int CountOf(TrainingSession drill, int[] drills) => drills[drill - TrainingSession.ATTACKING];
}
