namespace Zor.World;

/// <remarks>The training slots of the week.</remarks>
public sealed partial class TrainingManager
{
    public const int TrainingCreditStartCost = 50;

    /// <summary>
    /// The index of the extra slot that a trait of the user's manager gives. It comes after those of the training ground.
    /// </summary>
    public const int ManagerSlot = Slots;

    /// <summary>The most points of fitness that a session gives, whatever its drills.</summary>
    public const int MostFitness = 10;

    private const int Slots = 7;
    private const int FirstSlots = 2;
    private const int BasicFitness = 2;

    /// <summary>What is trained in each slot of the week.</summary>
    public List<Training.TrainingSession> Sessions { get; set; } = NewWeek();

    /// <summary>The drill in the extra slot that a trait of the user's manager gives; locked without that trait.</summary>
    public Training.TrainingSession ManagerTraitSession { get; set; } = Training.TrainingSession.LOCKED;

    /// <summary>How many slots of the week contain a drill.</summary>
    public int SessionCount { get; set; }

    public int SessionCap => GetSessionCap();

    /// <summary>The price in credits for an extra session this week.</summary>
    public int TrainingCreditCost { get; set; } = TrainingCreditStartCost;

    /// <summary>Whether this week's free session is used up.</summary>
    public bool UsedRewardAd { get; set; }

    /// <summary>Whether the user has chosen any drill.</summary>
    public bool HasDrills => SessionCount > 0 || HasManagerSlot && Training.IsDrill(ManagerTraitSession);

    /// <summary>Whether another drill can be added now. After a session, its drills stay for the week.</summary>
    public bool CanChooseDrill => IsTrainingAvailable() && (CanAddSession() || HasManagerSlot && !Training.IsDrill(ManagerTraitSession));

    private static bool HasManagerSlot => UserManagerProfileController.UserHasTrait(ManagerTraitArea.TrainingSlot);

    /// <summary>How often a drill in this slot counts: more than once in the manager's extra slot, depending on his trait.</summary>
    public static int WeightOf(int index) =>
        index == ManagerSlot ? UserManagerProfileController.GetCurrentTraitLevel(ManagerTraitArea.TrainingSlot) + 1 : 1;

    /// <summary>How often each drill counts this week.</summary>
    public static int[] GetIncreaseAmounts()
    {
        var week = Game.GetInstance().g_trainingManager;
        int[] amounts = Array.ConvertAll(Training.Drills, drill => week.Sessions.Count(session => session == drill));
        if (HasManagerSlot && Array.IndexOf(Training.Drills, week.ManagerTraitSession) is >= 0 and var drill)
            amounts[drill] += WeightOf(ManagerSlot);
        return amounts;
    }

    /// <summary>How many slots the training ground has opened.</summary>
    public int GetSessionCap() =>
        Math.Min(Facilities.GetUpgradeIncrease(FacilitiesConstants.TRAINING_DRILLS, Facilities.GetFacilityLevel(Facility.Training)), Slots);

    /// <summary>The level of the training ground that opens a slot.</summary>
    public static int LevelOf(int index) =>
        FacilitiesConstants
            .CONST_FACILITY_TECH_TREES[Facility.Training]
            .Levels.First(level => level.Benefits.GetValueOrDefault(FacilitiesConstants.TRAINING_DRILLS) > index)
            .Level;

    /// <summary>How many points of fitness the week's session gives each player.</summary>
    public int GetFitnessIncrease() => FitnessFrom(Training.Drills);

    /// <summary>How much of that would be missing without the drills of one kind: nothing where the others give the most already.</summary>
    public int FitnessThanksTo(Training.TrainingSession drill) =>
        GetFitnessIncrease() - FitnessFrom(Training.Drills.Where(other => other != drill));

    public bool SessionAtLimit(Training.TrainingSession type) =>
        Sessions.Count(session => session == type) + (ManagerTraitSession == type ? 1 : 0) >= TrainingConfig.SessionLimit;

    public bool CanAddSession() => SessionCount < SessionCap;

    public Training.TrainingSession SessionAt(int index) => index == ManagerSlot ? ManagerTraitSession : Sessions[index];

    /// <summary>Puts a drill into a free slot.</summary>
    public void AddSession(Training.TrainingSession type, int index)
    {
        if (SessionAt(index) != Training.TrainingSession.AVAILABLE)
            return;
        if (index == ManagerSlot)
        {
            ManagerTraitSession = type;
        }
        else if (CanAddSession())
        {
            Sessions[index] = type;
            SessionCount++;
        }
    }

    public void RemoveSession(int index)
    {
        if (!Training.IsDrill(SessionAt(index)))
            return;
        if (index == ManagerSlot)
        {
            ManagerTraitSession = Training.TrainingSession.AVAILABLE;
            return;
        }
        Sessions[index] = Training.TrainingSession.AVAILABLE;
        SessionCount--;
    }

    /// <summary>Opens the slots that the training ground now has, and the manager's extra slot if he has the trait.</summary>
    public void SetDrillsAvailable()
    {
        for (int i = 0; i < SessionCap; i++)
            if (Sessions[i] == Training.TrainingSession.LOCKED)
                Sessions[i] = Training.TrainingSession.AVAILABLE;
        if (!HasManagerSlot)
            ManagerTraitSession = Training.TrainingSession.LOCKED;
        else if (ManagerTraitSession == Training.TrainingSession.LOCKED)
            ManagerTraitSession = Training.TrainingSession.AVAILABLE;
    }

    private int FitnessFrom(IEnumerable<Training.TrainingSession> drills) => Math.Min(BasicFitness + drills.Sum(FitnessOf), MostFitness);

    /// <summary>In the manager's extra slot a drill counts twice.</summary>
    private int FitnessOf(Training.TrainingSession drill) =>
        Training.GetSessionFitnessIncrease(drill)
        * (Sessions.Count(session => session == drill) + (HasManagerSlot && ManagerTraitSession == drill ? 2 : 0));

    private static List<Training.TrainingSession> NewWeek() =>
        [.. Enumerable.Range(0, Slots).Select(i => i < FirstSlots ? Training.TrainingSession.AVAILABLE : Training.TrainingSession.LOCKED)];
}
