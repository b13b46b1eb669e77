namespace Zor.World;

/// <summary>
/// Holds a training session with all that belongs to it: it records the gains, updates tasks and objectives, and notes the date.
/// </summary>
public static class WeeklyTraining
{
    private const int AgeOfYoungPlayers = 22;

    /// <summary>
    /// The drills with which free slots are filled: one for each line of the team, and tactics, without which cohesion falls.
    /// </summary>
    private static readonly Training.TrainingSession[] UsualDrills =
    [
        Training.TrainingSession.TECHNICAL,
        Training.TrainingSession.DEFENDING,
        Training.TrainingSession.TACTICAL,
        Training.TrainingSession.ATTACKING,
        Training.TrainingSession.GOALKEEPING,
        Training.TrainingSession.PHYSICAL,
        Training.TrainingSession.TECHNICAL,
    ];

    /// <summary>Puts a drill into every free slot.</summary>
    public static void FillSlots()
    {
        var manager = Game.GetInstance().g_trainingManager;
        manager.SetDrillsAvailable();
        for (int i = 0; i < manager.SessionCap; i++)
            manager.AddSession(UsualDrills[i], i);
    }

    /// <summary>Whether it is the hour of the week's session, which the user starts himself.</summary>
    public static bool WaitsForUser =>
        !App.DEBUG_TOOLS_PROCESSING && Game.CurrentUserClub != null && Game.GetInstance().CurrentDate.Hour == Training.HourOfDay && IsDue;

    private static bool IsDue => Game.GetInstance().g_trainingManager is { IsTrainingDay: true } manager && manager.IsTrainingAvailable();

    /// <summary>Holds the session with the chosen drills if the user has not started it, so that he loses no week.</summary>
    public static void HoldIfDue()
    {
        var manager = Game.GetInstance().g_trainingManager;
        if (!IsDue)
            return;
        // When the developers' tools run a career, no user can choose drills.
        if (App.DEBUG_TOOLS_PROCESSING)
            FillSlots();
        Run();
        var better = manager.ImprovedPlayers.Where(entry => entry.Value == manager.LastSessionDate).ToList();
        if (better.Count > 0)
            Shell.Current.ShowToast(
                Translation.GetText(
                    "better-after-training",
                    ("Players", Written.List(better.Select(entry => Game.playerData(entry.Key).ShortName)))
                ),
                ToastKind.Good
            );
    }

    /// <returns>The gains of each player of the squad.</returns>
    public static OrderedDictionary<int, TrainingGain> Run()
    {
        var game = Game.GetInstance();
        var manager = game.g_trainingManager;
        Training.GetInstance().AddMissingTrainingPlayers();
        var before = Game.CurrentUserClubData!.squad.playerData.ConvertAll(player => (Player: player, State: StateOf(player)));
        AnalyticsController.LogEvent("trainingSession");
        foreach (var (drill, count) in manager.Sessions.Where(Training.IsDrill).CountBy(drill => drill))
            AnalyticsController.LogEvent("trainingSession", ("drillType", drill), ("number", count));
        Training.Process();
        OrderedDictionary<int, TrainingGain> gains = [];
        foreach (var (player, old) in before)
        {
            var now = StateOf(player);
            gains[player.Id] = new TrainingGain((float)(now.Rating - old.Rating), now.Fitness - old.Fitness, now.Chemistry - old.Chemistry);
            Note(player, (int)now.Rating - (int)old.Rating);
        }
        manager.PlayerChanges.Add(
            new TrainingPlayerChanges
            {
                TrainingDate = game.CurrentDate,
                PlayerChanges = new(gains.Select(gain => KeyValuePair.Create(gain.Key, gain.Value.Rating))),
            }
        );
        if (manager.IsTrainingAvailable())
        {
            manager.LastSessionDate = game.CurrentDate;
            (manager.TrainingCreditCost, manager.UsedRewardAd) = (TrainingManager.TrainingCreditStartCost, false);
        }
        return gains;
    }

    /// <summary>Pays for one more session in the same week; each costs twice as much as the one before.</summary>
    public static void BuySession(Action start)
    {
        var manager = Game.GetInstance().g_trainingManager;
        if (manager.IsTrainingAvailable())
            return;
        CustomerDataController.ConsumeItem(
            0,
            manager.TrainingCreditCost,
            "trainingSession",
            () =>
            {
                AnalyticsController.LogEvent("trainingSessionExtraCredits", ("creditsSpent", $"creditsSpent_{manager.TrainingCreditCost}"));
                manager.TrainingCreditCost *= 2;
                start();
            }
        );
    }

    /// <summary>Whether one more session of this week costs nothing.</summary>
    public static bool HasFreeSession => !Game.GetInstance().g_trainingManager.UsedRewardAd && FreeHelp.IsAvailable(FreeHelp.Kind.Training);

    public static void TakeFreeSession(Action start)
    {
        var manager = Game.GetInstance().g_trainingManager;
        if (manager.IsTrainingAvailable() || !HasFreeSession)
            return;
        FreeHelp.Take(
            FreeHelp.Kind.Training,
            () =>
            {
                AnalyticsController.LogEvent("adReward_trainingExtra");
                manager.UsedRewardAd = true;
                start();
            }
        );
    }

    private static (double Rating, int Fitness, int Chemistry) StateOf(PlayerData player) =>
        (player.DisplayRatingPrecise, player.Fitness, player.TeamCohesion?.Total ?? 0);

    /// <summary>Notes that a player has gained a whole point. The board may have an objective for young players who do.</summary>
    private static void Note(PlayerData player, int points)
    {
        if (points <= 0)
            return;
        TrainingManager.AddImprovedPlayer(player.Id);
        if (player.Age <= AgeOfYoungPlayers)
            Game.GetInstance().ManagedClubProfile.CheckPlayerRatingObjective(ClubObjectiveSubType.YoungPlayerDevelopment, points);
    }
}
