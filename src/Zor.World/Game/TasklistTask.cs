namespace Zor.World;

/// <summary>Something that waits for the user on the home screen.</summary>
public sealed class TasklistTask
{
    // csharpier-ignore
    private static readonly Dictionary<TaskType, (string Icon, TextKey Label)> looks = new()
    {
        [TaskType.ScoutReturned] = ("IconImages/icon_scout", "scout-report"),
        [TaskType.ScoutAvailable] = ("IconImages/icon_scout", "scout-assign"),
        [TaskType.TrainingAvailable] = ("IconImages/icon_training", "training"),
        [TaskType.FacilityUpgradeComplete] = ("IconImages/icon_upgrade_complete", "facilities"),
        [TaskType.YouthIntake] = ("IconImages/icon_youth", "youth"),
        [TaskType.SignSponsor] = ("IconImages/icon_club_zone", "sponsor"),
        [TaskType.MoraleChange] = ("IconImages/icon_moralechange", "Squad-Morale"),
        [TaskType.PlayerMessageResponse] = ("IconImages/icon_concern_change", "message-modal-title"),
        [TaskType.PlayerAnnouncement] = ("IconImages/icon_player_retire", "retired"),
        [TaskType.PlayerRandomIncident] = ("IconImages/icon_player_random_incident", "incident"),
        [TaskType.MediaQuestion] = ("IconImages/icon_player_media", "media"),
        [TaskType.TransferOffer] = ("IconImages/icon_transfers", "transfer-bid"),
        [TaskType.TransferBidAccepted] = ("IconImages/icon_transfers_accepted", "bid-accepted"),
        [TaskType.ContractNegotiation] = ("IconImages/icon_transfers", "contract"),
        [TaskType.Suspension] = ("IconImages/Inbox_Suspension", "suspension"),
        [TaskType.Injury] = ("IconImages/Inbox_Injured", "injury"),
        [TaskType.KeyPlayerLeft] = ("IconImages/icon_player_retire", "player-left-club"),
        [TaskType.BoardConfidenceChange] = ("IconImages/icon_manager", "board"),
        [TaskType.ObjectiveComplete] = ("IconImages/icon_manager_tick", "objectives"),
        [TaskType.ObjectiveReminder] = ("IconImages/icon_manager", "objectives"),
        [TaskType.NewJobsAvailable] = ("IconImages/icon_manager", "msg-job-offer-title"),
        [TaskType.CompProgression] = ("IconImages/icon_comp_complete", "competitions"),
        [TaskType.CompRoundProgression] = ("IconImages/icon_comp_prog", "competitions"),
        [TaskType.CompCompletion] = ("IconImages/icon_comp_complete", "competitions"),
        [TaskType.TeamMonthAward] = ("IconImages/icon_player_award", "award-totm"),
        [TaskType.PlayerMonthAward] = ("IconImages/icon_player_award", "award-potm"),
        [TaskType.NxGen] = ("IconImages/icon_league", "wonderkids"),
        [TaskType.Goal50] = ("IconImages/icon_league", "top50"),
        [TaskType.ManagerPointsAvailable] = ("IconImages/icon_manager_points", "manager-points"),
        [TaskType.ManagerLevelUp] = ("IconImages/icon_manager_level_up", "manager-level"),
        [TaskType.LowFinances] = ("IconImages/icon_finances", "faq-8-t"),
        [TaskType.LoanOffer] = ("IconImages/icon_transfers", "loan-bid"),
        [TaskType.RandomGameEvent] = ("IconImages/icon_inbox", "event"),
        [TaskType.LoanReport] = ("IconImages/icon_loan_response", "loan-report"),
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

    /// <summary>A message or the like; -1 when there is none.</summary>
    public int OptionalData { get; set; } = -1;

    public static string? GetImagePath(TaskType type) => looks.TryGetValue(type, out var look) ? look.Icon : null;

    public static string GetTaskLabel(TaskType type) => looks.TryGetValue(type, out var look) ? Translation.GetText(look.Label) : "";
}
