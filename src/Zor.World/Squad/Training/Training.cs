namespace Zor.World;

/// <summary>The sessions of the user's squad.</summary>
public sealed partial class Training
{
    /// <summary>With so many away nobody else is hurt in training.</summary>
    public const int MaxInjuriesPerClub = 5;

    /// <summary>How many days in a hundred pass without any danger.</summary>
    public const int InjuryChance = 50;

    /// <summary>One time in so many a serious injury is possible, or a very serious one.</summary>
    public const int InjurySeriousProportion = 10;
    public const int InjuryVerySeriousProportion = 20;

    public const int DaysBetweenTraining = 7;

    /// <summary>When the calendar waits for the user on his training day.</summary>
    public const int HourOfDay = 8;

    /// <summary>In the order in which drills are counted.</summary>
    public static readonly TrainingSession[] Drills =
    [
        TrainingSession.ATTACKING,
        TrainingSession.DEFENDING,
        TrainingSession.GOALKEEPING,
        TrainingSession.PHYSICAL,
        TrainingSession.TECHNICAL,
        TrainingSession.TACTICAL,
    ];

    /// <summary>What a slot of the week holds.</summary>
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

    /// <summary>Nothing for a locked slot.</summary>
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

    /// <summary>The upgrade of the training ground on which a drill goes.</summary>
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

    /// <summary>What waits for the user on the training ground.</summary>
    public static int GetNumTraingingBlobs() =>
        (Manager.HasFreeSlot ? 1 : 0) + Game.GetInstance().FacilityManager.BlobsOf(Facility.Training);

    public static void AddTrainingPlayer(PlayerData player) => Manager.AddTrainingPlayer(player);
}
