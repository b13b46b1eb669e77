namespace Zor.World;

/// <summary>Something that waits for the user on the home screen.</summary>
public sealed class TasklistTask
{
    // csharpier-ignore
    private static readonly Dictionary<TaskType, (string Icon, TextKey Label)> looks = new()
    {
        [TaskType.ScoutReturned] = ("IconImages/icon_scout", "task-scout-returned"),
        [TaskType.ScoutAvailable] = ("IconImages/icon_scout", "task-scout"),
        [TaskType.TrainingAvailable] = ("IconImages/icon_training", "task-training"),
        [TaskType.FacilityUpgradeComplete] = ("IconImages/icon_upgrade_complete", "task-facility"),
        [TaskType.YouthIntake] = ("IconImages/icon_youth", "task-youth"),
        [TaskType.SignSponsor] = ("IconImages/icon_club_zone", "task-sponsor"),
        [TaskType.MoraleChange] = ("IconImages/icon_moralechange", "Squad-Morale"),
        [TaskType.PlayerMessageResponse] = ("IconImages/icon_concern_change", "message-modal-title"),
        [TaskType.PlayerAnnouncement] = ("IconImages/icon_player_retire", "retired"),
        [TaskType.PlayerRandomIncident] = ("IconImages/icon_player_random_incident", "incident"),
        [TaskType.MediaQuestion] = ("IconImages/icon_player_media", "task-media"),
        [TaskType.TransferOffer] = ("IconImages/icon_transfers", "task-bid"),
        [TaskType.TransferBidAccepted] = ("IconImages/icon_transfers_accepted", "bid-accepted"),
        [TaskType.ContractNegotiation] = ("IconImages/icon_transfers", "task-contract"),
        [TaskType.Suspension] = ("IconImages/Inbox_Suspension", "suspension"),
        [TaskType.Injury] = ("IconImages/Inbox_Injured", "injury"),
        [TaskType.KeyPlayerLeft] = ("IconImages/icon_player_retire", "player-left-club"),
        [TaskType.BoardConfidenceChange] = ("IconImages/icon_manager", "task-board"),
        [TaskType.ObjectiveComplete] = ("IconImages/icon_manager_tick", "task-aim-reached"),
        [TaskType.ObjectiveReminder] = ("IconImages/icon_manager", "task-aim-open"),
        [TaskType.NewJobsAvailable] = ("IconImages/icon_manager", "msg-job-offer-title"),
        [TaskType.CompProgression] = ("IconImages/icon_comp_complete", "competitions"),
        [TaskType.CompRoundProgression] = ("IconImages/icon_comp_prog", "task-round"),
        [TaskType.CompCompletion] = ("IconImages/icon_comp_complete", "task-trophy"),
        [TaskType.TeamMonthAward] = ("IconImages/icon_player_award", "task-team-of-month"),
        [TaskType.PlayerMonthAward] = ("IconImages/icon_player_award", "task-player-of-month"),
        [TaskType.NxGen] = ("IconImages/icon_league", "task-wonderkids"),
        [TaskType.Goal50] = ("IconImages/icon_league", "task-top50"),
        [TaskType.ManagerPointsAvailable] = ("IconImages/icon_manager_points", "task-points"),
        [TaskType.ManagerLevelUp] = ("IconImages/icon_manager_level_up", "task-level"),
        [TaskType.LowFinances] = ("IconImages/icon_finances", "task-money"),
        [TaskType.LoanOffer] = ("IconImages/icon_transfers", "task-loan-bid"),
        [TaskType.RandomGameEvent] = ("IconImages/icon_inbox", "event"),
        [TaskType.LoanReport] = ("IconImages/icon_loan_response", "task-loan-report"),
    };

    /// <summary>
    /// The sentence below a task: why it waits, or what it leads to. Tasks without one came with a message that explains them.
    /// </summary>
    private static readonly Dictionary<TaskType, TextKey> notes = new()
    {
        [TaskType.ScoutReturned] = "task-scout-returned-note",
        [TaskType.ScoutAvailable] = "task-scout-note",
        [TaskType.TrainingAvailable] = "task-training-note",
        [TaskType.FacilityUpgradeComplete] = "task-facility-note",
        [TaskType.YouthIntake] = "task-youth-note",
        [TaskType.SignSponsor] = "task-sponsor-note",
        [TaskType.ContractNegotiation] = "task-contract-note",
        [TaskType.BoardConfidenceChange] = "task-board-note",
        [TaskType.ObjectiveComplete] = "task-aim-reached-note",
        [TaskType.ObjectiveReminder] = "task-aim-open-note",
        [TaskType.TeamMonthAward] = "task-team-of-month-note",
        [TaskType.NxGen] = "task-wonderkids-note",
        [TaskType.Goal50] = "task-top50-note",
        [TaskType.ManagerPointsAvailable] = "task-points-note",
        [TaskType.ManagerLevelUp] = "task-level-note",
        [TaskType.LowFinances] = "task-money-note",
    };

    public TasklistTask() { }

    public TasklistTask(TaskType type, int screenID, bool removeOnClick, int optionalData = -1)
    {
        Type = type;
        ScreenID = screenID;
        RemoveOnClick = removeOnClick;
        OptionalData = optionalData;
        StartDate = Game.GetInstance().CurrentDate;
    }

    public TaskType Type { get; set; }

    /// <summary>The screen that a click opens.</summary>
    public int ScreenID { get; set; }

    public DateTime StartDate { get; set; }

    public DateTime DeleteDate { get; set; }

    public bool RemoveOnClick { get; set; }

    /// <summary>The id of the message or other record that the task is about; -1 when there is none.</summary>
    public int OptionalData { get; set; } = -1;

    public static string? GetImagePath(TaskType type) => looks.TryGetValue(type, out var look) ? look.Icon : null;

    public static string GetTaskLabel(TaskType type) => looks.TryGetValue(type, out var look) ? Translation.GetText(look.Label) : "";

    /// <summary>Empty for tasks that came with a message.</summary>
    public static string GetTaskNote(TaskType type) => notes.TryGetValue(type, out var note) ? Translation.GetText(note) : "";
}
