using Avalonia.Controls;

namespace Zor.Desktop;

/// <summary>An objective of the board as it stands today, or as it stood when the season ended.</summary>
public sealed class ObjectiveView(ClubObjectivesData objective, bool isSeasonOver = false)
{
    public string Title { get; } = objective.GetTitle();

    /// <summary>Empty for a title that is won: there is nothing more to count.</summary>
    public string Now { get; } =
        (isSeasonOver ? objective.GetFinalAmountDisplayText() : objective.GetCurrentAmountDisplayText()).Trim()
            is not ("" or "-")
                and var now
            ? now
        : IsDone(objective) ? ""
        : Columns.Missing;

    public bool IsLong { get; } = objective.Length == ClubObjectiveLength.Long;

    /// <summary>Its last season's end: in summer, or with the year where seasons lie within one.</summary>
    public string LastDay { get; } =
        Association.IsSingleYearSeason(Game.CurrentUserClubAssociationID)
            ? Translation.GetText("until-year-end", ("Year", $"{objective.EndSeasonID - 1}"))
            : Translation.GetText("until-summer", ("Year", $"{objective.EndSeasonID}"));

    public ClubObjectiveType Family { get; } = objective.ObjType;

    public bool IsReached { get; } = IsDone(objective);

    public bool IsMissed { get; } = objective is { Failed: true, Completed: false };

    /// <summary>From 0 to 1; null where nothing can be counted. What has to shrink fills the bar from above.</summary>
    public double? Progress { get; } =
        objective is not AmountObjective amount ? null
        : amount.AmountNeeded <= 0 || amount.CurrentAmount <= 0 || amount is FinancialObjective { IsTooEarly: true } ? 0
        : amount.IsLimit ? Math.Min(1, amount.AmountNeeded / amount.CurrentAmount)
        : Math.Min(1, amount.CurrentAmount / amount.AmountNeeded);

    private static bool IsDone(ClubObjectivesData objective) => objective.Completed || objective is CompClubObjective { IsTitleWon: true };

    /// <summary>How it ended, or when it has to be reached.</summary>
    public TextBlock Deadline() =>
        IsReached ? Pose.Text(Translation.GetText("objective-reached"), "caption", "pos")
        : IsMissed ? Pose.Text(Translation.GetText("objective-missed"), "caption", "neg")
        : Pose.Text(IsLong ? LastDay : Translation.GetText("this-season"), "caption");
}
