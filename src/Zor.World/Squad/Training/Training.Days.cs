namespace Zor.World;

/// <remarks>How many days of development a session gives a player.</remarks>
public sealed partial class Training
{
    private const int GrownAge = 25;
    private const float LeastOfYouthTraining = 0.75f;
    private const float StepOfYouthTraining = 0.05f;
    private const int MostOverCapacity = 50;

    /// <summary>The development days that the next session gives a player.</summary>
    /// <param name="player">A player of the user's squad.</param>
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

    /// <summary>How many percent of the effect is lost because the training ground is too small for the squad.</summary>
    /// <param name="joining">How many players are about to join the squad.</param>
    public static float GetCapacityDecrease(int joining = 0)
    {
        int room = Facilities.GetValueForNonStarUpgrade(
            FacilitiesConstants.TRAINING_CAPACITY,
            Facilities.GetFacilityLevel(Facility.Training)
        );
        int over = Game.CurrentUserClubData!.squad.Count + joining - room;
        return over < 1 ? 0 : Math.Min(TrainingConfig.CapacityPenaltyPerc * over, MostOverCapacity);
    }

    /// <summary>
    /// How matches change the effect. Young players learn more if they play much, and from the academy's coaches. Players at their peak
    /// stay there a little longer.
    /// </summary>
    private static float GameTimeFactor(PlayerData player)
    {
        bool isGrown = player.Age >= GrownAge;
        if (isGrown && player.RatingState == PlayerRatingState.INCREASING || Manager.TotalGameTime == 0 && Manager.DebugYouthTraining == 0)
            return 1;
        float factor = Manager.DebugYouthTraining switch
        {
            0 => GameTimeBoost(player),
            1 => TrainingConfig.YouthGameTimeLowBoost,
            _ => TrainingConfig.YouthGameTimeHighBoost,
        };
        return isGrown
            ? Math.Min(factor, TrainingConfig.YouthGameTimeLowBoost)
            : factor * (LeastOfYouthTraining + StepOfYouthTraining * Facilities.GetUpgradeLevel(FacilitiesConstants.YOUTH_TRAINING));
    }

    private static float GameTimeBoost(PlayerData player)
    {
        float share = player.HasCareerStats
            ? player.CareerStats.CurrentSeasonStats.GetStat(StatType.MinutesPlayed) * 100f / Manager.TotalGameTime
            : 0;
        return share >= TrainingConfig.YouthGameTimeHighAmount ? TrainingConfig.YouthGameTimeHighBoost
            : share >= TrainingConfig.YouthGameTimeLowAmount ? TrainingConfig.YouthGameTimeLowBoost
            : 1;
    }

    private static int CountOf(TrainingSession drill, int[] drills) => drills[drill - TrainingSession.ATTACKING];
}
