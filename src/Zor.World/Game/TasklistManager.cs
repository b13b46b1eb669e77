namespace Zor.World;

/// <summary>The things that wait for the user, until he or the page that deals with them takes them off the list.</summary>
public sealed class TasklistManager
{
    private const int MonthsBetweenReminders = 2;
    private const int GamesBeforeReminders = 21;

    /// <summary>The oldest first.</summary>
    public List<TasklistTask> Tasklist { get; set; } = [];

    /// <summary>When the user was last reminded of what the board wants built.</summary>
    public DateTime ObjectiveReminderDate { get; set; }

    private static TasklistManager Current => Game.GetInstance().App.g_taskListManager;

    /// <summary>Whether something that the board wants built is still missing.</summary>
    private static bool IsBuildingWanted =>
        Game.GetInstance()
            .ManagedClubProfile.ObjectivesList.ClubObjectives.Exists(objective =>
                !objective.Completed && ObjectiveKind.Of(objective.SubType).IsBuilt
            );

    public static void CreateTask(TaskType type, bool removeOnClick, int screenID, int optionalData = -1) =>
        Current.Tasklist.Add(new TasklistTask(type, screenID, removeOnClick, optionalData));

    /// <summary>Adds the tasks that every user has at the beginning of a job.</summary>
    public static void CreateStartingTasks()
    {
        CreateTask(TaskType.TrainingAvailable, false, Constants.TRAINING_DRILLS_SCREEN);
        CreateTask(TaskType.ScoutAvailable, false, Constants.SCOUT_ASSIGNMENTS_SCREEN);
        CreateTask(TaskType.SignSponsor, false, Constants.CLUBZONE_REPORTS_SCREEN);
    }

    public static bool ContainsType(TaskType type) => Current.Tasklist.Exists(task => task.Type == type);

    /// <summary>Removes the oldest task of a type.</summary>
    public static void RemoveTask(TaskType type) => RemoveFirst(task => task.Type == type);

    public static void RemoveTask(TaskType type, int optionalData) =>
        RemoveFirst(task => task.Type == type && task.OptionalData == optionalData);

    public static void DeleteAllTaskType(TaskType type) => Current.Tasklist.RemoveAll(task => task.Type == type);

    /// <summary>Removes the task that led to a message, because the user has read the message.</summary>
    public static void CheckForMessageID(int messageID) =>
        RemoveFirst(task => TypeHasInboxMessage(task.Type) && task.OptionalData == messageID);

    public static bool TypeHasInboxMessage(TaskType type) =>
        type
            is TaskType.MediaQuestion
                or TaskType.TransferOffer
                or TaskType.CompRoundProgression
                or TaskType.CompCompletion
                or TaskType.PlayerMonthAward
                or TaskType.LoanOffer
                or TaskType.LoanReport;

    public static bool ShouldShowTaskOnComplete(ClubObjectiveSubType subType) => ObjectiveKind.Of(subType).IsBuilt;

    /// <summary>Drops tasks whose message or cause is gone, and reminds of the market and of objectives.</summary>
    public static void CheckForNewTasks()
    {
        var messages = Game.GetInstance().CurrentManagedClub.messages;
        Current.Tasklist.RemoveAll(task => TypeHasInboxMessage(task.Type) && !messages.Exists(message => message.Id == task.OptionalData));
        CheckMarket(Game.GetCurrentUserClubID());
        if (ContainsType(TaskType.LowFinances) && !RandomEvent.IsMoneyShort)
            DeleteAllTaskType(TaskType.LowFinances);
        if (!Game.GetInstance().g_trainingManager.CanChooseDrill)
            DeleteAllTaskType(TaskType.TrainingAvailable);
        else if (!ContainsType(TaskType.TrainingAvailable))
            CreateTask(TaskType.TrainingAvailable, false, Constants.TRAINING_DRILLS_SCREEN);
        if (!IsBuildingWanted)
            DeleteAllTaskType(TaskType.ObjectiveReminder);
        if (!CheckObjectives() || ContainsType(TaskType.ObjectiveReminder))
            return;
        CreateTask(TaskType.ObjectiveReminder, true, Constants.BOARD_SCREEN);
        Current.ObjectiveReminderDate = Game.GetInstance().CurrentDate;
    }

    /// <summary>Adds the task to answer the bid that a message is about.</summary>
    internal static void AskForAnswer(Message message) =>
        CreateTask(
            message.TemplateID == MessageID.Loan_Bid_Recieved ? TaskType.LoanOffer : TaskType.TransferOffer,
            false,
            Constants.INBOX_SCREEN,
            message.Id
        );

    /// <summary>
    /// Removes the tasks for bids that were answered elsewhere, and adds one for every player who waits for a contract offer.
    /// </summary>
    private static void CheckMarket(short club)
    {
        var market = TransfersController.GetInstance();
        int contracts = market.TransferBidManager.WaitingContractsCountFromClub(club);
        KeepAtMost(TaskType.TransferOffer, market.TransferBidManager.WaitingBidCountFromClub(club));
        KeepAtMost(TaskType.LoanOffer, market.LoanManager.GetWaitingLoanBidCountFromClub(club));
        KeepAtMost(TaskType.ContractNegotiation, contracts);
        for (int missing = contracts - Count(TaskType.ContractNegotiation); missing > 0; missing--)
            CreateTask(TaskType.ContractNegotiation, false, Constants.INBOX_SCREEN);
    }

    private static void KeepAtMost(TaskType type, int waiting)
    {
        for (int surplus = Count(type) - waiting; surplus > 0; surplus--)
            RemoveTask(type);
    }

    private static int Count(TaskType type) => Current.Tasklist.Count(task => task.Type == type);

    /// <summary>Whether late in the season something that the board wants built is still missing.</summary>
    public static bool CheckObjectives()
    {
        var game = Game.GetInstance();
        return Current.ObjectiveReminderDate < game.CurrentDate.AddMonths(-MonthsBetweenReminders)
            && Game.CurrentUserClubData?.NumberOfLeagueGamesPlayed >= GamesBeforeReminders
            && IsBuildingWanted;
    }

    /// <summary>Called when the user has pressed a task, just before he sees its page.</summary>
    public static void Open(TasklistTask task)
    {
        if (task.Type is TaskType.FacilityUpgradeComplete or TaskType.ScoutReturned)
            DeleteAllTaskType(task.Type);
        else if (task.RemoveOnClick)
            // Several tasks of the same type may have piled up. They all lead to the same page.
            Current.Tasklist.RemoveAll(other => other.Type == task.Type && other.OptionalData == task.OptionalData);
    }

    private static void RemoveFirst(Predicate<TasklistTask> fits)
    {
        var tasks = Current.Tasklist;
        if (tasks.FindIndex(fits) is >= 0 and var at)
            tasks.RemoveAt(at);
    }
}
