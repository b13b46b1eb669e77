using System.Text.Json.Serialization;

namespace Zor.World;

/// <summary>Something that the board of the user's club asks of him.</summary>
[JsonPolymorphic(TypeDiscriminatorPropertyName = "$type")]
[JsonDerivedType(typeof(CompClubObjective), nameof(CompClubObjective))]
[JsonDerivedType(typeof(FinancialObjective), nameof(FinancialObjective))]
[JsonDerivedType(typeof(GrowthObjective), nameof(GrowthObjective))]
public abstract class ClubObjectivesData
{
    /// <summary>What the board pays at once.</summary>
    public const int Reward = 1000;

    protected const string NothingToCount = " - ";

    private const int LongSeasons = 3;

    protected ClubObjectivesData() { }

    protected ClubObjectivesData(ClubObjectivesData template)
    {
        Name = template.Name;
        ObjType = template.ObjType;
        Length = template.Length;
        SubType = template.SubType;
    }

    /// <summary>The id of the template; 0 for an objective that the board has set.</summary>
    public int ID { get; set; }

    public string Name { get; set; } = "";

    public ClubObjectiveType ObjType { get; set; }

    public ClubObjectiveLength Length { get; set; }

    public ClubObjectiveSubType SubType { get; set; }

    /// <summary>The year in which the season began in which the objective was set.</summary>
    public int StartSeasonID { get; set; }

    /// <summary>The first season that no longer counts.</summary>
    public int EndSeasonID { get; set; }

    public bool Completed { get; set; }

    public bool Failed { get; set; }

    /// <summary>The year of the running season. Checks run after a season has begun, and judge the one before it.</summary>
    protected static int CurrentYear => Season.GetStartYear(Season.GetCurrentSeasonID());

    /// <summary>An objective that is decided is neither rewarded nor held against the user again.</summary>
    protected bool IsOver => Completed || Failed;

    /// <summary>Whether the seasons that count are over.</summary>
    public bool IsOverdue => CurrentYear >= EndSeasonID;

    public abstract ClubObjectivesData Copy();

    public virtual void UpdateObjectiveProgress(bool endSeason) { }

    /// <summary>Ends the objective when it is reached, or when it is too late for it.</summary>
    public abstract void CheckObjectiveComplete();

    /// <summary>Sets the target by what the club is today.</summary>
    public abstract void SetUniqueProperties();

    public abstract string GetCurrentAmountDisplayText();

    /// <summary>The amount to show when the season has ended and the tables already show the next one.</summary>
    public virtual string GetFinalAmountDisplayText() => GetCurrentAmountDisplayText();

    public abstract float GetPercentageCompletion();

    public abstract string GetTitle();

    public void SetObjectiveTimeSpan()
    {
        StartSeasonID = CurrentYear;
        EndSeasonID = StartSeasonID + (Length == ClubObjectiveLength.Long ? LongSeasons : 1);
    }

    public void CompleteObjective()
    {
        var game = Game.GetInstance();
        Completed = true;
        DebugZor.Log($"COMPLETED OBJECTIVE {Description}");
        if (TasklistManager.ShouldShowTaskOnComplete(SubType))
            TasklistManager.CreateTask(TaskType.ObjectiveComplete, true, Constants.BOARD_SCREEN);
        game.ManagedClubProfile.CurrentClubConfidence.CalculateObjectivesCompleteBoardConfidence(Length);
        game.CurrentManagedClub.Balance += Reward;
        game.CurrentManagedClub.currentBalanceSheet().OtherIncome += Reward;
        LogEvent($"objectiveComplete{Length}");
        string reached = Written.Named(Translation.GetText("objective-reached"), GetTitle());
        CustomerDataController.GiveChallengeReward(
            $"{Save.saveUID} {Description}",
            credits => Helpers.ShowToast($"{reached}\n{Translation.GetText("objective-credits", ("Credits", $"{credits}"))}")
        );
        var backer = game.ManagedClubProfile.CurInvestorObjective;
        if (game.IsCreateClubSave && backer.Objective == this)
            backer.PayCompletionReward();
    }

    public void FailObjective()
    {
        Failed = true;
        DebugZor.Log($"FAILED OBJECTIVE {Description}");
        Game.GetInstance().ManagedClubProfile.CurrentClubConfidence.CalculateObjectivesFailedBoardConfidence(Length);
        LogEvent($"objectiveFail{Length}");
    }

    private void LogEvent(string name) =>
        AnalyticsController.LogEvent(
            name,
            ("objectiveType", ObjType),
            ("objectiveName", SubType),
            EventParam.ClubName,
            EventParam.LeagueName,
            EventParam.StartingLeague,
            EventParam.GameMode
        );

    private string Description => $"{ObjType} {SubType} {StartSeasonID} {EndSeasonID} {Name}";
}
