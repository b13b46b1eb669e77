namespace Zor.World;

/// <summary>One session with everything that belongs to it: the record of it, the tasks and objectives that wait for it, and the day of the next.</summary>
public static class WeeklyTraining
{
    private const int AgeOfYoungPlayers = 22;

    /// <summary>For each line its own drill first.</summary>
    private static readonly Training.TrainingSession[] UsualDrills =
    [
        Training.TrainingSession.TECHNICAL, Training.TrainingSession.DEFENDING, Training.TrainingSession.ATTACKING, Training.TrainingSession.GOALKEEPING,
        Training.TrainingSession.PHYSICAL, Training.TrainingSession.TACTICAL, Training.TrainingSession.TECHNICAL,
    ];

    /// <summary>Puts a drill into every free slot.</summary>
    public static void FillSlots()
    {
        var manager = Game.GetInstance().g_trainingManager;
        manager.SetDrillsAvailable();
        for (int i = 0; i < manager.SessionCap; i++)
            manager.AddSession(UsualDrills[i], i);
    }

    public static void Run()
    {
        var game = Game.GetInstance();
        var manager = game.g_trainingManager;
        Training.GetInstance().AddMissingTrainingPlayers();
        var before = Game.CurrentUserClubData!.squad.playerData.ToDictionary(player => player, player => player.DisplayRatingPrecise);
        Training.Process();
        var changes = new TrainingPlayerChanges { TrainingDate = game.CurrentDate };
        foreach (var (player, rating) in before)
            changes.PlayerChanges[player.Id] = Note(player, rating, player.DisplayRatingPrecise);
        manager.PlayerChanges.Add(changes);
        TasklistManager.RemoveTask(TaskType.TrainingAvailable);
        if (manager.IsTrainingAvailable())
            manager.LastSessionDate = game.CurrentDate;
    }

    /// <summary>A whole point more is news, and for a young player what the board may wait for.</summary>
    private static float Note(PlayerData player, double before, double now)
    {
        int points = (int)now - (int)before;
        if (points > 0)
        {
            TrainingManager.AddImprovedPlayer(player.Id);
            if (player.Age <= AgeOfYoungPlayers)
                Game.GetInstance().ManagedClubProfile.CheckPlayerRatingObjective(ClubObjectiveSubType.YoungPlayerDevelopment, points);
        }
        return (float)(now - before);
    }
}
