namespace Zor.World;

/// <summary>The training of the user's squad.</summary>
public sealed partial class Training
{
    /// <summary>With this many injured players nobody else is injured in training.</summary>
    public const int MaxInjuriesPerClub = 5;

    /// <summary>On how many days of a hundred injuries in training are impossible.</summary>
    public const int InjuryChance = 50;

    /// <summary>One injury in so many may be serious, or very serious.</summary>
    public const int InjurySeriousProportion = 10;
    public const int InjuryVerySeriousProportion = 20;

    public const int DaysBetweenTraining = 7;

    /// <summary>The hour at which the calendar stops for training.</summary>
    public const int HourOfDay = 8;

    /// <summary>All drills, in the order in which they are counted.</summary>
    public static readonly TrainingSession[] Drills =
    [
        TrainingSession.ATTACKING,
        TrainingSession.DEFENDING,
        TrainingSession.GOALKEEPING,
        TrainingSession.PHYSICAL,
        TrainingSession.TECHNICAL,
        TrainingSession.TACTICAL,
    ];

    /// <summary>What a training slot of the week contains.</summary>
    public enum TrainingSession
    {
        AVAILABLE = 0,
        LOCKED = 1,
        ATTACKING = 2,
        DEFENDING = 3,
        GOALKEEPING = 4,
        PHYSICAL = 5,
        TECHNICAL = 6,
        TACTICAL = 7,
    }

    private static TrainingManager Manager => Game.GetInstance().g_trainingManager;

    public static Training GetInstance() => Game.GetInstance().Training;

    public static bool IsDrill(TrainingSession type) => type >= TrainingSession.ATTACKING;

    /// <summary>The name of a drill; empty for a locked slot.</summary>
    public static string GetSessionName(TrainingSession type) =>
        type switch
        {
            TrainingSession.AVAILABLE => Translation.GetText("status-available"),
            TrainingSession.ATTACKING => Translation.GetText("attacking"),
            TrainingSession.DEFENDING => Translation.GetText("defending"),
            TrainingSession.GOALKEEPING => Translation.GetText("training-type-goalkeeping"),
            TrainingSession.PHYSICAL => Translation.GetText("training-type-physical"),
            TrainingSession.TECHNICAL => Translation.GetText("technical"),
            TrainingSession.TACTICAL => Translation.GetText("tactical"),
            _ => "",
        };

    /// <summary>The upgrade of the training ground that improves a drill.</summary>
    public static byte GetSessionConstant(TrainingSession type) =>
        type switch
        {
            TrainingSession.ATTACKING => FacilitiesConstants.TRAINING_ATTACKING,
            TrainingSession.DEFENDING => FacilitiesConstants.TRAINING_DEFENDING,
            TrainingSession.GOALKEEPING => FacilitiesConstants.TRAINING_GOALKEEPING,
            TrainingSession.PHYSICAL => FacilitiesConstants.TRAINING_PHYSICAL,
            TrainingSession.TECHNICAL => FacilitiesConstants.TRAINING_TECHNICAL,
            TrainingSession.TACTICAL => FacilitiesConstants.TRAINING_TACTICAL,
            _ => 0,
        };

    /// <summary>The fitness that one drill gives everybody.</summary>
    public static int GetSessionFitnessIncrease(TrainingSession type) =>
        type switch
        {
            TrainingSession.PHYSICAL => 5,
            TrainingSession.ATTACKING or TrainingSession.DEFENDING or TrainingSession.TECHNICAL => 2,
            TrainingSession.GOALKEEPING or TrainingSession.TACTICAL => 1,
            _ => 0,
        };

    public static bool CanTrainingBeRun() => Manager.IsTrainingAvailable();

    /// <summary>How many things on the training ground need the user's attention.</summary>
    public static int GetNumTraingingBlobs() =>
        (Manager.CanChooseDrill ? 1 : 0) + Game.GetInstance().FacilityManager.BlobsOf(Facility.Training);

    public static void AddTrainingPlayer(PlayerData player) => Manager.AddTrainingPlayer(player);
}
